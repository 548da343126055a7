using SkiaSharp;

namespace Engine;

public sealed partial class World
{
    private readonly Painter painter = new();
    private readonly ImmediateLabels labels = new();

    /// <summary>The world, or none when none runs: for workers.</summary>
    internal static World? Running => current;

    internal StampStore Stamps => painter.Stamps;

    internal SpriteBrush Brush => painter.Brush;

    /// <summary>
    /// Shows all scenes and the immediate labels at a size in device pixels. The logical screen is fitted in, with bars where its shape differs.
    /// </summary>
    public void Draw(SKCanvas canvas, int pixelWidth, int pixelHeight) => Draw(canvas, pixelWidth, pixelHeight, patient: false);

    /// <summary>
    /// Lets a worker render what the images on and below an object will show, also while it is hidden, so that it appears without delay.
    /// Does nothing before the first frame was drawn.
    /// </summary>
    public void Prepare(SceneObject it) => Stamps.Prepare(
        from image in it.GetAllBelow<Image>(inactiveToo: true)
        where image.Sprite is not null && image.Rect.Size is { X: > 0, Y: > 0 }
        select (Look.Of(image.Sprite!, image.Rect.Size), image.Rect.Size));

    /// <summary>A picture of all scenes at the logical size.</summary>
    public Picture Capture() => Capture(Screen.Width, Screen.Height);

    /// <summary>A picture of all scenes at any size.</summary>
    public Picture Capture(int width, int height)
    {
        LayOut();
        return Picture.Drawn(width, height, canvas => Draw(canvas, width, height, patient: true));
    }

    private void Draw(SKCanvas canvas, int width, int height, bool patient)
    {
        painter.Paint(canvas, width, height, patient);
        labels.Clear();
        Hooks.RunImmediateLabels(labels);
        if (labels.Written.Count == 0)
            return;
        canvas.Save();
        painter.UseScreen(canvas);
        labels.Paint(canvas);
        canvas.Restore();
    }
}
