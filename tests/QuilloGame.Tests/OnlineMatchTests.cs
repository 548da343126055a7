using QuilloGame.Tests.ThreeInARow;
using QuilloSDK;

namespace QuilloGame.Tests;

public class OnlineMatchTests : WorldTest
{
    /// <summary>Long enough for every match here to end and for every answer to arrive.</summary>
    private const int Forever = 200;

    public enum Trouble { HostQuits, GuestQuits, HostLosesConnection, GuestLosesConnection, HostLogsOut, GuestLogsOut }

    [Fact]
    public void Plays_to_the_end_on_both_devices()
    {
        var match = new OnlineRowMatch();

        match.Step(Forever);

        Assert.Equal([0, 1, 2, 3, 4, 5], match.Anna.Shown.Select(state => state.Moves));
        Assert.Equal(match.Anna.Shown.Select(state => state.ToString()), match.Ben.Shown.Select(state => state.ToString()));
        Assert.Equal([(true, 3)], match.Online.Host.Matches);
        Assert.Equal([("three-in-a-row", 3)], match.Online.Host.Scores);
        Assert.Equal([(false, 0)], match.Online.Guest.Matches);
        Assert.False(match.Online.Host.InRoom || match.Online.Guest.InRoom);
        Assert.Contains(Test.Entries, entry => entry.Text.EndsWith("Game finished."));
    }

    [Fact]
    public void Shows_nothing_before_both_have_loaded()
    {
        var match = new OnlineRowMatch { GuestStartsAt = 30 };

        match.Step(30);
        Assert.Empty(match.Anna.Shown);

        match.Step(5);
        Assert.Single(match.Anna.Shown);
        Assert.Single(match.Ben.Shown);
    }

    [Fact]
    public void Leaves_the_room_only_when_the_match_is_reported_and_the_host_last()
    {
        var match = new OnlineRowMatch();
        var (host, guest) = (match.Online.Host, match.Online.Guest);
        match.Online.ResultDelay = 60;

        match.StepUntil(() => guest.Matches.Count == 1);
        match.Step(59);
        Assert.True(guest.InRoom && host.Matches.Count == 0);

        match.StepUntil(() => host.Matches.Count == 1);
        Assert.False(guest.InRoom);
        match.Step(59);
        Assert.True(host.InRoom && match.HostLetGo == 0);

        match.StepUntil(() => !host.InRoom);
        Assert.Equal(1, match.HostLetGo);
    }

    [Fact]
    public void The_end_of_a_match_leaves_the_next_one_alone()
    {
        var match = new OnlineRowMatch();
        match.Online.ResultDelay = 60;
        match.StepUntil(() => match.Online.Guest.Matches.Count == 1);

        match.Online.EnterNextRoom();
        match.Step(Forever);
        Assert.True(match.Online.Host.InRoom && match.Online.Guest.InRoom);
    }

    [Fact]
    public void Goes_on_after_messages_that_are_no_state_or_not_the_peers()
    {
        Test.Expect("QuilloRemotePlayer: Failed to read a game state. user: Ben");
        Test.Expect("QuilloGameRemoteHost: Failed to read a game state. user: Anna");
        var match = new OnlineRowMatch();
        match.StepUntil(() => match.Ben.Shown.Count == 2);

        var (outOfStep, forged) = (new Data(), new RowState([match.Anna.Id, match.Ben.Id]));
        outOfStep.PutInt("~nothing", 1);
        forged.PlayerQuit(match.Anna.Id);
        foreach (var device in new[] { match.Online.Host, match.Online.Guest })
        {
            var (room, peer) = (device.GameRoom, device.GameRoom.JoinedUsers.Single(user => !user.IsItMe));
            room.SendMessage(null!, peer);
            room.SendMessage(outOfStep, peer);
            room.SendMessage(DataDiff.CreateDiff(new(), new RowSerializer().GameStateToData(forged)), device.Quillo.MySelf!);
        }

        match.Step(Forever);
        Assert.Equal([(true, 3)], match.Online.Host.Matches);
        Assert.Equal([(false, 0)], match.Online.Guest.Matches);
    }

    [Fact]
    public void Refuses_an_opponent_who_is_not_there()
    {
        var device = new OnlineMatch().Host;

        var failure = Assert.Throws<ArgumentException>(() => new QuilloRemotePlayer(device.Quillo, device.GameRoom, 5, new RowSerializer()));

        Assert.Equal(
            "Initializing QuilloRemotePlayer.\nFailed to find player with playerId=5, in gameRoom=match.\n"
            + "Ensure that playerId is a valid player id in gameRoom=match.", failure.Message);
    }

    /// <summary>
    /// A thousand matches with one or two troubles at any time, and with quick and slow loading and results. Whatever crosses what on the way:
    /// each player sees one end, the match counts once, and nobody who plays sits in the room or listens to it for ever.
    /// </summary>
    [Fact]
    public void Ends_once_whatever_happens()
    {
        Test.Expect("Failed to report. Not authenticated.");
        for (var seed = 0; seed < 1000; seed++)
        {
            var random = new Random(seed);
            var match = new OnlineRowMatch { HostStartsAt = random.Next(2) * random.Next(20), GuestStartsAt = random.Next(2) * random.Next(20) };
            match.Online.ResultDelay = random.Next(1, 40);
            var what = $"Seed {seed}";
            for (var troubles = random.Next(1, 3); troubles > 0; troubles--)
            {
                match.Step(random.Next(80));
                var trouble = (Trouble)random.Next(6);
                what += $", {trouble} in frame {match.Frame}";
                Cause(trouble, match);
            }

            match.Step(Forever);

            AssertEndedOnce(match.Online.Host, match.Anna, what);
            AssertEndedOnce(match.Online.Guest, match.Ben, what);
            Assert.False(match.Online.Host.Matches.Concat(match.Online.Guest.Matches).Count(report => report.Winner) > 1, "Both won. " + what);

            // Only a result that never comes keeps the hosting device waiting.
            var resultLost = !match.Online.Host.Quillo.Connected && match.Online.Host.Matches.Count > 0;
            var letGo = match.HostLetGo == 1 || (match.HostLetGo == 0 && (resultLost || !match.Anna.Plays));
            Assert.True(letGo, $"Let go {match.HostLetGo} times. " + what);
        }
    }

    /// <summary>A program that stood still hears it all at once: what the other one did meanwhile, and then that the connection is gone.</summary>
    [Fact]
    public void Who_loses_the_connection_loses_the_match_also_when_the_others_answer_comes_first()
    {
        for (var frame = 5; frame < 25; frame++)
        {
            var match = new OnlineRowMatch();
            match.Step(frame);
            match.Online.Still = match.Online.Host;
            match.Step(20);
            match.Online.Host.LoseConnection();
            match.Online.Still = null;
            match.Step(Forever);

            Assert.All([match.Anna, match.Ben], player => Assert.Equal(match.Ben.Id, player.Shown[^1].WinnerId));
        }
    }

    /// <summary>The news comes when the match has begun, or came while it was put together.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Who_loses_the_connection_just_before_the_first_state_loses_the_match(int framesToStart)
    {
        var match = new OnlineRowMatch { HostStartsAt = int.MaxValue };
        match.Step(10);
        match.Online.Host.LoseConnection();
        match.Step(framesToStart);
        match.StartHost();
        match.Step(Forever);

        Assert.All([match.Anna, match.Ben], player => Assert.Equal(match.Ben.Id, player.Shown[^1].WinnerId));
        Assert.Equal(1, match.HostLetGo);
    }

    [Fact]
    public void Who_goes_on_to_the_next_match_before_the_other_is_heard_leaving_reports_this_one()
    {
        var match = new OnlineRowMatch();
        var (host, guest) = (match.Online.Host, match.Online.Guest);
        match.StepUntil(() => guest.Matches.Count == 1);
        match.Online.Still = host;
        match.StepUntil(() => !guest.InRoom);

        host.Quillo.GameManager!.Cancel();
        match.StepUntil(() => !host.InRoom);
        match.Online.Still = null;
        match.Step(Forever);
        Assert.Equal([(true, 3)], host.Matches);
        Assert.False(host.IsListening);
    }

    private static void Cause(Trouble trouble, OnlineRowMatch match)
    {
        switch (trouble)
        {
            case Trouble.HostQuits: match.Anna.Quit(); break;
            case Trouble.GuestQuits: match.Ben.Quit(); break;
            case Trouble.HostLosesConnection: match.Online.Host.LoseConnection(); break;
            case Trouble.GuestLosesConnection: match.Online.Guest.LoseConnection(); break;
            case Trouble.HostLogsOut: match.Online.Host.Logout(); break;
            case Trouble.GuestLogsOut: match.Online.Guest.Logout(); break;
        }
    }

    private static void AssertEndedOnce(TestDevice device, RowPlayer player, string when)
    {
        var ends = player.Shown.Count(state => state.Finished);
        var found = $"{device.User.Name}: {ends} ends, {device.Matches.Count} matches, {device.Scores.Count} scores, in room: {device.InRoom}, listening: {device.IsListening}";

        // Who quits knows it; who went offline can't report, unless it was quick enough; everyone else sees the end and reports it.
        var sound = player switch
        {
            { Plays: false } => ends == 0 && device.Matches.Count == 0,
            { HasQuit: true } => ends == 0 && device.Matches.Count == 0 && !device.InRoom,
            _ when !device.Quillo.Connected => ends == 1 && device.Matches.Count <= 1,
            _ => ends == 1 && device.Matches.Count == 1 && !device.InRoom,
        };
        Assert.True(sound && device.Scores.Count == device.Matches.Count && !device.IsListening, $"{found}. {when}");
    }
}
