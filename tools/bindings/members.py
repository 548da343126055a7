"""The Java classes of the native SDK that are bound, as members.tsv lists them.

A line is a member: class, kind (const, field, new, call, static), name, signature, and what else there is to say: a constant's value,
or the names of the parameters where their types don't say enough. Members stand in the order in which they are looked up.
"""
import pathlib, re

TYPE = re.compile(r'\[*(?:L[^;]+;|[VZBCSIJFD])')


class Member:
    def __init__(self, owner, kind, name, signature, said=''):
        self.owner, self.kind, self.name, self.signature = owner, kind, name, signature
        *self.parameters, self.type = TYPE.findall(signature)
        self.value = said if kind == 'const' else ''
        # The methods of a mirror get first the object that they are called on.
        self.of_object = owner.endswith('Sync') and self.parameters[:1] == [f'L{owner[:-4]};']
        self.names = ['thizz'] * self.of_object + (said.split() or [name_after(type) for type in self.parameters[self.of_object:]])


def name_after(type):
    name = re.split(r'[/$]', type.strip(';'))[-1]
    return name[0].lower() + name[1:]


def simple(path): return path.rsplit('/', 1)[1]
def is_enum(path): return any(member.name == 'values' for member in classes[path])
def is_mirror(path): return path.endswith('Sync')


def is_interface(path):
    return re.search(r'(Listener|\$Voter|/(PendingResult|ISFSObject|ISFSArray|Invitation|ErrorReporter|Task))$', path) is not None


def listener_of(path):
    """The interface that an adapter implements. It is named after that and the one method that it passes on, or none for other classes."""
    if not path.endswith('Velmar'): return None
    return max((it for it in classes if it.endswith('Listener') and simple(path).startswith(simple(it).replace('$', ''))), key=len)


classes = {}
for line in open(pathlib.Path(__file__).parent / 'members.tsv'):
    member = Member(*line.rstrip('\n').split('\t'))
    classes.setdefault(member.owner, []).append(member)
