using static Duvanto.GPGConstants;
using DifficultyMode = QuilloZel.ZelRulesSet.DifficultyMode;

namespace Duvanto;

/// <summary>What matches earn.</summary>
public sealed partial class AchievementsDuvantoScript
{
    private const float RocketSeconds = 300;
    private const float LightningSeconds = 180;

    /// <summary>Wins in a row. Matches of two people at one device don't count; a tie changes nothing.</summary>
    public int currentWinStreak;

    /// <summary>In seconds of the run.</summary>
    public float lastGameStartTime;

    private static GameMode StoredMode => PrefsManager.Instance.GameMode;

    public void OnGameStart() => lastGameStartTime = Time.SinceStart;

    public void OnTurnEnd(ZelField field, ZelField.BoardValue playerColor) => OnTurnEnd(StoredMode, field, playerColor);

    /// <param name="playerColor">Empty when the player has none.</param>
    public void OnTurnEnd(GameMode gameMode, ZelField field, ZelField.BoardValue playerColor)
    {
        if (gameMode == GameMode.HOT_SEAT || playerColor == ZelField.BoardValue.EMPTY)
            return;
        var cells = field.boardPos;
        var last = field.boardSizeOneDimensionValue - 1;
        if (Array.TrueForAll([cells[0, 0], cells[0, last], cells[last, 0], cells[last, last]], corner => corner == playerColor))
            OnCornersControl();
    }

    public void OnCornersControl() => Unlock(achievement_corner_boys);

    /// <summary>The match's mode is the stored one, and its time began with <see cref="OnGameStart"/>.</summary>
    public void OnGameEnd(ZelResult gameResult, bool winnerIsMe, bool timeOut, bool undoUsed) =>
        OnGameEnd(gameResult, winnerIsMe, timeOut, StoredMode, undoUsed, -1);

    /// <param name="timePassed">In seconds; -1 counts from <see cref="OnGameStart"/>.</param>
    public void OnGameEnd(ZelResult gameResult, bool winnerIsMe, bool timeOut, GameMode gameMode, bool undoUsed, float timePassed)
    {
        Log.Write("OnGameEnd called in AchievementManager");
        if (gameMode == GameMode.SINGLE_PLAYER)
            Unlock(achievement_welcome);
        else if (gameMode == GameMode.MULTI_PLAYER)
            Unlock(achievement_hello_world);

        if (gameResult == ZelResult.TIE)
        {
            RewardTie(gameMode);
        }
        else if (gameResult == ZelResult.WIN && !winnerIsMe)
        {
            OnGameLost();
        }
        else if (gameResult == ZelResult.WIN && gameMode != GameMode.HOT_SEAT)
        {
            RewardStreakAndSpeed(timePassed <= -1 ? SinceGameStart() : timePassed);
            if (gameMode == GameMode.SINGLE_PLAYER && !undoUsed)
                Unlock(achievement_on_your_own);
            RewardWin(gameMode);
            if (gameMode == GameMode.MULTI_PLAYER && timeOut)
                Unlock(achievement_sleeping_beauty);
        }
        SavePrefsValues();
    }

    public void OnGameWon(bool undoUsed)
    {
        if (StoredMode == GameMode.HOT_SEAT)
            return;
        if (!undoUsed)
            Unlock(achievement_on_your_own);
        RewardStreakAndSpeed(SinceGameStart());
        RewardWin(StoredMode);
    }

    public void OnGameTied() => RewardTie(StoredMode);

    public void OnGameLost() => currentWinStreak = 0;

    private float SinceGameStart() => Time.SinceStart - lastGameStartTime;

    private void RewardStreakAndSpeed(float seconds)
    {
        switch (++currentWinStreak)
        {
            case 3: Unlock(achievement_lucky_streak); break;
            case 5: Unlock(achievement_on_fire); break;
            case 10: Unlock(achievement_unbeatable); break;
        }
        if (seconds <= RocketSeconds)
            Unlock(achievement_rocket);
        if (seconds <= LightningSeconds)
            Unlock(achievement_lightning);
        Log.Write($"OnGameWon: Time played equals {SinceGameStart()}");
    }

    private void RewardWin(GameMode mode)
    {
        if (mode == GameMode.MULTI_PLAYER)
        {
            Step((achievement_endboss, 1), (achievement_inhuman, 2), (achievement_expert, 4), (achievement_pro, 10), (achievement_tactician, 20));
            Unlock(achievement_face_off);
            return;
        }
        Step((achievement_king, 1), (achievement_master, 2), (achievement_baron, 4), (achievement_journeyman, 10), (achievement_apprentice, 20));
        Unlock(achievement_beginners_luck);
        // The strength of the settings, which need not be the match's.
        switch (PrefsManager.Instance.Difficulty)
        {
            case DifficultyMode.DIFF_NORMAL:
                Step(
                    (achievement_the_cpus_worst_nightmare, 2), (achievement_slow_and_steady, 4), (achievement_regular, 10),
                    (achievement_getting_there, 20));
                Unlock(achievement_a_good_start);
                break;
            case DifficultyMode.DIFF_HARD:
                Step((achievement_whos_the_boss, 2), (achievement_like_a_rock, 4), (achievement_bulldog, 10), (achievement_persistency, 20));
                Unlock(achievement_test_yourself);
                break;
            case DifficultyMode.DIFF_VERY_HARD:
                Step((achievement_mastery, 2), (achievement_no_sweat, 4), (achievement_duck_soup, 10), (achievement_piece_of_cake, 20));
                Unlock(achievement_in_need_of_a_challenge);
                break;
        }
    }

    private void RewardTie(GameMode mode)
    {
        if (mode == GameMode.SINGLE_PLAYER)
        {
            Step((achievement_everybody_always_wins, 20), (achievement_everybody_wins_again, 34));
            Unlock(achievement_everybody_wins);
        }
        else if (mode == GameMode.MULTI_PLAYER)
        {
            Step((achievement_tie_again, 20), (achievement_on_par, 34));
            Unlock(achievement_gentlemens_agreement);
        }
    }
}
