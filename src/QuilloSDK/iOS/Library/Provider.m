#import "Provider.h"

@implementation QlQuilloProvider
static QlQuilloProvider *instance;

/// Who starts anew ends the session before.
+ (void)initializeWithServerAddress:(NSString *)address serverPort:(int)port zoneName:(NSString *)zone gameProtocolVersion:(int)version
{
    [[instance quillo] disconnect];
    instance = [QlQuilloProvider new];
    instance->quillo = [[QlQuillo alloc] initWithAddress:address port:port zone:zone protocol:version];
    instance->createListeners = [NSMutableArray new];
    instance->joinListeners = [NSMutableArray new];
}

+ (QlQuilloProvider *)sharedInstance { return instance; }
- (QlQuillo *)quillo { return quillo; }
LISTENERS(GameCreate, createListeners)
LISTENERS(GameJoin, joinListeners)
- (void)tellCreate:(NSArray *)invitees { TELL(createListeners, onGameCreate:self inviteesIds:invitees); }
- (void)tellJoin:(int)lobby password:(NSString *)password { TELL(joinListeners, onGameJoin:self lobbyRoomId:lobby lobbyRoomPassword:password); }
@end

/// Begins to listen to the server with the program's first frame: until then nobody hears what the session tells.
@interface QlAppDelegateListener : QlManager
@end

@implementation QlAppDelegateListener
- (void)startListening { [QlMainQueue post:quillo selector:@selector(connect) object:nil]; }
@end

/// Opens the service's own screens. The server makes them.
@interface QlVelmarSDKHelper : QlObject
@end

@implementation QlVelmarSDKHelper
- (QlTree *)screen:(NSString *)name
{
    QlTree *show = [QlTree of:@"show"];
    [show put:@"screen" text:name];
    return show;
}

- (void)ask:(QlTree *)show
{
    QlQuillo *quillo = [[QlQuilloProvider sharedInstance] quillo];
    if ([quillo authenticated]) [quillo ask:show];
    else [quillo showUnreachable];
}

- (void)showUserProfile { [self ask:[self screen:@"profile"]]; }
- (void)showMatchHistory { [self ask:[self screen:@"history"]]; }
- (void)showPlayers { [self ask:[self screen:@"players"]]; }

- (void)showLeaderboardWithIdentifier:(NSString *)board
{
    QlTree *show = [self screen:@"leaderboard"];
    [show put:@"board" text:board ? board : @""];
    [self ask:show];
}

- (void)showMatchMakingForCreateAndJoinLobbyWithGameSettings:(QlGameSettings *)settings inviteesIds:(NSArray *)invitees
{
    QlTree *show = [self screen:@"match"];
    [show put:@"players" number:[settings numOfPlayers]];
    [show put:@"invitees" numbers:invitees];
    [self ask:show];
}

- (void)showMatchMakingForJoinLobbyWithLobbyRoomId:(int)lobby lobbyRoomPassword:(NSString *)password
{
    QlTree *show = [self screen:@"lobby"];
    [show put:@"lobby" number:lobby];
    [show put:@"password" text:password ? password : @""];
    [self ask:show];
}
@end
