namespace Duvanto;

/// <summary>What the achievements hear about matches. None are earned while there is no instance.</summary>
public abstract class AchievementsDuvantoScript : Component
{
    private static readonly PerRun<AchievementsDuvantoScript> registered = new();

    public static AchievementsDuvantoScript? Instance
    {
        get => registered.Value;
        protected set => registered.Value = value;
    }

    public abstract void OnGameStart();

    public abstract void OnTurnEnd(ZelField field, ZelField.BoardValue playerColor);

    public abstract void OnGameEnd(ZelResult gameResult, bool winnerIsMe, bool timeOut, GameMode gameMode, bool undoUsed, float timePassed);

    /// <summary>The player opened the rules.</summary>
    public abstract void OnRulesOpen();

    /// <summary>The player looked at another game of the maker's.</summary>
    public abstract void OnRecGameClicked();
}
