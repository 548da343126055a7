#import "Player.h"
#import "SFSObject.h"

@class QlQuillo, QlUser, QlGameRoom, QlBuddy;

/// The two operations by which listeners of a kind come and go.
#define LISTENERS(kind, all) \
- (void)add##kind##Listener:(id)listener { [all addObject:listener]; } \
- (void)remove##kind##Listener:(id)listener { [all removeObject:listener]; }

/// Tells all who listen now; they may come and go meanwhile.
#define TELL(all, notice) for (id it in [NSArray arrayWithArray:all]) [it notice]

/// What listeners are told. Each kind of them answers all notices of its kind.
@interface NSObject (Listeners)
- (void)quilloDidConnect:(id)quillo;
- (void)quilloDidFailedToConnect:(id)quillo;
- (void)quilloDidLostConnection:(id)quillo;
- (void)quilloDidLogIn:(id)quillo;
- (void)onGameCreate:(id)provider inviteesIds:(NSArray *)ids;
- (void)onGameJoin:(id)provider lobbyRoomId:(int)lobby lobbyRoomPassword:(NSString *)password;
- (void)userProfileDidUpdate:(id)profile;
- (void)buddyOnlineStateDidChange:(id)buddy;
- (void)buddyDataDidUpdate:(id)buddy;
- (void)buddyManager:(id)manager didEnterState:(int)state;
- (void)buddyManager:(id)manager didExitState:(int)state;
- (void)room:(id)room userDidExit:(id)user;
- (void)gameRoomDidChangeState:(id)room;
- (void)gameRoom:(id)room userDidLoadResources:(id)user;
- (void)gameRoom:(id)room didReceiveMessage:(id)message fromUser:(id)user;
- (void)pendingResult:(id)request didFinishWithResult:(id)result error:(id)error;
- (void)pendingResultDidCancel:(id)request;
@end

@interface QlData : QlObject { SFSObject *sfsObject; }
- (id)initWithSFSObject:(SFSObject *)object;
- (SFSObject *)sfsObject;
@end

@interface QlDataArray : QlObject { SFSArray *sfsArray; }
- (id)initWithSfsArray:(SFSArray *)array;
- (SFSArray *)sfsArray;
@end

@interface QlError : QlObject { NSString *identifier; }
+ (QlError *)error:(NSString *)identifier;
- (NSString *)id;
@end

/// What the server was asked for. Each delegate hears of the end once, also one that comes after it.
@interface QlPendingResult : QlObject { SEL read; id result, delegate, cancelDelegate; QlError *error; BOOL done, cancelled; }
- (id)initWithReader:(SEL)reader;
/// Without an answer the connection is gone.
- (void)finish:(SFSObject *)answer;
@end

@interface QlUserProfile : QlObject { SFSObject *told; NSMutableArray *listeners; }
- (NSString *)displayName;
- (NSString *)avatar;
- (void)update:(SFSObject *)notice;
@end

/// A yes or no, or a number.
@interface QlUserVariable : QlObject { NSString *name; NSNumber *flag, *number; }
+ (id)variable:(NSString *)name flag:(NSNumber *)flag number:(NSNumber *)number;
- (void)writeTo:(QlTree *)tree;
@end

@interface QlUserStatistics : QlObject { int wins, losses, ties; }
/// Nil when the answer makes no sense.
- (id)initWithAnswer:(SFSObject *)answer;
@end

/// A user of the match server. There is one object for each.
@interface QlUser : QlObject { QlQuillo *quillo; int number; SFSObject *variables; QlUserProfile *profile; }
- (id)initWithQuillo:(QlQuillo *)session id:(int)identifier;
- (int)id;
- (void)update:(SFSObject *)notice;
@end

@interface QlRoom : QlObject { QlQuillo *quillo; int number, seats; NSMutableArray *users, *userListeners; }
- (id)initWithQuillo:(QlQuillo *)session notice:(SFSObject *)notice;
- (void)leave:(QlUser *)user;
@end

@interface QlGameRoom : QlRoom { int told; QlUser *starts; NSMutableArray *loaded, *stateListeners, *loadedListeners, *messageListeners; }
- (QlTree *)tree:(NSString *)what;
- (void)load:(QlUser *)user;
- (void)receive:(SFSObject *)message from:(QlUser *)user;
@end

@interface QlGameSettings : QlObject { int players; }
- (int)numOfPlayers;
@end

@interface QlManager : QlObject { QlQuillo *quillo; }
- (id)initWithQuillo:(QlQuillo *)session;
@end

@interface QlGameManager : QlManager
@end

@interface QlLeaderboardManager : QlManager
@end

@interface QlMatchHistoryManager : QlManager
@end

@interface QlStatisticsManager : QlManager
@end

/// How the player wants to be seen by others.
@interface QlBuddy : QlManager { int state; NSMutableArray *onlineListeners, *blockListeners, *dataListeners; }
- (void)update:(int)told;
- (void)hideAgain;
@end

/// The service for the player's presence. It always has a state, and tells each step with an exit and an enter.
@interface QlBuddyManager : QlManager { int state; QlBuddy *mySelf; NSMutableArray *listeners; }
- (QlBuddy *)mySelf;
- (void)enter:(int)next;
@end

/// The session with the match server. It is there from the start, connected or not, and connects again by itself.
/// Only its thread for reading is not the main one: everything that it keeps belongs to that.
@interface QlQuillo : QlObject
{
    NSString *address, *zone;
    int port, protocol, lastRequest, line;
    BOOL connected, ended;
    volatile BOOL asking; // a screen waits for its answer
    QlUser *mySelf;
    QlGameRoom *gameRoom;
    NSMutableDictionary *users, *waiting;
    NSMutableData *unsent;
    NSMutableArray *connectionListeners, *authenticationListeners;
    QlGameManager *gameManager;
    QlLeaderboardManager *leaderboardManager;
    QlMatchHistoryManager *matchHistoryManager;
    QlStatisticsManager *statisticsManager;
    QlBuddyManager *buddyManager;
}
- (id)initWithAddress:(NSString *)serverAddress port:(int)serverPort zone:(NSString *)name protocol:(int)version;
- (void)connect;
- (void)disconnect;
- (void)showUnreachable;
- (void)press:(int)button on:(int)screen;
- (BOOL)authenticated;
- (QlUser *)mySelf;
- (QlUser *)userWithId:(int)identifier;
- (QlGameRoom *)gameRoom;
- (void)ask:(QlTree *)question;
- (QlPendingResult *)request:(QlTree *)question reader:(SEL)reader;
@end
