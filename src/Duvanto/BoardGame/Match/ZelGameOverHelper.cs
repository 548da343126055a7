namespace QuilloZel.Helpers;

/// <summary>When a match is over, and who won it.</summary>
public class ZelGameOverHelper
{
    private static readonly Logger logger = new(typeof(ZelGameOverHelper));

    public ZelGameOverHelper() => logger.Debug("constructor");

    public bool GameIsOver(ZelGameState gameState)
    {
        logger.Debug("GameIsOver");
        var isOver = ZelDuvantoMovesGenerator.GetInstance().GameOver(gameState)
            || gameState.drawOffer.draw_accepted != 0 || gameState.isTimeFinished;
        logger.Debug(isOver ? "GameOver" : "Game isn't Over");
        return isOver;
    }

    /// <summary>Ends the match and records its result. An accepted draw is a tie that still names the side that leads.</summary>
    public void GameOver(ZelGameState gameState)
    {
        var winnerColor = GetWinnerPawnColor(gameState);
        var hasWinner = winnerColor != PawnColor.UNDEFINED_PAWN && gameState.drawOffer.draw_accepted != 1;
        gameState.playState = ZelGameState.PlayState.STATE_OVER;
        gameState.result = hasWinner ? ZelResult.WIN : ZelResult.TIE;
        gameState.winnerId = hasWinner ? GetWinnerID(gameState, winnerColor) : -1;
        gameState.winnerColor = winnerColor;
        gameState.resultValue = -1;
        AnalyticsHelper.instance?.LogFirstGameActuallyPlayedAndFinished();
        logger.Debug("GameOver: ResultValue: {0}, isTimeFinished: {1}", gameState.result, gameState.isTimeFinished);
    }

    /// <summary>Ends a saved match that the local player gave up for a new one: the other player wins.</summary>
    public void GameOverBreakingLoadedGame(ZelGameState gameState, List<ZelGamePlayerInfo> loadedGamePlayerInfos)
    {
        gameState.winnerId = gameState.GetOpponentId(gameState.GetMyPlayerId(loadedGamePlayerInfos));
        gameState.playState = ZelGameState.PlayState.STATE_OVER;
        gameState.result = ZelResult.WIN;
        gameState.winnerColor = gameState.ColorOf(gameState.winnerId);
        gameState.resultValue = -1;
        logger.Debug("GameOver: GameOverBreakingLoadedGame:{0}", gameState.result);
    }

    public PawnColor GetWinnerPawnColor(ZelGameState gameState) =>
        gameState.isTimeFinished ? GetWinnerPawnColorAtTimerEnd(gameState) : GetWinnerPawnColorAtNormalEnd(gameState);

    /// <summary>The side with more discs.</summary>
    public PawnColor GetWinnerPawnColorAtNormalEnd(ZelGameState gameState)
    {
        if (!gameState.IsValidToRaportWinner())
            return PawnColor.UNDEFINED_PAWN;
        var count = gameState.currentBoardField.CountPawns(null);
        return count.blackPawnsCounter.CompareTo(count.whitePawnsCounter) switch
        {
            > 0 => PawnColor.BLACK_PAWN,
            < 0 => PawnColor.WHITE_PAWN,
            _ => PawnColor.UNDEFINED_PAWN,
        };
    }

    /// <summary>The side that was not to move: the other one's time ran out.</summary>
    public PawnColor GetWinnerPawnColorAtTimerEnd(ZelGameState gameState)
    {
        var late = gameState.WhoseTurn();
        var isKnown = gameState.playersStates[0].pawnColor != PawnColor.UNDEFINED_PAWN && late != PawnColor.UNDEFINED_PAWN;
        return isKnown && gameState.IsValidToRaportWinner() ? late.Opposite() : PawnColor.UNDEFINED_PAWN;
    }

    public int GetWinnerID(ZelGameState gameState, PawnColor winnerPawnColor) =>
        gameState.playersStates.FirstOrDefault(player => player.pawnColor == winnerPawnColor)?.id ?? -1;

    public int GetWinnerID(ZelGameState gameState) => GetWinnerID(gameState, GetWinnerPawnColor(gameState));
}
