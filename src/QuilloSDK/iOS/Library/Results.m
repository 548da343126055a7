#import "Quillo.h"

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
