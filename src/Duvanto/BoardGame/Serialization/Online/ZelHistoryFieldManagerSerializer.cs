namespace QuilloZel.Serialization.Quillo;

public class ZelHistoryFieldManagerSerializer
{
    private readonly ZelHistoryTurnStateSerializer historyTurnStateSerializer = new();

    public ZelHistoryFieldsManager HistoryFieldManagerFromData(Data data) => new() { historyTurnList = DeserializeHistoryTurnList(data) };

    public Data HistoryFieldManagerToData(ZelHistoryFieldsManager manager)
    {
        var data = new Data();
        SerializeHistoryTurnList(data, manager.historyTurnList);
        return data;
    }

    private List<ZelHistoryTurnState> DeserializeHistoryTurnList(Data data) =>
        data.Trees("historyTurnList", historyTurnStateSerializer.HistoryTurnStateFromData);

    private void SerializeHistoryTurnList(Data data, List<ZelHistoryTurnState> turns) =>
        data.PutTrees("historyTurnList", turns, historyTurnStateSerializer.HistoryTurnStateToData);
}
