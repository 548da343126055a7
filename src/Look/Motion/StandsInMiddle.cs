namespace Look;

/// <summary>Lets a column stand a little above the middle of its scroll view when the view's content is shorter than the view.</summary>
public sealed class StandsInMiddle : Component
{
    private const float ShareAbove = 0.42f;

    private float top;

    protected override void OnCreated() => top = Get<ColumnLayout>()!.Padding.Top;

    /// <summary>Before it is first seen.</summary>
    protected override void OnStart()
    {
        World.Current.LayOut();
        OnFrame();
    }

    protected override void OnFrame()
    {
        var layout = Get<ColumnLayout>()!;
        var view = Object.GetAbove<ScrollView>()!;
        var spare = view.Object.Rect!.Height - (view.Content!.Rect!.Height - layout.Padding.Top + top);
        layout.Padding = layout.Padding with { Top = top + Math.Max(0, spare * ShareAbove) };
    }
}
