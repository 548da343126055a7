using static QuilloZel.ZelGameState;

namespace QuilloZel.Serialization.Quillo;

public class ZelAniMoveSerializer
{
    /// <summary>Of the largest board. Each disc that turns is waited for.</summary>
    private const int MostCells = 100;

    private readonly ZelLogicMoveSerializer logicMoveSerializer = new();
    private readonly ZelHistoryTurnStateSerializer historyTurnStateSerializer = new();

    public AnimMove AniMoveFromData(Data data) => new()
    {
        owner = data.Enum<AnimMove.MoveTypeOwner>("aniMoveOwner"),
        typeAction = data.Enum<AnimMove.ActionType>("aniMoveActionType"),
        turnPawnColor = data.Enum<PawnColor>("aniMoveTurnPawnColor"),
        playerID = data.Int("aniMovePlayerID"),
        ret = data.Int("aniMoveRet"),
        logicMove = logicMoveSerializer.LogicMoveFromData(data.Tree("aniMoveLogicMove")),
        shouldRemoveHighlights = data.Bool("aniMoveSRHigh"),
        legalMoveFound = data.Bool("aniMoveLMFound"),
        hTurn = data.GetData("aniMoveHTS") is { } turn ? historyTurnStateSerializer.HistoryTurnStateFromData(turn) : null,
        listTurnerMoves = TestDeserializePawnTurnerMovesList(
            data.GetIntArray("aniMoveListTurnerPawnsTestX"), data.GetIntArray("aniMoveListTurnerPawnsTestY")),
    };

    public Data AniMoveToData(AnimMove aniMove)
    {
        var data = new Data();
        data.PutInt("aniMoveOwner", (int)aniMove.owner);
        data.PutInt("aniMoveActionType", (int)aniMove.typeAction);
        data.PutInt("aniMoveTurnPawnColor", (int)aniMove.turnPawnColor);
        data.PutInt("aniMovePlayerID", aniMove.playerID);
        data.PutInt("aniMoveRet", aniMove.ret);
        data.PutData("aniMoveLogicMove", logicMoveSerializer.LogicMoveToData(aniMove.logicMove));
        data.PutBool("aniMoveSRHigh", aniMove.shouldRemoveHighlights);
        data.PutBool("aniMoveLMFound", aniMove.legalMoveFound);
        data.PutData("aniMoveHTS", aniMove.hTurn is { } turn ? historyTurnStateSerializer.HistoryTurnStateToData(turn) : null);
        data.PutIntArray("aniMoveListTurnerPawnsTestX", TestSerializePawnTurnerMovesList(aniMove.listTurnerMoves, isX: true));
        data.PutIntArray("aniMoveListTurnerPawnsTestY", TestSerializePawnTurnerMovesList(aniMove.listTurnerMoves, isX: false));
        return data;
    }

    /// <summary>The rows or the columns of the turned discs' cells.</summary>
    public int[]? TestSerializePawnTurnerMovesList(List<ZelMove>? listPawnTurnerMoves, bool isX) =>
        listPawnTurnerMoves?.Select(move => isX ? move.touchedX : move.touchedY).ToArray();

    public List<ZelMove>? TestDeserializePawnTurnerMovesList(int[]? collectionX, int[]? collectionY)
    {
        if (collectionX is null || collectionY is null)
            return null;
        if (collectionX.Length != collectionY.Length || collectionX.Length > MostCells)
            throw new InvalidDataException($"{collectionX.Length} rows and {collectionY.Length} columns are no cells of a board.");
        return [.. collectionX.Zip(collectionY, (x, y) => new ZelMove(x, y))];
    }
}
