/*
 * Chooses from settingsSet the tips that fit the launch count, game version, hour and date, and
 * finds their texts. UpdateViableHintsList rebuilds viableHints and notes the time; methods that
 * give out texts first call UpdateViableHintsListIfNeeded, so the list renews itself while it is
 * in use. IsLower compares both versions and dates, and Lies applies one rule for ranges to all
 * four conditions.
 */
using System.Globalization;

namespace Duvanto;

/// <summary>The tips that may be shown now, and their texts.</summary>
public sealed partial class HintsScript
{
    /// <summary>Seconds after which they are chosen anew.</summary>
    public float hintsUpdateInterval = 1200;

    /// <summary>In seconds since the start; negative before the first time.</summary>
    public float lastHintsUpdateTime = -1;

    /// <summary>
    /// Null until tips are loaded. A rebuild replaces the list, so a place in it may afterwards
    /// mean another tip.
    /// </summary>
    public List<Hint>? viableHints;

    public bool IsTimeToUpdateViableHints() => lastHintsUpdateTime < 0 || Time.SinceStart - lastHintsUpdateTime >= hintsUpdateInterval;

    public void UpdateViableHintsListIfNeeded()
    {
        if (IsTimeToUpdateViableHints())
            UpdateViableHintsList();
    }

    public void UpdateViableHintsList()
    {
        // The time is left alone too, so the next call tries again at once.
        if (!settingsSetInited)
            return;
        // Must be set before the shuffle below, which asks again whether an update is due;
        // otherwise the two methods would call each other without end. For the same reason
        // hintsUpdateInterval has to stay above zero.
        lastHintsUpdateTime = Time.SinceStart;
        Log.Write("HintsScript.UpdateViableHintsList: Updating viable hints list.");
        var now = World.Current.Options.Clock.GetLocalNow();
        // Month first, so that IsLower compares the months before the days. Leading zeros do not
        // matter there: 1.5 equals 01.05.
        var today = string.Create(CultureInfo.InvariantCulture, $"{now.Month}.{now.Day}");
        viableHints = [];
        // Starts at 0, so a tip whose priority is still -1 is removed below even if it is the only
        // one.
        var highest = 0;
        foreach (var hint in settingsSet.hints ?? [])
        {
            if (!hint.activeAndroid || !IsViable(hint, now.Hour, today))
                continue;
            viableHints.Add(hint);
            highest = Math.Max(highest, hint.priority);
        }
        // Only possible after the loop, when the highest is known: of 0, 2 and 2 the last two
        // stay.
        viableHints.RemoveAll(hint => hint.priority < highest);
        if (settingsSet.randomizeOrder)
            RandomizeViableHintsList();
    }

    public void RandomizeViableHintsList()
    {
        UpdateViableHintsListIfNeeded();
        if (viableHints is not { } hints)
            return;
        for (var i = 0; i < hints.Count; i++)
        {
            // Drawn from this place onwards, so that places already settled are not moved again.
            var other = Dice.Range(i, hints.Count);
            (hints[i], hints[other]) = (hints[other], hints[i]);
        }
    }

    /// <summary>Of a tip by its place in the list, or the nearest one.</summary>
    public string GetHintsTranslatedText(int hintNr, string langCode)
    {
        UpdateViableHintsListIfNeeded();
        // The update above may have shortened the list, so a place remembered from before is
        // clamped: 7 in a list of 3 gives the last tip.
        return viableHints is { Count: > 0 } hints ? GetHintsTranslatedText(hints[Math.Clamp(hintNr, 0, hints.Count - 1)], langCode) : "";
    }

    /// <param name="langCode">Empty for the device's language. A tip that lacks it is told in English, or else in any.</param>
    public string GetHintsTranslatedText(Hint hint, string langCode)
    {
        UpdateViableHintsListIfNeeded();
        if (langCode.Length == 0)
            langCode = GetLangCode(Device.Language);
        if (hint.messages is not { Count: > 0 } messages)
        {
            Log.Error($"HintsScript.GetHintsTranslatedText: Hint {hint.name} does not have any messages.");
            return "";
        }
        if (messages.TryGetValue(langCode, out var message))
            return message;
        var complaint = $"HintsScript.GetHintsTranslatedText: Could not find message with language code: {langCode} in hint named: {hint.name}";
        if (messages.TryGetValue("en", out message))
        {
            Log.Warning($"{complaint}. Using english message instead.");
            return message;
        }
        Log.Error($"{complaint}. English version is not present as well. Using any random message found.");
        // There is at least one, since a tip without messages has returned above.
        return messages.Values.First();
    }

    /// <param name="language">Its name in English; empty for the device's.</param>
    public static string GetLangCode(string language)
    {
        var name = language.Length == 0 ? Device.Language.ToString() : language;
        // The index is used as the enum's value below, which holds only while the values of
        // SystemLanguage run from 0 without gaps.
        var known = Array.FindIndex(Enum.GetNames<SystemLanguage>(), it => it.Equals(name, StringComparison.OrdinalIgnoreCase));
        return known < 0 || known == (int)SystemLanguage.Unknown ? "en" : GetLangCode((SystemLanguage)known);
    }

    /// <summary>As in the feed of the other games, but there are no tips in Thai and Indonesian.</summary>
    public static string GetLangCode(SystemLanguage language) => (language == SystemLanguage.Unknown ? Device.Language : language) switch
    {
        SystemLanguage.Indonesian or SystemLanguage.Thai => "en",
        var known => RecGamesLanguageManager.GetLanguageAbbr(known),
    };

    /// <summary>Compares versions and dates part by part: 1.9 is lower than 1.10. Only digits count.</summary>
    public static bool IsLower(string firstString, string secondString)
    {
        var (first, second) = (firstString.Split('.', ','), secondString.Split('.', ','));
        for (var i = 0; i < Math.Max(first.Length, second.Length); i++)
        {
            // A missing part counts as 0, so 1.2 equals 1.2.0. With a part too big for an int the
            // answer is false whichever way round the two are compared.
            if (Number(first, i) is not { } one || Number(second, i) is not { } other)
                return false;
            if (one != other)
                return one < other;
        }
        return false;

        // None for one that is too long.
        static int? Number(string[] parts, int place)
        {
            // Other characters are dropped, not treated as an end: 1b2 is read as 12.
            var digits = place < parts.Length ? string.Concat(parts[place].Where(char.IsAsciiDigit)) : "";
            return digits.Length == 0 ? 0 : int.TryParse(digits, CultureInfo.InvariantCulture, out var number) ? number : null;
        }
    }

    public static bool IsGreater(string firstString, string secondString) => IsLower(secondString, firstString);

    private bool IsViable(in Hint hint, int hour, string today)
    {
        // Both ends belong to the range, and an end that is not set counts as met. The hour is a
        // whole number, so a maxHour of 6 lasts until 6:59.
        return Lies(
                hint.minLaunchNr < 0 || launchesNumber >= hint.minLaunchNr, hint.maxLaunchNr < 0 || launchesNumber <= hint.maxLaunchNr,
                hint is { minLaunchNr: >= 0, maxLaunchNr: >= 0 } && hint.maxLaunchNr < hint.minLaunchNr)
            && LiesBetween(hint.minGameVer, hint.maxGameVer, Device.Version)
            && Lies(
                hint.minHour <= Hint.Unset || hour >= hint.minHour, hint.maxHour <= Hint.Unset || hour <= hint.maxHour,
                hint is { minHour: > Hint.Unset, maxHour: > Hint.Unset } && hint.minHour > hint.maxHour)
            && LiesBetween(hint.minDate, hint.maxDate, today);

        static bool LiesBetween(string min, string max, string it) => Lies(
            min.Length == 0 || !IsLower(it, min), max.Length == 0 || !IsLower(max, it), min.Length > 0 && max.Length > 0 && IsLower(max, min));

        // From 22 to 6, hour 23 meets the first end and hour 3 the second, while 12 meets neither.
        // From 8 to 20 both must be met.
        static bool Lies(bool afterMin, bool beforeMax, bool goesRound) => goesRound ? afterMin || beforeMax : afterMin && beforeMax;
    }
}
