#import "Quillo.h"

@implementation QlError
+ (QlError *)error:(NSString *)identifier
{
    QlError *made = [[QlError new] autorelease];
    made->identifier = identifier;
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

/// Lets the delegates go.
- (void)tell
{
    id finished = [delegate autorelease], stopped = [cancelDelegate autorelease];
    delegate = cancelDelegate = nil;
    if (done) [finished pendingResult:self didFinishWithResult:result error:error];
    else [stopped pendingResultDidCancel:self];
}

/// Never inside the call that sets a delegate: who does so isn't ready to hear yet.
- (void)tellLater { if (done || cancelled) [QlMainQueue post:self selector:@selector(tell) object:nil]; }

- (void)setOnFinishDelegate:(id)listener { [delegate autorelease]; delegate = [listener retain]; [self tellLater]; }
- (void)setOnCancelDelegate:(id)listener { [cancelDelegate autorelease]; cancelDelegate = [listener retain]; [self tellLater]; }

- (void)cancel
{
    if (done || cancelled) return;
    cancelled = YES;
    [self tell];
}

- (void)finish:(SFSObject *)answer
{
    if (done || cancelled) return;
    done = YES;
    if (answer && read) result = [[self performSelector:read withObject:answer] retain];
    if (!answer) error = [[QlError error:@"quillo.connection_error"] retain];
    else if (read && !result) error = [[QlError error:@"quillo.error"] retain];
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
