namespace Duvanto;

/// <summary>Lets a picture be drawn only where more is seen than an ordinary screen: in the margins, or everywhere on a wider one.</summary>
public sealed class SeenBesideScreen : Component
{
    protected override void OnFrame() => Choose();

    public void Choose() => Get<Widget>()!.Reach =
        Screen.Width * Canvas.Reference.Y > Screen.Height * Canvas.Reference.X ? Reach.Window : Reach.Margins;
}
