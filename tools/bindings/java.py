#!/usr/bin/env python3
"""Writes what needs no thought of the native SDK's Java library, from members.tsv: mirrors, listeners and their adapters, enumerations,
typed containers. A class that is written by hand gets a base class instead, in which every member refuses: it overrides what it can do.
"""
import collections, pathlib, re, shutil

HERE = pathlib.Path(__file__).parent
LIBRARY = HERE / '../../src/QuilloSDK/Android/Library'
HAND, OUT = LIBRARY / 'java', LIBRARY / 'generated'
SFS = 'com/smartfoxserver/v2/entities/data/'
rows = collections.defaultdict(list)
for line in open(HERE / 'members.tsv'):
    owner, *member = line.rstrip('\n').split('\t')
    rows[owner].append(member)

ORDINALS = {'GameRoom$State': 'WAITING_FOR_PLAYERS_READY PLAYING FINISHED', 'UserState': 'AVAILABLE INVISIBLE', 'ResourceSize': 'SMALL NORMAL LARGE',
            'BuddyManager$State': 'NOT_CONNECTED NOT_AUTHENTICATED INITIALIZING READY',
            'SFSDataType': 'NULL BOOL BYTE SHORT INT LONG FLOAT DOUBLE UTF_STRING BOOL_ARRAY BYTE_ARRAY SHORT_ARRAY INT_ARRAY LONG_ARRAY FLOAT_ARRAY DOUBLE_ARRAY UTF_STRING_ARRAY SFS_ARRAY SFS_OBJECT CLASS'}
INTERFACE = re.compile(r'Listener$|/(PendingResult|ISFSObject|ISFSArray|Invitation|ErrorReporter|Task)$|\$Voter$')
PRIMITIVE = dict(V='void', Z='boolean', B='byte', C='char', S='short', I='int', J='long', F='float', D='double')
OBJECT = ('equals', 'hashCode', 'toString', 'notify', 'notifyAll')
SUPER = {'GameRoom': 'com.corvane.quillo.sdk.Room', 'LobbyRoom': 'com.corvane.quillo.sdk.Room'}


def java(t): return java(t[1:]) + '[]' if t[0] == '[' else t[1:-1].replace('/', '.').replace('$', '.') if t[0] == 'L' else PRIMITIVE[t]
def types(sig): return [java(t) for t in re.findall(r'\[*(?:L[^;]+;|[VZBCSIJFD])', sig)]
def simple(owner): return owner.rsplit('/', 1)[1]
def by_hand(owner): return (HAND / f'{owner}.java').exists()


def method(owner, kind, name, sig, interface=False):
    *args, ret = types(sig)
    head = f'{ret} {name}({", ".join(f"{t} a{i}" for i, t in enumerate(args))})'
    if interface: return head + ';'
    head = f'public {"static " * (kind == "static")}{head}'
    if owner.endswith('Sync'):
        mirrored = ['static', name, sig] in rows[owner[:-4]]
        target = java(f'L{owner[:-4]};') if mirrored else 'a0'
        call = f'{target}.{name}({", ".join(f"a{i}" for i in range(not mirrored, len(args)))})'
        return head + (f' {{ synchronized (a0) {{ {call}; }} }}' if name.startswith('notify') else f' {{ {"return " * (ret != "void")}{call}; }}')
    return head + ' { throw new UnsupportedOperationException(); }'


def constants(owner): return ORDINALS.get(simple(owner), ' '.join(m[1] for m in rows[owner] if m[0] == 'const')).split()


def declaration(owner):
    """One type, with those nested in it. Written as a base class when the class itself is written by hand."""
    name, nested = simple(owner).split('$')[-1], '$' in owner
    inside = [declaration(o) for o in rows if o.startswith(owner + '$')]
    members = [m for m in rows[owner] if m[1] not in OBJECT or owner.endswith('Sync')]
    if any(m[1] == 'values' for m in members):
        extra = [method(owner, *m) for m in members if m[0] != 'const' and m[1] not in ('values', 'valueOf')]
        return f'public enum {name} {{ {", ".join(constants(owner))};\n' + '\n'.join(extra) + '\n}'
    fields = [f'public {"static " * (k == "const")}{types(s)[0]} {n};' for k, n, s in members if k in ('const', 'field')]
    if INTERFACE.search(owner):
        fields = [f.replace('public static', '').replace(';', ' = null;') for f in fields]
        return f'public interface {name} {{\n' + '\n'.join(fields + [method(owner, *m, interface=True) for m in members if m[0] == 'call'] + inside) + '\n}'
    if name.endswith('Velmar'): return adapter(owner, members)
    body = fields + [method(owner, *m) for m in members if m[0] in ('call', 'static')] + inside
    extends = f' extends {SUPER[name]}' if name in SUPER else ''
    if by_hand(owner): return f'abstract class {name}Members{extends} {{\n' + '\n'.join(body) + '\n}'
    makers = [f'public {name}({", ".join(f"{t} a{i}" for i, t in enumerate(types(s)[:-1]))}) {{ {"super(null, null);" if extends else ""} }}' for k, n, s in members if k == 'new']
    return f'public {"static " * nested}class {name}{extends} {{\n' + '\n'.join(makers + body) + '\n}'


def adapter(owner, members):
    """Implements its listener: the method in its name calls the callback object, the others do nothing."""
    name, callback = simple(owner), types(members[0][2])[1]
    face = max((o for o in rows if o.endswith('Listener') and name.startswith(simple(o).replace('$', ''))), key=len)
    told = name[len(simple(face).replace('$', '')):-len('Velmar')]
    out = [f'public {name}(int hashCode, {callback} delegate) {{ super(hashCode, delegate); }}', f'public {callback} getDelegate() {{ return ({callback}) delegate; }}']
    for k, n, sig in rows[face]:
        *args, ret = types(sig)
        mine = n.lower() == told.lower()
        out.append(f'public void {n}({", ".join(f"{t} a{i}" for i, t in enumerate(args))}) {{ {"getDelegate().call(" + ", ".join(f"a{i}" for i in range(len(args))) + ");" if mine else ""} }}')
    return f'public final class {name} extends com.corvane.quillo.sdk.internal.platformbridge.android.sdk.Adapter implements {java("L" + face + ";")} {{\n' + '\n'.join(out) + '\n}'


if __name__ == '__main__':
    shutil.rmtree(OUT, ignore_errors=True)
    written = set()
    named = {t.split('$')[0] for o in rows for m in rows[o] for t in re.findall(r'L([^;]+);', m[2])}
    stubs = collections.defaultdict(set)
    for t in {t for o in rows for m in rows[o] for t in re.findall(r'L([^;]+);', m[2])}:
        if not t.startswith('java/') and t.split('$')[0] not in rows and not by_hand(t.split('$')[0]): stubs[t.split('$')[0]] |= set(t.split('$')[1:])
    sources = {o: declaration(o) for o in rows if '$' not in o}
    sources |= {t: f'/** Only its name is needed. */\npublic class {simple(t)} {{ {" ".join(f"public static class {n} {{ }}" for n in nested)} }}' for t, nested in stubs.items()}
    for owner, source in sources.items():
        file = OUT / (owner + ('Members' if 'Members' in source.split('{')[0] else '') + '.java')
        file.parent.mkdir(parents=True, exist_ok=True)
        file.write_text(f'// Written by tools/bindings/java.py.\npackage {owner.rsplit("/", 1)[0].replace("/", ".")};\n\n{source}\n')
    print(f'{len(sources)} Java files')
