using System.Numerics;

namespace Duvanto;

/// <summary>The shape of the screen, and the place of the advertising banner in scene units.</summary>
public sealed partial class PrefsManager
{
    /// <summary>Long to short side from which a screen counts as tall.</summary>
    public const float IPHONE_X_RATIO_HW = 2.163f;

    /// <summary>Share of the screen's height that lies below a tall screen's notch.</summary>
    public const float phoneXBotFreePart = 0.96f;

    // The banner as the advertising tells it, in pixels, and converted for the layout, in scene units.
    public Vector2 bannerInGameSize { get; set; }
    public Vector2 bannerPixelSize { get; set; }
    public Vector2 bannerInGamePos { get; set; }
    public Vector2 bannerPixelPos { get; set; }
    public Vector2 bannerPixelHorizPos { get; set; }
    public Vector2 bannerPixelSideExtra { get; set; }
    public Vector2 bannerPixelHorizSideExtra { get; set; }

    /// <summary>What the advertising divides banner positions by.</summary>
    public float phoneScreenMultiplier { get; set; }

    /// <summary>Whether the conversion keeps the scene's width or its height.</summary>
    public bool isWidthKept = true;

    public Vector2 CalcBannerOffset(Vector2 offset) => offset + new Vector2(
        MathF.Round(Screen.Width * 0.05f),
        MathF.Round(Screen.Height * phoneXBotFreePart));

    public Vector2 CalcExtraBannerOffsetSize() => new(MathF.Round(Screen.Width * 0.5f), 0);

    public bool IsIphoneXRes() => ScreenRatio() >= IPHONE_X_RATIO_HW;

    public bool IsGivenRatio(float givenRatio, float acceptableOffset) => MathF.Abs(ScreenRatio() - givenRatio) < acceptableOffset;

    /// <summary>The canvas of the active scene, found by the object that switches the scene on.</summary>
    public Canvas? GetCurrCanvas()
    {
        var roots = Scenes.Active.Roots;
        var holder = roots.FirstOrDefault(root => IsOrHolds(root, SceneActivator.ObjectName))
            ?? roots.FirstOrDefault(root => IsOrHolds(root, "QlSceneLoader") || IsOrHolds(root, ZelSceneLoader.ObjectName));
        return holder?.GetBelow<Canvas>();
    }

    public void InitBannerSize(Vector2 pixelSize) => InitBannerSize(pixelSize, default, default, default, default);

    public void InitBannerSize(
        Vector2 pixelSize, Vector2 offsetPos, Vector2 offsetHorPos, Vector2 offsetSideExtra, Vector2 offsetHorSideExtra)
    {
        Log.Write($"InitBannerSize: size {pixelSize}, offset {offsetPos}, {offsetHorPos}, extra {offsetSideExtra}, {offsetHorSideExtra}");
        bannerInGameSize = bannerPixelSize = pixelSize;
        bannerInGamePos = bannerPixelPos = offsetPos;
        bannerPixelHorizPos = offsetHorPos;
        bannerPixelSideExtra = offsetSideExtra;
        bannerPixelHorizSideExtra = offsetHorSideExtra;
        if (GetCurrCanvas() is null)
        {
            Log.Write("InitBannerSize: could not find Canvas component in root object.");
            return;
        }
        if (Camera.Main is not { } camera)
        {
            Log.Write("InitBannerSize: there is no camera.");
            return;
        }
        var scene = new Vector2(2 * camera.HalfHeight * camera.Aspect, 2 * camera.HalfHeight);
        var ratio = (float)Screen.Height / Screen.Width;
        if (isWidthKept)
            scene.Y = MathF.Floor(ratio * scene.X);
        else
            scene.X = MathF.Floor(scene.Y / ratio);
        bannerInGameSize = pixelSize / Screen.Size * scene;
        bannerInGamePos = offsetPos / Screen.Size * scene;
        Log.Write($"InitBannerSize: scene {scene}, screen {Screen.Size}, banner {bannerInGameSize} at {bannerInGamePos}");
    }

    private static bool IsOrHolds(SceneObject root, string name) => root.Name == name || root.Child(name) is not null;

    /// <summary>Long to short side, of the simulated screen while there is one.</summary>
    private float ScreenRatio()
    {
        var size = ScreenshotScript.Instance is { currentScreenSize: >= 0 } tool ? tool.screenSizes[tool.currentScreenSize] : Screen.Size;
        var ratio = MathF.Max(size.Y / size.X, size.X / size.Y);
        if (isEnabledDebugLog)
            Log.Write($"Found screen res: {ratio}");
        return ratio;
    }
}
