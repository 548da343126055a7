namespace QuilloTester;

/// <summary>The rules. The host asks them for the next state whenever every player has reported.</summary>
public sealed class QltGame(List<IGamePlayer> gamePlayers) : IGame
{
    public const int ScoreToWin = 10;
    public const long ScoreForWin = 3;
    public const long ScoreForLose = 0;
    public const string LeaderboardIdentifier = "b7e4f2a1-58c6-4d39-8e0b-91d7c3a6052f";

    private readonly QltGameState gameState = new(gamePlayers.Select(player => player.Id));

    public bool Finished => gameState.Finished;

    public IGameState GameState => gameState;

    /// <summary>Takes the score of the player whose turn it was, and nothing else that anybody reports.</summary>
    public IGameState ProcessPlayersGameStates(List<IGameState> playersGameStates)
    {
        if (Finished)
            return gameState;

        var index = gameState.currentPlayerIdx;
        var mover = gameState.GetCurrentPlayerState();
        // Another device may have reported fewer players than there are.
        if (((QltGameState)playersGameStates[index]).playersStates.ElementAtOrDefault(index) is { } reported)
            mover.score = reported.score;
        gameState.currentPlayerIdx = (index + 1) % gameState.playersStates.Length;
        if (mover.score >= ScoreToWin)
        {
            gameState.winnerId = mover.id;
            gameState.playState = QltGameState.PlayState.Finished;
        }
        return gameState;
    }

    public void PlayerQuit(int playerId) => gameState.PlayerQuit(playerId);
}
