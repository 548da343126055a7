namespace Duvanto.Tests.BoardGame;

/// <summary>A test with a game scene: the event bus, the statistics and a screen without pictures.</summary>
public abstract class GameScene : WorldTest
{
    protected GameScene()
    {
        // The players describe whole states for the log: not for every move of every match here.
        Log.Threshold = LogLevel.Warning;
        Test.Load(_ =>
        {
            new SceneObject("Events").Add<ZelEventManager>();
            new SceneObject("Stats").Add<StatsManager>();
            Screen = new SceneObject("Screen").Add<HeadlessGameScreen>();
        });
        Test.Step();
    }

    protected HeadlessGameScreen Screen { get; private set; } = null!;

    public override void Dispose()
    {
        base.Dispose();
        Log.Threshold = LogLevel.Ordinary;
    }

    /// <summary>Steps until the person is asked to act, or the match is over. The computer's worker needs real time, frames none.</summary>
    protected void StepToNextMove() => Test.StepUntil(() => Screen.AwaitsMove || Screen.TimesReported > 0, atMost: 100_000);

    /// <summary>Plays for the person, or for both people at one device, until the match is over.</summary>
    protected void PlayToTheEnd(Random random)
    {
        StepToNextMove();
        while (Screen.TimesReported == 0)
        {
            PlayOneMove(random);
            StepToNextMove();
        }
    }

    protected void PlayOneMove(Random random) => PlayOneMove(Screen, random);

    /// <summary>Places a disc by chance, or passes.</summary>
    protected static void PlayOneMove(HeadlessGameScreen screen, Random random)
    {
        var state = screen.Shown!;
        var moves = ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(state.currentBoardField, state.rulesSet);
        Assert.Equal(moves.Count == 0, state.mustPassMove.mustPassTurn);
        if (moves.Count == 0)
        {
            screen.Act(person => person.onMustPass(screen));
            return;
        }

        var move = moves[random.Next(moves.Count)];
        screen.Act(person => person.onMove(screen, move.touchedX, move.touchedY));
    }
}
