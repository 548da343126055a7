using Duvanto.Tests.Screens.Game;

namespace Duvanto.Tests.Services;

/// <summary>A player's first match against the computer, with all services.</summary>
public sealed class FirstMatchTests() : MatchOnScreen(prepare: static () => _ = new TestPhone())
{
    private static readonly string[] ofStart =
        ["gameStart", "gamePrefsAtGameStart", "internetConnectionAtGameStart", "soundIsOnAtGameStart", "firstGameStarted"];
    private static readonly string[] ofEnd = ["firstGameFinished", "gameOver", "singleGameResult"];

    [Fact]
    public void The_platform_hears_of_its_start_and_its_end_in_order()
    {
        // From then on there are achievements, and matches are told.
        Wait(9);
        Start(GameMode.SINGLE_PLAYER, timer: ZelRulesSet.TimerValue.TIMER_FIVE_SEC_MOVE);
        StepToMove();
        PlaceDisc();
        StepUntil(() => Scenes.Active.Name == SceneNames.Summary);
        var told = ((TestPhone)Platform.Analytics!).Take("platform").Select(line => line.Split(' ')[1]);
        Assert.Equal([.. ofStart, .. ofEnd], told.Where(name => ofStart.Contains(name) || ofEnd.Contains(name)));
    }
}
