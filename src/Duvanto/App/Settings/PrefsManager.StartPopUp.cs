namespace Duvanto;

/// <summary>Whether the pop-up with the match's settings is offered, and whether the player counts as new.</summary>
public sealed partial class PrefsManager
{
    /// <summary>Launches up to which a player counts as new.</summary>
    public int maxLaunchesForNewUser = 10;

    /// <summary>Never offered by itself: the player switches it on in the settings.</summary>
    public bool GetUserViableForStartPopUp()
    {
        if (DontShowStartPopUp)
        {
            Log.Write("Start pop-up: switched off.");
            return false;
        }
        if (!startGamePopUpValueLoaded)
        {
            Log.Write($"Start pop-up: deciding; new user: {GetIsNewUser()}.");
            startGamePopUpValueLoaded = true;
            startGamePopUpEnabled = false;
        }
        Log.Write($"Start pop-up: {startGamePopUpEnabled}.");
        return startGamePopUpEnabled;
    }

    public void SetStartPopUpDefaultSettings()
    {
        Difficulty = ZelRulesSet.DifficultyMode.DIFF_EVEN_EASIER;
        Timer = ZelRulesSet.TimerValue.TIMER_OFF;
        TimerMode = ZelRulesSet.TimerMode.TIMER_MODE_OFF;
        FirstMove = ZelRulesSet.FirstMoveMode.RANDOM;
        OpponentName = PrefsValues.PREFS_OPPONENT_NAME;
    }

    /// <summary>The difficulty does not count against a person.</summary>
    public bool AreStartPopUpDefaultRules() =>
        Timer == ZelRulesSet.TimerValue.TIMER_OFF
        && FirstMove == ZelRulesSet.FirstMoveMode.RANDOM
        && (HumanOpponent == PrefsValues.YesNoValue.YES || Difficulty == ZelRulesSet.DifficultyMode.DIFF_EVEN_EASIER)
        && OpponentName == PrefsValues.PREFS_OPPONENT_NAME;

    /// <summary>Decided once for this device, as soon as the launches are known.</summary>
    public bool GetIsNewUser()
    {
        if (Prefs.Has(IS_NEW_USER_KEY))
            return Prefs.GetInt(IS_NEW_USER_KEY) != 0;
        if (HintsScript.instance is not { } hints)
            return false;
        var isNew = hints.launchesNumber <= maxLaunchesForNewUser;
        Prefs.SetInt(IS_NEW_USER_KEY, isNew ? 1 : 0);
        return isNew;
    }
}
