using System.Diagnostics;
using static Duvanto.PrefsValues;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>
/// The game screen. It shows the states that the players hand it and passes on what the person does; it never changes a match itself.
/// </summary>
public partial class ZelGameSceneController : Component, ZelGameUI
{
    public const string SceneName = "GameSceneVombrik";

    /// <summary>The tag by which the players, the discs and the clocks find the screen.</summary>
    public const string Tag = "GameSceneControllerTag";

    /// <summary>Between the buttons above the board.</summary>
    internal const float SpacingOfButtons = 12;

    private const float SpacingOfTwoButtons = 150;

    private static readonly Logger logger = new(typeof(ZelGameSceneController));
    private static readonly PerRun<string> objectName = new();

    public ZelBoard board = null!;
    public ZelGameTouchDetector gameTouchDetector = null!;
    public ZelPawnManager pawnManager = null!;
    public ZelHintManager? hintManager;
    public ZelPlayerBarManager playerBarManager = null!;
    public ZelTimeBarManager timerBarManager = null!;
    public ZelRaportGameHelper? raportGameHelper;
    public ZelGameOverDialogWindow gameOverDialog = null!;
    public ZelDrawGameDialogWindow drawDialog = null!;
    public ZelSureGameDialogWindow sureDialog = null!;
    public ZelMustPassGameDialogWindow mustPassDialog = null!;
    public Button? undoButton;
    public TieButtonCounter tieBtnCounter = null!;
    public RowLayout horizLayoutMenuButtons = null!;
    public MenuButtons? menuButtons;
    public TranslationApplyScript? translator;

    /// <summary>Shown while an online opponent isn't ready.</summary>
    public SceneObject? waitingText;

    /// <summary>Chattier log lines, and the state of the input written over the game.</summary>
    public bool debuggerEnabled = true;

    public GameMode gameMode;
    public IGameHost? gameHost;
    public ZelGameCreatorHelper? gameCreatorHelper;

    /// <summary>Who hears what the person does; nobody between two turns in hot seat.</summary>
    public IEventListener? eventListener;

    /// <summary>The screen's own copy of the last state it was handed.</summary>
    public ZelGameState? qgmGameState;

    public List<ZelGamePlayerInfo>? qgmPlayersInfos;
    public readonly Stopwatch gameWatchTimer = new();

    /// <summary>The person is asked to act.</summary>
    public bool performingMove;

    /// <summary>No state has set up the board yet.</summary>
    public bool gameIsBeforeFirstState = true;

    /// <summary>The board was set up from a saved match.</summary>
    public bool gameIsLoaded;

    /// <summary>The match lies in its file as it stands here: its end is still to come.</summary>
    public bool currentGameStateIsSaved;

    /// <summary>A panel lies above the board, or will in a moment.</summary>
    public bool dialogIsOnScreen => PopUp.IsAnyShown || mustPassDialog.NoticeIsComing;

    /// <summary>A state came while discs were moving. For diagnostics.</summary>
    public bool hasToWait;

    private Action showAnimMoveWithFinishListener = null!;
    private Action counterLiveScoreListener = null!;
    private Action clickableMenuButtonsListener = null!;
    private Action unclickableMenuButtonsListener = null!;
    private Action enableDialogTouchListener = null!;
    private Action disableDialogTouchListener = null!;

    /// <summary>An undo took effect in this match.</summary>
    public bool UndoWasUsed { get; set; }

    private static bool HintsAreOn => PrefsManager.Instance.ShowPossibleMovesMode == YesNoValue.YES;

    private static bool LiveScoresAreOn => PrefsManager.Instance.LiveScores == YesNoValue.YES;

    private static bool DiscsAreMoving => ZelPawnManager.PawnIsMoving || ZelPawnManager.PawnIsAnimating;

    /// <summary>An online match whose first state has not come yet.</summary>
    private bool WaitsForOpponent => gameMode == GameMode.MULTI_PLAYER && gameHost is not null && qgmGameState is null;

    private bool HasTimer => qgmGameState is { rulesSet.timerMode: not ZelRulesSet.TimerMode.TIMER_MODE_OFF };

    public static ZelGameSceneController? FindInstance() =>
        objectName.Value is { } name ? World.Current.Find(name)?.Get<ZelGameSceneController>() : null;

    public static ZelGameSceneController? FindTagged() => World.Current.FindTagged(Tag)?.Get<ZelGameSceneController>();

    public GameMode GetGameMode() => gameMode;

    protected override void OnCreated()
    {
        objectName.Value = Object.Name;
        showAnimMoveWithFinishListener = ShowAnimationMoveWithFinish;
        counterLiveScoreListener = RefreshLiveScoreCounter;
        clickableMenuButtonsListener = ClickableButtons;
        unclickableMenuButtonsListener = UnclickableButtons;
        enableDialogTouchListener = EnableDialogTouchMode;
        disableDialogTouchListener = DisableDialogTouchMode;
        HideCounters();
    }

    protected override void OnEnabled()
    {
        ZelEventManager.StartListening(SHOW_ANIMATION_MOVE_WITH_FINISH, showAnimMoveWithFinishListener);
        if (LiveScoresAreOn)
            ZelEventManager.StartListening(REFRESH_LIVE_SCORE, counterLiveScoreListener);
        ZelEventManager.StartListening(CLICKABLE_GAME_BUTTONS, clickableMenuButtonsListener);
        ZelEventManager.StartListening(UNCLICKABLE_GAME_BUTTONS, unclickableMenuButtonsListener);
        ZelEventManager.StartListening(ENABLE_DIALOG_TOUCH_MODE, enableDialogTouchListener);
        ZelEventManager.StartListening(DISABLE_DIALOG_TOUCH_MODE, disableDialogTouchListener);
    }

    protected override void OnDisabled()
    {
        ZelEventManager.StopListening(SHOW_ANIMATION_MOVE_WITH_FINISH, showAnimMoveWithFinishListener);
        ZelEventManager.StopListening(REFRESH_LIVE_SCORE, counterLiveScoreListener);
        ZelEventManager.StopListening(CLICKABLE_GAME_BUTTONS, clickableMenuButtonsListener);
        ZelEventManager.StopListening(UNCLICKABLE_GAME_BUTTONS, unclickableMenuButtonsListener);
        ZelEventManager.StopListening(ENABLE_DIALOG_TOUCH_MODE, enableDialogTouchListener);
        ZelEventManager.StopListening(DISABLE_DIALOG_TOUCH_MODE, disableDialogTouchListener);
    }

    /// <summary>However the screen was left, by an invitation to another match for example: the opponent must not wait for ever.</summary>
    protected override void OnDestroyed()
    {
        if (gameMode == GameMode.MULTI_PLAYER)
            eventListener?.onQuit(null, isMenuExit: true);
    }

    protected override void OnStart()
    {
        logger.Debug("Calling SetBannerAlignment with BannerAlignment.BottomCenter!");
        BannoxManager.Instance?.SetBannerAlignment(BannoxBinding.BannerAlignment.BottomCenter);
        BannoxManager.Instance?.UpdateBannerPosition();
        playerBarManager.DisactivateContentPlayerBars();
        undoButton.OrNone()?.Object.SetActive(false);
        if (tieBtnCounter.IsDrawBtnActive())
            tieBtnCounter.drawButton!.Object.SetActive(false);
        NewGameQuillo();
    }
}
