using QuilloGame.Tests.ThreeInARow;
using QuilloSDK;

namespace QuilloGame.Tests;

public class TestPlatformTests : WorldTest
{
    [Fact]
    public void Plays_a_match_through_the_games_own_SDK()
    {
        var match = new OnlineRowMatch();
        using var platform = new TestPlatform(match.Online.Host);
        QuilloProvider.Initialize();
        var provider = QuilloProvider.Instance!;
        GameStartedEventArgs? started = null;
        provider.GameStartedEvent += (_, e) => started = e;

        provider.ShowMatchMakingCreateAndJoinLobby(new(2), []);
        Test.StepUntil(() => started is not null);
        Assert.Equal(provider.Quillo.GameManager!.GameRoom!.Id, started!.GameRoomId);

        match.StepUntil(() =>
        {
            Test.Step();
            return !match.Online.Host.InRoom;
        });
        Assert.Equal([(true, 3)], match.Online.Host.Matches);

        // What no platform without a server can tell.
        var (resources, profile) = (new ResourcesProvider(), provider.Quillo.MySelf!.Profile!);
        Assert.Equal("Country PL", resources.GetCountryName(profile.Country));
        Assert.Equal(resources.GetAvatarDominantColor(profile), resources.GetAvatarDominantColor(profile));
    }
}
