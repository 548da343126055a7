namespace Duvanto;

/// <summary>
/// Decides whether the stars are offered: from some launches and some play time on, in a few runs, until the player has voted. The feed
/// sets the limits.
/// </summary>
public sealed class RecInfoHolderScript : Component
{
    public const string KEY_LAUNCH_NR = "RecGamesLaunchNr";
    public const string KEY_PLAY_TIME = "RecGamesPlaytime";
    public const string KEY_IGNORED_RATES = "RecGamesIgnoredRates";
    public const string KEY_CURRENT_GAME_VERSION = "RecGamesCurrentVersion";
    public const string KEY_LAST_RATED_STARS = "RecGamesLastStars";
    public const string KEY_MAX_IGNORE = "RecGamesIgnoreMaxValue";
    public const string KEY_RTG_ACTIVE = "RecGamesRTGActive";
    public const string KEY_RTG_FORCE = "RecGamesRTGForce";
    public const string KEY_RTG_MIN_LAUNCHES = "RecGamesRTGMinLaunches";
    public const string KEY_RTG_MIN_SECS = "RecGamesRTGMinSecs";
    public const string KEY_NATIVE_IOS_DIALOG = "NativeIOSDialog";
    public const string KEY_IOS_NEW_VER_RESET = "iOSNewVerReset";

    private const string ObjectName = "RecInfoHolderObj";

    private static readonly SingleInstance<RecInfoHolderScript> registered = new();

    /// <summary>Runs in which a panel with the other games has started.</summary>
    public int launchNr;

    /// <summary>In seconds, without this run.</summary>
    public float previousGamesPlaytime;

    /// <summary>Runs in which the stars were offered; above the maximum once the player has voted.</summary>
    public int ignoredRates;

    public int lastlyRatedStars = 5;
    public string currentApiVersion = "0.0";
    public int maxIgnoreRatesValue = 400000;

    /// <summary>So many are a high rating.</summary>
    public int rtgHighScoreStars = 4;

    public int rtgMinLaunches = 3;
    public float rtgMinSecs = 30;
    public bool rtgActive = true;

    /// <summary>Whatever the counters say.</summary>
    public bool rtgForce;

    public bool nativeIOSDialog;
    public bool iOSNewVerReset;

    /// <summary>There was a vote in this run.</summary>
    public bool hasRatedThisLaunch;

    /// <summary>Made when there is none.</summary>
    public static RecInfoHolderScript Instance => registered.Demand(ObjectName);

    protected override void OnCreated()
    {
        Log.Write($"RecInfoHolderScript starts on {Object.Name}");
        if (!registered.Take(this))
        {
            Log.Write($"RecInfoHolderScript: there is another one, {Object.Name} goes");
            return;
        }
        Log.Write($"RecInfoHolderScript: {Object.Name} is the one from now on");
        Object.Name = ObjectName;
        LoadPrefsValues();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SavePrefsValues();
    }

    protected override void OnQuit() => SavePrefsValues();

    public float GetCurrentPlaytime() => previousGamesPlaytime + Time.SinceStart;

    /// <summary>Whether the stars may be offered now.</summary>
    public bool GetAreStarsOut() => rtgActive && GetAreStarsGonnaBeOut();

    public bool GetAreStarsGonnaBeOut() => rtgForce || hasRatedThisLaunch
        || launchNr >= rtgMinLaunches && GetCurrentPlaytime() >= rtgMinSecs && ignoredRates < maxIgnoreRatesValue;

    public bool GetHasUserRated()
    {
        Log.Write($"GetHasUserRated called with _instance = {this}, ignoredRates = {ignoredRates}, maxIgnoreRatesValue = {maxIgnoreRatesValue}");
        return ignoredRates > maxIgnoreRatesValue;
    }

    public void SetHasUserRated(bool newValue, int stars)
    {
        if (newValue)
            ignoredRates = Math.Max(ignoredRates, maxIgnoreRatesValue + 1);
        else if (ignoredRates > maxIgnoreRatesValue)
            ignoredRates = 0;
        lastlyRatedStars = stars;
        SavePrefsValues();
    }

    public void ResetHasUserRated() => ignoredRates = 0;

    public void ResetRateParams() => (launchNr, previousGamesPlaytime, ignoredRates, lastlyRatedStars) = (1, 0, 0, 5);

    public void LoadPrefsValues()
    {
        launchNr = Prefs.GetInt(KEY_LAUNCH_NR, launchNr);
        previousGamesPlaytime = Prefs.GetFloat(KEY_PLAY_TIME, previousGamesPlaytime);
        ignoredRates = Prefs.GetInt(KEY_IGNORED_RATES, ignoredRates);
        lastlyRatedStars = Prefs.GetInt(KEY_LAST_RATED_STARS, lastlyRatedStars);
        currentApiVersion = Prefs.GetText(KEY_CURRENT_GAME_VERSION, currentApiVersion);
        maxIgnoreRatesValue = Prefs.GetInt(KEY_MAX_IGNORE, maxIgnoreRatesValue);
        rtgMinLaunches = Prefs.GetInt(KEY_RTG_MIN_LAUNCHES, rtgMinLaunches);
        rtgMinSecs = Prefs.GetFloat(KEY_RTG_MIN_SECS, rtgMinSecs);
        rtgActive = Flag(KEY_RTG_ACTIVE, rtgActive);
        rtgForce = Flag(KEY_RTG_FORCE, rtgForce);
        nativeIOSDialog = Flag(KEY_NATIVE_IOS_DIALOG, nativeIOSDialog);
        iOSNewVerReset = Flag(KEY_IOS_NEW_VER_RESET, iOSNewVerReset);
        Note("loaded", previousGamesPlaytime);

        static bool Flag(string key, bool fallback) => Prefs.GetInt(key, fallback ? 1 : 0) > 0;
    }

    public void SavePrefsValues()
    {
        var playtime = GetCurrentPlaytime();
        Prefs.SetInt(KEY_LAUNCH_NR, launchNr);
        Prefs.SetFloat(KEY_PLAY_TIME, playtime);
        Prefs.SetInt(KEY_IGNORED_RATES, ignoredRates);
        Prefs.SetInt(KEY_LAST_RATED_STARS, lastlyRatedStars);
        Prefs.SetText(KEY_CURRENT_GAME_VERSION, currentApiVersion);
        Prefs.SetInt(KEY_MAX_IGNORE, maxIgnoreRatesValue);
        Prefs.SetInt(KEY_RTG_MIN_LAUNCHES, rtgMinLaunches);
        Prefs.SetFloat(KEY_RTG_MIN_SECS, rtgMinSecs);
        Prefs.SetInt(KEY_RTG_ACTIVE, rtgActive ? 1 : 0);
        Prefs.SetInt(KEY_RTG_FORCE, rtgForce ? 1 : 0);
        Prefs.SetInt(KEY_NATIVE_IOS_DIALOG, nativeIOSDialog ? 1 : 0);
        Prefs.SetInt(KEY_IOS_NEW_VER_RESET, iOSNewVerReset ? 1 : 0);
        Prefs.SaveSoon();
        Note("saved", playtime);
    }

    private void Note(string what, float playtime) => Log.Write(FormattableString.Invariant(
        $"RecInfoHolderScript just {what} launchNr: {launchNr} and playtime: {playtime} and ignoredRates: {ignoredRates} and maxIgnores: {maxIgnoreRatesValue}"));
}
