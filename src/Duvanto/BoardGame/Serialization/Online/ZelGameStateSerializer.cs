namespace QuilloZel.Serialization.Quillo;

/// <summary>The match state as it travels between two devices. Keys and types are the same on both, whatever their versions.</summary>
public class ZelGameStateSerializer : IGameStateSerializer
{
    private readonly ZelPlayerStateSerializer playerStateSerializer = new();
    private readonly ZelFieldSerializer fieldSerializer = new();
    private readonly ZelDrawOfferSerializer drawOfferSerializer = new();
    private readonly ZelLogicMoveSerializer logicMoveSerializer = new();
    private readonly ZelMustPassMoveSerializer mustPassMoveSerializer = new();
    private readonly ZelAniMoveSerializer aniMoveSerializer = new();
    private readonly ZelRulesSetSerializer rulesSetSerializer = new();
    private readonly ZelHistoryFieldManagerSerializer historyFieldManagerSerializer = new();

    /// <exception cref="InvalidDataException">Something is missing or can't be.</exception>
    public IGameState GameStateFromData(Data data)
    {
        try
        {
            return Read(data);
        }
        catch (InvalidCastException failure)
        {
            throw new InvalidDataException("The match state holds an entry of another type.", failure);
        }
    }

    private ZelGameState Read(Data data) => new()
    {
        playersStates =
        [
            playerStateSerializer.PlayerStateFromData(data.Tree("p0")),
            playerStateSerializer.PlayerStateFromData(data.Tree("p1")),
        ],
        playState = data.Enum<ZelGameState.PlayState>("playState"),
        currentBoardField = fieldSerializer.FieldStateFromData(data.Tree("field")),
        result = data.Enum<ZelResult>("result"),
        resultValue = data.Int("resultVal"),
        winnerColor = data.Enum<PawnColor>("winnerColor"),
        winnerId = data.Int("winnerId"),
        quitterId = data.Int("quitterId"),
        drawOffer = drawOfferSerializer.DrawOfferFromData(data.Tree("drawOffer")),
        logicMove = logicMoveSerializer.LogicMoveFromData(data.Tree("logicMove")),
        aniMove = aniMoveSerializer.AniMoveFromData(data.Tree("aniMove")),
        isTimeFinished = data.Bool("isTimeFinished"),
        mustPassMove = mustPassMoveSerializer.MustPassMoveFromData(data.Tree("mustPassMove")),
        turnColor = data.Enum<PawnColor>("turnColor"),
        rulesSet = rulesSetSerializer.RulesSetFromData(data.Tree("rulesSet")),
        gameTurnHelper = new ZelGameTurnHelper(),
        historyFieldsManager = data.GetData("historyFieldsManager") is { } history
            ? historyFieldManagerSerializer.HistoryFieldManagerFromData(history)
            : null,
    };

    public Data GameStateToData(IGameState? gs)
    {
        var data = new Data();
        if (gs is not ZelGameState gameState)
            return data;
        for (var i = 0; i < ZelGame.PLAYERS_COUNT; i++)
            data.PutData($"p{i}", playerStateSerializer.PlayerStateToData(gameState.playersStates[i]));
        data.PutInt("playState", (int)gameState.playState);
        data.PutData("field", fieldSerializer.FieldStateToData(gameState.currentBoardField));
        data.PutInt("result", (int)gameState.result);
        data.PutInt("resultVal", gameState.resultValue);
        data.PutInt("winnerColor", (int)gameState.winnerColor);
        data.PutInt("winnerId", gameState.winnerId);
        data.PutInt("quitterId", gameState.quitterId);
        data.PutData("drawOffer", drawOfferSerializer.DrawOfferToData(gameState.drawOffer));
        data.PutData("logicMove", logicMoveSerializer.LogicMoveToData(gameState.logicMove));
        data.PutData("aniMove", aniMoveSerializer.AniMoveToData(gameState.aniMove));
        data.PutBool("isTimeFinished", gameState.isTimeFinished);
        data.PutData("mustPassMove", mustPassMoveSerializer.MustPassMoveToData(gameState.mustPassMove));
        data.PutInt("turnColor", (int)gameState.turnColor);
        data.PutData("rulesSet", rulesSetSerializer.RulesSetToData(gameState.rulesSet));
        if (gameState.historyFieldsManager is { } history)
            data.PutData("historyFieldsManager", historyFieldManagerSerializer.HistoryFieldManagerToData(history));
        return data;
    }
}
