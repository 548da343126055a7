using System.Numerics;

namespace Duvanto;

/// <summary>Keeps a rectangle's shape while it follows the height or the width of another one.</summary>
public sealed class KeepRatioScript : Component
{
    /// <summary>The shape to keep; the rectangle's own unless set.</summary>
    public Vector2 baseSize;

    /// <summary>The object whose rectangle is sized; its own unless set.</summary>
    public SceneObject? myRTransform;

    /// <summary>The object whose rectangle is followed; the nearest canvas unless set.</summary>
    public SceneObject? topTransform;

    /// <summary>Follows the height and sets the width; otherwise the other way round.</summary>
    public bool setWidth = true;

    protected override void OnCreated()
    {
        myRTransform = myRTransform.OrNone() ?? Object;
        topTransform = topTransform.OrNone() ?? Object.GetAbove<Canvas>()?.Object;
        if (baseSize.LengthSquared() < 1e-10f && myRTransform.Rect is { } own)
            baseSize = own.Size;
    }

    protected override void OnEnabled() => UpdateSize();

    protected override void OnStart() => UpdateSize();

    public void UpdateSize()
    {
        if (myRTransform.OrNone()?.Rect is not { } own || topTransform.OrNone()?.Rect is not { } top)
            return;
        var ratio = baseSize.Y / baseSize.X;
        own.Size = setWidth ? new Vector2(top.Height / ratio, top.Height) : new Vector2(top.Width, ratio * top.Width);
    }
}
