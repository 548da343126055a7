namespace Duvanto;

/// <summary>The final score, on a disc of each colour.</summary>
public sealed class SummaryResultsPawns : Component
{
    private static readonly Logger logger = new(typeof(SummaryResultsPawns));

    public SummaryResultPawn? whiteResultPawn;
    public SummaryResultPawn? blackResultPawn;

    /// <param name="counter">The discs on the board; the score counts empty cells as well.</param>
    public void SetResults(
        ZelGameOverReason gameOverReason, List<ZelGamePlayerInfo>? gamePlayersInfos, ZelGameState? gameState, ZelField.CounterPawns counter)
    {
        if (gameState is null)
        {
            logger.Warning("gameState is null!");
            return;
        }
        var score = gameState.currentBoardField?.CountPawns(gameState) ?? counter;
        LogCounts("SetResults", gameOverReason, score);
        LogCounts("SetResults2", gameOverReason, counter);
        if (whiteResultPawn.OrNone() is not { } white || blackResultPawn.OrNone() is not { } black)
        {
            logger.Warning("WhiteResult pawn or BlackResultPawn is null!");
            return;
        }
        if (gamePlayersInfos is not [{ } first, ..])
        {
            logger.Warning("gamePlayersInfos is null!");
            return;
        }

        // As the players stand above them.
        var firstIsWhite = gameState.GetPlayerState(first.ID)?.pawnColor == PawnColor.WHITE_PAWN;
        (firstIsWhite ? white : black).Object.SetFirstSibling();
        white.SetNormalResultConfiguration(score.whitePawnsCounter);
        black.SetNormalResultConfiguration(score.blackPawnsCounter);
        if (gameOverReason == ZelGameOverReason.GAME_FINISHED || gameState.result != ZelResult.WIN)
            return;

        var winner = gamePlayersInfos.ElementAtOrDefault(GetPlayerIndex(gamePlayersInfos, gameState.WinnerIsMe(gamePlayersInfos)));
        switch (winner is null ? null : gameState.GetPlayerState(winner.ID)?.pawnColor)
        {
            case PawnColor.BLACK_PAWN:
                white.SetResult(gameOverReason, score.whitePawnsCounter);
                break;
            case PawnColor.WHITE_PAWN:
                black.SetResult(gameOverReason, score.blackPawnsCounter);
                break;
            default:
                logger.Warning("Sth went wrong");
                break;
        }
    }

    /// <summary>The place of the local player, or of the first other one; -1 for none.</summary>
    public int GetPlayerIndex(List<ZelGamePlayerInfo> gamePlayersInfos, bool myIndex) =>
        gamePlayersInfos.FindIndex(info => info.mySelf == myIndex);

    private static void LogCounts(string operation, ZelGameOverReason reason, ZelField.CounterPawns counts) => logger.Debug(
        "{0}: GameOverReason: {1}, white: {2} , black: {3}", operation, reason, counts.whitePawnsCounter, counts.blackPawnsCounter);
}
