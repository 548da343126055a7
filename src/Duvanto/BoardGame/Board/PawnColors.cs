namespace QuilloZel.Pawns;

internal static class PawnColors
{
    public static PawnColor Opposite(this PawnColor color) =>
        color == PawnColor.BLACK_PAWN ? PawnColor.WHITE_PAWN : PawnColor.BLACK_PAWN;

    public static ZelField.BoardValue ToBoardValue(this PawnColor color) => (ZelField.BoardValue)color;
}
