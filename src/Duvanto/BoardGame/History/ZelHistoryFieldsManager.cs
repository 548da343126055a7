using System.Text;

namespace QuilloZel.History;

/// <summary>
/// The moves that can be taken back, oldest first. Nobody changes a step once it is in the history: so the copies that are handed
/// around share their steps, and only the lists are their own.
/// </summary>
[Serializable]
public class ZelHistoryFieldsManager
{
    private static readonly Logger logger = new(typeof(ZelHistoryFieldsManager));

    public List<ZelHistoryTurnState> historyTurnList = [];

    /// <summary>Appends a step; false without one.</summary>
    public bool SaveCurrentTurnInHistory(ZelHistoryTurnState? historyTurnState)
    {
        logger.Debug("SaveCurrentTurnInHistory");
        if (historyTurnState is null)
            return false;
        historyTurnList.Add(historyTurnState);
        return true;
    }

    /// <summary>The newest step itself, not a copy: to be read only.</summary>
    public ZelHistoryTurnState? GetLastHistoryTurn()
    {
        logger.Debug("GetLastHistoryTurn: Count {0}", historyTurnList.Count);
        return historyTurnList.LastOrDefault();
    }

    public bool RemoveLastHistoryTurn()
    {
        logger.Debug("RemoveLastHistoryTurn: Count {0}", historyTurnList.Count);
        if (historyTurnList.Count == 0)
            return false;
        historyTurnList.RemoveAt(historyTurnList.Count - 1);
        return true;
    }

    public bool ResetHistoryTurnList()
    {
        logger.Debug("ResetHistoryTurnList: Count {0}", historyTurnList.Count);
        if (historyTurnList.Count == 0)
            return false;
        historyTurnList.Clear();
        return true;
    }

    public int GetHistoryTurnNumber() => historyTurnList?.Count ?? -1;

    public List<ZelHistoryTurnState> GetHistoryTurnStateList() => historyTurnList;

    public void SetHistoryTurnStateList(List<ZelHistoryTurnState> list) => historyTurnList = list;

    public ZelHistoryFieldsManager Copy() => new() { historyTurnList = CopyHistoryTurnListState() };

    public List<ZelHistoryTurnState> CopyHistoryTurnListState() => [.. historyTurnList];

    public override string ToString()
    {
        var text = new StringBuilder("HistoryTurnState: [\n");
        for (var i = 0; i < historyTurnList.Count; i++)
            text.Append($"Element {i}: {historyTurnList[i]},\n");
        return text.Append(']').ToString();
    }
}
