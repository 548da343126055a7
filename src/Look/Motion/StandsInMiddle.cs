namespace Look;

/// <summary>Lets a column that is shorter than its view stand a little above the view's middle.</summary>
public sealed class StandsInMiddle : Component
{
    private const float ShareAbove = 0.42f;

    private float top;

    protected override void OnCreated() => top = Get<ColumnLayout>()!.Padding.Top;

    protected override void OnFrame()
    {
        var layout = Get<ColumnLayout>()!;
        var spare = Object.Parent!.Rect!.Height - (Object.Rect!.Height - layout.Padding.Top + top);
        layout.Padding = layout.Padding with { Top = top + Math.Max(0, spare * ShareAbove) };
    }
}
