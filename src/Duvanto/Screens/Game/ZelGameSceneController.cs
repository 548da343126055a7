using System.Diagnostics;
using QuilloZel.Helpers;
using QuilloZel.Pawns;
using Logger = Utils.Logger;

namespace QuilloZel;

/// <summary>
/// The game screen. It shows the states that the players hand it and passes on what the person does; it never changes a match itself.
/// </summary>
public abstract partial class ZelGameSceneController : Component, ZelGameUI
{
    public const string SceneName = "GameSceneVombrik";

    /// <summary>The tag by which the players, the discs and the clocks find the screen.</summary>
    public const string Tag = "GameSceneControllerTag";

    private static readonly Logger logger = new(typeof(ZelGameSceneController));
    private static readonly PerRun<string> objectName = new();

    public ZelBoard board = null!;
    public ZelGameTouchDetector gameTouchDetector = null!;
    public ZelPawnManager pawnManager = null!;
    public ZelHintManager? hintManager;
    public ZelPlayerBarManager playerBarManager = null!;
    public ZelTimeBarManager timerBarManager = null!;
    public ZelRaportGameHelper? raportGameHelper;

    /// <summary>Chattier log lines, and the state of the input written over the game.</summary>
    public bool debuggerEnabled = true;

    public GameMode gameMode;

    /// <summary>The screen's own copy of the last state it was handed.</summary>
    public ZelGameState? qgmGameState;

    public List<ZelGamePlayerInfo>? qgmPlayersInfos;

    /// <summary>No state has set up the board yet.</summary>
    public bool gameIsBeforeFirstState = true;

    /// <summary>A dialog has the input: the end of a move doesn't give the board its touch back.</summary>
    public bool dialogIsOnScreen;

    public readonly Stopwatch gameWatchTimer = new();

    /// <summary>An undo took effect in this match.</summary>
    public bool UndoWasUsed { get; set; }

    public static ZelGameSceneController? FindInstance() =>
        objectName.Value is { } name ? World.Current.Find(name)?.Get<ZelGameSceneController>() : null;

    public static ZelGameSceneController? FindTagged() => World.Current.FindTagged(Tag)?.Get<ZelGameSceneController>();

    public GameMode GetGameMode() => gameMode;

    public abstract void ShowGameState(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void FinishGame(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState);

    public abstract void FinishAtOppLeft(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState, bool isMenuExit);

    public abstract void Quit(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState? gameState, bool isMenuExit);

    public abstract void PerformMove();

    public abstract void OnNotifyStateWithDelay();

    public abstract void SetEventListener(IEventListener? listener);

    /// <summary>The time of the side to move ran out.</summary>
    public void OnTimeFinished() { }

    /// <summary>The menu button and the back key.</summary>
    public void OnMenuButtonClick() { }

    /// <summary>The pointer went down on the board, at a point of the world.</summary>
    public void PlayerTouchDownEndSystem(float x, float y) { }

    /// <summary>The pointer was released on the board.</summary>
    public void PlayerTouchEndSystem(float x, float y) { }
}
