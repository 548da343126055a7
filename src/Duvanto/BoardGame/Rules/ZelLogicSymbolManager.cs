namespace QuilloZel.Logic;

public static class ZelLogicSymbolManager
{
    /// <summary>Who is to move on a board: a matter of the turn's parity and of the colour that began.</summary>
    public static ZelUserLogicPawnColor GetCurrentUsersLogicPawn(ZelField field, PawnColor firstMovePawnColor)
    {
        var whiteBegan = firstMovePawnColor == PawnColor.WHITE_PAWN;
        var whiteMoves = whiteBegan == (field.turn % 2 == 0);
        return whiteMoves
            ? new ZelUserLogicPawnColor { my = ZelField.BoardValue.WHITE, his = ZelField.BoardValue.BLACK }
            : new ZelUserLogicPawnColor { my = ZelField.BoardValue.BLACK, his = ZelField.BoardValue.WHITE };
    }
}
