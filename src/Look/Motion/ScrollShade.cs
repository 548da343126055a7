namespace Look;

/// <summary>A shadow below a page's head, as soon as something has gone beneath it.</summary>
public sealed class ScrollShade : Component
{
    private const float FullAfter = 60;

    public ScrollView? View { get; set; }

    protected override void OnFrame()
    {
        var beyond = View!.Content!.Rect!.Height - View.Object.Rect!.Height;
        var image = Get<Image>()!;
        image.Color = image.Color.WithAlpha(Math.Clamp((1 - View.VerticalPosition) * beyond / FullAfter, 0, 1));
    }
}
