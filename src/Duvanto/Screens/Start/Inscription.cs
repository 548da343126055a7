namespace Duvanto;

/// <summary>Lets a running text that appears begin with its first words in view, so that nobody has to wait for them.</summary>
public sealed class Inscription : Component
{
    public ScrollingTextScript Text { get; set; } = null!;

    /// <summary>Where the text begins, seen from the middle of its strip.</summary>
    public float Start { get; set; }

    protected override void OnEnabled()
    {
        Text.currentMainTextXOffset = Start;
        Text.SetTextObjPositions();
    }
}
