#import "Quillo.h"
#import "Provider.h"
#include <errno.h>
#include <netdb.h>
#include <netinet/tcp.h>
#include <pthread.h>
#include <sys/socket.h>
#include <unistd.h>

enum { NotConnected, NotAuthenticated, Initializing, Ready, LongestFrame = 1 << 20 };

/// A connection, or −1.
static int dial(NSString *address, int port)
{
    struct addrinfo hints = { .ai_socktype = SOCK_STREAM }, *found = NULL, *it;
    struct timeval patience = { .tv_sec = 3 }; // to connect
    int line = -1, yes = 1;
    getaddrinfo([address UTF8String], [[NSString stringWithFormat:@"%d", port] UTF8String], &hints, &found);
    for (it = found; it && line < 0; it = it->ai_next)
    {
        // What the program starts, a browser perhaps, must not keep the connection open after it.
        line = socket(it->ai_family, it->ai_socktype | SOCK_CLOEXEC, it->ai_protocol);
        setsockopt(line, SOL_SOCKET, SO_SNDTIMEO, &patience, sizeof patience);
        setsockopt(line, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
        if (line >= 0 && connect(line, it->ai_addr, it->ai_addrlen)) { close(line); line = -1; }
    }
    if (found) freeaddrinfo(found);
    return line;
}

/// Whether all of it came. A signal may come in between.
static BOOL receive(int line, uint8_t *bytes, size_t length)
{
    while (length > 0)
    {
        ssize_t done = recv(line, bytes, length, 0);
        if (done < 0 && errno == EINTR) continue;
        if (done <= 0) return NO;
        bytes += done;
        length -= done;
    }
    return YES;
}

/// Waits for the next tree. Nil when the connection is gone, or what comes isn't one.
static SFSObject *next(int line)
{
    uint32_t length;
    if (!receive(line, (uint8_t *)&length, 4) || (length = ntohl(length)) > LongestFrame) return nil;
    NSMutableData *frame = [NSMutableData dataWithLength:length];
    return receive(line, [frame mutableBytes], length) ? [SFSObject newFromBinaryData:frame] : nil;
}

/// Who gets the answer to a screen. It names the screen, as the next one may be on its way.
@interface QlScreen : QlManager { int number; }
@end

@implementation QlScreen
+ (id)numbered:(int)number of:(QlQuillo *)quillo
{
    QlScreen *made = [[[self alloc] initWithQuillo:quillo] autorelease];
    made->number = number;
    return made;
}

- (void)pressed:(NSNumber *)button { [quillo press:[button intValue] on:number]; }
@end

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
    unsent = [NSMutableData new];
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

LISTENERS(Connection, connectionListeners)
LISTENERS(Authentication, authenticationListeners)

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
    {
        asking = YES;
        [QlPlayer openScreen:[notice textForKey:@"title"] lines:[notice textsForKey:@"lines"] buttons:[notice textsForKey:@"buttons"]
                    receiver:[QlScreen numbered:[notice intForKey:@"nr"] of:self]];
    }
    else if ([what isEqual:@"close"])
    {
        [QlPlayer closeScreen];
        asking = NO;
    }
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
    [request finish:answer];
}

/// Passes the next notice on. No when there won't be another.
- (BOOL)passFrom:(int)opened
{
    NSAutoreleasePool *pool = [NSAutoreleasePool new];
    SFSObject *notice = next(opened);
    BOOL isThere = notice != nil;
    if (notice && ![self show:notice]) [QlMainQueue post:self selector:@selector(hear:) object:notice];
    [pool release];
    return isThere;
}

/// The reading thread.
- (void)read
{
    BOOL isFirst = YES;
    while (!ended)
    {
        NSAutoreleasePool *pool = [NSAutoreleasePool new];
        int opened = dial(address, port);
        if (opened >= 0)
        {
            [QlMainQueue post:self selector:@selector(begin:) object:[NSNumber numberWithInt:opened]];
            while ([self passFrom:opened]) { }
            if (asking) [self showUnreachable];
            [QlMainQueue post:self selector:@selector(lose) object:nil];
        }
        else if (isFirst) [QlMainQueue post:self selector:@selector(failed) object:nil];
        isFirst = NO;
        [pool release];
        if (!ended) sleep(2);
    }
}

- (void)showUnreachable
{
    [QlPlayer openScreen:@"online_unreachable" lines:[NSArray array] buttons:[NSArray arrayWithObject:@"ok"]
                receiver:[QlScreen numbered:0 of:self]];
}

- (void)press:(int)button on:(int)screen
{
    asking = NO;
    if (!connected) { [QlPlayer closeScreen]; return; }
    QlTree *press = [QlTree of:@"press"];
    [press put:@"screen" number:screen];
    [press put:@"button" number:button];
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

- (void)failed { TELL(connectionListeners, quilloDidFailedToConnect:self); }

- (void)begin:(NSNumber *)opened
{
    line = [opened intValue];
    if (ended) shutdown(line, SHUT_RDWR);
    connected = YES;
    QlTree *login = [QlTree of:@"login"];
    [login put:@"zone" text:zone];
    NSLocale *locale = [NSLocale currentLocale]; // American on a machine that has none
    [login put:@"country" text:[[locale localeIdentifier] hasSuffix:@"POSIX"] ? nil : [locale objectForKey:NSLocaleCountryCode]];
    [self ask:login]; // the server takes nothing else before it
    TELL(connectionListeners, quilloDidConnect:self);
    [buddyManager enter:NotAuthenticated];
}

- (void)lose
{
    close(line);
    line = -1;
    connected = NO;
    [unsent setLength:0];
    mySelf = nil;
    [gameRoom release];
    gameRoom = nil;
    [users removeAllObjects]; // another server gives the same numbers to others
    for (NSNumber *number in [waiting allKeys]) [self finish:number with:nil];
    [buddyManager enter:NotConnected];
    TELL(connectionListeners, quilloDidLostConnection:self);
}

/// Sends what the network takes at once, and the rest with later frames: none of them waits for it.
- (void)flush
{
    ssize_t taken = send(line, [unsent bytes], [unsent length], MSG_NOSIGNAL | MSG_DONTWAIT);
    if (taken < 0 && errno != EAGAIN)
    {
        // Who doesn't take it is gone, which the reading thread finds out.
        shutdown(line, SHUT_RDWR);
        [unsent setLength:0];
    }
    if (taken > 0) [unsent replaceBytesInRange:NSMakeRange(0, taken) withBytes:NULL length:0];
    if ([unsent length] > 0) [QlMainQueue post:self selector:@selector(flush) object:nil];
}

- (void)ask:(QlTree *)question
{
    if (!connected) return;
    NSData *bytes = [[question tree] toBinary];
    uint32_t length = htonl([bytes length]);
    BOOL isUnderWay = [unsent length] > 0;
    [unsent appendBytes:&length length:4];
    [unsent appendData:bytes];
    if (!isUnderWay) [self flush];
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

/// A number that the notice must have. Without it a lost connection is better than a match that hangs.
- (int)numberFor:(NSString *)key of:(SFSObject *)notice
{
    if (![notice numberForKey:key]) shutdown(line, SHUT_RDWR);
    return [notice intForKey:key];
}

- (void)hear:(SFSObject *)notice
{
    NSString *what = [notice textForKey:@"do"];
    QlUser *user = [self userWithId:[notice intForKey:@"user"]];
    if ([what isEqual:@"user"])
    {
        int number = [self numberFor:@"id" of:notice];
        if (![self userWithId:number])
            [users setObject:[[[QlUser alloc] initWithQuillo:self id:number] autorelease] forKey:[NSNumber numberWithInt:number]];
        [[self userWithId:number] update:notice];
    }
    else if ([what isEqual:@"login"])
    {
        mySelf = user;
        [buddyManager enter:Initializing];
        TELL(authenticationListeners, quilloDidLogIn:self);
        [buddyManager enter:Ready];
        [[buddyManager mySelf] hideAgain];
    }
    else if ([what isEqual:@"presence"]) [[buddyManager mySelf] update:[self numberFor:@"state" of:notice]];
    else if ([what isEqual:@"create"]) [[QlQuilloProvider sharedInstance] tellCreate:[notice numbersForKey:@"invitees"]];
    else if ([what isEqual:@"join"]) [[QlQuilloProvider sharedInstance] tellJoin:[self numberFor:@"lobby" of:notice] password:[notice textForKey:@"password"]];
    else if ([what isEqual:@"room"])
    {
        [gameRoom release];
        gameRoom = [[QlGameRoom alloc] initWithQuillo:self notice:notice];
    }
    else if ([what isEqual:@"start"])
        [QlPlayer send:@"GameStarted" to:@"QuilloSDKVelmarPlugin" text:[NSString stringWithFormat:@"%d", [self numberFor:@"room" of:notice]]];
    else if ([what isEqual:@"done"])
        [self finish:[NSNumber numberWithInt:[self numberFor:@"nr" of:notice]] with:notice];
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
