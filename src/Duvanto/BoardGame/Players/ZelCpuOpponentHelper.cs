using System.Collections;

namespace QuilloZel.Helpers;

/// <summary>Lets the computer take its time. Stopping its routines calls off what it waits for.</summary>
public class ZelCpuOpponentHelper : Component
{
    private static readonly Logger logger = new(typeof(ZelCpuOpponentHelper));

    protected override void OnStart() => logger.Debug("start");

    /// <summary>How long the computer pretends to think, in seconds.</summary>
    public float GetRandThinkingTime(ZelRulesSet.DifficultyMode diffMode) =>
        diffMode > ZelRulesSet.DifficultyMode.DIFF_NORMAL ? 0.5f : Dice.Range(0.5f, 1f);

    /// <summary>Starts the search after the pretended thinking.</summary>
    public void FindBestMove(ZelAILogic vombrikLogic, ZelGameState gameState)
    {
        var thinkingTime = GetRandThinkingTime(gameState.rulesSet.difficultyMode);
        logger.Debug("FindBestMove: fake thinkingTime: {0} for difficulty: {1}", thinkingTime, gameState.rulesSet.difficultyMode);
        StartRoutine(WaitAndFind(thinkingTime, vombrikLogic, gameState));
    }

    public void SendReplyToDrawOfferWithDelay() => StartRoutine(WaitAndReply());

    private static IEnumerator WaitAndFind(float thinkingTime, ZelAILogic vombrikLogic, ZelGameState gameState)
    {
        yield return Wait.Seconds(thinkingTime);
        vombrikLogic.BestMove(gameState.currentBoardField, gameState.rulesSet);
    }

    private static IEnumerator WaitAndReply()
    {
        yield return Wait.Seconds(Dice.Range(0.5f, 1f));
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.REPLY_TO_DRAW_OFFER);
    }
}
