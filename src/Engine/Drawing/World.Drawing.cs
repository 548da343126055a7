using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class World
{
    private readonly Painter painter = new();
    private readonly ImmediateLabels labels = new();
    private readonly Afterimage afterimage = new();
    private (int Width, int Height) drawnSize;

    /// <summary>The world, or none when none runs: for workers.</summary>
    internal static World? Running => current;

    internal StampStore Stamps => painter.Stamps;

    internal SpriteBrush Brush => painter.Brush;

    /// <summary>
    /// Shows all scenes and the immediate labels at a size in device pixels. The logical screen is fitted in, with bars where its shape differs.
    /// </summary>
    public void Draw(SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        if (drawnSize != (pixelWidth, pixelHeight))
            afterimage.Drop();
        drawnSize = (pixelWidth, pixelHeight);
        Draw(canvas, pixelWidth, pixelHeight, patient: false, withOverlay: true);
        afterimage.Advance(Time.RealDelta);
    }

    /// <summary>Says how large the frames will be: then pictures can be made ahead of the first one, too.</summary>
    public void Expect(int pixelWidth, int pixelHeight) => painter.Begin(pixelWidth, pixelHeight, patient: false);

    /// <summary>To be called before much changes at once: what is seen now fades out above what comes.</summary>
    public void Dissolve()
    {
        if (drawnSize == default)
            return;
        LayOut();
        afterimage.Take(drawnSize.Width, drawnSize.Height, canvas =>
        {
            painter.Begin(drawnSize.Width, drawnSize.Height, patient: false);
            painter.PaintScenes(canvas);
        });
    }

    /// <summary>
    /// Lets a worker render what the images and sprites on and below an object will show, in all states of their buttons and clips, also
    /// while they are hidden, so that they appear without delay. Does nothing before a frame was drawn or expected.
    /// </summary>
    public void Prepare(SceneObject it)
    {
        List<(Look Look, Vector2 Size)> wanted = [];
        foreach (var image in it.GetAllBelow<Image>(inactiveToo: true))
        {
            if (image.Reach == Reach.Margins && !painter.HasMargins)
                continue;
            Want(image.Sprite, image.Rect.Size);
            foreach (var clip in image.Get<SpriteClips>()?.Clips ?? [])
                foreach (var frame in clip.Frames)
                    Want(frame, image.Rect.Size);
        }
        foreach (var button in it.GetAllBelow<Button>(inactiveToo: true))
        {
            if (button.Image is not { Rect.Size: var size })
                continue;
            Want(button.Looks.Highlighted, size);
            Want(button.Looks.Pressed, size);
            Want(button.Looks.Disabled, size);
        }
        foreach (var renderer in it.GetAllBelow<SpriteRenderer>(inactiveToo: true))
            Want(renderer.Sprite, renderer.Size * (renderer.Sprite?.PixelsPerUnit ?? 0));
        Stamps.Prepare(wanted);

        void Want(Sprite? sprite, Vector2 size)
        {
            if (sprite is not null && size is { X: > 0, Y: > 0 })
                wanted.Add((Look.Of(sprite, size), size));
        }
    }

    /// <summary>
    /// Lets workers render what a capture needs and no frame did. Whoever waits for it spares the player a game that stands still.
    /// None where no frames are drawn.
    /// </summary>
    public AsyncOperation? PrepareCapture()
    {
        if (drawnSize == default)
            return null;
        LayOut();
        painter.Begin(Screen.Width, Screen.Height, patient: true);
        using var nowhere = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        painter.PaintScenes(nowhere);
        return Stamps.RenderMissingAside();
    }

    /// <summary>A picture of all scenes at the logical size.</summary>
    public Picture Capture() => Capture(Screen.Width, Screen.Height);

    /// <summary>A picture of all scenes at any size.</summary>
    /// <param name="withOverlay">Also of what lies above the game.</param>
    public Picture Capture(int width, int height, bool withOverlay = false)
    {
        LayOut();
        return Picture.Drawn(width, height, canvas => Draw(canvas, width, height, patient: true, withOverlay));
    }

    private void Draw(SKCanvas canvas, int width, int height, bool patient, bool withOverlay)
    {
        painter.Begin(width, height, patient);
        var tries = 3;
        do
        {
            painter.PaintScenes(canvas);
            if (tries == 3 && !IsPaused)
            {
                labels.Clear();
                Hooks.RunImmediateLabels(labels);
            }
            PaintLabels(canvas);
            // A picture to keep is one of the game as it is.
            if (!patient)
                afterimage.Paint(canvas);
            if (withOverlay)
                painter.PaintOverlay(canvas);
        }
        while (painter.Stamps.RenderMissing() && --tries > 0);
    }

    private void PaintLabels(SKCanvas canvas)
    {
        if (labels.Written.Count == 0)
            return;
        canvas.Save();
        painter.UseScreen(canvas);
        labels.Paint(canvas);
        canvas.Restore();
    }
}
