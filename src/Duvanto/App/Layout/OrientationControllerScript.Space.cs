/*
 * Turns the positions of a description, given as shares of the view or of a 3D area, into world
 * points. Update3DAreaParams measures the canvas and stretches the 3D area with it;
 * GetWorldPosForObj then goes either through that area or through the camera and a canvas. The
 * measuring has to come first, as Pass does it, or points in the area are reckoned with an
 * outdated size.
 */
using System.Numerics;

namespace Duvanto;

/// <summary>From a description's coordinates to the world.</summary>
public partial class OrientationControllerScript
{
    /// <summary>Its depth is that of the places, unless an object goes below another canvas.</summary>
    public SceneObject? mainCanvasTransform;

    /// <summary>Places are meant in the 3D area unless they say otherwise.</summary>
    public bool default3DValue;

    /// <summary>
    /// The world point that (0.5, 0.5, 0.5) stands for.
    /// </summary>
    public Vector3 areaCenter3D;

    /// <summary>From its centre to its sides, on a screen of the reference size.</summary>
    public Vector3 areaSize3D = Vector3.One;

    /// <summary>
    /// By default the area's X grows with the canvas width and its Z with the height, while Y
    /// stays.
    /// </summary>
    public ThreeSizeChangeTypes areaSizeChangeTypes3D = new(SizeChangeType.HORIZONTAL, SizeChangeType.OFF, SizeChangeType.VERTICAL);

    private Canvas? currCanvasScaler;

    /// <summary>With which side of the canvas a size grows.</summary>
    public enum SizeChangeType { HORIZONTAL = 0, VERTICAL = 1, OFF = 2 }

    public struct ThreeSizeChangeTypes(SizeChangeType x, SizeChangeType y, SizeChangeType z)
    {
        public SizeChangeType x = x;
        public SizeChangeType y = y;
        public SizeChangeType z = z;

        public ThreeSizeChangeTypes(SizeChangeType all) : this(all, all, all) { }
    }

    public Vector2 refCanvasSize { get; private set; }

    public Vector2 currCanvasRectSize { get; private set; }

    public Vector2 currCanvasWorldSize { get; private set; }

    /// <summary>
    /// Half the extent of the area on the present screen; one in each direction until the first
    /// update.
    /// </summary>
    public Vector3 areaCurrSize3D { get; private set; } = Vector3.One;

    public static Vector3 Vec3Mult(Vector3 one, Vector3 other) => one * other;

    public static Vector3 Vec3Div(Vector3 value, Vector3 by) => value / by;

    public static Vector2 Vec2Mult(Vector2 one, Vector2 other) => one * other;

    public static Vector2 Vec2Div(Vector2 value, Vector2 by) => value / by;

    /// <summary>
    /// With multipliers of (1.5, 1), a value of 4 becomes 6 for HORIZONTAL and stays 4 for
    /// VERTICAL.
    /// </summary>
    public static float ApplySizeType(float value, SizeChangeType changeType, Vector2 sizeMultipliers) => changeType switch
    {
        SizeChangeType.HORIZONTAL => value * sizeMultipliers.X,
        SizeChangeType.VERTICAL => value * sizeMultipliers.Y,
        _ => value,
    };

    /// <summary>
    /// The depth is always zPos; without a camera X and Y are 0.
    /// </summary>
    public static Vector3 ViewportCoordsToWorld(Vector2 viewCoord, float zPos) =>
        (Camera.Main?.ViewportToWorld(new Vector3(viewCoord, 0)) ?? Vector3.Zero) with { Z = zPos };

    public void Update3DAreaParams()
    {
        // Without a canvas rectangle the sizes measured last stay in force.
        if (mainCanvasTransform.OrNone() is not { Rect: { } area } canvas)
            return;
        currCanvasScaler = currCanvasScaler.OrNone() ?? canvas.Get<Canvas>();
        // Starts from the reference size again, so growth never piles up over repeated calls.
        areaCurrSize3D = areaSize3D;
        if (currCanvasScaler.Exists())
        {
            refCanvasSize = Canvas.Reference;
            // A canvas 1200 wide against a reference of 800 grows by 1.5.
            var growth = area.Size / refCanvasSize;
            areaCurrSize3D = new Vector3(
                ApplySizeType(areaSize3D.X, areaSizeChangeTypes3D.x, growth),
                ApplySizeType(areaSize3D.Y, areaSizeChangeTypes3D.y, growth),
                ApplySizeType(areaSize3D.Z, areaSizeChangeTypes3D.z, growth));
        }
        currCanvasRectSize = area.Size;
        currCanvasWorldSize = area.Size * new Vector2(canvas.WorldScale.X, canvas.WorldScale.Y);
    }

    /// <param name="dataObj">Keeps its distance from the camera.</param>
    /// <param name="targetObj">Its parent to be.</param>
    public Vector3 GetWorldPosForObj(ObjData data, SceneObject dataObj, Camera? mainCamera, SceneObject? targetObj)
    {
        // Needs neither camera nor canvas: with an area size of (6, 1, 3), the point (0.5, 0.5, 1)
        // lies 3 along Z from the centre.
        if (data.in3D)
            return ViewPortTo3DAreaPoint(data.position);
        // Without a camera the object stays where it is.
        if ((mainCamera.OrNone() ?? Camera.Main) is not { } camera)
            return dataObj.Position;
        // The canvas above the new parent counts only while it is active; otherwise the main one
        // gives the depth.
        var canvas = targetObj?.GetAbove<Canvas>() is { Object.Active: true } near ? near : mainCanvasTransform.OrNone()?.GetAbove<Canvas>();
        if (canvas is { Object.Active: false })
            Log.Error($"OrientationControllerScript.GetWorldPosForObj: {canvas} of {dataObj.Name} is not active!");
        // X and Y are taken at the canvas's distance, then the object's own depth is put in. Both
        // happen in the camera's coordinates, so depth is measured along its view even when it is
        // turned. The Z of the description plays no part here.
        var point = camera.Object.ToLocal(camera.ViewportToWorld(data.position with { Z = canvas?.PlaneDistance ?? 0 }));
        return camera.Object.ToWorld(point with { Z = camera.Object.ToLocal(dataObj.Position).Z });
    }

    /// <summary>From (0, 0, 0) to (1, 1, 1) across the 3D area.</summary>
    public Vector3 ViewPortTo3DAreaPoint(Vector3 point) => (2 * point - Vector3.One) * areaCurrSize3D + areaCenter3D;
}
