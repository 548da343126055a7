namespace QuilloZel.Pawns;

/// <summary>A player's disc colour. The values of the two colours equal those of <see cref="Logic.ZelField.BoardValue"/>.</summary>
public enum PawnColor
{
    UNDEFINED_PAWN = 0,
    WHITE_PAWN = 1,
    BLACK_PAWN = 2,
}
