namespace Duvanto;

public sealed partial class PrefsManager
{
    /// <summary>0 or absent: the settings have never been written.</summary>
    public const string PREFS_DEFAULT_MODE_KEY = "defaultMode";

    public const string PREFS_GAME_MODE_KEY = "gameMode";
    public const string PREFS_DIFFICULTY_KEY = "difficulty";
    public const string PREFS_PLAYER_NAME_KEY = "playerName";
    public const string PREFS_OPPONENT_NAME_KEY = "opponentName";
    public const string PREFS_HUMAN_OPPONENT_KEY = "humanOpponent";
    public const string PREFS_STONE_COLOR_KEY = "stoneColor";
    public const string PREFS_STONE_SET_KEY = "stoneSet";
    public const string PREFS_BOARD_STYLE_KEY = "boardStyle";
    public const string PREFS_LIVE_SCORES_KEY = "liveScores";
    public const string PREFS_SHOW_MOVES_MODE_KEY = "showMovesMode";
    public const string PREFS_NO_MOVE_WARNING_KEY = "noMoveWarningKey";
    public const string PREFS_ANIMATION_SPEED_KEY = "animationSpeed";
    public const string PREFS_MUSIC_KEY = "music";
    public const string PREFS_SOUND_KEY = "sound";
    public const string PREFS_STANDARD_RULES_KEY = "standard_rules";
    public const string PREFS_TIMER_KEY = "timer";
    public const string PREFS_TIMER_MODE_KEY = "timerMode";
    public const string PREFS_PLAYER_COLOR_KEY = "playerColor";
    public const string PREFS_FIRST_MOVE_KEY = "firstMove";
    public const string PREFS_START_FORMATION_KEY = "startFormation";
    public const string PREFS_DONT_SHOW_START_POPUP_KEY = "dontShowStartPopUp";
    public const string PREFS_LOCAL_PUSH_PERMISSION_GIVEN = "localPermissionForPushGiven";
    public const string PREFS_LOCAL_PUSH_PERMISSION_SHOWN = "localPermissionForPushShown";

    // The player's own rules, put aside while the standard rules are in force.
    public const string SR_COPY_PREFS_TIMER_KEY = "sr_copy_timer";
    public const string SR_COPY_PREFS_TIMER_MODE_KEY = "sr_copy_timerMode";
    public const string SR_COPY_PREFS_PLAYER_COLOR_KEY = "sr_copy_playerColor";
    public const string SR_COPY_PREFS_FIRST_MOVE_KEY = "sr_copy_firstMove";
    public const string SR_COPY_PREFS_START_FORMATION_KEY = "sr_copy_startFormation";

    public const string IS_NEW_USER_KEY = "is_new_user";

    /// <summary>Written and read by the tutorial and the start menu.</summary>
    public const string TUTORIAL_PLAYED_KEY = "tutorialPlayed";
}
