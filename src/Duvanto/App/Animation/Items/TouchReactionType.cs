namespace CardEngine;

/// <summary>What a click on an item starts: a choice, or a scroll of the item or of its pile.</summary>
public enum TouchReactionType
{
    REGULAR = 0,
    ON_SWEEP_MOVE_X = 1,
    ON_SWEEP_MOVE_Y = 2,
    PARENT_ON_SWEEP_MOVE_X = 3,
    PARENT_ON_SWEEP_MOVE_Y = 4,
}
