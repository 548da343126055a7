#import "Quillo.h"

@implementation QlUser
- (id)initWithQuillo:(QlQuillo *)session id:(int)identifier
{
    if (!(self = [super init])) return nil;
    quillo = session;
    number = identifier;
    profile = [QlUserProfile new];
    return self;
}

- (void)dealloc { [variables release]; [profile release]; [super dealloc]; }
- (int)id { return number; }
- (NSString *)name { return [profile displayName]; }
- (NSString *)description { return [NSString stringWithFormat:@"%@", [self name]]; }
- (BOOL)isItMe { return [quillo mySelf] == self; }
- (QlUserProfile *)profile { return profile; }

- (QlUserVariable *)userVariableWithName:(NSString *)name
{
    if (![variables hasKey:name]) return nil;
    return [QlUserVariable variable:name flag:[variables flagForKey:name] number:[variables numberForKey:name]];
}

- (NSArray *)userVariables
{
    NSMutableArray *all = [NSMutableArray array];
    for (NSString *name in [variables keys]) [all addObject:[self userVariableWithName:name]];
    return all;
}

- (void)setUserVariables:(NSArray *)changed
{
    QlTree *values = [QlTree of:nil], *request = [QlTree of:@"variables"];
    for (QlUserVariable *it in changed) [it writeTo:values];
    [request put:@"values" tree:[values tree]];
    [quillo ask:request];
}

- (void)update:(SFSObject *)notice
{
    [variables release];
    variables = [[notice treeForKey:@"variables"] retain];
    [profile update:notice];
}
@end

@implementation QlUserProfile
- (id)init { if ((self = [super init])) listeners = [NSMutableArray new]; return self; }
- (void)dealloc { [told release]; [listeners release]; [super dealloc]; }
- (NSString *)displayName { return [told textForKey:@"name"]; }
- (NSString *)avatar { return [NSString stringWithFormat:@"%d", [told intForKey:@"avatar"]]; }
- (NSNumber *)gender { return nil; }
- (NSNumber *)yearOfBirth { return nil; }
- (NSString *)city { return nil; }
- (NSString *)country { return [told textForKey:@"country"]; }
- (NSString *)email { return nil; }
LISTENERS(Update, listeners)

- (void)update:(SFSObject *)notice
{
    BOOL isNew = !told;
    [told release];
    told = [notice retain];
    if (!isNew) TELL(listeners, userProfileDidUpdate:self);
}
@end

@implementation QlUserVariable
+ (id)variable:(NSString *)name flag:(NSNumber *)flag number:(NSNumber *)number
{
    QlUserVariable *made = [[QlUserVariable new] autorelease];
    made->name = [name copy];
    made->flag = [flag retain];
    made->number = [number retain];
    return made;
}

+ (id)userVariableWithName:(NSString *)name boolValue:(NSNumber *)value { return [self variable:name flag:value number:nil]; }
+ (id)userVariableWithName:(NSString *)name intValue:(NSNumber *)value { return [self variable:name flag:nil number:value]; }
- (void)dealloc { [name release]; [flag release]; [number release]; [super dealloc]; }
- (NSString *)name { return name; }
- (NSNumber *)boolValue { return flag; }
- (NSNumber *)intValue { return number; }
- (void)writeTo:(QlTree *)tree { if (flag) [tree put:name flag:[flag boolValue]]; else [tree put:name number:[number intValue]]; }
@end

@implementation QlBuddy
- (id)initWithQuillo:(QlQuillo *)session
{
    if (!(self = [super initWithQuillo:session])) return nil;
    onlineListeners = [NSMutableArray new];
    blockListeners = [NSMutableArray new];
    dataListeners = [NSMutableArray new];
    return self;
}

- (BOOL)online { return [quillo authenticated] && state == 0; }
- (int)state { return state; }

- (void)setState:(int)wanted
{
    QlTree *request = [QlTree of:@"presence"];
    [request put:@"state" number:wanted];
    if (wanted >= 0) [quillo ask:request];
}

/// The server knows nothing of the last connection.
- (void)hideAgain { if (state > 0) [self setState:state]; }

LISTENERS(OnlineState, onlineListeners)
LISTENERS(BlockState, blockListeners)
LISTENERS(DataUpdate, dataListeners)

- (void)update:(int)told
{
    BOOL wasOnline = [self online];
    state = told;
    if ([self online] != wasOnline) TELL(onlineListeners, buddyOnlineStateDidChange:self);
    TELL(dataListeners, buddyDataDidUpdate:self);
}
@end

@implementation QlBuddyManager
- (id)initWithQuillo:(QlQuillo *)session
{
    if (!(self = [super initWithQuillo:session])) return nil;
    mySelf = [[QlBuddy alloc] initWithQuillo:session];
    listeners = [NSMutableArray new];
    return self;
}

- (int)state { return state; }
- (QlBuddy *)mySelf { return mySelf; }
LISTENERS(State, listeners)

- (void)enter:(int)next
{
    int left = state;
    if (left == next) return;
    state = next;
    TELL(listeners, buddyManager:self didExitState:left);
    TELL(listeners, buddyManager:self didEnterState:next);
}
@end
