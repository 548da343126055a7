namespace Duvanto;

/// <summary>The rules of a match: the standard ones, or the player's own, which are put aside meanwhile.</summary>
public sealed partial class PrefsManager
{
    /// <summary>Writes the standard rules to the preferences; the properties stay as they are.</summary>
    public void SaveStandardLogicRulesPrefs()
    {
        Prefs.SetInt(PREFS_STANDARD_RULES_KEY, (int)PrefsValues.YesNoValue.YES);
        foreach (var rule in StoredSetting.Rules)
            rule.Reset();
        Prefs.Save();
    }

    public void LoadStandardLogicRulesPrefs()
    {
        foreach (var rule in StoredSetting.Rules)
            rule.Load(this);
    }

    public void CopyLogicRulesPrefs()
    {
        foreach (var rule in StoredSetting.Rules)
            rule.SaveCopy(this);
        Prefs.Save();
    }

    public bool AreStandardRules() => Array.TrueForAll(StoredSetting.Rules, rule => rule.IsStandard(this));

    public void SetStandardRulesPrefs()
    {
        SaveStandardLogicRulesPrefs();
        LoadStandardLogicRulesPrefs();
    }

    /// <summary>Puts the player's own rules aside and plays by the standard ones.</summary>
    public void EnableStandardRulesPrefs()
    {
        CopyLogicRulesPrefs();
        SetStandardRulesPrefs();
    }

    public void DisableStandardRulesPrefs() => BackToUserRules();

    public void BackToUserRules()
    {
        StandardRules = PrefsValues.YesNoValue.NO;
        Prefs.SetInt(PREFS_STANDARD_RULES_KEY, (int)StandardRules);
        foreach (var rule in StoredSetting.Rules)
        {
            rule.LoadCopy(this);
            rule.Save(this);
        }
        Prefs.Save();
    }

    /// <summary>Sets the kind of timer that goes with the chosen time.</summary>
    public void UpdateTimerMode()
    {
        var store = Instance;
        store.TimerMode = (int)store.Timer switch
        {
            0 => ZelRulesSet.TimerMode.TIMER_MODE_OFF,
            >= 1 and <= 4 => ZelRulesSet.TimerMode.TIMER_MODE_MOVE,
            >= 5 and <= 8 => ZelRulesSet.TimerMode.TIMER_MODE_GAME,
            _ => store.TimerMode,
        };
    }
}
