namespace QuilloTester;

/// <summary>One moment of a match. Every player gets a copy; a move is points added to the own score in it.</summary>
public sealed class QltGameState : ITurnState
{
    public PlayerState[] playersStates = [];
    public PlayState playState;

    /// <summary>The place in <see cref="playersStates"/> of the player to move.</summary>
    public int currentPlayerIdx;

    public int winnerId = -1;
    public int quitterId = -1;

    /// <summary>An empty state, to be filled by the serializer.</summary>
    public QltGameState()
    {
    }

    public QltGameState(IEnumerable<int> playersIds) => playersStates = [.. playersIds.Select(id => new PlayerState { id = id })];

    public enum PlayState
    {
        Playing = 0,
        Finished = 1,
    }

    public bool Finished => playState == PlayState.Finished;

    public string LeaderboardIdentifier => QltGame.LeaderboardIdentifier;

    public bool HasPlayerQuit(int playerId) => GetPlayerState(playerId) is { quitted: true };

    /// <summary>Ends a running match for all, and nobody has won.</summary>
    public void PlayerQuit(int playerId)
    {
        if (GetPlayerState(playerId) is { } player)
            player.quitted = true;
        if (Finished)
            return;
        quitterId = playerId;
        playState = PlayState.Finished;
    }

    public bool IsPlayerQuitter(int playerId) => playerId == quitterId;

    public bool IsPlayerWinner(int playerId) => playerId == winnerId;

    public long GetPlayerScore(int playerId) => playerId == winnerId ? QltGame.ScoreForWin : QltGame.ScoreForLose;

    public IGameState Copy() => new QltGameState
    {
        playersStates = Array.ConvertAll(playersStates, player => player with { }),
        playState = playState,
        currentPlayerIdx = currentPlayerIdx,
        winnerId = winnerId,
        quitterId = quitterId,
    };

    public PlayerState GetCurrentPlayerState() => GetPlayerStateByIdx(currentPlayerIdx);

    public PlayerState GetPlayerStateByIdx(int index) => playersStates[index];

    public PlayerState? GetPlayerState(int playerId) => Array.Find(playersStates, player => player.id == playerId);

    public bool IsPlayerMove(int playerId) => GetCurrentPlayerState().id == playerId;

    public override string ToString() =>
        $"{{playersStates: [{string.Join(", ", playersStates.AsEnumerable())}], playState: {playState}, currentPlayerIdx: {currentPlayerIdx}, "
        + $"winnerId: {winnerId}, quitterId: {quitterId}}}";

    public sealed record PlayerState
    {
        public int id;
        public int score;

        /// <summary>Has left the match.</summary>
        public bool quitted;

        public override string ToString() => $"id: {id}, score: {score}, quitted: {quitted}";
    }
}
