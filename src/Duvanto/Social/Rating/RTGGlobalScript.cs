namespace Duvanto;

/// <summary>Decides when the menus ask by themselves whether the player likes the game: rarely, and never again after a vote.</summary>
public sealed class RTGGlobalScript : Component
{
    public const string LAUNCHES_REMAINING_KEY = "launches_remaining";
    public const string TOTAL_LAUNCHES_KEY = "launches_total";
    public const string HAS_VOTED_KEY = "has_already_voted";
    public const string LAST_GAME_VERSION_KEY = "last_game_version";

    public const int longDelayLaunches = 50;

    private const int MostTimes = 3;

    private static readonly SingleInstance<RTGGlobalScript> registered = new();

    /// <summary>Launches to wait before the next time.</summary>
    public int waitLaunchesRemaining = longDelayLaunches;

    /// <summary>Times that the question has been shown.</summary>
    public int totalDialogLaunches;

    public bool hasAlreadyVoted;
    public string lastGameVersion = "";
    public bool hasShownInThisLaunch;

    /// <summary>Made when there is none.</summary>
    public static RTGGlobalScript Instance => registered.Demand(nameof(RTGGlobalScript));

    protected override void OnStart()
    {
        if (!registered.Take(this))
            return;
        hasShownInThisLaunch = false;
        LoadPrefsValues();
        if (waitLaunchesRemaining > 0)
            waitLaunchesRemaining--;
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SavePrefsValues();
    }

    protected override void OnQuit() => SavePrefsValues();

    /// <param name="popUpObj">The question.</param>
    /// <param name="playerInited">The player has asked for it.</param>
    public void TryToShowRTGDialog(SceneObject? popUpObj, bool playerInited)
    {
        var isDue = !hasAlreadyVoted && !hasShownInThisLaunch && waitLaunchesRemaining <= 0 && totalDialogLaunches < MostTimes;
        if (!popUpObj.Exists() || !playerInited && !isDue)
            return;
        PopUp.Open(popUpObj);
        hasShownInThisLaunch = true;
        totalDialogLaunches++;
    }

    public void SetLongDelay()
    {
        waitLaunchesRemaining = longDelayLaunches;
        SavePrefsValues();
    }

    public void OnUserRated()
    {
        hasAlreadyVoted = true;
        SavePrefsValues();
    }

    public void LoadPrefsValues()
    {
        waitLaunchesRemaining = Prefs.GetInt(LAUNCHES_REMAINING_KEY, longDelayLaunches);
        totalDialogLaunches = Prefs.GetInt(TOTAL_LAUNCHES_KEY);
        hasAlreadyVoted = Prefs.GetInt(HAS_VOTED_KEY) != 0;
        lastGameVersion = Prefs.GetText(LAST_GAME_VERSION_KEY, Device.Version);
    }

    public void SavePrefsValues()
    {
        Prefs.SetInt(LAUNCHES_REMAINING_KEY, waitLaunchesRemaining);
        Prefs.SetInt(TOTAL_LAUNCHES_KEY, totalDialogLaunches);
        Prefs.SetInt(HAS_VOTED_KEY, hasAlreadyVoted ? 1 : 0);
        Prefs.SetText(LAST_GAME_VERSION_KEY, lastGameVersion);
        Prefs.SaveSoon();
    }
}
