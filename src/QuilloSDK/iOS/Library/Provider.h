#import "Quillo.h"

/// Where the program begins: the session, and what the service's own screens ask of the program.
@interface QlQuilloProvider : QlObject { QlQuillo *quillo; NSMutableArray *createListeners, *joinListeners; }
+ (QlQuilloProvider *)sharedInstance;
- (QlQuillo *)quillo;
- (void)tellCreate:(NSArray *)invitees;
- (void)tellJoin:(int)lobby password:(NSString *)password;
@end
