#import "Quillo.h"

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
