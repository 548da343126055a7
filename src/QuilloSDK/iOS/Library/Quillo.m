#import "Quillo.h"
#import "Provider.h"
#include <pthread.h>
#include <netdb.h>
#include <netinet/tcp.h>
#include <sys/socket.h>
#include <unistd.h>

enum { NotConnected, NotAuthenticated, Initializing, Ready, LongestFrame = 1 << 20 };

/// Tells all who listen now; they may come and go meanwhile.
#define TELL(listeners, message) for (id it in [NSArray arrayWithArray:listeners]) message

@interface NSObject (Listeners)
- (void)quilloDidConnect:(id)quillo;
- (void)quilloDidFailedToConnect:(id)quillo;
- (void)quilloDidLostConnection:(id)quillo;
- (void)quilloDidLogIn:(id)quillo;
@end

static int dial(NSString *address, int port)
{
    struct addrinfo hints = { .ai_socktype = SOCK_STREAM }, *found = NULL;
    int line = -1, yes = 1;
    if (getaddrinfo([address UTF8String], [[NSString stringWithFormat:@"%d", port] UTF8String], &hints, &found)) return -1;
    line = socket(found->ai_family, found->ai_socktype, found->ai_protocol);
    if (line >= 0 && connect(line, found->ai_addr, found->ai_addrlen)) { close(line); line = -1; }
    if (line >= 0) setsockopt(line, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
    freeaddrinfo(found);
    return line;
}

/// Waits for the next tree. Nil when the connection is gone, or what comes isn't one.
static SFSObject *next(int line)
{
    uint8_t head[4];
    if (recv(line, head, 4, MSG_WAITALL) != 4) return nil;
    uint32_t length = head[0] << 24 | head[1] << 16 | head[2] << 8 | head[3];
    if (length == 0 || length > LongestFrame) return nil;
    NSMutableData *frame = [NSMutableData dataWithLength:length];
    if (recv(line, [frame mutableBytes], length, MSG_WAITALL) != length) return nil;
    return [SFSObject newFromBinaryData:frame];
}

@implementation QlQuillo
+ (NSString *)version { return @"1.0"; }

- (id)initWithAddress:(NSString *)serverAddress port:(int)serverPort zone:(NSString *)name protocol:(int)version
{
    if (!(self = [super init])) return nil;
    address = [serverAddress copy];
    zone = [name copy];
    port = serverPort;
    protocol = version;
    line = -1;
    users = [NSMutableDictionary new];
    waiting = [NSMutableDictionary new];
    connectionListeners = [NSMutableArray new];
    authenticationListeners = [NSMutableArray new];
    gameManager = [[QlGameManager alloc] initWithQuillo:self];
    leaderboardManager = [[QlLeaderboardManager alloc] initWithQuillo:self];
    matchHistoryManager = [[QlMatchHistoryManager alloc] initWithQuillo:self];
    statisticsManager = [[QlStatisticsManager alloc] initWithQuillo:self];
    buddyManager = [[QlBuddyManager alloc] initWithQuillo:self];
    return self;
}

- (int)gameProtocolVersion { return protocol; }
- (BOOL)connected { return connected; }
- (BOOL)authenticated { return mySelf != nil; }
- (QlUser *)mySelf { return mySelf; }
- (QlGameManager *)gameManager { return gameManager; }
- (QlLeaderboardManager *)leaderboardManager { return leaderboardManager; }
- (QlMatchHistoryManager *)matchHistoryManager { return matchHistoryManager; }
- (QlStatisticsManager *)statisticsManager { return statisticsManager; }
- (QlBuddyManager *)buddyManager { return buddyManager; }
- (QlGameRoom *)gameRoom { return gameRoom; }
- (QlUser *)userWithId:(int)identifier { return [users objectForKey:[NSNumber numberWithInt:identifier]]; }

- (void)addConnectionListener:(id)listener { [connectionListeners addObject:listener]; }
- (void)removeConnectionListener:(id)listener { [connectionListeners removeObject:listener]; }
- (void)addAuthenticationListener:(id)listener { [authenticationListeners addObject:listener]; }
- (void)removeAuthenticationListener:(id)listener { [authenticationListeners removeObject:listener]; }


- (void)disconnect
{
    ended = YES;
    if (line >= 0) shutdown(line, SHUT_RDWR);
}

/// Screens are shown and closed at once: the program may stand still behind one, and then nothing is taken from the queue.
- (BOOL)show:(SFSObject *)notice
{
    NSString *what = [notice textForKey:@"do"];
    if ([what isEqual:@"screen"])
        [QlPlayer openScreen:[notice textForKey:@"title"] lines:[notice textsForKey:@"lines"] buttons:[notice textsForKey:@"buttons"] receiver:self];
    else if ([what isEqual:@"close"])
        [QlPlayer closeScreen];
    else
    {
        if ([what isEqual:@"create"] || [what isEqual:@"join"]) [QlPlayer closeScreen];
        return NO;
    }
    return YES;
}

- (void)finish:(NSNumber *)number with:(SFSObject *)answer
{
    QlPendingResult *request = [[[waiting objectForKey:number] retain] autorelease];
    [waiting removeObjectForKey:number];
    [request finishWith:answer error:answer ? nil : [QlError connectionError]];
}

/// The reading thread.
- (void)read
{
    BOOL isFirst = YES;
    while (!ended)
    {
        NSAutoreleasePool *pool = [NSAutoreleasePool new];
        int opened = dial(address, port);
        if (opened < 0)
        {
            if (isFirst) [QlMainQueue post:self selector:@selector(failed) object:nil];
        }
        else
        {
            SFSObject *notice;
            [QlMainQueue post:self selector:@selector(begin:) object:[NSNumber numberWithInt:opened]];
            while ((notice = next(opened)))
            {
                NSAutoreleasePool *inner = [NSAutoreleasePool new];
                if (![self show:notice]) [QlMainQueue post:self selector:@selector(hear:) object:notice];
                [inner release];
            }
            [QlPlayer closeScreen];
            [QlMainQueue post:self selector:@selector(lose) object:nil];
        }
        isFirst = NO;
        [pool release];
        if (!ended) sleep(2);
    }
}

- (void)pressed:(NSNumber *)button
{
    if (!connected) { [QlPlayer closeScreen]; return; }
    QlTree *press = [QlTree of:@"press"];
    [press put:@"button" number:[button intValue]];
    [self ask:press];
}

/// No NSThread: the end of one ends a process whose main thread doesn't know Foundation.
static void *reading(void *quillo) { [(QlQuillo *)quillo read]; return NULL; }

- (void)connect
{
    pthread_t thread;
    pthread_create(&thread, NULL, reading, self);
    pthread_detach(thread);
}

- (void)failed { TELL(connectionListeners, [it quilloDidFailedToConnect:self]); }

- (void)begin:(NSNumber *)opened
{
    line = [opened intValue];
    if (ended) shutdown(line, SHUT_RDWR);
    connected = YES;
    TELL(connectionListeners, [it quilloDidConnect:self]);
    [buddyManager enter:NotAuthenticated];
    QlTree *login = [QlTree of:@"login"];
    [login put:@"zone" text:zone];
    [self ask:login];
}

- (void)lose
{
    close(line);
    line = -1;
    connected = NO;
    mySelf = nil;
    [gameRoom release];
    gameRoom = nil;
    [users removeAllObjects]; // another server gives the same numbers to others
    for (NSNumber *number in [waiting allKeys]) [self finish:number with:nil];
    [buddyManager enter:NotConnected];
    TELL(connectionListeners, [it quilloDidLostConnection:self]);
}

- (void)ask:(QlTree *)question
{
    NSData *bytes = [[question tree] toBinary];
    uint32_t length = htonl([bytes length]);
    NSMutableData *frame = [NSMutableData dataWithBytes:&length length:4];
    [frame appendData:bytes];
    // Never waits: who has not read for that long is gone.
    if (connected && send(line, [frame bytes], [frame length], MSG_NOSIGNAL | MSG_DONTWAIT) != [frame length]) shutdown(line, SHUT_RDWR);
}

- (QlPendingResult *)request:(QlTree *)question reader:(SEL)reader
{
    NSNumber *number = [NSNumber numberWithInt:++lastRequest];
    QlPendingResult *made = [[[QlPendingResult alloc] initWithReader:reader] autorelease];
    [waiting setObject:made forKey:number];
    [question put:@"nr" number:lastRequest];
    [self ask:question];
    if (!connected) [self finish:number with:nil];
    return made;
}

- (void)hear:(SFSObject *)notice
{
    NSString *what = [notice textForKey:@"do"];
    QlUser *user = [self userWithId:[notice intForKey:@"user"]];
    if ([what isEqual:@"user"])
    {
        int number = [notice intForKey:@"id"];
        if (![self userWithId:number])
            [users setObject:[[[QlUser alloc] initWithQuillo:self id:number] autorelease] forKey:[NSNumber numberWithInt:number]];
        [[self userWithId:number] update:notice];
    }
    else if ([what isEqual:@"login"])
    {
        mySelf = user;
        [buddyManager enter:Initializing];
        TELL(authenticationListeners, [it quilloDidLogIn:self]);
        [buddyManager enter:Ready];
    }
    else if ([what isEqual:@"presence"]) [[buddyManager mySelf] update:[notice intForKey:@"state"]];
    else if ([what isEqual:@"create"]) [[QlQuilloProvider sharedInstance] tellCreate:[notice numbersForKey:@"invitees"]];
    else if ([what isEqual:@"join"]) [[QlQuilloProvider sharedInstance] tellJoin:[notice intForKey:@"lobby"] password:[notice textForKey:@"password"]];
    else if ([what isEqual:@"room"])
    {
        [gameRoom release];
        gameRoom = [[QlGameRoom alloc] initWithQuillo:self notice:notice];
    }
    else if ([what isEqual:@"start"])
        [QlPlayer send:@"GameStarted" to:@"QuilloSDKVelmarPlugin" text:[NSString stringWithFormat:@"%d", [notice intForKey:@"room"]]];
    else if ([what isEqual:@"done"])
    {
        NSNumber *number = [NSNumber numberWithInt:[notice intForKey:@"nr"]];
        [self finish:number with:notice];
    }
    else if (!user) return;
    else if ([what isEqual:@"loaded"]) [gameRoom load:user];
    else if ([what isEqual:@"message"]) [gameRoom receive:[notice treeForKey:@"data"] from:user];
    else if ([what isEqual:@"left"])
    {
        QlGameRoom *left = [gameRoom autorelease];
        gameRoom = user == mySelf ? nil : [left retain];
        [left leave:user];
    }
}
@end
