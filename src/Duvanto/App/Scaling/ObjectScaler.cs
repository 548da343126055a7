using System.Numerics;

namespace Duvanto;

/// <summary>Scales its object once for the shape of the screen.</summary>
public sealed class ObjectScaler : Component
{
    private static readonly Logger logger = new(typeof(ObjectScaler));

    public float designedScreenWidth = 768;
    public float designedScreenHeight = 1024;
    public float scaleX = 1;
    public float scaleY = 1;

    protected override void OnCreated() => AdjustRatio1();

    /// <summary>By the screen's aspect over the designed one, both ways alike.</summary>
    public void AdjustRatio1()
    {
        var scale = ScreenScale.OfAspect(designedScreenWidth, designedScreenHeight);
        ScaleUnscaled(scale, scale);
    }

    /// <summary>By each side on its own.</summary>
    public void AdjustRatio2()
    {
        foreach (var number in ScreenScale.Update(designedScreenWidth, designedScreenHeight, ref scaleX, ref scaleY))
            logger.Debug("AdjustRatio2: {0}", number);
        logger.Debug("ScreenWidth:{0} ScreenHeight:{1}", Screen.Width, Screen.Height);
        logger.Debug("DesignWidth:{0} DesignHeight:{1}", designedScreenWidth, designedScreenHeight);
        logger.Debug("ScaleX:{0} ScaleY:{1}", scaleX, scaleY);
        ScaleUnscaled(scaleX, scaleY);
    }

    private void ScaleUnscaled(float x, float y)
    {
        if (Object.LocalScale is { X: 1, Y: 1 } scale)
            Object.LocalScale = new Vector3(x, y, scale.Z);
    }
}
