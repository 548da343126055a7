namespace Duvanto;

/// <summary>The values of the settings. Their numbers are stored.</summary>
public class PrefsValues
{
    public const string PREFS_PLAYER_NAME = "Player 01";
    public const string PREFS_OPPONENT_NAME = "Player 02";

    public enum PlayerColor { COLOR_RANDOM = 0, COLOR_WHITE = 1, COLOR_BLACK = 2 }

    public enum StoneColors { BLACK_WHITE = 0, RED_GREEN = 1, RED_BLUE = 2 }

    public enum StoneSet { PLASTIC = 0, PEBBLE = 1, LEGACY = 2, IVORY = 3 }

    /// <summary>The skins. Their pictures have the same names, in small letters.</summary>
    public enum BoardStyle { GREEN = 0, WOOD = 1 }

    public enum YesNoValue { NO = 0, YES = 1 }

    public enum SharePlace { NORMAL = 0, STATISTICS = 1, SUMMUP_ONLINE = 2, SUMMUP_OFFLINE = 3, NULL = 4 }

    public enum Animation { NORMAL_MODE = 0, FAST_MODE = 1, OFF_MODE = 2 }
}
