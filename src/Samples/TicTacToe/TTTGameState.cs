namespace QuilloAlpha.TicTacToe;

/// <summary>One moment of a match. Every player gets a copy; a move is a mark put into it.</summary>
public sealed class TTTGameState : ITurnState
{
    public PlayerState[] playersStates = [];
    public PlayState playState;

    /// <summary>Whose turn it is; none when the match is over.</summary>
    public TTTGameMark? currentMark;

    public TTTGameMark?[,] board = new TTTGameMark?[TTTGame.BoardWidth, TTTGame.BoardHeight];
    public TTTGameResult? result;
    public int winnerId = -1;
    public int quitterId = -1;

    /// <summary>An empty state, to be filled by the serializer.</summary>
    public TTTGameState()
    {
    }

    public TTTGameState(IEnumerable<int> playersIds) => playersStates = [.. playersIds.Select(id => new PlayerState { id = id })];

    public enum PlayState
    {
        Playing = 0,
        Finished = 1,
    }

    public bool Finished => playState == PlayState.Finished;

    public string LeaderboardIdentifier => TTTGame.LeaderboardIdentifier;

    public bool IsPlayerMove(int playerId) => currentMark is { } mark && GetPlayerState(playerId)?.mark == mark;

    public bool HasPlayerQuit(int playerId) => GetPlayerState(playerId) is { quitted: true };

    public void PlayerQuit(int playerId)
    {
        if (GetPlayerState(playerId) is { } player)
            player.quitted = true;
        if (Finished)
            return;
        result = TTTGameResult.Win;
        quitterId = playerId;
        winnerId = GetOpponentId(playerId);
        playState = PlayState.Finished;
    }

    public bool IsPlayerQuitter(int playerId) => playerId == quitterId;

    public bool IsPlayerWinner(int playerId) => result != TTTGameResult.Tie && playerId == winnerId;

    public long GetPlayerScore(int playerId) =>
        result == TTTGameResult.Tie ? TTTGame.ScoreForTie : playerId == winnerId ? TTTGame.ScoreForWin : TTTGame.ScoreForLose;

    public IGameState Copy() => new TTTGameState
    {
        playersStates = Array.ConvertAll(playersStates, player => player with { }),
        playState = playState,
        currentMark = currentMark,
        board = (TTTGameMark?[,])board.Clone(),
        result = result,
        winnerId = winnerId,
        quitterId = quitterId,
    };

    public PlayerState? GetPlayerState(int playerId) => Array.Find(playersStates, player => player.id == playerId);

    public int GetOpponentId(int playerId) => Array.Find(playersStates, player => player.id != playerId)?.id ?? -1;

    public int IdOfPlayerWithMark(TTTGameMark? mark) => Array.Find(playersStates, player => player.mark == mark)?.id ?? -1;

    public override string ToString() =>
        $"{{playersStates: [{string.Join(", ", playersStates.AsEnumerable())}], playState: {playState}, currentMark: {currentMark}, board: {BoardText()}, "
        + $"result: {result}, winnerId: {winnerId}, quitterId: {quitterId}}}";

    private string BoardText()
    {
        var cells = board.Cast<TTTGameMark?>().Select(mark => mark?.ToString() ?? "null");
        return $"[{string.Join(", ", cells.Chunk(TTTGame.BoardHeight).Select(row => $"[{string.Join(", ", row)}]"))}]";
    }

    public sealed record PlayerState
    {
        public int id;
        public TTTGameMark? mark;

        /// <summary>Has left the match.</summary>
        public bool quitted;

        public override string ToString() => $"id: {id}, mark: {mark}, quitted: {quitted}";
    }
}
