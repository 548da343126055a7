#import "Player.h"

static void *(*picture)(const char *path, int size);
static void (*sendMessage)(const char *object, const char *operation, const char *text);
static void (*openScreen)(id title, id lines, id buttons, id receiver);
static void (*closeScreen)(void);

/// The program gives its functions before it uses anything else. A picture is an NSData that is not owned.
void QlPlayerUse(void *p, void *s, void *o, void *c)
{
    picture = p;
    sendMessage = s;
    openScreen = o;
    closeScreen = c;
}

@implementation QlPlayer
+ (NSData *)picture:(NSString *)path size:(int)size { return picture([path UTF8String], size); }
+ (void)send:(NSString *)operation to:(NSString *)object text:(NSString *)text { sendMessage([object UTF8String], [operation UTF8String], [text UTF8String]); }
+ (void)openScreen:(NSString *)title lines:(NSArray *)lines buttons:(NSArray *)buttons receiver:(id)receiver { openScreen(title, lines, buttons, receiver); }
+ (void)closeScreen { closeScreen(); }
@end

@implementation QlMainQueue
static NSMutableArray *waiting;

+ (void)initialize { if (!waiting) waiting = [NSMutableArray new]; }

+ (void)post:(id)target selector:(SEL)selector object:(id)object
{
    NSInvocation *call = [NSInvocation invocationWithMethodSignature:[target methodSignatureForSelector:selector]];
    [call setTarget:target];
    [call setSelector:selector];
    if (object) [call setArgument:&object atIndex:2];
    [call retainArguments];
    @synchronized (waiting) { [waiting addObject:call]; }
}

+ (void)run
{
    NSInvocation *call = nil;
    @synchronized (waiting)
    {
        if ([waiting count] == 0) return;
        call = [[[waiting objectAtIndex:0] retain] autorelease];
        [waiting removeObjectAtIndex:0];
    }
    [call invoke];
}
@end

@implementation QlObject
static NSUInteger last;
- (id)init { if ((self = [super init])) hashNumber = __sync_add_and_fetch(&last, 1); return self; }
- (NSUInteger)hash { return hashNumber; }
- (BOOL)isEqual:(id)other { return self == other; }
@end

@interface NSLogWrapper : NSObject
- (void)logMessageFormat:(NSString *)format arg:(NSString *)arg;
@end

@implementation NSLogWrapper
- (void)logMessageFormat:(NSString *)format arg:(NSString *)arg
{
    NSAutoreleasePool *pool = [NSAutoreleasePool new]; // any thread may log
    NSLog(format, arg);
    [pool release];
}
@end
