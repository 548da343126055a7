using System.Numerics;

namespace CardEngine;

/// <summary>An item that lies higher throws its shadow farther.</summary>
public partial class BaseItemScript
{
    public SpriteRenderer? shadowRenderer;
    public bool useShadow;

    /// <summary>Above its surface.</summary>
    public float currHeight;

    public Vector3 shadowLocalOffset = new(0, 0, 0.01f);

    /// <summary>For each unit of height, in its own space.</summary>
    public Vector3 shadowLocalPosMultiplier;

    /// <summary>For each unit of height, in the world.</summary>
    public Vector3 shadowGlobalPosMultiplier = new(-1, 0, 0);

    public bool updateShadowDuringAnimation;
    public bool disableShadowOnZeroHeight = true;

    public virtual Vector3 GetShadowLocalPos() =>
        Object.ToLocal(Object.Position + currHeight * shadowGlobalPosMultiplier) + shadowLocalOffset + currHeight * shadowLocalPosMultiplier;

    public virtual Vector3 GetShadowLocalScale() => Vector3.One;

    public virtual void UpdateShadow()
    {
        if (shadowRenderer.OrNone()?.Object is not { } shadow)
            return;
        var isShown = useShadow && !(disableShadowOnZeroHeight && currHeight <= 0);
        shadow.SetActive(isShown);
        if (!isShown)
            return;
        var position = Object.ToWorld(GetShadowLocalPos());
        var rotation = Object.WorldRotation;
        var parent = Object;
        if (CardGraphicsControllerScript.Instance is { } table)
        {
            parent = table.parentForShadows.OrNone() ?? parent;
            position = new Vector3(
                table.applyShadowsConstPosX ? table.shadowConstPosX : position.X,
                table.applyShadowsConstPosY ? table.shadowConstPosY : position.Y,
                table.applyShadowsConstPosZ ? table.shadowConstPosZ : position.Z);
            if (table.applyShadowsConstRotX || table.applyShadowsConstRotY || table.applyShadowsConstRotZ)
            {
                var angles = Rotation.ToEuler(rotation);
                rotation = Rotation.FromEuler(new Vector3(
                    table.applyShadowsConstRotX ? table.shadowConstRotX : angles.X,
                    table.applyShadowsConstRotY ? table.shadowConstRotY : angles.Y,
                    table.applyShadowsConstRotZ ? table.shadowConstRotZ : angles.Z));
            }
        }
        shadow.SetParent(parent);
        shadow.Position = position;
        shadow.LocalScale = CEAnimTools.DivVectors(Object.WorldScale * GetShadowLocalScale(), parent.WorldScale, true);
        shadow.WorldRotation = rotation;
    }

    internal void SetHeight(float height)
    {
        currHeight = height;
        UpdateShadow();
    }
}
