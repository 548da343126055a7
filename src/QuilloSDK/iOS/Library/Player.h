#import <Foundation/Foundation.h>

/// The program that the library runs in, and what it does for it.
@interface QlPlayer : NSObject
/// A picture of the program's resources as PNG, or nil. On its main thread only.
+ (NSData *)picture:(NSString *)path size:(int)size;
/// Calls an operation of a scene object by its name, in a later frame. From any thread.
+ (void)send:(NSString *)operation to:(NSString *)object text:(NSString *)text;
/// Shows a screen above the program, in place of the one before. From any thread.
/// Its receiver gets "pressed:" with the number of the button, on the main thread.
+ (void)openScreen:(NSString *)title lines:(NSArray *)lines buttons:(NSArray *)buttons receiver:(id)receiver;
+ (void)closeScreen;
@end

/// Carries what the library's threads have to tell to the thread that steps the program's frames.
@interface QlMainQueue : NSObject
+ (void)post:(id)target selector:(SEL)selector object:(id)object;
/// Once a frame: the oldest one.
+ (void)run;
@end

/// Its hash is never used twice: the program keeps listeners by it, also those of objects that are gone.
@interface QlObject : NSObject { NSUInteger hashNumber; }
@end
