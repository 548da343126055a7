namespace Duvanto.Tests.Screens.Game;

/// <summary>A test that plays on the real game screen, by touch, from the program's first scene on.</summary>
public abstract class MatchOnScreen : WorldTest
{
    /// <param name="prepare">What is to be there before the first scene.</param>
    protected MatchOnScreen(WorldOptions? options = null, Action? prepare = null) : base(options)
    {
        prepare?.Invoke();
        Log.Threshold = LogLevel.Warning;
        GameScenes.Define();
        Scenes.LoadBeside(GameScenes.First);
        Test.StepUntil(() => Scenes.Active.Name == SceneNames.Start);
    }

    protected static ZelGameSceneController Screen => ZelGameSceneController.FindInstance()!;

    protected static ZelGameState State => Screen.qgmGameState!;

    /// <summary>The person at the device is asked to place a disc, and the board takes it.</summary>
    protected static bool BoardIsOpen => Screen is { performingMove: true, gameTouchDetector.GlobalTouchEnabled: true }
        && !ZelPawnManager.PawnIsMoving && !ZelPawnManager.PawnIsAnimating;

    protected static bool NoticeIsOpen => Screen.mustPassDialog.IsDialogOnTheScreen();

    private static ZelDuvantoMovesGenerator Rules => ZelDuvantoMovesGenerator.GetInstance();

    public override void Dispose()
    {
        base.Dispose();
        Log.Threshold = LogLevel.Ordinary;
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts a match in which the person below the board moves first, unless told otherwise.</summary>
    protected void Start(
        GameMode mode, bool resume = false, ZelRulesSet.TimerValue timer = ZelRulesSet.TimerValue.TIMER_OFF,
        ZelRulesSet.FirstMoveMode first = ZelRulesSet.FirstMoveMode.PLAYER)
    {
        var settings = PrefsManager.Instance;
        settings.GameMode = mode;
        settings.FirstMove = first;
        settings.Timer = timer;
        settings.UpdateTimerMode();
        ZelSceneLoadingHelper.LoadGameScenes(mode, resume);
        StepToNewScreen();
    }

    /// <summary>Waits for a game screen that was not there before.</summary>
    protected void StepToNewScreen()
    {
        var before = ZelGameSceneController.FindInstance();
        StepUntil(() => ZelGameSceneController.FindInstance() is { gameIsBeforeFirstState: false } screen && screen != before);
    }

    protected void StepToMove() => StepUntil(() => BoardIsOpen);

    /// <summary>Steps in game time. The computer's worker needs real time too.</summary>
    protected void StepUntil(Func<bool> isSo) => Test.StepUntil(
        () =>
        {
            if (Time.Frame % 60 == 0)
                Thread.Sleep(1);
            return isSo();
        },
        atMost: 600);

    protected void Wait(float seconds) => Test.Step((int)MathF.Round(seconds * 60));

    protected static int Count(string key) => StatsManager.instance!.GetGameStats(key);

    protected static List<ZelMove> LegalMoves() => Rules.GeneratePossibleMoves(State.currentBoardField, State.rulesSet);

    /// <summary>Touches the first legal cell.</summary>
    protected void PlaceDisc() => Touch(LegalMoves()[0]);

    protected void Touch(ZelMove cell) => Touch(Screen.board.touchSpotsTab[cell.touchedX, cell.touchedY].Object);

    protected void Press(Button button) => Touch(button.Object);

    /// <summary>Clicks where an object is seen.</summary>
    protected void Touch(SceneObject it) => Test.Click(it);
}
