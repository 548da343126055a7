using System.Numerics;

namespace Engine;

public enum ScreenOrientation { Portrait, Landscape }

/// <summary>The logical screen that the game lays itself out for. A window shows it scaled. The origin is the lower left corner.</summary>
public sealed class ScreenInfo
{
    internal ScreenInfo(WorldOptions options)
    {
        Width = options.ScreenWidth;
        Height = options.ScreenHeight;
        Dpi = options.Dpi;
    }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public float Dpi { get; set; }

    /// <summary>Seen beside the screen in windows of another shape.</summary>
    public Color Surroundings { get; set; } = Color.Black;

    public Vector2 Size => new(Width, Height);

    /// <summary>Follows from the size; setting it turns the screen.</summary>
    public ScreenOrientation Orientation
    {
        get => Width > Height ? ScreenOrientation.Landscape : ScreenOrientation.Portrait;
        set
        {
            if (value != Orientation)
                Resize(Height, Width);
        }
    }

    public void Resize(int width, int height)
    {
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        World.Current.Canvases.Fit();
    }
}
