#import "Player.h"
#import "SFSObject.h"

@class QlQuillo, QlUser, QlGameRoom, QlBuddy;

@interface QlData : QlObject { SFSObject *sfsObject; }
- (id)initWithSFSObject:(SFSObject *)object;
- (SFSObject *)sfsObject;
@end

@interface QlDataArray : QlObject { SFSArray *sfsArray; }
- (id)initWithSfsArray:(SFSArray *)array;
- (SFSArray *)sfsArray;
@end

@interface QlError : QlObject { NSString *identifier; }
+ (QlError *)connectionError;
- (NSString *)id;
@end

/// What the server was asked for. Its delegate hears of the end once, also one that comes after it.
@interface QlPendingResult : QlObject { SEL read; id result, delegate, cancelDelegate; QlError *error; BOOL done, cancelled, told; }
- (id)initWithReader:(SEL)reader;
- (void)finishWith:(SFSObject *)answer error:(QlError *)failure;
@end

@interface QlUserProfile : QlObject { QlUser *owner; NSMutableArray *listeners; }
- (id)initWithOwner:(QlUser *)user;
- (NSString *)avatar;
- (void)tell;
@end

@interface QlUserVariable : QlObject { NSString *name; NSNumber *value; BOOL isFlag; }
+ (id)userVariableWithName:(NSString *)name boolValue:(NSNumber *)value;
+ (id)userVariableWithName:(NSString *)name intValue:(NSNumber *)value;
- (void)writeTo:(QlTree *)tree;
@end

@interface QlUserStatistics : QlObject { int wins, losses, ties; }
- (id)initWithAnswer:(SFSObject *)answer;
@end

/// A user of the match server. There is one object for each.
@interface QlUser : QlObject { QlQuillo *quillo; int number; SFSObject *told; QlUserProfile *profile; }
- (id)initWithQuillo:(QlQuillo *)session id:(int)identifier;
- (int)id;
- (NSString *)name;
- (int)avatarNumber;
- (void)update:(SFSObject *)notice;
@end

@interface QlRoom : QlObject { QlQuillo *quillo; int number, seats; NSMutableArray *users, *userListeners; }
- (id)initWithQuillo:(QlQuillo *)session notice:(SFSObject *)notice;
- (void)leave:(QlUser *)user;
@end

@interface QlGameRoom : QlRoom { QlUser *starts; NSMutableArray *loaded, *stateListeners, *loadedListeners, *messageListeners; }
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
    QlUser *mySelf;
    QlGameRoom *gameRoom;
    NSMutableDictionary *users, *waiting;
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
- (BOOL)authenticated;
- (QlUser *)mySelf;
- (QlUser *)userWithId:(int)identifier;
- (QlGameRoom *)gameRoom;
- (void)ask:(QlTree *)question;
- (QlPendingResult *)request:(QlTree *)question reader:(SEL)reader;
@end
