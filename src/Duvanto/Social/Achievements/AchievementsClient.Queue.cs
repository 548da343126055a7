namespace Duvanto;

/// <summary>The reports that wait, and where they are kept.</summary>
public abstract partial class AchievementsClient
{
    public const string CURRENT_USER_ID_KEY = "currentUserId";

    // "toGrant_0_id" and so on, counted from 0 without gaps.
    public const string ACHIEVEMENTS_TO_GRANT_PREFIX_KEY = "toGrant_";
    public const string ACHIEVEMENTS_TO_GRANT_ID_POSTFIX_KEY = "_id";
    public const string ACHIEVEMENTS_TO_GRANT_INCREMENTAL_POSTFIX_KEY = "_incremental";
    public const string ACHIEVEMENTS_TO_GRANT_PROGRESS_POSTFIX_KEY = "_progress";

    public List<AchievementData> achievementsToGrant = [];

    /// <summary>Keeps a report for later. Several of one achievement become one: its steps, or percents, add up to 100 at most.</summary>
    public void AddToGrantAchievement(string achievementId, bool incremental, float amount, string achievementName)
    {
        if (incremental)
            amount = 1;
        var place = achievementsToGrant.FindIndex(it => it.id == achievementId);
        if (place < 0)
        {
            place = achievementsToGrant.Count;
            achievementsToGrant.Add(new AchievementData(achievementId, amount, incremental));
        }
        else
        {
            var before = achievementsToGrant[place];
            achievementsToGrant[place] = before with { progress = Math.Min(before.progress + amount, 100) };
        }
        var entry = achievementsToGrant[place];
        Log.Write(
            $"AchievementScript saved achievement to ToGrant list. Id: {entry.id} Incremental: {entry.incremental} Amount: {entry.progress} Name: {achievementName}");
        // At once: a program that is killed says no good-bye.
        SavePrefsValues();
    }

    /// <summary>Reports all that waits, unless the player has signed out meanwhile.</summary>
    public void SubmitStoredAchievements()
    {
        Log.Write($"{LogTag}: Submitting achievements, that could not be submitted before.");
        if (!IsSignedIn)
            return;
        AchievementData[] waiting = [.. achievementsToGrant];
        ClearAchievementsToGrantLists();
        foreach (var it in waiting)
            UnlockAchievement(it.id, it.incremental, it.progress, it.incremental ? (int)it.progress : 1, "");
    }

    public void ClearAchievementsToGrantLists()
    {
        achievementsToGrant.Clear();
        DeleteStoredFrom(0);
        Prefs.SaveSoon();
    }

    public virtual void LoadPrefsValues()
    {
        Log.Write($"{LogTag} LoadTimeValues() called.");
        achievementsToGrant.Clear();
        for (var i = 0; KeysOf(i) is var keys && Prefs.Has(keys.Id); i++)
        {
            if (Prefs.Has(keys.Incremental) && Prefs.Has(keys.Progress))
                achievementsToGrant.Add(new AchievementData(Prefs.GetText(keys.Id), Prefs.GetFloat(keys.Progress), Prefs.GetInt(keys.Incremental) != 0));
        }
    }

    public virtual void SavePrefsValues()
    {
        Log.Write($"{LogTag} SaveTimeValues() called.");
        Prefs.SetText(CURRENT_USER_ID_KEY, currentUserId ?? "");
        foreach (var (i, it) in achievementsToGrant.Index())
        {
            var keys = KeysOf(i);
            Prefs.SetText(keys.Id, it.id);
            Prefs.SetInt(keys.Incremental, it.incremental ? 1 : 0);
            Prefs.SetFloat(keys.Progress, it.progress);
        }
        DeleteStoredFrom(achievementsToGrant.Count);
        Prefs.SaveSoon();
    }

    private static (string Id, string Incremental, string Progress) KeysOf(int place)
    {
        var key = ACHIEVEMENTS_TO_GRANT_PREFIX_KEY + place;
        return (key + ACHIEVEMENTS_TO_GRANT_ID_POSTFIX_KEY, key + ACHIEVEMENTS_TO_GRANT_INCREMENTAL_POSTFIX_KEY,
            key + ACHIEVEMENTS_TO_GRANT_PROGRESS_POSTFIX_KEY);
    }

    private static void DeleteStoredFrom(int place)
    {
        for (; KeysOf(place) is var keys && Prefs.Has(keys.Id); place++)
        {
            Prefs.Delete(keys.Id);
            Prefs.Delete(keys.Incremental);
            Prefs.Delete(keys.Progress);
        }
    }
}
