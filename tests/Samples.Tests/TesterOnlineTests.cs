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
        var opponent = new Opponent();
        QltGameCreator.CreateMultiPlayerGame(There.Quillo, There.GameRoom, opponent)!.StartGame();
        StepUntil(() =>
        {
            if (World.FindAll<Button>().Exists(it => it is { Object.Name: "Move", Interactable: true }))
                Test.Click("Move");
            return IsOver && opponent.IsOver;
        });
        Assert.Equal(message, Message);
        StepUntil(() => Here.Matches.Count + There.Matches.Count == 2);
        Assert.Equal([(false, 0L), (true, 3L)], [Here.Matches[0], There.Matches[0]]);
    }

    /// <summary>Takes six points at a time.</summary>
    private sealed class Opponent : IGameUI<QltGameState, QltIGameUIMoveEventArgs>
    {
        public event EventHandler<QltIGameUIMoveEventArgs>? MoveEvent;

#pragma warning disable CS0067 // It never gives up.
        public event EventHandler? QuitEvent;
#pragma warning restore CS0067

        public bool IsOver { get; private set; }

        public void ShowGameState(List<GamePlayerInfo> playersInfos, QltGameState gameState)
        {
        }

        public void Finish(List<GamePlayerInfo> playersInfos, QltGameState gameState) => IsOver = true;

        public void PerformMove() => MoveEvent!(this, new() { Increment = 6 });
    }
}
