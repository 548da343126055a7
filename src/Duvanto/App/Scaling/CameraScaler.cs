using System.Numerics;

namespace Duvanto;

/// <summary>Fits what a camera shows to the screen, in one of three ways. Each is asked for from outside.</summary>
public sealed class CameraScaler : Component
{
    private static readonly Logger logger = new(typeof(CameraScaler));

    public float designedScreenWidth = 1080;
    public float designedScreenHeight = 1920;
    public float scaleX = 1;
    public float scaleY = 1;

    /// <summary>With <see cref="targetY"/> the aspect that <see cref="AdjustScreen3"/> keeps.</summary>
    public float targetX = 9;
    public float targetY = 16;

    /// <summary>The main camera's aspect follows the screen's, divided by the designed one unless it is to be clean.</summary>
    public void AdjustScreen1(bool useCleanAspectRatio) =>
        Camera.Main!.Aspect = useCleanAspectRatio
            ? (float)Screen.Width / Screen.Height
            : ScreenScale.OfAspect(designedScreenWidth, designedScreenHeight);

    public void AdjustScreen2()
    {
        ScreenScale.Update(designedScreenWidth, designedScreenHeight, ref scaleX, ref scaleY);
        Camera.Main!.Aspect = scaleX / scaleY;
    }

    /// <summary>Keeps the target aspect with bars above and below, or on both sides.</summary>
    public void AdjustScreen3()
    {
        var share = ScreenScale.OfAspect(targetX, targetY);
        var size = share < 1 ? new Vector2(1, share) : new Vector2(1 / share, 1);
        logger.Debug(share < 1 ? "Camera:Adding LetterBox" : "Camera:Adding PillarBox");
        Get<Camera>()!.Viewport = ((Vector2.One - size) / 2, size);
    }
}
