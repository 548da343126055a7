using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Helpers;

/// <summary>
/// Makes the rules of a new match: mostly the settings' ones locally, fixed ones online, but for two that
/// all players' applications must know.
/// </summary>
public class ZelRulesHelper
{
    public const string SupportsTieProposals = "supportsTieProposals";
    public const string RequiredMovesNumberToRaport = "requiredMovesNumberToRaport";

    private static readonly Logger logger = new(typeof(ZelRulesHelper));

    private readonly Dictionary<string, bool> backwardCompabilityRulesDict;

    public ZelRulesHelper(Dictionary<string, bool> backwardCompabilityRulesDict)
    {
        this.backwardCompabilityRulesDict = backwardCompabilityRulesDict;
        logger.Debug("constructor");
    }

    public ZelRulesSet GetMultiplayerRulesSet() => new()
    {
        gameMode = GameMode.MULTI_PLAYER,
        difficultyMode = DifficultyMode.DIFF_NORMAL,
        firstMovePawnColor = PawnColor.BLACK_PAWN,
        timerMode = TimerMode.TIMER_MODE_MOVE,
        timerValue = TimerValue.TIMER_THIRTY_SEC_MOVE,
        drawOfferHumanMode =
            GetBackwardCompabilityRule(SupportsTieProposals) ? DrawOfferHumanMode.DRAW_OFFER_ON : DrawOfferHumanMode.DRAW_OFFER_OFF,
        requiredMovesNumberToRaport = GetBackwardCompabilityRule(RequiredMovesNumberToRaport),
    };

    /// <summary>Every match starts from the cross, whatever start formation the settings hold.</summary>
    public ZelRulesSet GetLocalRulesSet(GameMode mode) => new()
    {
        gameMode = mode,
        possibleMovesMode = GetLocalPossibleMovesMode(),
        difficultyMode = GetLocalDifficultyMode(),
        firstMoveMode = GetLocalFirstMoveMode(),
        firstMovePawnColor = PawnColor.BLACK_PAWN,
        timerMode = GetLocalTimerMode(),
        timerValue = GetLocalTimerValue(),
    };

    public bool GetBackwardCompabilityRule(string ruleKey)
    {
        if (backwardCompabilityRulesDict.TryGetValue(ruleKey, out bool value))
            return value;
        logger.Warning("GetBackwardCompabilityRule: {0} key has not been found. It used default value isntead of it: {1}", ruleKey, false);
        return false;
    }

    public PossibleMovesMode GetLocalPossibleMovesMode() => PrefsManager.Instance.ShowPossibleMovesMode == PrefsValues.YesNoValue.YES
        ? PossibleMovesMode.POSSIBLE_MOVES_ON
        : PossibleMovesMode.POSSIBLE_MOVES_OFF;

    public DifficultyMode GetLocalDifficultyMode() => PrefsManager.Instance.Difficulty;

    public FirstMoveMode GetLocalFirstMoveMode() => PrefsManager.Instance.FirstMove;

    public TimerMode GetLocalTimerMode() => PrefsManager.Instance.TimerMode;

    public TimerValue GetLocalTimerValue() => PrefsManager.Instance.Timer;

    public StartPos GetLocalStartPositionMode() => PrefsManager.Instance.StartFormation;
}
