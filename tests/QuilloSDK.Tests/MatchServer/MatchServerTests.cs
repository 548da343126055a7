using QuilloSDK.Sfs;

namespace QuilloSDK.Tests.MatchServer;

/// <summary>What players ask for while something else is on its way to them.</summary>
public sealed class MatchServerTests : IClassFixture<RunningServer>, IDisposable
{
    private readonly PlayerSide ann, ben, cat;

    public MatchServerTests(RunningServer server)
    {
        // Nobody meets players of another test.
        var zone = $"{Guid.NewGuid()}";
        (ann, ben, cat) = (new(server.Port, zone), new(server.Port, zone), new(server.Port, zone));
    }

    public void Dispose()
    {
        ann.Dispose();
        ben.Dispose();
        cat.Dispose();
    }

    [Fact]
    public void Who_presses_twice_plays_the_match_that_was_found()
    {
        ann.Search();
        ben.Search();
        ben.Search();
        Assert.False(ben.IsSearching);
        cat.Search();
        Assert.True(cat.IsSearching);
    }

    [Fact]
    public void A_late_leaving_does_not_stop_the_next_search()
    {
        Play(ann, ben);
        var room = ann.Room;
        ann.Report(won: false);
        ann.Search();
        ann.LeaveRoom(room);
        cat.Search();
        Assert.False(ann.IsSearching || cat.IsSearching);
    }

    private static void Play(PlayerSide one, PlayerSide other)
    {
        one.Search();
        other.Search();
        one.Ask("loaded");
        other.Ask("loaded");
    }
}
