namespace QuilloZel.Pawns;

/// <summary>Where a disc of the screen is.</summary>
public enum PawnState
{
    STATE_OUT_BOARD = 0,
    STATE_ON_BOARD = 1,
    STATE_REMOVED = 2,
}
