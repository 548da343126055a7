#!/usr/bin/env python3
"""Writes the C# bindings of the native SDK's Java classes: one file a class, from members.tsv.

Each line of the table is a member: class, kind (const, field, new, call, static), name and signature, in the order of look-up.
"""
import collections, pathlib, re, shutil

HERE = pathlib.Path(__file__).parent
OUT = HERE / '../../src/QuilloSDK/Android/Bindings'
ROOT = 'QuilloSDK.Internal.PlatformBridge.Android'
SDK = 'com/corvane/quillo/sdk/'
members = collections.defaultdict(list)
for line in open(HERE / 'members.tsv'):
    owner, *member = line.rstrip('\n').split('\t')
    members[owner].append(member)

# Bound by hand, because each has something of its own.
BY_HAND = {f'java/lang/{n}' for n in 'Boolean Byte Class Double Enum Float Integer Long Number Object Runnable RuntimeException Short'.split()}
BY_HAND |= {f'java/util/{n}' for n in 'ArrayList Collection Date Iterator List Map Set'.split()} | {'android/content/Context'}
PRIMITIVE = dict(Z=('bool', 'Boolean'), B=('byte', 'Byte'), S=('short', 'Short'), I=('int', 'Int'), J=('long', 'Long'), F=('float', 'Float'), D=('double', 'Double'))
INTERFACE = re.compile(r'Listener$|/(PendingResult|ISFSObject|ISFSArray|Invitation|ErrorReporter)$|\$Voter$')
KEYWORDS = dict(Object='other', Class='type', **dict.fromkeys(('Boolean', 'Byte', 'Short', 'Integer', 'Long', 'Float', 'Double'), 'value'))
VIEWS = {'GameRoom': ['Room RoomInterface'], 'LobbyRoom': ['Room RoomInterface'],
         'SFSObject': ['Java.Lang.Object ObjectInterface', 'ISFSObject ISFSObjectInterface'],
         'SFSArray': ['Java.Lang.Object ObjectInterface', 'ISFSArray ISFSArrayInterface'],
         'Task': ['InstanceHandle InstanceHandle', 'Java.Lang.Runnable RunnableInterface', 'Pendingresult.PendingResult PendingResultInterface']}


def pascal(name): return name[0].upper() + name[1:]
def words(name): return ''.join(w.capitalize() for w in name.split('_'))
def simple(path): return path.rsplit('/', 1)[1].replace('$', '_')


def space(path):
    """The namespace below ROOT. All adapters are in the SDK's own."""
    package = SDK[:-1] if path.endswith('Velmar') else path.rsplit('/', 1)[0]
    return '.'.join(pascal(p) for p in package.split('/'))


def name_of(path, inside):
    """A binding's name as code in the namespace of another one writes it."""
    return simple(path) if space(path) == inside else f'{space(path)}.{simple(path)}'


def types(signature): return re.findall(r'\[*(?:L[^;]+;|[VZBCSIJFD])', signature)
def bound(t): return t[0] == 'L' and (t[1:-1] in members or t[1:-1] in BY_HAND)


class Value:
    """How a Java type is written in C#, passed, and taken back."""
    def __init__(self, t, inside):
        self.add, self.kind, self.wrap = 'InstanceHandle', 'InstanceHandle', None
        if t == 'V': self.type, self.kind = 'void', 'Void'
        elif t in PRIMITIVE: self.type, self.add = PRIMITIVE[t]; self.kind = self.add
        elif t == 'Ljava/lang/String;': self.type, self.add, self.kind = 'string?', 'String', 'String'
        elif t == '[B': self.type, self.wrap, self.pass_ = 'byte[]?', '{}.ToByteArray()', 'InstanceHandle.FromByteArray({})'
        elif t[0] == '[':
            element = name_of(t[2:-1], inside)
            self.type, self.wrap = element + '[]', f'{{}}.ToInstanceHandleArray({element}.CreateFromInstanceHandle)'
            self.pass_ = f'InstanceHandle.FromInstanceHandleArray({{}}, static it => it.InstanceHandle, "{t[2:-1]}")'
        elif bound(t):
            self.type = name_of(t[1:-1], inside)
            self.wrap, self.pass_ = f'{self.type}.CreateFromInstanceHandle({{}})', '{}.InstanceHandle'
        else: self.type = 'InstanceHandle'

    def argument(self, name):
        value = f'(sbyte){name}' if self.add == 'Byte' else getattr(self, 'pass_', '{}').format(name)
        return f'.add{self.add}({value})'

    def result(self, call): return self.wrap.format(call) if self.wrap else call


def parameters(ts, inside, first=None):
    """Names each parameter after its type."""
    named, used = [], collections.Counter()
    for i, t in enumerate(ts):
        v = Value(t, inside)
        name = first if i == 0 and first else {'string?': 'text', 'bool': 'on', 'byte[]?': 'bytes', 'InstanceHandle': 'handle'}.get(v.type)
        if not name:
            name = re.split(r'[._]', v.type.strip('[]?'))[-1]
            name = 'number' if name in ('byte', 'short', 'int', 'long', 'float', 'double') else KEYWORDS.get(name) or name[0].lower() + name[1:]
        used[name] += 1
        named.append((v, name if used[name] == 1 else f'{name}{used[name]}'))
    return ', '.join(f'{v.type} {n}' for v, n in named), f'Args.Builder.New({len(named)})' + ''.join(v.argument(n) for v, n in named) + '.build()' if named else 'Args.Empty'


def binding(path):
    rows, inside, me = members[path], space(path), simple(path)
    mirror = path.endswith('Sync')
    adapter = path.endswith('Velmar')
    overloads = collections.Counter(n for k, n, s in rows if k in ('call', 'static'))
    seen, ids, body = collections.Counter(), [], []
    for kind, java, sig in rows:
        seen[java] += 1
        *args, ret = types(sig)
        result, number = Value(ret, inside), seen[java] if overloads[java] > 1 else ''
        if kind in ('const', 'field'):
            cs = words(java) if kind == 'const' else java[0].upper() + java[1:].lower()
            handle, static = ('StaticFieldHandle', 'Static') if kind == 'const' else ('FieldHandle', '')
            ids.append(f'private static readonly {handle} field{static}{cs} = ClassHandle.Handle.Get{handle}("{java}", "{sig}");')
            source = f'ClassHandle.Handle.GetStaticFieldRet{result.kind}' if static else f'InstanceHandle.GetFieldRet{result.kind}'
            body.append(f'public {"static " * bool(static)}{result.type} {cs} => {result.result(f"{source}(field{static}{cs})")};')
        elif kind == 'new':
            ids.append(f'private static readonly MethodHandle methodCtor{seen[java] - 1} = ClassHandle.Handle.GetMethodHandle("<init>", "{sig}");')
            ps, list_ = parameters(args, inside)
            if adapter:
                callback = simple(args[1][1:-1])
                ps, list_ = f'int hashCode, {callback} delegateCallback', 'Args.Builder.New(2).addInt(hashCode).addInstanceHandle(delegateCallback.ObjectInterface.InstanceHandle).build()'
            body.append(f'public static {me} Create({ps}) => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor{seen[java] - 1}, {list_}));')
        elif adapter:   # getDelegate
            ids.append(f'private static readonly MethodHandle methodGetDelegate = ClassHandle.Handle.GetMethodHandle("{java}", "{sig}");')
            callback = simple(ret[1:-1])
            body.append(f'public {callback} DelegateCallback => {callback}.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDelegate, Args.Empty));')
        else:
            cs = pascal(java) + str(number)
            of_object = mirror and args and args[0] == f'L{path[:-4]};'
            ps, list_ = parameters(args, inside, 'thizz' if of_object else None)
            static = 'Static' if kind == 'static' else ''
            ids.append(f'private static readonly {static}MethodHandle method{static}{cs} = ClassHandle.Handle.Get{static}MethodHandle("{java}", "{sig}");')
            quiet = ', isQuiet: true' if 'Password' in java or java == 'getInstance' else ''
            if mirror: call = f'mirror.CallRet{result.kind}(nameof({cs}), method{static}{cs}, {list_}{quiet})'
            elif static: call = f'ClassHandle.Handle.CallStaticRet{result.kind}(method{static}{cs}, {list_})'
            else: call = f'InstanceHandle.CallRet{result.kind}(method{cs}, {list_})'
            modifier = 'static ' if static else 'override ' if cs == 'ToString' else 'new ' if cs == 'GetType' else ''
            body.append(f'public {modifier}{result.type} {cs}({ps}) => {result.result(call)};')
    head = [f'public const string Signature = "{path}";', 'public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);']
    if mirror:
        context = me[:-4] if me == 'QuilloVelmarProviderSync' else me
        ids.append(f'private static readonly Mirror mirror = new(typeof({context}), nameof({me}), ClassHandle.Handle);')
        return f'public static class {me}', head + ids, body
    enum = any(n == 'values' for _, n, _ in rows)
    if adapter:
        face = max((o for o in members if o.endswith('Listener') and me.startswith(simple(o).replace('_', ''))), key=len)
        views = [f'{name_of(face, inside)} {simple(face).split("_")[-1]}Interface']
    else:
        views = VIEWS.get(me) or (['Java.Lang.Enum EnumInterface'] if enum else ['InstanceHandle InstanceHandle'] if INTERFACE.search(path) else ['Java.Lang.Object ObjectInterface'])
    made = ', '.join('handle' if v.startswith('InstanceHandle') else f'{v.split()[0]}.CreateFromInstanceHandle(handle)' for v in views)
    pattern = [f'public static {me} CreateFromInstanceHandle(InstanceHandle handle) => new({made});']
    if not views[0].startswith('InstanceHandle'): pattern.insert(0, f'public readonly InstanceHandle InstanceHandle => {views[0].split()[1]}.InstanceHandle;')
    if not adapter:
        pattern += [f'public static InstanceDispatchTable<{me}> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);',
                    f'public GlobalRef<{me}> CreateGlobalRef() => new(this, InstanceDispatchTable);']
    if not any(n == 'toString' for _, n, _ in rows): body.append(f'public override readonly string ToString() => nameof({me});')
    return f'public record struct {me}({", ".join(views)})', head + ids, pattern + [''] + body


if __name__ == '__main__':
    shutil.rmtree(OUT, ignore_errors=True)
    for path in members:
        head, statics, body = binding(path)
        file = OUT / space(path).replace('Com.Corvane.Quillo.', '').replace('Com.Smartfoxserver.V2.Entities.Data', 'Sfs').replace('.', '/') / f'{simple(path)}.cs'
        file.parent.mkdir(parents=True, exist_ok=True)
        lines = ''.join(f'    {line}\n' if line else '\n' for line in statics + [''] + body)
        file.write_text(f'// Written by tools/bindings/csharp.py.\nnamespace {ROOT}.{space(path)};\n\n{head}\n{{\n{lines}}}\n')
    print(f'{len(members)} bindings')
