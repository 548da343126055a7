using QuilloTester;

namespace Samples.Tests;

public sealed class TesterOnlineTests : OnlineTest<Tester>
{
    [Theory]
    [InlineData(true, "Ben wins!")]
    [InlineData(false, "Anna wins!")]
    public void Points_travel_between_the_devices(bool asHost, string message)
    {
        Choose(asHost);
        Start();
        Play("Online");
        var opponent = new Opponent(6);
        QltGameCreator.CreateMultiPlayerGame(There.Quillo, There.GameRoom, opponent)!.StartGame();
        StepUntil(() =>
        {
            if (World.FindAll<Button>().Exists(it => it is { Object.Name: "Move", Interactable: true }))
                Test.Click("Move");
            return IsOver && opponent.Ends > 0;
        });
        Assert.Equal(message, Message);
        StepUntil(() => Here.Matches.Count + There.Matches.Count == 2);
        Assert.Equal([(false, 0L), (true, 3L)], [Here.Matches[0], There.Matches[0]]);
    }

    /// <summary>They load quickly or slowly, and some lose their connection: who stays is told one end, and nobody sits in the room for ever.</summary>
    [Fact]
    public void Four_players_come_to_an_end_whoever_goes_and_when()
    {
        Test.Expect("Failed to report. Not authenticated.");
        Log.Threshold = LogLevel.Warning;
        for (var seed = 0; seed < 500; seed++)
        {
            var random = new Random(seed);
            var match = new OnlineMatch("Anna", "Ben", "Cleo", "Dan");
            using var platform = new TestPlatform(match.Host);
            var players = match.Devices.Select(device => (
                Device: device,
                Screen: new Opponent(1),
                Start: random.Next(2) * random.Next(40),
                End: random.Next(2) * random.Next(80))).ToArray();
            for (var frame = 0; frame < 300; frame++)
            {
                match.Step();
                foreach (var (device, screen, start, end) in players)
                {
                    if (frame == start && device.InRoom && QltGameCreator.CreateMultiPlayerGame(device.Quillo, device.GameRoom, screen) is { } host)
                    {
                        screen.HasMatch = true;
                        host.StartGame();
                    }
                    if (frame == end && end > 0)
                        device.LoseConnection();
                }
            }
            foreach (var (device, screen, _, _) in players.Where(player => player.Screen.HasMatch && player.Device.Quillo.Connected))
                Assert.True(screen.Ends == 1 && !device.InRoom, $"Seed {seed}, {device.User.Name}: {screen.Ends} ends, in room: {device.InRoom}");
        }
        Log.Threshold = LogLevel.Ordinary;
    }

    [Fact]
    public void A_match_counts_for_who_holds_it_and_goes_on_to_the_next_one_before_the_others()
    {
        var match = new OnlineMatch("Anna", "Ben", "Cleo", "Dan") { ResultDelay = 50 };
        using var platform = new TestPlatform(match.Host);
        var screens = Array.ConvertAll(match.Devices, _ => new Opponent(QltGame.ScoreToWin));
        foreach (var (device, screen) in match.Devices.Zip(screens))
            QltGameCreator.CreateMultiPlayerGame(device.Quillo, device.GameRoom, screen)!.StartGame();
        for (var frame = 0; frame < 100; frame++)
        {
            match.Step();
            if (screens[0].Ends > 0 && match.Host.InRoom)
                match.Host.Quillo.GameManager!.Cancel();
        }
        Assert.Equal([(true, 3L)], match.Host.Matches);
    }

    /// <summary>Takes as many points at a time.</summary>
    private sealed class Opponent(int increment) : IGameUI<QltGameState, QltIGameUIMoveEventArgs>
    {
        public event EventHandler<QltIGameUIMoveEventArgs>? MoveEvent;

#pragma warning disable CS0067 // It never gives up.
        public event EventHandler? QuitEvent;
#pragma warning restore CS0067

        public bool HasMatch { get; set; }

        /// <summary>How often it was told how the match ended.</summary>
        public int Ends { get; private set; }

        public void ShowGameState(List<GamePlayerInfo> playersInfos, QltGameState gameState)
        {
        }

        public void Finish(List<GamePlayerInfo> playersInfos, QltGameState gameState) => Ends++;

        public void PerformMove() => MoveEvent!(this, new() { Increment = increment });
    }
}
