#!/usr/bin/env python3
"""Writes the C# bindings of the native SDK's Java classes: one file a class."""
import collections, pathlib, shutil
from members import classes, is_enum, is_interface, is_mirror, listener_of, simple

OUT = pathlib.Path(__file__).parent / '../../src/QuilloSDK/Android/Bindings'
ROOT = 'QuilloSDK.Internal.PlatformBridge.Android'
SDK = 'com/corvane/quillo/sdk'
WIDTH = 140

# Bound by hand, because each has something of its own.
BY_HAND = {'android/content/Context'}
BY_HAND |= {f'java/lang/{it}' for it in 'Boolean Byte Class Double Enum Float Integer Long Number Object Runnable RuntimeException Short'.split()}
BY_HAND |= {f'java/util/{it}' for it in 'ArrayList Collection Date Iterator List Map Set'.split()}

PRIMITIVE = dict(Z='bool Boolean', B='sbyte Byte', S='short Short', I='int Int', J='long Long', F='float Float', D='double Double', V='void Void')
ID = dict(const='StaticField', field='Field', new='Method', call='Method', static='StaticMethod')
VIEWS = {
    'GameRoom': ['Room RoomInterface'],
    'LobbyRoom': ['Room RoomInterface'],
    'SFSObject': ['Java.Lang.Object ObjectInterface', 'ISFSObject ISFSObjectInterface'],
    'SFSArray': ['Java.Lang.Object ObjectInterface', 'ISFSArray ISFSArrayInterface'],
    'Task': ['InstanceHandle InstanceHandle', 'Java.Lang.Runnable RunnableInterface', 'Pendingresult.PendingResult PendingResultInterface'],
}


def raised(name): return name[0].upper() + name[1:]
def class_name(path): return simple(path).replace('$', '_')


def namespace(path):
    """Below ROOT. All adapters are in the SDK's own."""
    package = SDK if listener_of(path) else path.rsplit('/', 1)[0]
    return '.'.join(map(raised, package.split('/')))


def named(path, inside):
    """A binding's name as code in that namespace writes it."""
    return class_name(path) if namespace(path) == inside else f'{namespace(path)}.{class_name(path)}'


class Type:
    """A Java type in C#: its name, the kind of call that gives it, how it is passed, and what is made of a result."""

    def __init__(self, java, inside):
        path = java.strip('[L;')
        self.name = self.kind = 'InstanceHandle'
        self.passed = self.taken = '{}'
        if java in PRIMITIVE:
            self.name, self.kind = PRIMITIVE[java].split()
        elif java == 'Ljava/lang/String;':
            self.name, self.kind = 'string?', 'String'
        elif java == '[B':
            self.name, self.passed, self.taken = 'byte[]?', 'InstanceHandle.FromByteArray({})', '{}.ToByteArray()'
        elif java[0] == '[':
            element = named(path, inside)
            self.name, self.taken = element + '[]', f'{{}}.ToInstanceHandleArray({element}.CreateFromInstanceHandle)'
            self.passed = f'InstanceHandle.FromInstanceHandleArray({{}}, static it => it.InstanceHandle, "{path}")'
        elif path in classes or path in BY_HAND or 'DelegateCallback' in path:
            callback = 'DelegateCallback' in path
            self.name = simple(path) if callback else named(path, inside)
            self.passed = '{}.ObjectInterface.InstanceHandle' if callback else '{}.InstanceHandle'
            self.taken = f'{self.name}.CreateFromInstanceHandle({{}})'


def names(members):
    """What the members are called in C#. Constructors, which are all called Create, get a number for the look-up."""
    overloads, seen = collections.Counter(it.name for it in members), collections.Counter()
    for member in members:
        seen[member.name] += 1
        if member.kind == 'const': yield ''.join(map(str.capitalize, member.name.split('_')))
        elif member.kind == 'field': yield member.name.capitalize()
        elif member.kind == 'new': yield f'Ctor{seen[member.name] - 1}'
        else: yield raised(member.name) + (str(seen[member.name]) if overloads[member.name] > 1 else '')


def declaration(member, name, id, inside):
    """One member: what C# calls, and how that reaches Java."""
    result, types = Type(member.type, inside), [Type(it, inside) for it in member.parameters]
    parameters = ', '.join(f'{type.name} {it}' for type, it in zip(types, member.names))
    added = ''.join(f'.add{type.kind}({type.passed.format(it)})' for type, it in zip(types, member.names))
    arguments = f'Args.Builder.New({len(types)}){added}.build()' if types else 'Args.Empty'
    if member.kind == 'new':
        return f'public static {class_name(member.owner)} Create({parameters}) => CreateFromInstanceHandle(ClassHandle.Handle.Create({id}, {arguments}));'
    if member.kind == 'const':
        return f'public static {result.name} {name} => {result.taken.format(f"ClassHandle.Handle.GetStaticFieldRet{result.kind}({id})")};'
    if member.kind == 'field':
        return f'public {result.name} {name} => {result.taken.format(f"InstanceHandle.GetFieldRet{result.kind}({id})")};'
    if member.name == 'getDelegate':
        return f'public {result.name} DelegateCallback => {result.taken.format(f"InstanceHandle.CallRet{result.kind}({id}, {arguments})")};'
    if is_mirror(member.owner):
        # No password in the log. The provider's mirror has always been silent about its one instance.
        quiet = ', isQuiet: true' if 'Password' in name or name == 'GetInstance' else ''
        call = f'mirror.CallRet{result.kind}(nameof({name}), {id}, {arguments}{quiet})'
    elif member.kind == 'static':
        call = f'ClassHandle.Handle.CallStaticRet{result.kind}({id}, {arguments})'
    else:
        call = f'InstanceHandle.CallRet{result.kind}({id}, {arguments})'
    modifier = 'static ' if member.kind == 'static' else {'ToString': 'override ', 'GetType': 'new '}.get(name, '')
    return f'public {modifier}{result.name} {name}({parameters}) => {result.taken.format(call)};'


def views(path):
    """What a binding holds: its reference, seen as each type that is bound as well."""
    listener = listener_of(path)
    if listener: return [f'{named(listener, namespace(path))} {simple(listener).split("$")[-1]}Interface']
    if class_name(path) in VIEWS: return VIEWS[class_name(path)]
    if is_interface(path): return ['InstanceHandle InstanceHandle']
    return ['Java.Lang.Enum EnumInterface' if is_enum(path) else 'Java.Lang.Object ObjectInterface']


def wrapping(path):
    """How a binding is made over a reference, and kept."""
    me, held = class_name(path), [it.split() for it in views(path)]
    made = ', '.join('handle' if type == 'InstanceHandle' else f'{type}.CreateFromInstanceHandle(handle)' for type, _ in held)
    if held[0][0] != 'InstanceHandle': yield f'public readonly InstanceHandle InstanceHandle => {held[0][1]}.InstanceHandle;'
    yield f'public static {me} CreateFromInstanceHandle(InstanceHandle handle) => new({made});'
    if listener_of(path): return
    yield f'public static InstanceDispatchTable<{me}> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);'
    yield f'public GlobalRef<{me}> CreateGlobalRef() => new(this, InstanceDispatchTable);'


def binding(path):
    me, inside, members = class_name(path), namespace(path), classes[path]
    lookups, body = [], []
    for member, name in zip(members, names(members)):
        kind = ID[member.kind]
        id = kind.removeprefix('Static').lower() + 'Static' * kind.startswith('Static') + name
        lookups.append(f'private static readonly {kind}Handle {id} = ClassHandle.Handle.Get{kind}Handle("{member.name}", "{member.signature}");')
        body.append(declaration(member, name, id, inside))
    if is_mirror(path):
        logged_as = 'QuilloVelmarProvider' if me == 'QuilloVelmarProviderSync' else me
        lookups.append(f'private static readonly Mirror mirror = new(typeof({logged_as}), nameof({me}), ClassHandle.Handle);')
        head = f'public static class {me}'
    else:
        if not any(it.name == 'toString' for it in members): body.append(f'public override readonly string ToString() => nameof({me});')
        body = [*wrapping(path), '', *body]
        head = f'public record struct {me}({", ".join(views(path))})'
    known = [f'public const string Signature = "{path}";', 'public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);']
    return f'namespace {ROOT}.{inside};\n\n{head}\n{{\n' + ''.join(map(line, [*known, *lookups, '', *body])) + '}\n'


def line(text):
    """Where a member is too long, what it does goes below what it is called."""
    text = f'    {text}' if text else ''
    return (text.replace(' => ', ' =>\n        ', 1) if len(text) > WIDTH else text) + '\n'


if __name__ == '__main__':
    shutil.rmtree(OUT, ignore_errors=True)
    for path in classes:
        folder = namespace(path).replace('Com.Corvane.Quillo.', '').replace('Com.Smartfoxserver.V2.Entities.Data', 'Sfs').replace('.', '/')
        file = OUT / folder / f'{class_name(path)}.cs'
        file.parent.mkdir(parents=True, exist_ok=True)
        file.write_text('// Written by tools/bindings/csharp.py.\n' + binding(path))
    print(f'{len(classes)} bindings')
