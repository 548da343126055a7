#!/usr/bin/env python3
"""Writes what needs no thought of the native SDK's Java library: mirrors, listeners and their adapters, enumerations, typed containers.

A class that is written by hand gets a base class instead, in which every member refuses: it overrides what it can do.
"""
import collections, pathlib, re, shutil
from members import classes, is_enum, is_interface, is_mirror, listener_of, simple

LIBRARY = pathlib.Path(__file__).parent / '../../src/QuilloSDK/Android/Library'
HAND, OUT = LIBRARY / 'java', LIBRARY / 'generated'
ADAPTER = 'com/corvane/quillo/sdk/internal/platformbridge/android/sdk/Adapter'

# Enumerations cross by their order, where the table has the alphabet's.
ORDER = {
    'GameRoom$State': 'WAITING_FOR_PLAYERS_READY PLAYING FINISHED',
    'UserState': 'AVAILABLE INVISIBLE',
    'ResourceSize': 'SMALL NORMAL LARGE',
    'BuddyManager$State': 'NOT_CONNECTED NOT_AUTHENTICATED INITIALIZING READY',
    'SFSDataType': 'NULL BOOL BYTE SHORT INT LONG FLOAT DOUBLE UTF_STRING BOOL_ARRAY BYTE_ARRAY SHORT_ARRAY INT_ARRAY LONG_ARRAY FLOAT_ARRAY '
                   'DOUBLE_ARRAY UTF_STRING_ARRAY SFS_ARRAY SFS_OBJECT CLASS',
}
PRIMITIVE = dict(V='void', Z='boolean', B='byte', S='short', I='int', J='long', F='float', D='double')
OF_EVERY_OBJECT = 'equals', 'hashCode', 'toString', 'notify', 'notifyAll'
ROOMS = 'GameRoom', 'LobbyRoom'

# What the elements of containers are wrapped in, and their types.
WRAPPED = dict.fromkeys(('SFSObject', 'SFSArray'), ('SFSDataWrapper', 'SFSDataType.')) | dict.fromkeys(('Data', 'DataArray'), ('DataWrapper', 'Data.ELEMENT_TYPE_'))
TYPES = {f'SFSDataType.{it}' for it in ORDER['SFSDataType'].split()} | {f'Data.{it.name}' for it in classes['com/corvane/quillo/sdk/Data']}


def by_hand(path): return (HAND / f'{path}.java').exists()
def package(path): return path.rsplit('/', 1)[0]


def named(type, owner):
    """A Java type as code in the owner's package writes it."""
    if type in PRIMITIVE: return PRIMITIVE[type]
    if type[0] == '[': return named(type[1:], owner) + '[]'
    path = type[1:-1]
    return (simple(path) if package(path) in ('java/lang', package(owner)) else path.replace('/', '.')).replace('$', '.')


def head(member):
    parameters = ', '.join(f'{named(type, member.owner)} {name}' for type, name in zip(member.parameters, member.names))
    return f'{named(member.type, member.owner)} {member.name}({parameters})'


def typed(member):
    """What a member such as putInt does with an element of a container."""
    wrapper, prefix = WRAPPED.get(simple(member.owner), ('', ''))
    does, element = re.match('(get|put|add|)(.*)', member.name).groups()
    type = prefix + re.sub('(?<=[a-z])(?=[A-Z])|(?<=SFS)', '_', element).upper()
    if type not in TYPES: return ''
    if does == 'get':
        return f' {{ {wrapper} it = get({member.names[0]}); return it == null ? null : ({named(member.type, member.owner)}) it.getObject(); }}'
    *key, value = [*member.names, 'null'] if element == 'Null' else member.names
    return f' {{ {does}({", ".join([*key, f"new {wrapper}({type}, {value})"])}); }}'


def method(member):
    """Refuses by its name; that of a mirror calls the method of the same name."""
    does = typed(member) or f' {{ throw new UnsupportedOperationException("{member.name}"); }}'
    if is_mirror(member.owner):
        target = 'thizz' if member.of_object else simple(member.owner)[:-len('Sync')]
        call = f'{target}.{member.name}({", ".join(member.names[member.of_object:])});'
        if member.name.startswith('notify'): call = f'synchronized (thizz) {{ {call} }}'
        does = f' {{ {"return " * (member.type != "V")}{call} }}'
    return f'public {"static " * (member.kind == "static")}{head(member)}{does}'


def field(member):
    declared = f'{named(member.type, member.owner)} {member.name}'
    if member.value and member.type == 'I': return f'public static final {declared} = {member.value};'
    if member.value: return f'public static final {declared} = "{member.value}";'
    if is_interface(member.owner): return f'{declared} = null;'
    return f'public {"static " * (member.kind == "const")}{declared};'


def constructor(member):
    calls_super = ' super(null, null); ' if simple(member.owner) in ROOMS else ' '
    return head(member).replace('void <init>', f'public {simple(member.owner)}') + f' {{{calls_super}}}'


def declaration(path):
    """The lines of one type, with those nested in it. Of a base class when the class itself is written by hand."""
    if listener_of(path): return adapter(path)
    name, members = simple(path).split('$')[-1], classes[path]
    methods = [it for it in members if it.kind in ('call', 'static') and (is_mirror(path) or it.name not in OF_EVERY_OBJECT)]
    inside = [line for nested in classes if nested.startswith(path + '$') for line in ['', *declaration(nested)]]
    if is_enum(path):
        constants = ORDER.get(simple(path), ' '.join(it.name for it in members if it.kind == 'const')).split()
        return body(f'public enum {name}', [', '.join(constants) + ';', *(method(it) for it in methods if it.name not in ('values', 'valueOf'))])
    fields = [field(it) for it in members if it.kind in ('const', 'field')]
    if is_interface(path):
        return body(f'public interface {name}', [*fields, *(f'{head(it)};' for it in methods), *inside])
    extends = ' extends Room' if name in ROOMS else ''
    if by_hand(path):
        return body(f'abstract class {name}Members{extends}', [*fields, *map(method, methods), *inside])
    makers = [constructor(it) for it in members if it.kind == 'new']
    return body(f'public {"static " * ("$" in path)}class {name}{extends}', [*fields, *makers, *map(method, methods), *inside])


def adapter(path):
    """Implements its listener: the method that it is named after calls the callback object, the others do nothing."""
    listener, (maker, getter) = listener_of(path), classes[path]
    callback = named(getter.type, path)
    lines = [f'public {simple(path)}(int hashCode, {callback} delegate) {{ super(hashCode, delegate); }}',
             f'public {callback} getDelegate() {{ return ({callback}) delegate; }}']
    for member in classes[listener]:
        is_told = simple(path).lower() == f'{simple(listener).replace("$", "")}{member.name}velmar'.lower()
        does = f' getDelegate().call({", ".join(member.names)}); ' if is_told else ' '
        lines.append(f'public {head(member)} {{{does}}}')
    return body(f'public final class {simple(path)} extends {named(f"L{ADAPTER};", path)} implements {named(f"L{listener};", path)}', lines)


def file_of(path, lines):
    """Imports what comes from elsewhere, unless a class here has the same name."""
    text = '\n'.join(lines)
    imports = sorted(it for it in set(re.findall(r'\b(?:[a-z]\w*\.)+[A-Z]\w*', text)) if f'{package(path)}/{it.rsplit(".", 1)[1]}' not in classes)
    for it in imports: text = re.sub(rf'\b{re.escape(it)}\b', it.rsplit('.', 1)[1], text)
    parts = [f'package {package(path).replace("/", ".")};', '\n'.join(f'import {it};' for it in imports), text]
    return '// Written by tools/bindings/java.py.\n' + '\n\n'.join(filter(None, parts)) + '\n'


def body(head, lines): return [f'{head} {{', *(f'    {it}' if it else '' for it in lines), '}']


def only_named():
    """Types of which nothing but the name is needed, with those nested in them."""
    found = collections.defaultdict(set)
    for path in {it for members in classes.values() for member in members for it in re.findall('L([^;]+);', member.signature)}:
        outer, *nested = path.split('$')
        if not path.startswith('java/') and outer not in classes and not by_hand(outer): found[outer].update(nested)
    return {path: ['/** Only its name is needed. */', *body(f'public class {simple(path)}', [f'public static class {it} {{ }}' for it in sorted(nested)])]
            for path, nested in found.items()}


if __name__ == '__main__':
    shutil.rmtree(OUT, ignore_errors=True)
    types = {path: declaration(path) for path in classes if '$' not in path} | only_named()
    for path, lines in types.items():
        file = OUT / f'{path}{"Members" * by_hand(path)}.java'
        file.parent.mkdir(parents=True, exist_ok=True)
        file.write_text(file_of(path, lines))
    print(f'{len(types)} Java files')
