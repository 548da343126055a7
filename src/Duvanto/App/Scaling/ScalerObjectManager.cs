using System.Numerics;

namespace Duvanto;

/// <summary>How the screen's shape differs from the one the game was designed for. Scales objects of the game screen by it.</summary>
public sealed class ScalerObjectManager : Component
{
    /// <summary>Height over width from which this manager counts a screen as tall. Layouts and settings have limits of their own.</summary>
    public const float IPHONE_X_RATIO_HW = 2.0f;

    private static readonly SingleInstance<ScalerObjectManager> registered = new();
    private static readonly Logger logger = new(typeof(ScalerObjectManager));

    public static ScalerObjectManager? instance => registered.Value;

    public float designedScreenWidth = 1080;
    public float designedScreenHeight = 1920;

    // The screen when the manager was created.
    public float screeenWidth;
    public float screeenHeight;
    public float aspectRatioWH;
    public float aspectRatioHW;

    public float targetAspectRatio = 1;

    /// <summary>The screen's aspect by the designed one.</summary>
    public float scaleAspectRatioChange = 1;

    protected override void OnCreated()
    {
        if (registered.Take(this))
            Init();
    }

    public void Init()
    {
        (screeenWidth, screeenHeight) = (Screen.Width, Screen.Height);
        aspectRatioWH = screeenWidth / screeenHeight;
        aspectRatioHW = screeenHeight / screeenWidth;
        logger.Debug(
            "ScreenSizes: width:{0}, height:{1}, ratio w/h: {2}, ratio h/w: {3}",
            screeenWidth, screeenHeight, aspectRatioWH, aspectRatioHW);
        SetFixedTargetAspectRatio();
        SetScaleAspectRatio();
    }

    public void SetFixedTargetAspectRatio() => targetAspectRatio = designedScreenWidth / designedScreenHeight;

    public void SetScaleAspectRatio() =>
        scaleAspectRatioChange = ScreenScale.OfAspect(designedScreenWidth, designedScreenHeight);

    public bool IsIphoneXRes() => aspectRatioHW >= IPHONE_X_RATIO_HW;

    /// <summary>Leaves alone what is scaled already.</summary>
    public void AdjustScaleAspectRatio(SceneObject it)
    {
        SetScaleAspectRatio();
        if (it.LocalScale is { X: 1, Y: 1 } scale)
            it.LocalScale = new Vector3(scaleAspectRatioChange, scaleAspectRatioChange, scale.Z);
        logger.Debug("AdjustScaleAspectRatio: {0}", scaleAspectRatioChange);
    }

    public void AdjustScaleAspectRatioWithCustomScale(SceneObject it, float scaleAspectRatio)
    {
        it.LocalScale *= new Vector3(scaleAspectRatio, scaleAspectRatio, 1);
        logger.Debug("AdjustScaleAspectRatioWithCustomScale: {0}", scaleAspectRatio);
    }

    /// <summary>The corners bottom left, top left, top right, bottom right; their world position is taken as it is.</summary>
    public List<Vector2> GetScreenCoordinateOfUIRect(RectArea rect) =>
        [.. rect.WorldCorners().Select(corner => Camera.ToScreen(null, corner))];
}
