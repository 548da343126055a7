#import "Quillo.h"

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
    if (![answer numberForKey:@"wins"] || ![answer numberForKey:@"losses"] || ![answer numberForKey:@"ties"]) { [self release]; return nil; }
    wins = [answer intForKey:@"wins"];
    losses = [answer intForKey:@"losses"];
    ties = [answer intForKey:@"ties"];
    return self;
}

- (int)wins { return wins; }
- (int)losses { return losses; }
- (int)ties { return ties; }
@end
