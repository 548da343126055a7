#import "SFSObject.h"

enum { Null, Bool, Byte, Short, Int, Long, Float, Double, Text, BoolArray, ByteArray, ShortArray, IntArray, TextArray = 16, Array, Tree, MaxDepth = 64 };
static const int sizes[] = { 0, 1, 1, 2, 4, 8, 4, 8 };

/// A place in the bytes. What isn't there, or can't be so, makes it bad, and then nothing more is read.
typedef struct { const uint8_t *at, *end; BOOL isBad; } Place;

static void fail(Place *place) { place->isBad = YES; place->at = place->end; }

static const uint8_t *pass(Place *place, uint64_t length)
{
    const uint8_t *from = place->at;
    if (length > (uint64_t)(place->end - place->at)) fail(place); else place->at += length;
    return from;
}

static uint64_t number(Place *place, int size)
{
    const uint8_t *from = pass(place, size);
    uint64_t value = 0;
    if (!place->isBad) while (size-- > 0) value = value << 8 | *from++;
    return value;
}

static int count(Place *place)
{
    int16_t value = (int16_t)number(place, 2);
    if (value < 0) fail(place);
    return place->isBad ? 0 : value;
}

static NSString *text(Place *place)
{
    int length = count(place);
    const uint8_t *from = pass(place, length);
    return place->isBad ? nil : [[[NSString alloc] initWithBytes:from length:length encoding:NSUTF8StringEncoding] autorelease];
}

/// A text that isn't UTF-8 is damage, too: nil in a list would end the process.
static void skipText(Place *place) { if (!text(place)) fail(place); }

/// Passes a value with all that is in it.
static void skip(Place *place, int depth)
{
    int type = (int)number(place, 1), left;
    if (type > Tree || (type >= Array && depth > MaxDepth)) fail(place);
    else if (type < Text) pass(place, sizes[type]);
    else if (type == Text) skipText(place);
    else if (type == ByteArray) pass(place, (uint32_t)number(place, 4));
    else if (type < TextArray) pass(place, (uint64_t)count(place) * sizes[type - 8]);
    else if (type == Tree)
    {
        NSMutableSet *keys = [NSMutableSet set];
        for (left = count(place); left > 0 && !place->isBad; left--)
        {
            NSString *key = text(place);
            if (!key || [keys containsObject:key]) { fail(place); return; }
            [keys addObject:key];
            skip(place, depth + 1);
        }
    }
    else for (left = count(place); left > 0 && !place->isBad; left--)
        if (type == TextArray) skipText(place); else skip(place, depth + 1);
}

static Place within(NSData *bytes)
{
    Place all = { [bytes bytes], (const uint8_t *)[bytes bytes] + [bytes length], NO };
    return all;
}

@implementation SFSObject
+ (int)root { return Tree; }

+ (id)newFromBinaryData:(NSData *)data
{
    Place place = within(data);
    if (![data length] || *place.at != [self root]) return nil;
    skip(&place, 1);
    if (place.isBad || place.at != place.end) return nil;
    SFSObject *made = [[[self alloc] init] autorelease];
    made->bytes = [data copy];
    return made;
}

- (void)dealloc { [bytes release]; [super dealloc]; }
- (NSData *)toBinary { return bytes; }

/// The value's place, its type first; a bad one when there is none.
- (Place)find:(NSString *)key
{
    Place place = within(bytes);
    int left;
    number(&place, 1);
    for (left = count(&place); left > 0; left--)
    {
        if ([text(&place) isEqual:key]) return place;
        skip(&place, 2);
    }
    fail(&place);
    return place;
}

- (BOOL)hasKey:(NSString *)key { return ![self find:key].isBad; }

- (NSArray *)keys
{
    NSMutableArray *all = [NSMutableArray array];
    Place place = within(bytes);
    int left;
    number(&place, 1);
    for (left = count(&place); left > 0; left--) { [all addObject:text(&place)]; skip(&place, 2); }
    return all;
}

- (int)intForKey:(NSString *)key { return [[self numberForKey:key] intValue]; }

- (NSNumber *)numberForKey:(NSString *)key
{
    Place place = [self find:key];
    return number(&place, 1) == Int ? [NSNumber numberWithInt:(int)number(&place, 4)] : nil;
}

- (NSNumber *)flagForKey:(NSString *)key
{
    Place place = [self find:key];
    return number(&place, 1) == Bool ? [NSNumber numberWithBool:number(&place, 1) != 0] : nil;
}

- (NSString *)textForKey:(NSString *)key
{
    Place place = [self find:key];
    return number(&place, 1) == Text ? text(&place) : nil;
}

- (SFSObject *)treeForKey:(NSString *)key
{
    Place place = [self find:key], end = place;
    if (place.isBad) return nil;
    skip(&end, 2);
    return [SFSObject newFromBinaryData:[NSData dataWithBytes:place.at length:end.at - place.at]];
}

- (NSArray *)numbersForKey:(NSString *)key
{
    NSMutableArray *all = [NSMutableArray array];
    Place place = [self find:key];
    int left;
    if (number(&place, 1) == IntArray)
        for (left = count(&place); left > 0; left--) [all addObject:[NSNumber numberWithInt:(int)number(&place, 4)]];
    return all;
}

- (NSArray *)textsForKey:(NSString *)key
{
    NSMutableArray *all = [NSMutableArray array];
    Place place = [self find:key];
    int left;
    if (number(&place, 1) == TextArray)
        for (left = count(&place); left > 0; left--) [all addObject:text(&place)];
    return all;
}
@end

@implementation SFSArray
+ (int)root { return Array; }
@end

static void add(NSMutableData *out, uint64_t value, int size)
{
    while (size-- > 0) { uint8_t byte = value >> 8 * size; [out appendBytes:&byte length:1]; }
}

static void addText(NSMutableData *out, NSString *text)
{
    NSData *utf8 = [text dataUsingEncoding:NSUTF8StringEncoding];
    add(out, [utf8 length], 2);
    [out appendData:utf8];
}

@implementation QlTree
+ (QlTree *)of:(NSString *)what
{
    QlTree *made = [[QlTree new] autorelease];
    made->values = [NSMutableData new];
    if (what) [made put:@"do" text:what];
    return made;
}

- (void)dealloc { [values release]; [super dealloc]; }

- (void)put:(NSString *)key type:(int)type value:(uint64_t)value size:(int)size
{
    count++;
    addText(values, key);
    add(values, type, 1);
    add(values, value, size);
}

- (void)put:(NSString *)key number:(int)value { [self put:key type:Int value:value size:4]; }
- (void)put:(NSString *)key longNumber:(long long)value { [self put:key type:Long value:value size:8]; }
- (void)put:(NSString *)key flag:(BOOL)value { [self put:key type:Bool value:value size:1]; }
- (void)put:(NSString *)key text:(NSString *)value { [self put:key type:Text value:0 size:0]; addText(values, value); }
- (void)put:(NSString *)key tree:(SFSObject *)value { count++; addText(values, key); [values appendData:[value toBinary]]; }

- (void)put:(NSString *)key numbers:(NSArray *)value
{
    [self put:key type:IntArray value:[value count] size:2];
    for (NSNumber *it in value) add(values, [it intValue], 4);
}

- (SFSObject *)tree
{
    NSMutableData *all = [NSMutableData data];
    add(all, Tree, 1);
    add(all, count, 2);
    [all appendData:values];
    return [SFSObject newFromBinaryData:all];
}
@end
