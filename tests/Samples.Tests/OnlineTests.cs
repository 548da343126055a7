using QuilloAlpha.TicTacToe;

namespace Samples.Tests;

/// <summary>The sample runs on one device of a match, and a player without a screen on the other.</summary>
public sealed class OnlineTests : SampleTest<TicTacToe>
{
    private readonly OnlineMatch match = new();
    private TestDevice here = null!;
    private TestDevice there = null!;
    private TestPlatform? platform;
    private Opponent opponent = null!;

    public override void Dispose()
    {
        platform?.Dispose();
        base.Dispose();
    }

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
            return IsShown("Finish") && opponent.Result is not null;
        });
        Assert.Equal(opponent.Result, Message);
        StepUntil(() => here.Matches.Count + there.Matches.Count == 2 && !here.InRoom);
        GoBackToMenu();

        Test.Click("Statistics");
        Assert.Equal("Loading...", Message);
        StepUntil(() => IsShown("Back") && Message.Length == 0);
        Assert.Single(World.FindAll<Label>(), label => label.Text.EndsWith(": 1"));
    }

    [Theory]
    [InlineData(true, true, "Anna (.) wins!\nBen (.) left the game.")]
    [InlineData(true, false, "Ben (.) wins!\nAnna (.) left the game.")]
    [InlineData(false, true, "Ben (.) wins!\nAnna (.) left the game.")]
    [InlineData(false, false, "Anna (.) wins!\nBen (.) left the game.")]
    public void Who_stays_has_won_and_both_are_told(bool asHost, bool otherLeaves, string message)
    {
        Begin(asHost);
        StepUntil(() => opponent.HasState && World.FindAll<Button>().Exists(it => it is { Object.Name: "Quit", Interactable: true }));
        if (otherLeaves)
            opponent.Quit();
        else
            Test.Click("Quit");
        StepUntil(() => IsShown("Finish") && opponent.Result is not null);
        Assert.Equal([message, message], new[] { Message, opponent.Result! }.Select(text => System.Text.RegularExpressions.Regex.Replace(text, "\\([XO]\\)", "(.)")));
        StepUntil(() => !here.InRoom && !there.InRoom);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_opponent_who_is_gone_before_the_match_leaves_a_way_back(bool asHost)
    {
        Choose(asHost);
        Start();
        there.Quillo.GameManager!.Cancel();
        StepUntil(() => !there.InRoom);
        Play("Online");
        Assert.Equal("Error occured", Message);
        StepUntil(() => !here.InRoom);
        GoBackToMenu();
    }

    private void Choose(bool asHost)
    {
        (here, there) = asHost ? (match.Host, match.Guest) : (match.Guest, match.Host);
        platform = new TestPlatform(here);
    }

    private void Begin(bool asHost)
    {
        Choose(asHost);
        Start();
        Play("Online");
        opponent = new Opponent();
        TTTGameCreator.CreateMultiPlayerGame(there.Quillo, there.GameRoom, opponent)!.StartGame();
    }

    private void StepUntil(Func<bool> isSo) => Test.StepUntil(() =>
    {
        match.Step();
        return isSo();
    });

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
