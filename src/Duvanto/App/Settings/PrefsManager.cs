using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>
/// The settings in memory, read from the preferences when the store is created and written back on focus loss, at quit and on demand.
/// </summary>
public sealed partial class PrefsManager : Component
{
    private static readonly SingleInstance<PrefsManager> registered = new();
    private static readonly Logger logger = new(typeof(PrefsManager));

    /// <summary>The store, if there is one.</summary>
    public static PrefsManager? instance => registered.Value;

    /// <summary>The store; made when there is none.</summary>
    public static PrefsManager Instance => registered.Demand(nameof(PrefsManager));

    public bool isEnabledDebugLog;

    [Stored(PREFS_GAME_MODE_KEY, GameMode.MULTI_PLAYER)]
    public GameMode GameMode { get; set; }

    [Stored(PREFS_DIFFICULTY_KEY, ZelRulesSet.DifficultyMode.DIFF_EVEN_EASIER)]
    public ZelRulesSet.DifficultyMode Difficulty { get; set; }

    [Stored(PREFS_PLAYER_NAME_KEY, PREFS_PLAYER_NAME)]
    public string PlayerName { get; set; } = "";

    [Stored(PREFS_OPPONENT_NAME_KEY, PREFS_OPPONENT_NAME)]
    public string OpponentName { get; set; } = "";

    /// <summary>Kept for this run only.</summary>
    public string LastOnlineOpponent { get; set; } = "";

    /// <summary>The second player is a person at the same device.</summary>
    [Stored(PREFS_HUMAN_OPPONENT_KEY, YesNoValue.NO)]
    public YesNoValue HumanOpponent { get; set; }

    [Stored(PREFS_STONE_COLOR_KEY, StoneColors.BLACK_WHITE)]
    public StoneColors StoneColor { get; set; }

    [Stored(PREFS_STONE_SET_KEY, StoneSet.PLASTIC)]
    public StoneSet StoneSet { get; set; }

    [Stored(PREFS_BOARD_STYLE_KEY, BoardStyle.GREEN)]
    public BoardStyle BoardStyle { get; set; }

    [Stored(PREFS_LIVE_SCORES_KEY, YesNoValue.YES)]
    public YesNoValue LiveScores { get; set; }

    [Stored(PREFS_SHOW_MOVES_MODE_KEY, YesNoValue.YES)]
    public YesNoValue ShowPossibleMovesMode { get; set; }

    [Stored(PREFS_NO_MOVE_WARNING_KEY, YesNoValue.YES)]
    public YesNoValue NoMoveWarning { get; set; }

    [Stored(PREFS_ANIMATION_SPEED_KEY, Animation.NORMAL_MODE)]
    public Animation AnimationSpeed { get; set; }

    [Stored(PREFS_MUSIC_KEY, YesNoValue.YES)]
    public YesNoValue Music { get; set; }

    [Stored(PREFS_SOUND_KEY, YesNoValue.YES)]
    public YesNoValue Sound { get; set; }

    [Stored(PREFS_STANDARD_RULES_KEY, YesNoValue.YES)]
    public YesNoValue StandardRules { get; set; }

    [Stored(PREFS_TIMER_KEY, ZelRulesSet.TimerValue.TIMER_OFF, CopyKey = SR_COPY_PREFS_TIMER_KEY)]
    public ZelRulesSet.TimerValue Timer { get; set; }

    [Stored(PREFS_TIMER_MODE_KEY, ZelRulesSet.TimerMode.TIMER_MODE_OFF, CopyKey = SR_COPY_PREFS_TIMER_MODE_KEY)]
    public ZelRulesSet.TimerMode TimerMode { get; set; }

    [Stored(PREFS_PLAYER_COLOR_KEY, PlayerColor.COLOR_RANDOM, CopyKey = SR_COPY_PREFS_PLAYER_COLOR_KEY)]
    public PlayerColor PlayerColor { get; set; }

    [Stored(PREFS_FIRST_MOVE_KEY, ZelRulesSet.FirstMoveMode.RANDOM, CopyKey = SR_COPY_PREFS_FIRST_MOVE_KEY)]
    public ZelRulesSet.FirstMoveMode FirstMove { get; set; }

    [Stored(PREFS_START_FORMATION_KEY, ZelRulesSet.StartPos.STRAIGHT, CopyKey = SR_COPY_PREFS_START_FORMATION_KEY)]
    public ZelRulesSet.StartPos StartFormation { get; set; }

    [Stored(PREFS_DONT_SHOW_START_POPUP_KEY)]
    public bool DontShowStartPopUp { get; set; }

    public bool startGamePopUpValueLoaded { get; set; }

    public bool startGamePopUpEnabled { get; set; }

    /// <summary>Set by the start menu when it opens the tutorial, cleared by the tutorial.</summary>
    public bool TutorialLaunchedFromStart { get; set; }

    public SharePlace sharePressPlace { get; set; }

    public SharePlace lastGeneratedImagePlace { get; set; }

    [Stored(PREFS_LOCAL_PUSH_PERMISSION_GIVEN)]
    public bool LocalPermissionForPushGiven { get; set; }

    [Stored(PREFS_LOCAL_PUSH_PERMISSION_SHOWN)]
    public bool LocalPermissionForPushShown { get; set; }

    protected override void OnCreated()
    {
        if (!registered.Take(this))
            return;
        if (IsDefaultMode())
            InitDefaultSettingsData();
        LoadSettings();
        DisplayMetricsAndroid();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SaveSettings();
    }

    protected override void OnQuit() => SaveSettings();

    /// <summary>The settings have never been written.</summary>
    public bool IsDefaultMode() => Prefs.GetInt(PREFS_DEFAULT_MODE_KEY) == 0;

    public void InitDefaultSettingsData()
    {
        Trace(nameof(InitDefaultSettingsData));
        Prefs.SetInt(PREFS_DEFAULT_MODE_KEY, 1);
        foreach (var setting in StoredSetting.All)
            setting.Reset();
        CopyLogicRulesPrefs();
    }

    /// <summary>Always answers false.</summary>
    public bool LoadSettings()
    {
        foreach (var setting in StoredSetting.All)
            setting.Load(this);
        if (!Prefs.Has(PREFS_DONT_SHOW_START_POPUP_KEY))
            DontShowStartPopUp = !GetUserViableForStartPopUp();
        Trace("LoadSettings succesful");
        return false;
    }

    /// <summary>Writes all settings to disk. A store that is not the registered one has none worth keeping.</summary>
    public void SaveSettings()
    {
        if (instance != this)
            return;
        Trace(nameof(SaveSettings));
        foreach (var setting in StoredSetting.All)
            setting.Save(this);
        Prefs.SaveSoon();
    }

    /// <summary>Keeps the mode at once, without the other settings.</summary>
    public void SaveGameMode(GameMode gameMode)
    {
        Instance.GameMode = gameMode;
        Prefs.SetInt(PREFS_GAME_MODE_KEY, (int)gameMode);
        Prefs.Save();
    }

    private void Trace(string text)
    {
        if (isEnabledDebugLog)
            logger.Debug("{0}", text);
    }
}
