using System.Collections;

namespace Duvanto;

/// <summary>
/// A player's achievements at the platform's game service. While nobody is signed in, and until the service has told what the player
/// has, reports wait in a queue that outlives the run.
/// </summary>
public abstract partial class AchievementsClient : Component
{
    private const float SecondsBeforeLoad = 8;

    /// <summary>As the service told it last.</summary>
    public List<AchievementData> achievementsList = [];

    /// <summary>The service has told it for the player who is signed in now.</summary>
    public bool achievementsListUpToDate;

    public bool achievementsDuringUpdate;

    /// <summary>The name of the player whose list it is.</summary>
    public string? currentUserId;

    /// <param name="progress">In percent, or the steps that wait.</param>
    public readonly record struct AchievementData(string id, float progress, bool incremental);

    /// <summary>Begins its lines in the log.</summary>
    protected abstract string LogTag { get; }

    private static bool IsSignedIn => Platform.GameService is { Authenticated: true };

    private static string UserName => Platform.GameService?.UserName ?? "";

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SavePrefsValues();
    }

    protected override void OnQuit() => SavePrefsValues();

    public void LogIn()
    {
        Log.Write("LogIn called in AchievementManager");
        if (Platform.GameService is { } service)
            service.Authenticate(OnLoggedIn);
        else
            OnLoggedIn(false);
    }

    public void GetAchievementsList()
    {
        Log.Write($"{LogTag}: GetAchievementsList called.");
        if (achievementsDuringUpdate)
        {
            Log.Write($"{LogTag}: GetAchievementsList aborted because another instance of this is already running.");
            return;
        }
        achievementsDuringUpdate = true;
        StartRoutine(LoadAchievements());
    }

    /// <summary>Takes over what the service tells, and then delivers what waits.</summary>
    public void GetAchievementsListCallback(IAchievement[] achievements)
    {
        achievementsDuringUpdate = false;
        Log.Write($"{LogTag}: Updating achievements list.");
        ResetUnlockedAchievements();
        foreach (var it in achievements)
        {
            Log.Write($"{LogTag}: Loaded an achievement from server. Name: {GetAchievementName(it.id)}, id: {it.id}, progress: {it.percentCompleted}");
            achievementsList.Add(new AchievementData(it.id, (float)it.percentCompleted, false));
            // Also what is not reached: another player may have reached it on this device.
            Prefs.SetFloat(it.id, it.completed ? 1 : 0);
        }
        currentUserId = UserName;
        achievementsListUpToDate = true;
        SubmitStoredAchievements();
    }

    /// <summary>Forgets what the player of the list has unlocked.</summary>
    public void ResetUnlockedAchievements()
    {
        foreach (var it in achievementsList)
            Prefs.SetFloat(it.id, 0);
        achievementsList.Clear();
    }

    /// <param name="amount">Percent, for the log.</param>
    /// <param name="incrementalProgress">The steps to add, for an incremental one.</param>
    /// <param name="achievementName">Looked up when it is empty.</param>
    public void UnlockAchievement(string achievementId, bool incremental, float amount, int incrementalProgress, string achievementName)
    {
        if (!incremental || amount > 100)
            amount = 100;
        if (achievementName.Length == 0)
            achievementName = GetAchievementName(achievementId);
        Log.Write(
            $"Unlock achievement called in AchievementManager for achievement name: {achievementName}, which has an id: {achievementId}, and amount: {amount}");
        ForgetOtherPlayer();
        if (Prefs.GetFloat(achievementId) >= 1)
            return;
        Log.Write($"Achievement passed first checks. Name: {achievementName}, which has an id: {achievementId}, amount: {amount}");
        if (!achievementsListUpToDate || Platform.GameService is not { Authenticated: true } service)
        {
            Log.Write($"Adding achievement to a list for later. Name: {achievementName}, which has an id: {achievementId}, progress: {amount}");
            AddToGrantAchievement(achievementId, incremental, amount, achievementName);
        }
        else if (incremental)
        {
            service.Increment(achievementId, incrementalProgress, _ => { });
            Log.Write(
                $"Reporting incremental achievement progress. Name: {achievementName}, which has an id: {achievementId}, progress: {incrementalProgress}");
        }
        else
        {
            Log.Write($"Reporting non-incremental achievement progress. Name: {achievementName}, which has an id: {achievementId}");
            service.ReportProgress(achievementId, 100, isDone =>
            {
                if (!isDone)
                    return;
                Prefs.SetFloat(achievementId, 1);
                Prefs.SaveSoon();
            });
        }
    }

    /// <summary>Who is not signed in can do so there.</summary>
    public virtual void ShowAchievementsList()
    {
        if (!IsSignedIn)
            LogIn();
        Platform.GameService?.ShowAchievements();
    }

    public void DebugLogAchievements() => Platform.GameService?.LoadDescriptions(descriptions =>
    {
        if (descriptions.Length == 0)
        {
            Log.Write("Failed to load achievement descriptions");
            return;
        }
        Log.Write($"Got {descriptions.Length} achievement descriptions");
        Log.Write("Achievement Descriptions:\n" + string.Concat(descriptions.Select(it => $"\t{it.id} {it.title} {it.description}\n")));
    });

    /// <summary>The name that the game knows it by, "" for one that it doesn't know.</summary>
    public string GetAchievementName(string achievementId) => Array.Find(
        typeof(GPGConstants).GetFields(), it => (string?)it.GetRawConstantValue() == achievementId)?.Name ?? "";

    /// <summary>The service has answered a log-in.</summary>
    protected virtual void Announce(bool isOnline) { }

    /// <summary>What the one that is registered begins with.</summary>
    protected void Begin()
    {
        LoadPrefsValues();
        ResetUnlockedAchievements();
        LogIn();
    }

    private void OnLoggedIn(bool isSignedIn)
    {
        if (!isSignedIn)
        {
            Log.Write($"{LogTag} Could not authenticate user.");
            Announce(isOnline: false);
            return;
        }
        Log.Write($"{LogTag} Inside callback in AchievementsManager says, login was successful.");
        currentUserId = UserName;
        Announce(isOnline: true);
        GetAchievementsList();
    }

    private IEnumerator LoadAchievements()
    {
        yield return Wait.Seconds(SecondsBeforeLoad);
        Log.Write($"{LogTag}: About to load the achievements.");
        Platform.GameService!.LoadAchievements(GetAchievementsListCallback);
    }

    private void ForgetOtherPlayer()
    {
        if (!achievementsListUpToDate || IsSignedIn && currentUserId == UserName)
            return;
        Log.Write($"User has changed from {currentUserId} to {UserName}. Setting achievements list as invalid.");
        currentUserId = UserName;
        ResetUnlockedAchievements();
        achievementsListUpToDate = false;
    }
}
