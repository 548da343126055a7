using QuilloAlpha.TicTacToe;

namespace Samples.Tests;

public sealed class OnlineTests : OnlineTest<TicTacToe>
{
    private Opponent opponent = null!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_match_ends_the_same_on_both_devices_and_counts(bool asHost)
    {
        Begin(asHost);
        StepUntil(() =>
        {
            if (World.FindAll<Button>().Find(it => it is { Object.Name: "Field", Interactable: true }) is { } field)
                Test.Click(field.Object);
            return IsOver && opponent.Result is not null;
        });
        Assert.Equal(opponent.Result, Message);
        StepUntil(() => Here.Matches.Count + There.Matches.Count == 2 && !Here.InRoom);
        GoBackToMenu();
        Assert.Equal(Here.User.Name, Text("OwnName"));

        Test.Click("Statistics");
        Assert.Equal("Loading...", Message);
        StepUntil(() => IsShown("Back") && Message.Length == 0);
        Assert.Single(World.FindAll<Label>(), label => label.Text.EndsWith(": 1"));
        Test.Click("Back");
        Test.Click("Statistics");
        Assert.Equal("Loading...", Message);
    }

    [Theory]
    [InlineData(true, true, "Anna (.) wins!\nBen (.) left the game.")]
    [InlineData(true, false, "Ben (.) wins!\nAnna (.) left the game.")]
    [InlineData(false, true, "Ben (.) wins!\nAnna (.) left the game.")]
    [InlineData(false, false, "Anna (.) wins!\nBen (.) left the game.")]
    public void Who_stays_has_won_and_both_are_told(bool asHost, bool otherLeaves, string message)
    {
        Begin(asHost);
        StepUntil(() => opponent.HasState && Message != "Waiting for opponent ready");
        if (otherLeaves)
            opponent.Quit();
        else
            Test.Click("Quit");
        StepUntil(() => IsOver && opponent.Result is not null);
        Assert.Equal([message, message], new[] { Message, opponent.Result! }.Select(text => System.Text.RegularExpressions.Regex.Replace(text, "\\([XO]\\)", "(.)")));
        StepUntil(() => !Here.InRoom && !There.InRoom);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_opponent_who_is_gone_before_the_match_leaves_a_way_back(bool asHost)
    {
        Choose(asHost);
        Start();
        There.Quillo.GameManager!.Cancel();
        StepUntil(() => !There.InRoom);
        Play("Online");
        Assert.Equal("Error occured", Message);
        StepUntil(() => !Here.InRoom);
        GoBackToMenu();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_opponent_who_goes_before_being_ready_has_lost(bool asHost)
    {
        Choose(asHost);
        Start();
        Play("Online");
        Assert.Equal("Waiting for opponent ready", Message);
        There.Quillo.GameManager!.Cancel();
        StepUntil(() => IsOver);
        Assert.Contains($"{There.User.Name}", Message.Split('\n')[1]);
        GoBackToMenu();
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void Who_waits_for_the_opponent_can_go(bool asHost, bool isInvited)
    {
        Choose(asHost);
        Start();
        Play("Online");
        Assert.Equal("Waiting for opponent ready", Message);
        if (isInvited)
            SceneLoadingHelper<TicTacToe>.LoadMenuScenesAndJoinLobby(5, "secret");
        else
            Test.Click("Quit");
        StepUntil(() => World.Scenes.Active.Name == SampleScenes<TicTacToe>.Menu && !Here.InRoom);
        Assert.True(There.InRoom);
    }

    [Fact]
    public void A_match_found_when_another_one_has_begun_here_is_left()
    {
        Choose(asHost: true);
        Start();
        Play("1 player");
        // The service has taken its time.
        QuilloProvider.Instance!.ShowMatchMakingCreateAndJoinLobby(new GameSettings(2), []);
        StepUntil(() => !Here.InRoom);
    }

    [Fact]
    public void An_invitation_ends_a_running_match_for_both()
    {
        Begin(asHost: true);
        StepUntil(() => opponent.HasState);
        SceneLoadingHelper<TicTacToe>.LoadMenuScenesAndJoinLobby(5, "secret");
        // The menu follows it at once; here the room of the old match is all there is.
        StepUntil(() => opponent.Result is not null && Message == "Error occured");
        Assert.Matches("^Ben .*\nAnna .* left the game\\.$", opponent.Result);
        Assert.DoesNotContain(Test.Entries, entry => entry.Text.Contains("secret"));
    }

    private void Begin(bool asHost)
    {
        Choose(asHost);
        Start();
        Play("Online");
        opponent = new Opponent();
        TTTGameCreator.CreateMultiPlayerGame(There.Quillo, There.GameRoom, opponent)!.StartGame();
    }

    /// <summary>Marks the first cell that is empty.</summary>
    private sealed class Opponent : IGameUI<TTTGameState, TTTIGameUIMoveEventArgs>
    {
        private TTTGameState? state;

        public event EventHandler<TTTIGameUIMoveEventArgs>? MoveEvent;

        public event EventHandler? QuitEvent;

        public bool HasState => state is not null;

        /// <summary>What a screen would say.</summary>
        public string? Result { get; private set; }

        public void Quit() => QuitEvent!(this, EventArgs.Empty);

        public void ShowGameState(List<GamePlayerInfo> playersInfos, TTTGameState gameState) => state = gameState;

        public void Finish(List<GamePlayerInfo> playersInfos, TTTGameState gameState) => Result = TTTGameSceneController.TextOf(playersInfos, gameState);

        public void PerformMove()
        {
            var cell = state!.board.Cast<TTTGameMark?>().ToList().IndexOf(null);
            MoveEvent!(this, new() { X = cell / 3, Y = cell % 3 });
        }
    }
}
