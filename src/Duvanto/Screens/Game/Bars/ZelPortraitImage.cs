namespace QuilloZel;

/// <summary>A player's picture, in a frame that lights up while the player is to move.</summary>
public sealed class ZelPortraitImage : Component
{
    public ZelPlayerImage playerImage = null!;
    public SceneObject highlightFrame = null!;

    public bool IsHighlighted() => Appear.IsShown(highlightFrame);

    public void ShowHighlight() => Appear.Show(highlightFrame);

    public void RemoveHighlight() => Appear.Hide(highlightFrame);
}
