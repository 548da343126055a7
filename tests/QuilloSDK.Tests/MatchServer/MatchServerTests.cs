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
    public void A_match_counts_against_whom_it_was_played_also_when_the_next_one_has_begun()
    {
        Play(ann, ben);
        cat.Search();
        ann.Search();
        ann.Report(won: true);
        ann.Load();
        cat.Load();
        ann.LeaveRoom(ann.Room);
        Assert.Equal($"lost {cat.Name}, won {ben.Name}", ann.History);
    }

    [Fact]
    public void What_is_sent_to_a_match_does_not_reach_the_next_one()
    {
        Play(ann, ben);
        var room = ann.Room;
        Play(ann, ben);
        ann.Send(room);
        Assert.Equal(0, ben.Messages);
        ann.Send(ann.Room);
        Assert.Equal(1, ben.Messages);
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

    [Fact]
    public void Only_who_quits_a_match_that_has_begun_has_lost_it()
    {
        ann.Search();
        ben.Search();
        ann.Load();
        ben.LeaveRoom(ben.Room);
        ann.LeaveRoom(ann.Room);
        Assert.Equal(("", ""), (ann.History, ben.History));

        Play(ann, ben);
        ben.LeaveRoom(ben.Room);
        ann.Report(won: false); // a game without a winner, then
        Assert.Equal(("", $"lost {ann.Name}"), (ann.History, ben.History));
    }

    [Fact]
    public void Nobody_wins_a_match_that_has_not_begun()
    {
        ann.Search();
        ben.Search();
        ann.Load();
        ben.LeaveRoom(ben.Room);
        ann.Report(won: true);
        Assert.Equal("", ann.History);
    }

    [Fact]
    public void Who_is_beaten_has_lost_also_when_another_one_quits_at_the_end()
    {
        PlayerSide[] all = [ann, ben, cat];
        Array.ForEach(all, player => player.Search(all.Length));
        Array.ForEach(all, player => player.Load());
        cat.LeaveRoom(cat.Room);
        ben.Report(won: false);
        Assert.Equal("", ben.History);
        ann.Report(won: true);
        Assert.Equal($"lost {ann.Name}", ben.History);
    }

    [Fact]
    public void Who_leaves_before_the_match_begins_takes_no_part_in_that_of_the_others()
    {
        PlayerSide[] all = [ann, ben, cat];
        Array.ForEach(all, player => player.Search(all.Length));
        cat.Load();
        cat.LeaveRoom(cat.Room);
        ben.Load();
        ann.Load();
        ann.Report(won: true);
        Assert.Equal(($"won {ben.Name}", $"lost {ann.Name}", ""), (ann.History, ben.History, cat.History));
    }

    [Fact]
    public void Who_opens_another_screen_no_longer_searches()
    {
        ann.Search();
        ann.Ask("show", ("screen", SFSDataType.String, "players"));
        ben.Search();
        Assert.True(ben.IsSearching);
    }

    private static void Play(PlayerSide one, PlayerSide other)
    {
        one.Search();
        other.Search();
        one.Load();
        other.Load();
    }
}
