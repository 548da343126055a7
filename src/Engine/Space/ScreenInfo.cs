using System.Numerics;

namespace Engine;

public enum ScreenOrientation { Portrait, Landscape }

/// <summary>The logical screen that the game lays itself out for. A window shows it scaled. The origin is the lower left corner.</summary>
public sealed class ScreenInfo
{
    private bool turnsWithDevice;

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

    /// <summary>Whether it turns when the device is turned. Lying flat, a device keeps it as it is.</summary>
    public bool TurnsWithDevice
    {
        get => turnsWithDevice;
        set
        {
            turnsWithDevice = value;
            FollowDevice();
        }
    }

    public void Resize(int width, int height)
    {
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        World.Current.Canvases.Fit();
    }

    internal void FollowDevice()
    {
        if (!turnsWithDevice)
            return;
        Orientation = World.Current.Device.Orientation switch
        {
            DeviceOrientation.Portrait or DeviceOrientation.PortraitUpsideDown => ScreenOrientation.Portrait,
            DeviceOrientation.LandscapeLeft or DeviceOrientation.LandscapeRight => ScreenOrientation.Landscape,
            _ => Orientation,
        };
    }
}
