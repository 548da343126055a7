using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Serialization.Quillo;

public class ZelRulesSetSerializer
{
    /// <summary>
    /// The last two rules are younger than the game: a peer without them plays without them. Whatever mode a peer names, this is
    /// an online match: it must not count as a local one, nor end the saved one.
    /// </summary>
    public ZelRulesSet RulesSetFromData(Data data) => new()
    {
        gameMode = GameMode.MULTI_PLAYER,
        boardSize = data.Enum<GameBoardSize>("rulesGameBoardSize"),
        possibleMovesMode = data.Enum<PossibleMovesMode>("rulesPossibleMovesMode"),
        difficultyMode = data.Enum<DifficultyMode>("rulesDifficultyMode"),
        startPos = data.Enum<StartPos>("rulesStartPosMode"),
        firstMoveMode = data.Enum<FirstMoveMode>("rulesFirstMoveMode"),
        firstMovePawnColor = data.Enum<PawnColor>("rulesFirstMovePawnColor"),
        playerOnePawnColor = data.Enum<PawnColor>("rulesPlayerOnePawnColor"),
        timerMode = data.Enum<TimerMode>("rulesTimerMode"),
        timerValue = data.Enum<TimerValue>("rulesTimerValue"),
        drawOfferHumanMode = (DrawOfferHumanMode)(data.GetInt("rulesDrawOfferHumanMode") ?? 0),
        requiredMovesNumberToRaport = data.GetBool("requiredMovesNumberToRaport") ?? false,
    };

    public Data RulesSetToData(ZelRulesSet rules)
    {
        var data = new Data();
        data.PutInt("rulesGameMode", (int)rules.gameMode);
        data.PutInt("rulesGameBoardSize", (int)rules.boardSize);
        data.PutInt("rulesPossibleMovesMode", (int)rules.possibleMovesMode);
        data.PutInt("rulesDifficultyMode", (int)rules.difficultyMode);
        data.PutInt("rulesStartPosMode", (int)rules.startPos);
        data.PutInt("rulesFirstMoveMode", (int)rules.firstMoveMode);
        data.PutInt("rulesFirstMovePawnColor", (int)rules.firstMovePawnColor);
        data.PutInt("rulesPlayerOnePawnColor", (int)rules.playerOnePawnColor);
        data.PutInt("rulesTimerMode", (int)rules.timerMode);
        data.PutInt("rulesTimerValue", (int)rules.timerValue);
        data.PutInt("rulesDrawOfferHumanMode", (int)rules.drawOfferHumanMode);
        data.PutBool("requiredMovesNumberToRaport", rules.requiredMovesNumberToRaport);
        return data;
    }
}
