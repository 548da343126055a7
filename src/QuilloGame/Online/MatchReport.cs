using QuilloSDK;

namespace QuilloGame;

/// <summary>What a player leaves behind at the end of an online match: the score, the match report and an empty seat.</summary>
internal static class MatchReport
{
    /// <summary>Submits score and match and goes on once the match report has finished. A quitter reports nothing and goes on at once.</summary>
    public static void Submit(Quillo quillo, IGameState gameState, int playerId, Logger logger, Action completionHandler)
    {
        if (gameState.IsPlayerQuitter(playerId))
        {
            completionHandler();
            return;
        }

        var (winner, score) = (gameState.IsPlayerWinner(playerId), gameState.GetPlayerScore(playerId));
        logger.Debug("Submit score. leaderboardId: {0}, score: {1}", gameState.LeaderboardIdentifier, score);
        quillo.LeaderboardManager!.SubmitScore(gameState.LeaderboardIdentifier, score);

        logger.Debug("Report match. winner: {0}, score: {1}", winner, score);
        quillo.MatchHistoryManager!.ReportMatch(winner, score).OnFinishDelegate = (_, _) => completionHandler();
    }

    /// <summary>Leaves this match's room. Reporting takes its time: the user may sit in the next one already.</summary>
    public static void LeaveRoom(Quillo quillo, GameRoom gameRoom, Logger logger)
    {
        if (quillo.GameManager is not { } gameManager || !gameRoom.Equals(gameManager.GameRoom))
            return;
        logger.Debug("Leave game room");
        gameManager.Cancel();
    }
}
