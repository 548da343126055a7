#import "Quillo.h"

@interface NSObject (UserListeners)
- (void)userProfileDidUpdate:(id)profile;
- (void)buddyOnlineStateDidChange:(id)buddy;
- (void)buddyDataDidUpdate:(id)buddy;
- (void)buddyManager:(id)manager didEnterState:(int)state;
- (void)buddyManager:(id)manager didExitState:(int)state;
@end

@implementation QlUser
- (id)initWithQuillo:(QlQuillo *)session id:(int)identifier
{
    if (!(self = [super init])) return nil;
    quillo = session;
    number = identifier;
    profile = [[QlUserProfile alloc] initWithOwner:self];
    return self;
}

- (int)id { return number; }
- (NSString *)name { return [told textForKey:@"name"]; }
- (BOOL)isItMe { return [quillo mySelf] == self; }
- (QlUserProfile *)profile { return profile; }
- (int)avatarNumber { return [told intForKey:@"avatar"]; }

- (QlUserVariable *)userVariableWithName:(NSString *)name
{
    SFSObject *variables = [told treeForKey:@"variables"];
    if (![variables hasKey:name]) return nil;
    return [variables isBoolForKey:name]
        ? [QlUserVariable userVariableWithName:name boolValue:[NSNumber numberWithBool:[variables boolForKey:name]]]
        : [QlUserVariable userVariableWithName:name intValue:[NSNumber numberWithInt:[variables intForKey:name]]];
}

- (NSArray *)userVariables
{
    NSMutableArray *all = [NSMutableArray array];
    for (NSString *name in [[told treeForKey:@"variables"] keys]) [all addObject:[self userVariableWithName:name]];
    return all;
}

- (void)setUserVariables:(NSArray *)variables
{
    QlTree *values = [QlTree of:nil], *request = [QlTree of:@"variables"];
    for (QlUserVariable *it in variables) [it writeTo:values];
    [request put:@"values" tree:[values tree]];
    [quillo ask:request];
}

- (void)update:(SFSObject *)notice
{
    BOOL isNew = !told;
    [told release];
    told = [notice retain];
    if (!isNew) [profile tell];
}
@end

@implementation QlUserProfile
- (id)initWithOwner:(QlUser *)user
{
    if (!(self = [super init])) return nil;
    owner = [user retain]; // each keeps the other: the program may ask for a player long after the connection is lost
    listeners = [NSMutableArray new];
    return self;
}

- (NSString *)displayName { return [owner name]; }
- (NSString *)avatar { return [NSString stringWithFormat:@"%d", [owner avatarNumber]]; }
- (NSNumber *)gender { return nil; }
- (NSNumber *)yearOfBirth { return nil; }
- (NSString *)city { return nil; }
- (NSString *)country { return nil; }
- (NSString *)email { return nil; }
- (void)addUpdateListener:(id)listener { [listeners addObject:listener]; }
- (void)removeUpdateListener:(id)listener { [listeners removeObject:listener]; }
- (void)tell { for (id it in [NSArray arrayWithArray:listeners]) [it userProfileDidUpdate:self]; }
@end

@implementation QlUserVariable
- (id)initWithName:(NSString *)text value:(NSNumber *)given isFlag:(BOOL)flag
{
    if (!(self = [super init])) return nil;
    name = [text copy];
    value = [given retain];
    isFlag = flag;
    return self;
}

+ (id)userVariableWithName:(NSString *)name boolValue:(NSNumber *)value { return [[[self alloc] initWithName:name value:value isFlag:YES] autorelease]; }
+ (id)userVariableWithName:(NSString *)name intValue:(NSNumber *)value { return [[[self alloc] initWithName:name value:value isFlag:NO] autorelease]; }
- (void)dealloc { [name release]; [value release]; [super dealloc]; }
- (NSString *)name { return name; }
- (NSNumber *)boolValue { return isFlag ? value : nil; }
- (NSNumber *)intValue { return isFlag ? nil : value; }
- (void)writeTo:(QlTree *)tree { if (isFlag) [tree put:name flag:[value boolValue]]; else [tree put:name number:[value intValue]]; }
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

- (void)addOnlineStateListener:(id)listener { [onlineListeners addObject:listener]; }
- (void)removeOnlineStateListener:(id)listener { [onlineListeners removeObject:listener]; }
- (void)addBlockStateListener:(id)listener { [blockListeners addObject:listener]; }
- (void)removeBlockStateListener:(id)listener { [blockListeners removeObject:listener]; }
- (void)addDataUpdateListener:(id)listener { [dataListeners addObject:listener]; }
- (void)removeDataUpdateListener:(id)listener { [dataListeners removeObject:listener]; }

- (void)update:(int)told
{
    BOOL wasOnline = [self online];
    state = told;
    if ([self online] != wasOnline)
        for (id it in [NSArray arrayWithArray:onlineListeners]) [it buddyOnlineStateDidChange:self];
    for (id it in [NSArray arrayWithArray:dataListeners]) [it buddyDataDidUpdate:self];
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
- (void)addStateListener:(id)listener { [listeners addObject:listener]; }
- (void)removeStateListener:(id)listener { [listeners removeObject:listener]; }

- (void)enter:(int)next
{
    int left = state;
    if (left == next) return;
    state = next;
    for (id it in [NSArray arrayWithArray:listeners]) [it buddyManager:self didExitState:left];
    for (id it in [NSArray arrayWithArray:listeners]) [it buddyManager:self didEnterState:next];
}
@end
