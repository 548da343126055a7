namespace CardEngine;

/// <summary>A place on an item, or on a pile, where a number is shown.</summary>
public struct CounterInfo
{
    public TextRenderer? counter;

    /// <summary>Carries the counter; shown and hidden with it.</summary>
    public SceneObject? baseObj;

    public MoveAnimationScript? moveScript;
    public CardOrientType counterPos;
    public CounterMoveType counterMove;
    public float counterMoveMultiplier;
    public bool applyZeroRotation;
    public List<SceneObject>? objsToRotate;
}
