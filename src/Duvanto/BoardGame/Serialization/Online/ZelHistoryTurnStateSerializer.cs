namespace QuilloZel.Serialization.Quillo;

public class ZelHistoryTurnStateSerializer
{
    private readonly ZelHistoryPawnStateSerializer historyPawnStateSerializer = new();
    private readonly ZelFieldSerializer fieldSerializer = new();

    public ZelHistoryTurnState HistoryTurnStateFromData(Data data) => new()
    {
        historyLogicField = fieldSerializer.FieldStateFromData(data.Tree("htsField")),
        historyWhitePawnStateList = DeserializePawnList(data, "htsWhitePawnList"),
        historyBlackPawnStateList = DeserializePawnList(data, "htsBlackPawnList"),
    };

    public Data HistoryTurnStateToData(ZelHistoryTurnState turn)
    {
        var data = new Data();
        data.PutData("htsField", turn.historyLogicField is { } field ? fieldSerializer.FieldStateToData(field) : null);
        SerializePawnList(data, "htsWhitePawnList", turn.historyWhitePawnStateList);
        SerializePawnList(data, "htsBlackPawnList", turn.historyBlackPawnStateList);
        return data;
    }

    private List<ZelHistoryPawnState> DeserializePawnList(Data data, string key) =>
        data.Trees(key, historyPawnStateSerializer.HistoryPawnStateFromData);

    private void SerializePawnList(Data data, string key, List<ZelHistoryPawnState>? pawns) =>
        data.PutTrees(key, pawns ?? [], historyPawnStateSerializer.HistoryPawnStateToData);
}
