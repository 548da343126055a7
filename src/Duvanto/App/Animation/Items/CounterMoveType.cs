namespace CardEngine;

/// <summary>Where a counter goes when a neighbour covers a part of its item.</summary>
public enum CounterMoveType { DONT_MOVE = 0, MOVE_HORIZONTALLY = 1, MOVE_VERTICALLY = 2, MOVE_BOTH = 3 }
