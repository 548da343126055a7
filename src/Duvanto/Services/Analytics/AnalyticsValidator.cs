using System.Text.RegularExpressions;

namespace Duvanto;

/// <summary>
/// The naming rules of the analytics platform and of the attribution service. Their own reports sort out what breaks them, so nothing is
/// checked while the game runs; findings go to the log.
/// </summary>
public static partial class AnalyticsValidator
{
    public const string LOG_TAG = nameof(AnalyticsValidator);

    public const int FIR_EVENT_NAME_CHARS_MAX_LENGTH = 40;
    public const int FIR_PARAM_NAME_CHARS_MAX_LENGTH = 40;
    public const int FIR_PARAM_VALUE_CHARS_MAX_LENGTH = 100;
    public const int FIR_UNIQUE_PARAMS_NUMBER_IN_EVENT = 25;
    public const int AF_EVENT_NAME_CHARS_MAX_LENGTH = 100;
    public const int AF_PARAM_NAME_CHARS_MAX_LENGTH = 100;
    public const int AF_PARAM_VALUE_CHARS_MAX_LENGTH = 1000;

    /// <summary>Also logs what is right.</summary>
    public static bool showDebugLogs;

    [GeneratedRegex("^[a-zA-Z0-9_]*$")]
    public static partial Regex regexFir_AlphaNumbericSpecialChars { get; }

    [GeneratedRegex("^(firebase_|google_|ga_)")]
    public static partial Regex regexFir_ProhibitedPrefixesForCustomEvents { get; }

    [GeneratedRegex("^[a-zA-Z]")]
    public static partial Regex regexFir_StartWithAlphabetic { get; }

    [GeneratedRegex("^[a-zA-Z0-9_]*$")]
    public static partial Regex regexAf_AlphaNumbericSpecialChars { get; }

    [GeneratedRegex("^(af_)")]
    public static partial Regex regexAf_ProhibitedPrefixesForCustomEvents { get; }

    [GeneratedRegex("^[a-zA-Z]")]
    public static partial Regex regexAf_StartWithAlphabetic { get; }

    public static bool ValidateAnalyticsName(
        string name, int charsNumberMaxLength, Regex regexAlphaNumbericSpecialChars, Regex regexProhibitedPrefixesForCustomEvents,
        Regex regex_StartWith) =>
        Check(name, regexAlphaNumbericSpecialChars.IsMatch(name), "is valid AlphanumericWithSpecialChars String", "is Non-AlphanumericWithSpecialChars String")
        && Check(name, !regexProhibitedPrefixesForCustomEvents.IsMatch(name), "has a Valid prefix string", "has a Non-Valid prefix String")
        && Check(name, regex_StartWith.IsMatch(name), "starts with valid String", "starts with Non-valid String")
        && ValidateNameLength(name, charsNumberMaxLength);

    public static bool ValidateNameLength(string name, int charsNumberMaxLength) => Check(
        name, name.Length <= charsNumberMaxLength,
        $"has valid {name.Length} chars number length", $"has non-valid {name.Length} chars number length");

    public static bool ValidateFirebaseCustomEventName(string eventName) => ValidateAnalyticsName(
        eventName, FIR_EVENT_NAME_CHARS_MAX_LENGTH,
        regexFir_AlphaNumbericSpecialChars, regexFir_ProhibitedPrefixesForCustomEvents, regexFir_StartWithAlphabetic);

    public static bool ValidateFirebaseParamName(string paramName) => ValidateFirebaseCustomEventName(paramName);

    public static bool ValidateAppsflyerCustomEventName(string eventName) => ValidateAnalyticsName(
        eventName, AF_EVENT_NAME_CHARS_MAX_LENGTH,
        regexAf_AlphaNumbericSpecialChars, regexAf_ProhibitedPrefixesForCustomEvents, regexAf_StartWithAlphabetic);

    public static bool ValidateAppsflyerParamName(string paramName) => ValidateAppsflyerCustomEventName(paramName);

    public static bool ValidateFirebaseCustomEventNameLength(string eventName) =>
        ValidateNameLength(eventName, FIR_EVENT_NAME_CHARS_MAX_LENGTH);

    public static bool ValidateFirebaseParamNameLength(string paramName) =>
        ValidateNameLength(paramName, FIR_PARAM_NAME_CHARS_MAX_LENGTH);

    public static bool ValidateFirebaseParamValueLength(string paramValueName) =>
        ValidateNameLength(paramValueName, FIR_PARAM_VALUE_CHARS_MAX_LENGTH);

    public static bool ValidateAppsflyerCustomEventNameLength(string eventName) =>
        ValidateNameLength(eventName, AF_EVENT_NAME_CHARS_MAX_LENGTH);

    public static bool ValidateAppsflyerParamNameLength(string paramName) =>
        ValidateNameLength(paramName, AF_PARAM_NAME_CHARS_MAX_LENGTH);

    public static bool ValidateAppsflyerParamValueLength(string paramValueName) =>
        ValidateNameLength(paramValueName, AF_PARAM_VALUE_CHARS_MAX_LENGTH);

    public static bool ValidateFirebaseParamsNumberInEvent(int paramsNumber) => paramsNumber <= FIR_UNIQUE_PARAMS_NUMBER_IN_EVENT;

    // What suits both services.
    public static int GetSmallestPossibleChunkedParamValMaxLength() => FIR_PARAM_VALUE_CHARS_MAX_LENGTH;

    public static int GetSmallestPossibleChunkedParamNameMaxLength() => FIR_PARAM_NAME_CHARS_MAX_LENGTH;

    public static int GetSmallestPossibleChunkedCustomEventMaxLength() => FIR_EVENT_NAME_CHARS_MAX_LENGTH;

    public static void ValidateCustomEventsNames(string[] tabWithEventNames, bool checkFirebase, bool checkAppsflyer)
    {
        foreach (var name in tabWithEventNames)
        {
            if (checkFirebase)
                ValidateFirebaseCustomEventName(name);
            if (checkAppsflyer)
                ValidateAppsflyerCustomEventName(name);
        }
    }

    public static void ValidateFirebaseCustomEventsNames(string[] names) =>
        ValidateCustomEventsNames(names, checkFirebase: true, checkAppsflyer: false);

    public static void ValidateAppsflyerCustomEventsNames(string[] names) =>
        ValidateCustomEventsNames(names, checkFirebase: false, checkAppsflyer: true);

    private static bool Check(string name, bool isRight, string praise, string blame)
    {
        if (!isRight)
            Log.Error($"{LOG_TAG}: {name} {blame}");
        else if (showDebugLogs)
            Log.Write($"{LOG_TAG}: {name} {praise}");
        return isRight;
    }
}
