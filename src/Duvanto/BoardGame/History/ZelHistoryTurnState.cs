namespace QuilloZel.History;

/// <summary>One step that can be taken back: the board before a move and the screen's discs at that time.</summary>
[Serializable]
public class ZelHistoryTurnState
{
    public ZelField? historyLogicField;
    public List<ZelHistoryPawnState>? historyWhitePawnStateList;
    public List<ZelHistoryPawnState>? historyBlackPawnStateList;

    public ZelHistoryTurnState() { }

    /// <summary>Notes the board and the discs as they are now.</summary>
    public ZelHistoryTurnState(ZelField field, List<ZelPawn> whitePawns, List<ZelPawn> blackPawns)
    {
        historyLogicField = field.Copy();
        historyWhitePawnStateList = CopyPawnListState(whitePawns);
        historyBlackPawnStateList = CopyPawnListState(blackPawns);
    }

    public static List<ZelHistoryPawnState> CopyPawnListState(List<ZelPawn> pawns) => [.. pawns.Select(pawn => new ZelHistoryPawnState
    {
        pawnPosition = pawn.Object.Position,
        isActive = pawn.Object.Active,
        currentIndexBoardX = pawn.currentIndexBoardX,
        currentIndexBoardY = pawn.currentIndexBoardY,
        currentPawnState = pawn.CurrentPawnState,
        srcIndexPawnList = pawn.srcIndexPawnList,
        logicSymbol = pawn.LogicSymbol,
    })];

    public ZelHistoryTurnState Copy() => new()
    {
        historyLogicField = historyLogicField?.Copy(),
        historyWhitePawnStateList = CopyHistoryPawnListState(historyWhitePawnStateList),
        historyBlackPawnStateList = CopyHistoryPawnListState(historyBlackPawnStateList),
    };

    public static List<ZelHistoryPawnState> CopyHistoryPawnListState(List<ZelHistoryPawnState>? list) =>
        list is null ? [] : [.. list.Select(pawn => pawn.Copy())];

    public override string ToString() =>
        $"HistoryBoard: {historyLogicField?.GetFieldDescription()},\nHistoryWhiteList: {Describe(historyWhitePawnStateList)},\n" +
        $" HistoryBlackList: {Describe(historyBlackPawnStateList)}";

    private static string Describe(List<ZelHistoryPawnState>? list) =>
        $"[\n{string.Concat((list ?? []).Select(pawn => $"{pawn},\n"))}]";
}
