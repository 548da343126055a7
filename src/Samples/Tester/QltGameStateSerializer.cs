/*
 * Writes a match state into a tree of keys and values and reads it back. The number of players
 * comes first, then one subtree for each, made by the nested serializer, then the numbers for the
 * whole match. Both directions use the same key constants, so devices that play together must
 * agree on them. Reading checks the player count and the turn before it builds a state.
 */
namespace QuilloTester;

/// <summary>Turns states into the trees that travel between devices, and back.</summary>
public sealed class QltGameStateSerializer : IGameStateSerializer
{
    public const string KeyPlayerCount = "playerCount";
    public const string KeyPlayerState = "p{0}";
    public const string KeyPlayState = "playState";
    public const string KeyCurrentPlayerIdx = "currentPlayerIdx";
    public const string KeyWinnerId = "winnerId";
    public const string KeyQuitterId = "quitterId";

    private readonly QltPlayerStateSerializer playerStateSerializer = new();

    /// <summary>
    /// No state gives an empty tree. A state of another game fails at the cast.
    /// </summary>
    public Data GameStateToData(IGameState? gs)
    {
        var data = new Data();
        if (gs is null)
            return data;
        var state = (QltGameState)gs;
        data.PutInt(KeyPlayerCount, state.playersStates.Length);
        for (var i = 0; i < state.playersStates.Length; i++)
            data.PutData(PlayerKey(i), playerStateSerializer.PlayerStateToData(state.playersStates[i]));
        data.PutInt(KeyPlayState, (int)state.playState);
        data.PutInt(KeyCurrentPlayerIdx, state.currentPlayerIdx);
        data.PutInt(KeyWinnerId, state.winnerId);
        data.PutInt(KeyQuitterId, state.quitterId);
        return data;
    }

    /// <summary>The tree comes from another device, which may say anything: its numbers must fit the players that it holds.</summary>
    public IGameState GameStateFromData(Data data)
    {
        var count = data.Int(KeyPlayerCount);
        var current = data.Int(KeyCurrentPlayerIdx);
        // The count may not exceed the entries in the tree, which also bounds the loop below. With
        // 4 players the turn must be 0 to 3; a count of 0 is refused whatever the turn is.
        if (count > data.Count || current < 0 || current >= count)
            throw new InvalidDataException($"There are no {count} players of whom number {current} could be to move.");
        return new QltGameState
        {
            playersStates = [.. Enumerable.Range(0, count).Select(i => playerStateSerializer.PlayerStateFromData(data.Tree(PlayerKey(i))))],
            playState = data.Enum<QltGameState.PlayState>(KeyPlayState),
            currentPlayerIdx = current,
            winnerId = data.Int(KeyWinnerId),
            quitterId = data.Int(KeyQuitterId),
        };
    }

    /// <summary>
    /// Index 2 gives "p2", the same when writing and reading.
    /// </summary>
    private static string PlayerKey(int index) => string.Format(KeyPlayerState, index);

    public sealed class QltPlayerStateSerializer
    {
        public const string KeyId = "id";
        public const string KeyScore = "score";
        public const string KeyQuitted = "quitted";

        public Data PlayerStateToData(QltGameState.PlayerState player)
        {
            var data = new Data();
            data.PutInt(KeyId, player.id);
            data.PutInt(KeyScore, player.score);
            data.PutBool(KeyQuitted, player.quitted);
            return data;
        }

        public QltGameState.PlayerState PlayerStateFromData(Data data) => new()
        {
            id = data.Int(KeyId),
            score = data.Int(KeyScore),
            quitted = data.Bool(KeyQuitted),
        };
    }
}
