namespace QuilloGame.Tests.ThreeInARow;

public sealed class RowGame(params int[] playerIds) : IGame
{
    private RowState state = new(playerIds);

    public bool Finished => state.Finished;

    public IGameState GameState => state;

    public IGameState ProcessPlayersGameStates(List<IGameState> playersGameStates)
    {
        var mover = Array.IndexOf(state.PlayerIds, state.PlayerToMove);
        state = (RowState)playersGameStates[mover].Copy();
        state.Settle();
        return state;
    }

    public void PlayerQuit(int playerId) => state.PlayerQuit(playerId);
}
