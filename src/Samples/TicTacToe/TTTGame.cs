/*
 * Keeps the one state that counts in a match of two and moves it on turn by turn. The constructor
 * deals out the marks; each round then copies the mover's board, passes the turn and looks for a
 * line or a full board. Once the match is finished, further reports change nothing. Players, their
 * states and their reports are matched by index, so all three must be in the same order.
 */
namespace QuilloAlpha.TicTacToe;

/// <summary>The rules. The host asks them for the next state whenever every player has reported.</summary>
public sealed class TTTGame : IGame
{
    public const int PlayersCount = 2;
    public const int BoardWidth = 3;
    public const int BoardHeight = 3;
    public const long ScoreForWin = 3;
    public const long ScoreForLose = 0;
    public const long ScoreForTie = 1;
    public const string LeaderboardIdentifier = "0c1d5c3e-7b0a-4f0e-9a55-3f6d2b8f41a7";

    /// <summary>
    /// Three lines along X, three along Y and the two diagonals.
    /// </summary>
    public static readonly (int X, int Y)[][] WinningSequences =
    [
        [(0, 0), (1, 0), (2, 0)],
        [(0, 1), (1, 1), (2, 1)],
        [(0, 2), (1, 2), (2, 2)],
        [(0, 0), (0, 1), (0, 2)],
        [(1, 0), (1, 1), (1, 2)],
        [(2, 0), (2, 1), (2, 2)],
        [(0, 0), (1, 1), (2, 2)],
        [(2, 0), (1, 1), (0, 2)],
    ];

    private readonly TTTGameState gameState;

    /// <summary>Chance decides who has the crosses. They begin.</summary>
    public TTTGame(List<IGamePlayer> gamePlayers)
    {
        gameState = new(gamePlayers.Select(player => player.Id));
        var crosses = new Random().Next(gamePlayers.Count);
        for (var i = 0; i < gamePlayers.Count; i++)
            gameState.playersStates[i].mark = i == crosses ? TTTGameMark.Cross : TTTGameMark.Nought;
        gameState.currentMark = TTTGameMark.Cross;
    }

    public bool Finished => gameState.Finished;

    public IGameState GameState => gameState;

    /// <summary>Takes the board of the player whose turn it was, and nothing else that anybody reports.</summary>
    public IGameState ProcessPlayersGameStates(List<IGameState> playersGameStates)
    {
        if (Finished)
            return gameState;

        // Finish clears currentMark, and then no player would match and the index would be -1.
        // That is why a finished match returns before this.
        var mover = Array.FindIndex(gameState.playersStates, player => player.mark == gameState.currentMark);
        var reported = (TTTGameState)playersGameStates[mover];
        // Only the cells are copied, so ids, marks and turn stay as they are here.
        Array.Copy(reported.board, gameState.board, gameState.board.Length);
        gameState.currentMark = gameState.currentMark.Opposite();

        // Lines are looked for before empty cells: a ninth mark that completes a line wins and is
        // no tie.
        if (HasLine(TTTGameMark.Cross))
            Finish(TTTGameResult.Win, gameState.IdOfPlayerWithMark(TTTGameMark.Cross));
        else if (HasLine(TTTGameMark.Nought))
            Finish(TTTGameResult.Win, gameState.IdOfPlayerWithMark(TTTGameMark.Nought));
        else if (NumOfFieldsWithMark(null) == 0)
            Finish(TTTGameResult.Tie, -1);
        return gameState;
    }

    public void PlayerQuit(int playerId) => gameState.PlayerQuit(playerId);

    private bool HasLine(TTTGameMark mark) =>
        WinningSequences.Any(line => line.All(cell => gameState.board[cell.X, cell.Y] == mark));

    /// <summary>
    /// Null counts the empty cells, so 0 means a full board.
    /// </summary>
    private int NumOfFieldsWithMark(TTTGameMark? mark) => gameState.board.Cast<TTTGameMark?>().Count(cell => cell == mark);

    /// <summary>
    /// The winner's id is -1 for a tie.
    /// </summary>
    private void Finish(TTTGameResult result, int winnerId)
    {
        gameState.result = result;
        gameState.winnerId = winnerId;
        gameState.currentMark = null;
        gameState.playState = TTTGameState.PlayState.Finished;
    }
}
