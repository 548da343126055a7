namespace QuilloAlpha.TicTacToe;

public sealed class TTTHumanGamePlayer(int id, List<TTTGamePlayerInfo> gamePlayersInfos, TTTIGameUI gameUI, bool updateUI, bool handleEventsAlways)
    : HumanGamePlayer<TTTGameState, TTTIGameUIMoveEventArgs>(id, gamePlayersInfos, gameUI, updateUI, handleEventsAlways, logger)
{
    private static readonly Logger logger = new(typeof(TTTHumanGamePlayer));

    protected override void Move(TTTGameState state, TTTIGameUIMoveEventArgs move)
    {
        if (state.board[move.X, move.Y] is not null)
            throw new InvalidOperationException($"Mark is already present at ({move.X}, {move.Y}) position.");
        state.board[move.X, move.Y] = state.currentMark;
    }
}
