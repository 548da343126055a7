using static Duvanto.LanguageKeyConstants.KeyName;
using KeyName = Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>What the values of the settings are called, in the order of their numbers.</summary>
public static class ValueNames
{
    public static readonly KeyName[] Difficulties =
    [
        DIFFICULTY_EVEN_EASIER_BTN_KEY, DIFFICULTY_VERY_EASY_BTN_KEY, DIFFICULTY_EASY_BTN_KEY, DIFFICULTY_NORMAL_BTN_KEY,
        DIFFICULTY_HARD_BTN_KEY, DIFFICULTY_VERY_HARD_BTN_KEY,
    ];

    public static readonly KeyName[] Times =
    [
        TIMER_OFF_BTN_KEY, TIMER_TWO_SEC_MOVE_BTN_KEY, TIMER_FIVE_SEC_MOVE_BTN_KEY, TIMER_TEN_SEC_MOVE_BTN_KEY,
        TIMER_THIRTY_SEC_MOVE_BTN_KEY, TIMER_ONE_MIN_GAME_BTN_KEY, TIMER_THREE_MIN_GAME_BTN_KEY, TIMER_FIVE_MIN_GAME_BTN_KEY,
        TIMER_TEN_MIN_GAME_BTN_KEY,
    ];

    public static readonly KeyName[] FirstMoves = [FIRST_MOVE_RANDOM_KEY, FIRST_MOVE_PLAYER_KEY, FIRST_MOVE_OPPONENT_KEY];

    public static readonly KeyName[] Animations = [ANIMATION_SPEED_NORMAL_KEY, ANIMATION_SPEED_FAST_KEY, ANIMATION_SPEED_OFF_KEY];

    public static readonly KeyName[] PlayerColors = [COLOR_RANDOM_KEY, COLOR_WHITE_KEY, COLOR_BLACK_KEY];

    public static readonly KeyName[] Skins = [SKINS_GREEN_KEY, SKINS_WOOD_KEY];

    public static readonly KeyName[] StoneColors = [STONE_COLOR_BLACK_WHITE_KEY, STONE_COLOR_RED_GREEN_KEY, STONE_COLOR_RED_BLUE_KEY];

    public static readonly KeyName[] StoneSets = [STONE_SET_PLASTIC_KEY, STONE_SET_PEBBLE_KEY, STONE_SET_LEGACY_KEY, STONE_SET_IVORY_KEY];

    public static readonly KeyName[] StartFormations = [START_FORMATION_CROSS_KEY, START_FORMATION_STRAIGHT_KEY];

    /// <summary>In the current language.</summary>
    public static List<string> In(this KeyName[] names, LanguageManager texts) =>
        [.. names.Select(name => texts.GetLangString(LanguageKeyConstants.Instance.GetKeyValue(name.ToString())))];

    /// <summary>The value after this one; after the last the first.</summary>
    public static T Next<T>(this T value) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        return values[(Array.IndexOf(values, value) + 1) % values.Length];
    }

    /// <summary>Writes a value on all labels on and below a button. No text leaves them as they are.</summary>
    public static void WriteValue(this Component? button, string? text)
    {
        if (string.IsNullOrEmpty(text) || button.OrNone() is not { } shown)
            return;
        foreach (var label in shown.Object.GetAllBelow<Label>(inactiveToo: true))
            label.Text = text;
    }
}
