#import "Quillo.h"

/// A picture of the program's: its path, and behind an @ its size.
@interface UIImage : NSObject { NSString *name; }
+ (id)imageNamed:(NSString *)name inBundle:(NSBundle *)bundle compatibleWithTraitCollection:(id)traits;
@end

@implementation UIImage
+ (id)imageNamed:(NSString *)name inBundle:(NSBundle *)bundle compatibleWithTraitCollection:(id)traits
{
    UIImage *made = [[UIImage new] autorelease];
    made->name = [name copy];
    return made;
}

- (void)dealloc { [name release]; [super dealloc]; }

- (NSData *)png
{
    NSArray *parts = [name componentsSeparatedByString:@"@"];
    return [QlPlayer picture:[parts objectAtIndex:0] size:[[parts lastObject] intValue]];
}
@end

NSData *UIImagePNGRepresentation(UIImage *image) { return [image png]; }

@interface UIColor : NSObject { int color; }
@end

@implementation UIColor
/// @param rgb as it is written on the web.
+ (UIColor *)colorWithNumber:(int)rgb { UIColor *made = [[UIColor new] autorelease]; made->color = rgb; return made; }

- (BOOL)getRed:(double *)red green:(double *)green blue:(double *)blue alpha:(double *)alpha
{
    *red = (color >> 16 & 255) / 255.0;
    *green = (color >> 8 & 255) / 255.0;
    *blue = (color & 255) / 255.0;
    *alpha = 1;
    return YES;
}
@end

static const int pixels[] = { 48, 96, 192 };
static const int colors[] = { 0x269080, 0x7a52b8, 0xa9683c, 0x64953a, 0xc44c78, 0x2f8fc0, 0xa34a9c, 0x787c80 }; // of the eight avatars

static NSString *named(NSString *name, int size) { return [NSString stringWithFormat:@"QuilloSDK/%@@%d", name, pixels[size]]; }
static UIImage *image(NSString *name, int size) { return [UIImage imageNamed:named(name, size) inBundle:nil compatibleWithTraitCollection:nil]; }

@interface QlResource : QlObject { NSString *imageName; int size; }
@end

@implementation QlResource
+ (QlResource *)resource:(NSString *)name size:(int)size
{
    QlResource *made = [[QlResource new] autorelease];
    made->imageName = [named(name, size) copy];
    made->size = size;
    return made;
}

- (void)dealloc { [imageName release]; [super dealloc]; }
- (int)size { return size; }
- (NSString *)url { return nil; }
- (NSString *)imageName { return imageName; }
- (NSBundle *)imageBundle { return [NSBundle mainBundle]; }
- (BOOL)local { return YES; }
@end

@interface QlResourcesProvider : QlObject
@end

@implementation QlResourcesProvider
- (id)avatarResourceForUserProfile:(QlUserProfile *)profile withSize:(int)size
{
    return [QlResource resource:profile ? [@"avatar_" stringByAppendingString:[profile avatar]] : @"avatar_small_none" size:size];
}

- (id)avatarForOfflineUsageResourceWithSize:(int)size { return [QlResource resource:@"avatar_small_none" size:size]; }
- (id)avatarForAIPlayerResourceWithSize:(int)size { return [QlResource resource:@"avatar_small_ai" size:size]; }
- (id)avatarDominantColorForUserProfile:(QlUserProfile *)profile { return [UIColor colorWithNumber:colors[[[profile avatar] intValue] & 7]]; }
- (id)avatarForOfflineUsageDominantColor { return [UIColor colorWithNumber:0xff0000]; }
- (id)avatarForAIPlayerDominantColor { return [UIColor colorWithNumber:0x0000ff]; }

- (NSArray *)nUniqueAvatarDominantColors:(int)n
{
    NSMutableArray *all = [NSMutableArray array];
    int i, first = (int)([[NSDate date] timeIntervalSince1970] * 1000) & 7; // others each time
    for (i = 0; i < n && i < 8; i++) [all addObject:[UIColor colorWithNumber:colors[(first + 3 * i) & 7]]];
    return all;
}

- (UIImage *)avatarMaskImageWithSize:(int)size { return image(@"avatar_small_mask", size); }
- (UIImage *)avatarAlphaMaskImageWithSize:(int)size { return image(@"avatar_small_mask_alpha", size); }
- (UIImage *)buddyStateAvatarMaskImageWithSize:(int)size { return image(@"status_small_mask", size); }
- (UIImage *)buddyStateAvatarAlphaMaskImageWithSize:(int)size { return image(@"status_small_mask_alpha", size); }

- (UIImage *)buddyStateImage:(BOOL)online state:(int)state size:(int)size
{
    return image(state == 1 ? @"status_small_invisible" : online ? @"status_small_online" : @"status_small_offline", size);
}

- (NSString *)genderNameForGender:(NSNumber *)gender
{
    NSArray *names = [NSArray arrayWithObjects:@"Male", @"Female", @"Other", nil];
    return gender && [gender unsignedIntValue] < [names count] ? [names objectAtIndex:[gender unsignedIntValue]] : @"";
}

/// GNUstep looks for the country in a locale's name: the code alone would be a language.
- (NSString *)countryNameForCountry:(NSString *)code
{
    return code ? [[NSLocale currentLocale] displayNameForKey:NSLocaleCountryCode value:[@"_" stringByAppendingString:code]] : @"";
}
@end
