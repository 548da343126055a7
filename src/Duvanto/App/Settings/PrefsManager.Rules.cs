namespace Duvanto;

/// <summary>The rules of a match: the standard ones, or the player's own, which are put aside meanwhile.</summary>
public sealed partial class PrefsManager
{
    /// <summary>Writes the standard rules to the preferences; the properties stay as they are.</summary>
    public void SaveStandardLogicRulesPrefs()
    {
        Prefs.SetInt(PREFS_STANDARD_RULES_KEY, (int)PrefsValues.YesNoValue.YES);
        Prefs.SetInt(PREFS_TIMER_KEY, (int)ZelRulesSet.TimerValue.TIMER_OFF);
        Prefs.SetInt(PREFS_TIMER_MODE_KEY, (int)ZelRulesSet.TimerMode.TIMER_MODE_OFF);
        Prefs.SetInt(PREFS_PLAYER_COLOR_KEY, (int)PrefsValues.PlayerColor.COLOR_RANDOM);
        Prefs.SetInt(PREFS_FIRST_MOVE_KEY, (int)ZelRulesSet.FirstMoveMode.RANDOM);
        Prefs.SetInt(PREFS_START_FORMATION_KEY, (int)ZelRulesSet.StartPos.STRAIGHT);
        Prefs.Save();
    }

    public void LoadStandardLogicRulesPrefs()
    {
        Timer = Stored<ZelRulesSet.TimerValue>(PREFS_TIMER_KEY);
        TimerMode = Stored<ZelRulesSet.TimerMode>(PREFS_TIMER_MODE_KEY);
        PlayerColor = Stored<PrefsValues.PlayerColor>(PREFS_PLAYER_COLOR_KEY);
        FirstMove = Stored<ZelRulesSet.FirstMoveMode>(PREFS_FIRST_MOVE_KEY);
        StartFormation = Stored<ZelRulesSet.StartPos>(PREFS_START_FORMATION_KEY);
    }

    public void CopyLogicRulesPrefs()
    {
        Prefs.SetInt(SR_COPY_PREFS_TIMER_KEY, (int)Timer);
        Prefs.SetInt(SR_COPY_PREFS_TIMER_MODE_KEY, (int)TimerMode);
        Prefs.SetInt(SR_COPY_PREFS_PLAYER_COLOR_KEY, (int)PlayerColor);
        Prefs.SetInt(SR_COPY_PREFS_FIRST_MOVE_KEY, (int)FirstMove);
        Prefs.SetInt(SR_COPY_PREFS_START_FORMATION_KEY, (int)StartFormation);
        Prefs.Save();
    }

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
        Timer = Stored<ZelRulesSet.TimerValue>(SR_COPY_PREFS_TIMER_KEY);
        TimerMode = Stored<ZelRulesSet.TimerMode>(SR_COPY_PREFS_TIMER_MODE_KEY);
        PlayerColor = Stored<PrefsValues.PlayerColor>(SR_COPY_PREFS_PLAYER_COLOR_KEY);
        FirstMove = Stored<ZelRulesSet.FirstMoveMode>(SR_COPY_PREFS_FIRST_MOVE_KEY);
        StartFormation = Stored<ZelRulesSet.StartPos>(SR_COPY_PREFS_START_FORMATION_KEY);
        Prefs.SetInt(PREFS_STANDARD_RULES_KEY, (int)StandardRules);
        WriteRules();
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

    private void WriteRules()
    {
        Prefs.SetInt(PREFS_TIMER_KEY, (int)Timer);
        Prefs.SetInt(PREFS_TIMER_MODE_KEY, (int)TimerMode);
        Prefs.SetInt(PREFS_PLAYER_COLOR_KEY, (int)PlayerColor);
        Prefs.SetInt(PREFS_FIRST_MOVE_KEY, (int)FirstMove);
        Prefs.SetInt(PREFS_START_FORMATION_KEY, (int)StartFormation);
    }
}
