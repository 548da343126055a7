#import "Quillo.h"

@interface NSObject (ResultDelegates)
- (void)pendingResult:(id)wrapper didFinishWithResult:(id)result error:(id)error;
- (void)pendingResultDidCancel:(id)wrapper;
@end

@implementation QlData
- (id)initWithSFSObject:(SFSObject *)object { if ((self = [super init])) sfsObject = [object retain]; return self; }
- (void)dealloc { [sfsObject release]; [super dealloc]; }
- (SFSObject *)sfsObject { return sfsObject; }
@end

@implementation QlDataArray
- (id)initWithSfsArray:(SFSArray *)array { if ((self = [super init])) sfsArray = [array retain]; return self; }
- (void)dealloc { [sfsArray release]; [super dealloc]; }
- (SFSArray *)sfsArray { return sfsArray; }
@end

@implementation QlError
+ (QlError *)connectionError
{
    QlError *made = [[QlError new] autorelease];
    made->identifier = @"quillo.connection_error";
    return made;
}

- (NSString *)id { return identifier; }
- (NSString *)description { return identifier; }
@end

@implementation QlPendingResult
- (id)initWithReader:(SEL)reader { if ((self = [super init])) read = reader; return self; }
- (void)dealloc { [result release]; [error release]; [delegate release]; [cancelDelegate release]; [super dealloc]; }
- (BOOL)done { return done; }
- (BOOL)cancelled { return cancelled; }
- (id)result { return result; }
- (QlError *)error { return error; }
- (id)statisticsOf:(SFSObject *)answer { return [[[QlUserStatistics alloc] initWithAnswer:answer] autorelease]; }

- (void)tell
{
    if (!done || told || !delegate) return;
    told = YES;
    [delegate pendingResult:self didFinishWithResult:result error:error];
}

- (void)setOnFinishDelegate:(id)listener
{
    [listener retain];
    [delegate release];
    delegate = listener;
    // Never inside this call: who sets it isn't ready to hear yet.
    if (done && listener) [QlMainQueue post:self selector:@selector(tell) object:nil];
}

- (void)setOnCancelDelegate:(id)listener { [listener retain]; [cancelDelegate release]; cancelDelegate = listener; }

- (void)cancel
{
    if (done || cancelled) return;
    cancelled = YES;
    [cancelDelegate pendingResultDidCancel:self];
}

- (void)finishWith:(SFSObject *)answer error:(QlError *)failure
{
    if (done || cancelled) return;
    done = YES;
    result = answer && read ? [[self performSelector:read withObject:answer] retain] : nil;
    error = [failure retain];
    [self tell];
}
@end

/// What the program sees of a pending result.
@interface QlPendingResultWrapper : QlObject { QlPendingResult *wrapped; }
@end

@implementation QlPendingResultWrapper
- (id)initWithPendingResult:(QlPendingResult *)given { if ((self = [super init])) wrapped = [given retain]; return self; }
- (void)dealloc { [wrapped release]; [super dealloc]; }
- (BOOL)done { return [wrapped done]; }
- (BOOL)cancelled { return [wrapped cancelled]; }
- (id)result { return [wrapped result]; }
- (id)error { return [wrapped error]; }
- (void)cancel { [wrapped cancel]; }
- (void)setOnFinishDelegate:(id)listener { [wrapped setOnFinishDelegate:listener]; }
- (void)setOnCancelDelegate:(id)listener { [wrapped setOnCancelDelegate:listener]; }
@end

@implementation QlLeaderboardManager
- (id)submitScoreToLeaderboardWithIdentifier:(NSString *)board score:(long long)score
{
    QlTree *question = [QlTree of:@"score"];
    [question put:@"board" text:board ? board : @""];
    [question put:@"score" longNumber:score];
    return [quillo request:question reader:NULL];
}
@end

@implementation QlMatchHistoryManager
- (id)reportMatchWithWinner:(BOOL)winner score:(long long)score
{
    QlTree *question = [QlTree of:@"report"];
    [question put:@"winner" flag:winner];
    [question put:@"score" longNumber:score];
    return [quillo request:question reader:NULL];
}
@end

@implementation QlStatisticsManager
- (id)myStatistics { return [quillo request:[QlTree of:@"statistics"] reader:@selector(statisticsOf:)]; }
@end

@implementation QlUserStatistics
- (id)initWithAnswer:(SFSObject *)answer
{
    if (!(self = [super init])) return nil;
    wins = [answer intForKey:@"wins"];
    losses = [answer intForKey:@"losses"];
    ties = [answer intForKey:@"ties"];
    return self;
}

- (int)wins { return wins; }
- (int)losses { return losses; }
- (int)ties { return ties; }
@end
