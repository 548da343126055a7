#import <Foundation/Foundation.h>

/// A tree of typed values as its bytes, which are checked once, when they come in.
@interface SFSObject : NSObject { NSData *bytes; }
/// Nil for anything damaged: it may come from another player.
+ (id)newFromBinaryData:(NSData *)data;
- (NSData *)toBinary;
- (int)intForKey:(NSString *)key;
/// Nil when the value isn't a number.
- (NSNumber *)numberForKey:(NSString *)key;
/// Nil when the value isn't a yes or no.
- (NSNumber *)flagForKey:(NSString *)key;
- (NSString *)textForKey:(NSString *)key;
- (SFSObject *)treeForKey:(NSString *)key;
- (NSArray *)numbersForKey:(NSString *)key;
- (NSArray *)textsForKey:(NSString *)key;
- (NSArray *)keys;
- (BOOL)hasKey:(NSString *)key;
@end

@interface SFSArray : SFSObject
@end

/// Writes a tree, one value after another.
@interface QlTree : NSObject { NSMutableData *values; int count; }
+ (QlTree *)of:(NSString *)what;
- (void)put:(NSString *)key number:(int)value;
- (void)put:(NSString *)key longNumber:(long long)value;
- (void)put:(NSString *)key flag:(BOOL)value;
- (void)put:(NSString *)key text:(NSString *)value;
- (void)put:(NSString *)key tree:(SFSObject *)value;
- (void)put:(NSString *)key numbers:(NSArray *)value;
- (SFSObject *)tree;
@end
