using QuilloSDK;

namespace QuilloGame.Tests.ThreeInARow;

public sealed class RowSerializer : IGameStateSerializer
{
    public IGameState GameStateFromData(Data data) => new RowState(data.GetIntArray("players")!)
    {
        Cells = [.. Enumerable.Range(0, 9).Select(cell => data.GetData("board")!.GetInt($"{cell}")!.Value)],
        Left = [.. data.GetIntArray("left")!],
        Finished = data.GetBool("finished")!.Value,
        WinnerId = data.GetInt("winner")!.Value,
        QuitterId = data.GetInt("quitter")!.Value,
    };

    public Data GameStateToData(IGameState gs)
    {
        var (state, board, data) = ((RowState)gs, new Data(), new Data());
        for (var cell = 0; cell < state.Cells.Length; cell++)
            board.PutInt($"{cell}", state.Cells[cell]);
        data.PutIntArray("players", state.PlayerIds);
        data.PutData("board", board);
        data.PutIntArray("left", [.. state.Left]);
        data.PutBool("finished", state.Finished);
        data.PutInt("winner", state.WinnerId);
        data.PutInt("quitter", state.QuitterId);
        return data;
    }
}
