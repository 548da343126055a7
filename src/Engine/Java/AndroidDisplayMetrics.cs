namespace Engine;

/// <summary>Size and density of the screen, as a phone tells them.</summary>
internal sealed class AndroidDisplayMetrics
{
    /// <summary>Dots per inch at which a phone counts one unit as one pixel.</summary>
    private const float BaseDpi = 160;

    public float Density { get; private set; }

    public int DensityDpi { get; private set; }

    public int HeightPixels { get; private set; }

    public int WidthPixels { get; private set; }

    public float ScaledDensity { get; private set; }

    public float XDpi { get; private set; }

    public float YDpi { get; private set; }

    public void Read(ScreenInfo screen)
    {
        Density = ScaledDensity = screen.Dpi / BaseDpi;
        DensityDpi = (int)screen.Dpi;
        (WidthPixels, HeightPixels) = (screen.Width, screen.Height);
        XDpi = YDpi = screen.Dpi;
    }
}
