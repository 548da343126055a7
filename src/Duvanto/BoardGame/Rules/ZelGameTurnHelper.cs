namespace QuilloZel.Helpers;

/// <summary>Whose turn it is in a match, told from its turn counter.</summary>
[Serializable]
public class ZelGameTurnHelper
{
    /// <summary>True when it is <b>not</b> the turn of <paramref name="pawnColor"/>.</summary>
    public bool CheckTurnForPlayerPawnColor(PawnColor pawnColor, int turn, PawnColor firstMovePawnColor)
    {
        var isEven = turn % 2 == 0;
        return pawnColor == firstMovePawnColor ? !isEven : isEven;
    }

    public bool OpponentTurn(int turn, ZelRulesSet rulesSet)
    {
        var playerOne = rulesSet.playerOnePawnColor == PawnColor.WHITE_PAWN ? PawnColor.WHITE_PAWN : PawnColor.BLACK_PAWN;
        return CheckTurnForPlayerPawnColor(playerOne, turn, rulesSet.firstMovePawnColor);
    }

    public PawnColor WhoseTurn(int turn, ZelRulesSet rulesSet) => rulesSet.playerOnePawnColor switch
    {
        PawnColor.BLACK_PAWN => OpponentTurn(turn, rulesSet) ? PawnColor.WHITE_PAWN : PawnColor.BLACK_PAWN,
        PawnColor.WHITE_PAWN => OpponentTurn(turn, rulesSet) ? PawnColor.BLACK_PAWN : PawnColor.WHITE_PAWN,
        _ => PawnColor.WHITE_PAWN,
    };

    public bool IsHumanPlayerTurn(int turn, ZelRulesSet rulesSet) =>
        rulesSet.gameMode != GameMode.SINGLE_PLAYER || !OpponentTurn(turn, rulesSet);
}
