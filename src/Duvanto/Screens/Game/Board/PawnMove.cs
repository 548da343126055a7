namespace QuilloZel.Pawns;

/// <summary>The kind of a disc's flight. In this game all are normal ones.</summary>
public enum PawnMove { MOVE_NORMAL = 0, MOVE_WITH_OPP_HIGHLIGHT = 1, MOVE_WITH_REMOVE_PLAYER_HIGH = 2, REMOVE_PAWN = 3 }
