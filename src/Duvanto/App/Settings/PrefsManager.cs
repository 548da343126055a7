using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>
/// The settings in memory, read from the preferences when the store is created and written back on focus loss, at quit and on demand.
/// </summary>
public sealed partial class PrefsManager : Component
{
    private static readonly SingleInstance<PrefsManager> registered = new();
    private static readonly global::Utils.Logger logger = new(typeof(PrefsManager));

    /// <summary>The store, if there is one.</summary>
    public static PrefsManager? instance => registered.Value;

    /// <summary>The store; made when there is none.</summary>
    public static PrefsManager Instance => registered.Demand(nameof(PrefsManager));

    public bool isEnabledDebugLog;

    public GameMode GameMode { get; set; }

    public ZelRulesSet.DifficultyMode Difficulty { get; set; }

    public string PlayerName { get; set; } = "";

    public string OpponentName { get; set; } = "";

    /// <summary>Kept for this run only.</summary>
    public string LastOnlineOpponent { get; set; } = "";

    /// <summary>The second player is a person at the same device.</summary>
    public YesNoValue HumanOpponent { get; set; }

    public StoneColors StoneColor { get; set; }

    public StoneSet StoneSet { get; set; }

    public BoardStyle BoardStyle { get; set; }

    public YesNoValue LiveScores { get; set; }

    public YesNoValue ShowPossibleMovesMode { get; set; }

    public YesNoValue NoMoveWarning { get; set; }

    public Animation AnimationSpeed { get; set; }

    public YesNoValue Music { get; set; }

    public YesNoValue Sound { get; set; }

    public YesNoValue StandardRules { get; set; }

    public ZelRulesSet.TimerValue Timer { get; set; }

    public ZelRulesSet.TimerMode TimerMode { get; set; }

    public PlayerColor PlayerColor { get; set; }

    public ZelRulesSet.FirstMoveMode FirstMove { get; set; }

    public ZelRulesSet.StartPos StartFormation { get; set; }

    public bool DontShowStartPopUp { get; set; }

    public bool startGamePopUpValueLoaded { get; set; }

    public bool startGamePopUpEnabled { get; set; }

    /// <summary>Set by the start menu when it opens the tutorial, cleared by the tutorial.</summary>
    public bool TutorialLaunchedFromStart { get; set; }

    public SharePlace sharePressPlace { get; set; }

    public SharePlace lastGeneratedImagePlace { get; set; }

    public bool LocalPermissionForPushGiven { get; set; }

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
        Prefs.SetInt(PREFS_GAME_MODE_KEY, (int)GameMode.MULTI_PLAYER);
        Prefs.SetInt(PREFS_DIFFICULTY_KEY, (int)ZelRulesSet.DifficultyMode.DIFF_EVEN_EASIER);
        Prefs.SetText(PREFS_PLAYER_NAME_KEY, PREFS_PLAYER_NAME);
        Prefs.SetText(PREFS_OPPONENT_NAME_KEY, PREFS_OPPONENT_NAME);
        Prefs.SetInt(PREFS_STONE_COLOR_KEY, (int)StoneColors.BLACK_WHITE);
        Prefs.SetInt(PREFS_STONE_SET_KEY, (int)StoneSet.PLASTIC);
        Prefs.SetInt(PREFS_BOARD_STYLE_KEY, (int)BoardStyle.GREEN);
        Prefs.SetInt(PREFS_LIVE_SCORES_KEY, (int)YesNoValue.YES);
        Prefs.SetInt(PREFS_HUMAN_OPPONENT_KEY, (int)YesNoValue.NO);
        Prefs.SetInt(PREFS_SHOW_MOVES_MODE_KEY, (int)YesNoValue.YES);
        Prefs.SetInt(PREFS_NO_MOVE_WARNING_KEY, (int)YesNoValue.YES);
        Prefs.SetInt(PREFS_ANIMATION_SPEED_KEY, (int)Animation.NORMAL_MODE);
        Prefs.SetInt(PREFS_MUSIC_KEY, (int)YesNoValue.YES);
        Prefs.SetInt(PREFS_SOUND_KEY, (int)YesNoValue.YES);
        Prefs.SetInt(PREFS_START_FORMATION_KEY, (int)ZelRulesSet.StartPos.STRAIGHT);
        SaveStandardLogicRulesPrefs();
        CopyLogicRulesPrefs();
    }

    /// <summary>Always answers false.</summary>
    public bool LoadSettings()
    {
        GameMode = Stored<GameMode>(PREFS_GAME_MODE_KEY);
        Difficulty = Stored<ZelRulesSet.DifficultyMode>(PREFS_DIFFICULTY_KEY);
        PlayerName = Prefs.GetText(PREFS_PLAYER_NAME_KEY);
        OpponentName = Prefs.GetText(PREFS_OPPONENT_NAME_KEY);
        HumanOpponent = Stored<YesNoValue>(PREFS_HUMAN_OPPONENT_KEY);
        StoneColor = Stored<StoneColors>(PREFS_STONE_COLOR_KEY);
        StoneSet = Stored<StoneSet>(PREFS_STONE_SET_KEY);
        BoardStyle = Stored<BoardStyle>(PREFS_BOARD_STYLE_KEY);
        LiveScores = Stored<YesNoValue>(PREFS_LIVE_SCORES_KEY);
        ShowPossibleMovesMode = Stored<YesNoValue>(PREFS_SHOW_MOVES_MODE_KEY);
        NoMoveWarning = Stored<YesNoValue>(PREFS_NO_MOVE_WARNING_KEY);
        AnimationSpeed = Stored<Animation>(PREFS_ANIMATION_SPEED_KEY);
        Music = Stored<YesNoValue>(PREFS_MUSIC_KEY);
        Sound = Stored<YesNoValue>(PREFS_SOUND_KEY);
        DontShowStartPopUp = Prefs.Has(PREFS_DONT_SHOW_START_POPUP_KEY)
            ? Prefs.GetInt(PREFS_DONT_SHOW_START_POPUP_KEY) != 0
            : !GetUserViableForStartPopUp();
        StandardRules = Stored<YesNoValue>(PREFS_STANDARD_RULES_KEY);
        LoadStandardLogicRulesPrefs();
        LocalPermissionForPushGiven = Prefs.GetInt(PREFS_LOCAL_PUSH_PERMISSION_GIVEN) > 0;
        LocalPermissionForPushShown = Prefs.GetInt(PREFS_LOCAL_PUSH_PERMISSION_SHOWN) > 0;
        Trace("LoadSettings succesful");
        return false;
    }

    /// <summary>Writes all settings to disk. A store that is not the registered one has none worth keeping.</summary>
    public void SaveSettings()
    {
        if (instance != this)
            return;
        Trace(nameof(SaveSettings));
        Prefs.SetInt(PREFS_GAME_MODE_KEY, (int)GameMode);
        Prefs.SetInt(PREFS_DIFFICULTY_KEY, (int)Difficulty);
        Prefs.SetText(PREFS_PLAYER_NAME_KEY, PlayerName);
        Prefs.SetText(PREFS_OPPONENT_NAME_KEY, OpponentName);
        Prefs.SetInt(PREFS_HUMAN_OPPONENT_KEY, (int)HumanOpponent);
        Prefs.SetInt(PREFS_STONE_COLOR_KEY, (int)StoneColor);
        Prefs.SetInt(PREFS_STONE_SET_KEY, (int)StoneSet);
        Prefs.SetInt(PREFS_BOARD_STYLE_KEY, (int)BoardStyle);
        Prefs.SetInt(PREFS_LIVE_SCORES_KEY, (int)LiveScores);
        Prefs.SetInt(PREFS_SHOW_MOVES_MODE_KEY, (int)ShowPossibleMovesMode);
        Prefs.SetInt(PREFS_NO_MOVE_WARNING_KEY, (int)NoMoveWarning);
        Prefs.SetInt(PREFS_ANIMATION_SPEED_KEY, (int)AnimationSpeed);
        Prefs.SetInt(PREFS_MUSIC_KEY, (int)Music);
        Prefs.SetInt(PREFS_SOUND_KEY, (int)Sound);
        Prefs.SetInt(PREFS_STANDARD_RULES_KEY, (int)StandardRules);
        WriteRules();
        Prefs.SetInt(PREFS_DONT_SHOW_START_POPUP_KEY, DontShowStartPopUp ? 1 : 0);
        Prefs.SetInt(PREFS_LOCAL_PUSH_PERMISSION_GIVEN, LocalPermissionForPushGiven ? 1 : 0);
        Prefs.SetInt(PREFS_LOCAL_PUSH_PERMISSION_SHOWN, LocalPermissionForPushShown ? 1 : 0);
        Prefs.SaveSoon();
    }

    /// <summary>Keeps the mode at once, without the other settings.</summary>
    public void SaveGameMode(GameMode gameMode)
    {
        Instance.GameMode = gameMode;
        Prefs.SetInt(PREFS_GAME_MODE_KEY, (int)gameMode);
        Prefs.Save();
    }

    /// <summary>A number that stands for no value, from another edition perhaps, counts as absent.</summary>
    private static T Stored<T>(string key) where T : struct, Enum
    {
        var value = (T)Enum.ToObject(typeof(T), Prefs.GetInt(key));
        return Enum.IsDefined(value) ? value : default;
    }

    private void Trace(string text)
    {
        if (isEnabledDebugLog)
            logger.Debug("{0}", text);
    }
}
