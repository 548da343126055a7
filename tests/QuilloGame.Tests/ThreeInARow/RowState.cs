namespace QuilloGame.Tests.ThreeInARow;

/// <summary>Three in a row on 3×3. The first player begins.</summary>
public sealed class RowState(int[] playerIds) : IGameState
{
    public const int NoPlayer = -1;

    private static readonly int[][] lines =
        [[0, 1, 2], [3, 4, 5], [6, 7, 8], [0, 3, 6], [1, 4, 7], [2, 5, 8], [0, 4, 8], [2, 4, 6]];

    public int[] PlayerIds { get; } = playerIds;

    /// <summary>The player on each cell.</summary>
    public int[] Cells { get; init; } = [.. Enumerable.Repeat(NoPlayer, 9)];

    public HashSet<int> Left { get; init; } = [];

    public bool Finished { get; set; }

    public int WinnerId { get; set; } = NoPlayer;

    public int QuitterId { get; set; } = NoPlayer;

    public int Moves => Cells.Count(id => id != NoPlayer);

    public int PlayerToMove => PlayerIds[Moves % PlayerIds.Length];

    public string LeaderboardIdentifier => "three-in-a-row";

    /// <summary>Ends the match when a row is full or the board is.</summary>
    public void Settle()
    {
        var row = lines.FirstOrDefault(line => Cells[line[0]] != NoPlayer && line.All(cell => Cells[cell] == Cells[line[0]]));
        WinnerId = row is null ? NoPlayer : Cells[row[0]];
        Finished = row is not null || Moves == Cells.Length;
    }

    public bool HasPlayerQuit(int playerId) => Left.Contains(playerId);

    public void PlayerQuit(int playerId)
    {
        Left.Add(playerId);
        if (Finished)
            return;
        (Finished, QuitterId) = (true, playerId);
        WinnerId = PlayerIds.First(id => id != playerId);
    }

    public bool IsPlayerQuitter(int playerId) => QuitterId == playerId;

    public bool IsPlayerWinner(int playerId) => WinnerId == playerId;

    public long GetPlayerScore(int playerId) => IsPlayerWinner(playerId) ? 3 : 0;

    public IGameState Copy() => new RowState(PlayerIds)
    {
        Cells = [.. Cells],
        Left = [.. Left],
        Finished = Finished,
        WinnerId = WinnerId,
        QuitterId = QuitterId,
    };

    public override string ToString() =>
        $"{string.Join(" ", Cells)}, finished: {Finished}, winner: {WinnerId}, quitter: {QuitterId}, left: {string.Join(" ", Left)}";
}
