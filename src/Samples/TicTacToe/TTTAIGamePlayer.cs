/*
 * Plays a computer's turn by writing the current mark into a randomly chosen empty cell of the
 * given state.
 */
namespace QuilloAlpha.TicTacToe;

/// <summary>Puts its mark into any empty cell.</summary>
public sealed class TTTAIGamePlayer(int id) : ComputerGamePlayer<TTTGameState>(id, logger)
{
    private static readonly Logger logger = new(typeof(TTTAIGamePlayer));

    private readonly Random random = new();

    protected override void Move(TTTGameState state)
    {
        // Index 5 becomes cell (1, 2), as 5 / 3 = 1 and 5 % 3 = 2. Taken cells are dropped, so no
        // mark is overwritten.
        var empty = Enumerable.Range(0, state.board.Length)
            .Select(i => (X: i / TTTGame.BoardHeight, Y: i % TTTGame.BoardHeight))
            .Where(cell => state.board[cell.X, cell.Y] is null)
            .ToArray();
        if (empty.Length == 0)
        {
            logger.Error("Failed to perform move. Can't find empty field on board.");
            return;
        }
        var (x, y) = empty[random.Next(empty.Length)];
        state.board[x, y] = state.currentMark;
    }
}
