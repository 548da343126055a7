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

    public int QuitterId { get; set; } = NoPlayer;

    public int Moves => Cells.Count(id => id != NoPlayer);

    public int PlayerToMove => PlayerIds[Moves % PlayerIds.Length];

    public bool Finished => QuitterId != NoPlayer || WinnerByRow != NoPlayer || Moves == Cells.Length;

    public string LeaderboardIdentifier => "three-in-a-row";

    private int WinnerByRow =>
        lines.Where(line => line.All(cell => Cells[cell] == Cells[line[0]])).Select(line => Cells[line[0]]).FirstOrDefault(id => id != NoPlayer, NoPlayer);

    public bool HasPlayerQuit(int playerId) => Left.Contains(playerId);

    public void PlayerQuit(int playerId)
    {
        if (!Finished)
            QuitterId = playerId;
        Left.Add(playerId);
    }

    public bool IsPlayerQuitter(int playerId) => QuitterId == playerId;

    public bool IsPlayerWinner(int playerId) => QuitterId == NoPlayer ? WinnerByRow == playerId : QuitterId != playerId;

    public long GetPlayerScore(int playerId) => IsPlayerWinner(playerId) ? 3 : 0;

    public IGameState Copy() => new RowState(PlayerIds) { Cells = [.. Cells], Left = [.. Left], QuitterId = QuitterId };

    public override string ToString() => $"{string.Join(" ", Cells)}, quitter: {QuitterId}, left: {string.Join(" ", Left)}";
}
