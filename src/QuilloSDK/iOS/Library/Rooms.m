#import "Quillo.h"

@implementation QlRoom
- (id)initWithQuillo:(QlQuillo *)session notice:(SFSObject *)notice
{
    if (!(self = [super init])) return nil;
    quillo = session;
    number = [notice intForKey:@"id"];
    users = [NSMutableArray new];
    userListeners = [NSMutableArray new];
    for (NSNumber *it in [notice numbersForKey:@"users"])
        if ([session userWithId:[it intValue]]) [users addObject:[session userWithId:[it intValue]]];
    seats = [users count];
    return self;
}

- (void)dealloc { [users release]; [userListeners release]; [super dealloc]; }
- (int)id { return number; }
- (NSString *)name { return [NSString stringWithFormat:@"match %d", number]; }
- (NSString *)description { return [NSString stringWithFormat:@"%@ [%@]", [self name], [users componentsJoinedByString:@", "]]; }
- (int)maxUsers { return seats; }
- (NSArray *)joinedUsers { return [NSArray arrayWithArray:users]; }
- (QlUser *)getUserById:(int)identifier { for (QlUser *it in users) if ([it id] == identifier) return it; return nil; }
LISTENERS(User, userListeners)

- (void)leave:(QlUser *)user
{
    [[user retain] autorelease];
    [users removeObject:user];
    TELL(userListeners, room:self userDidExit:user);
}
@end

enum { WaitingForPlayersReady, Playing, Finished };

@implementation QlGameRoom
- (id)initWithQuillo:(QlQuillo *)session notice:(SFSObject *)notice
{
    if (!(self = [super initWithQuillo:session notice:notice])) return nil;
    starts = [[session userWithId:[notice intForKey:@"starts"]] retain];
    loaded = [NSMutableArray new];
    stateListeners = [NSMutableArray new];
    loadedListeners = [NSMutableArray new];
    messageListeners = [NSMutableArray new];
    return self;
}

- (void)dealloc
{
    [starts release];
    [loaded release];
    [stateListeners release];
    [loadedListeners release];
    [messageListeners release];
    [super dealloc];
}

/// The match begins when all have loaded, and ends with the first who leaves.
- (int)state
{
    if ([users count] < seats) return Finished;
    for (QlUser *it in users) if (![loaded containsObject:it]) return WaitingForPlayersReady;
    return Playing;
}

- (void)tellState
{
    if (told == [self state]) return;
    told = [self state];
    TELL(stateListeners, gameRoomDidChangeState:self);
}

- (BOOL)meStarts { return starts == [quillo mySelf]; }
- (QlUser *)startingPlayer { return starts; }
- (BOOL)userResourcesLoadedForUser:(QlUser *)user { return [loaded containsObject:user]; }

/// For this room only: the server may know the next one already.
- (QlTree *)tree:(NSString *)what
{
    QlTree *made = [QlTree of:what];
    [made put:@"room" number:number];
    return made;
}

- (void)setMyResourcesLoaded
{
    if ([quillo mySelf]) [loaded addObject:[quillo mySelf]];
    [quillo ask:[self tree:@"loaded"]];
}

- (void)sendMessage:(QlData *)message recipients:(NSArray *)recipients
{
    QlTree *send = [self tree:@"send"];
    if (recipients) [send put:@"to" numbers:[recipients valueForKey:@"id"]];
    [send put:@"data" tree:[message sfsObject]];
    [quillo ask:send];
}

- (void)sendMessage:(QlData *)message { [self sendMessage:message recipients:nil]; }
- (void)sendMessage:(QlData *)message recipient:(QlUser *)user { [self sendMessage:message recipients:user ? [NSArray arrayWithObject:user] : nil]; }

LISTENERS(State, stateListeners)
LISTENERS(UserResourcesLoaded, loadedListeners)
LISTENERS(Message, messageListeners)

- (void)load:(QlUser *)user
{
    [loaded addObject:user];
    TELL(loadedListeners, gameRoom:self userDidLoadResources:user);
    [self tellState];
}

- (void)leave:(QlUser *)user
{
    [super leave:user];
    [self tellState];
}

- (void)receive:(SFSObject *)message from:(QlUser *)user
{
    if (!message) return;
    QlData *data = [[[QlData alloc] initWithSFSObject:message] autorelease];
    TELL(messageListeners, gameRoom:self didReceiveMessage:data fromUser:user);
}
@end

@implementation QlGameSettings
- (id)initWithNumOfPlayers:(int)count { if ((self = [super init])) players = count; return self; }
- (int)numOfPlayers { return players; }
@end

@implementation QlManager
- (id)initWithQuillo:(QlQuillo *)session { if ((self = [super init])) quillo = session; return self; }
@end

@implementation QlGameManager
- (QlGameRoom *)gameRoom { return [quillo gameRoom]; }

- (void)cancel
{
    if ([quillo gameRoom]) [quillo ask:[[quillo gameRoom] tree:@"leave"]];
}
@end
