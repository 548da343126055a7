namespace QuilloAlpha.TicTacToe;

/// <summary>Turns states into the trees that travel between two devices, and back.</summary>
public sealed class TTTGameStateSerializer : IGameStateSerializer
{
    public const string KeyPlayerState = "p{0}";
    public const string KeyPlayState = "playState";
    public const string KeyCurrentPlayerMark = "currentMark";
    public const string KeyBoard = "board";
    public const string KeyResult = "result";
    public const string KeyWinnerId = "winnerId";
    public const string KeyQuitterId = "quitterId";

    private const int EmptyCell = -1;

    private readonly TTTPlayerStateSerializer playerStateSerializer = new();

    public Data GameStateToData(IGameState gs)
    {
        var state = (TTTGameState)gs;
        var data = new Data();
        for (var i = 0; i < TTTGame.PlayersCount; i++)
            data.PutData(PlayerKey(i), playerStateSerializer.PlayerStateToData(state.playersStates[i]));
        data.PutInt(KeyPlayState, (int)state.playState);
        data.PutInt(KeyCurrentPlayerMark, (int?)state.currentMark);
        data.PutIntArray(KeyBoard, [.. state.board.Cast<TTTGameMark?>().Select(mark => (int?)mark ?? EmptyCell)]);
        data.PutInt(KeyResult, (int?)state.result);
        data.PutInt(KeyWinnerId, state.winnerId);
        data.PutInt(KeyQuitterId, state.quitterId);
        return data;
    }

    public IGameState GameStateFromData(Data data)
    {
        var state = new TTTGameState
        {
            playersStates = [.. Enumerable.Range(0, TTTGame.PlayersCount).Select(i => playerStateSerializer.PlayerStateFromData(data.Tree(PlayerKey(i))))],
            playState = data.Enum<TTTGameState.PlayState>(KeyPlayState),
            currentMark = (TTTGameMark?)data.GetInt(KeyCurrentPlayerMark),
            result = (TTTGameResult?)data.GetInt(KeyResult),
            winnerId = data.Int(KeyWinnerId),
            quitterId = data.Int(KeyQuitterId),
        };
        var cells = data.IntArray(KeyBoard);
        for (var i = 0; i < state.board.Length; i++)
            state.board[i / TTTGame.BoardHeight, i % TTTGame.BoardHeight] = cells[i] == EmptyCell ? null : (TTTGameMark)cells[i];
        return state;
    }

    private static string PlayerKey(int index) => string.Format(KeyPlayerState, index);

    public sealed class TTTPlayerStateSerializer
    {
        public const string KeyId = "id";
        public const string KeyMark = "mark";
        public const string KeyQuitted = "quitted";

        public Data PlayerStateToData(TTTGameState.PlayerState player)
        {
            var data = new Data();
            data.PutInt(KeyId, player.id);
            data.PutInt(KeyMark, (int)player.mark!.Value);
            data.PutBool(KeyQuitted, player.quitted);
            return data;
        }

        public TTTGameState.PlayerState PlayerStateFromData(Data data) => new()
        {
            id = data.Int(KeyId),
            mark = data.Enum<TTTGameMark>(KeyMark),
            quitted = data.Bool(KeyQuitted),
        };
    }
}
