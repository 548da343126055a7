namespace QuilloZel;

/// <summary>
/// All there is to say about one match at one moment. Every holder has a copy of its own: a player changes its copy and reports it.
/// The saved match holds the public fields in the order in which they stand here.
/// </summary>
[Serializable]
public partial class ZelGameState : IGameState
{
    public enum PlayState { STATE_UNDEFINED = 0, STATE_RUNNING = 1, STATE_OVER = 2 }

    [Serializable]
    public class PlayerState
    {
        public int id;
        public PawnColor pawnColor;

        /// <summary>The player has left, or was told that the match is over.</summary>
        public bool quitted;

        public PlayerState Copy() => (PlayerState)MemberwiseClone();

        public override string ToString() => $"id: {id}, pawnColor: {pawnColor}, quitted: {quitted}";
    }

    public PlayerState[] playersStates = null!;
    public PlayState playState;
    public ZelField currentBoardField = null!;
    public ZelResult result;

    /// <summary>0 while the match runs, -1 when it is over.</summary>
    public int resultValue;

    /// <summary>Gets the empty cells in the final count. After an accepted draw this is the side that leads.</summary>
    public PawnColor winnerColor;

    public int winnerId;
    public int quitterId;
    public ZelDrawOffer drawOffer = null!;

    /// <summary>The last placement.</summary>
    public ZelMove logicMove = null!;

    /// <summary>The last action, for the screen to animate.</summary>
    public AnimMove aniMove = null!;

    /// <summary>The side to move ran out of time.</summary>
    public bool isTimeFinished;

    public ZelMustPassTurn mustPassMove = null!;

    /// <summary>The colour to move. Set by the game alone, after each step.</summary>
    public PawnColor turnColor;

    public ZelRulesSet rulesSet = null!;
    public ZelGameTurnHelper gameTurnHelper = null!;

    /// <summary>The undo history; local matches only.</summary>
    public ZelHistoryFieldsManager? historyFieldsManager;

    /// <summary>Leaves every field empty, for a state that is about to be read or copied.</summary>
    public ZelGameState() { }

    public ZelGameState(List<int> playerIds)
    {
        playersStates = [.. playerIds.Select(id => new PlayerState { id = id })];
        playState = PlayState.STATE_RUNNING;
        currentBoardField = new ZelField(ZelRulesSet.GameBoardSize.SIZE_8x8_DEFAULT);
        winnerId = -1;
        quitterId = -1;
        drawOffer = new ZelDrawOffer();
        logicMove = new ZelMove();
        aniMove = new AnimMove();
        mustPassMove = new ZelMustPassTurn();
        rulesSet = new ZelRulesSet();
        gameTurnHelper = new ZelGameTurnHelper();
    }

    public bool Finished => playState == PlayState.STATE_OVER;

    public string LeaderboardIdentifier => ZelGame.LEADERBOARD_IDENTIFIER;

    public bool HasPlayerQuit(int playerId) => GetPlayerState(playerId) is { quitted: true };

    public void PlayerQuit(int playerId)
    {
        if (GetPlayerState(playerId) is { } quitter)
            quitter.quitted = true;
        if (playState == PlayState.STATE_OVER)
            return;

        playState = PlayState.STATE_OVER;
        resultValue = -1;
        quitterId = playerId;
        var hasWinner = IsValidToRaportWinner();
        result = hasWinner ? ZelResult.WIN : ZelResult.TIE;
        winnerId = hasWinner ? GetOpponentId(playerId) : -1;
        winnerColor = hasWinner ? ColorOf(winnerId) : PawnColor.UNDEFINED_PAWN;
    }

    public bool IsPlayerQuitter(int playerId) => playerId == quitterId;

    public bool IsPlayerWinner(int playerId) => result != ZelResult.TIE && playerId == winnerId;

    public long GetPlayerScore(int playerId)
    {
        if (!IsValidToRaportWinner())
            return 0;
        if (result == ZelResult.TIE)
            return ZelGame.SCORE_FOR_TIE;
        return playerId == winnerId ? ZelGame.SCORE_FOR_WIN : ZelGame.SCORE_FOR_LOSE;
    }

    public IGameState Copy()
    {
        var copy = (ZelGameState)MemberwiseClone();
        copy.playersStates = [.. playersStates.Select(player => player.Copy())];
        copy.currentBoardField = currentBoardField.Copy();
        copy.drawOffer = drawOffer.Copy();
        copy.logicMove = logicMove.Copy();
        copy.aniMove = aniMove.Copy();
        copy.mustPassMove = mustPassMove.Copy();
        copy.rulesSet = rulesSet.Copy();
        copy.historyFieldsManager = historyFieldsManager?.Copy();
        return copy;
    }

    /// <summary>The colour to move by the board's turn counter.</summary>
    public PawnColor WhoseTurn() => gameTurnHelper.WhoseTurn(currentBoardField.turn, rulesSet);

    public bool OpponentTurn() => gameTurnHelper.OpponentTurn(currentBoardField.turn, rulesSet);

    public bool IsHumanPlayerTurn() => gameTurnHelper.IsHumanPlayerTurn(currentBoardField.turn, rulesSet);

    public PlayerState? GetPlayerState(int playerId) => playersStates.FirstOrDefault(player => player.id == playerId);

    public int GetOpponentId(int playerId) => playersStates.FirstOrDefault(player => player.id != playerId)?.id ?? -1;

    /// <summary>False while the match is too short to have a winner.</summary>
    public bool IsValidToRaportWinner() =>
        !rulesSet.requiredMovesNumberToRaport || currentBoardField.turn >= ZelGame.VALID_MOVES_NUMBER_TO_RAPORT_SCORE;

    internal PawnColor ColorOf(int playerId) => GetPlayerState(playerId)?.pawnColor ?? PawnColor.UNDEFINED_PAWN;
}
