using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What a camera does to a frame: it turns planes of the world into matrices of the device.</summary>
internal readonly struct Lens
{
    /// <summary>Nothing nearer than this is seen in perspective.</summary>
    private const float Nearest = 0.05f;

    private readonly Vector3 eye;
    private readonly Vector3 right;
    private readonly Vector3 up;
    private readonly Vector3 forward;
    private readonly bool isOrthographic;
    private readonly Vector2 centre;
    private readonly Vector2 pixelsPerUnit;

    /// <param name="camera">None for one that shows the middle of the world as a main camera would.</param>
    /// <param name="frame">The whole screen, in device pixels.</param>
    public Lens(Camera? camera, SKRect frame)
    {
        var pose = camera?.Object.WorldPose ?? Pose.None;
        eye = pose.Position;
        right = Rotation.Turn(pose.Rotation, Vector3.UnitX);
        up = Rotation.Turn(pose.Rotation, Vector3.UnitY);
        forward = Rotation.Turn(pose.Rotation, Vector3.UnitZ);
        isOrthographic = camera?.Orthographic ?? true;
        var (min, size) = camera?.Viewport ?? (Vector2.Zero, Vector2.One);
        Area = new SKRect(
            frame.Left + frame.Width * min.X,
            frame.Bottom - frame.Height * (min.Y + size.Y),
            frame.Left + frame.Width * (min.X + size.X),
            frame.Bottom - frame.Height * min.Y);
        centre = new Vector2(Area.MidX, Area.MidY);
        var half = camera?.HalfExtent(1) ?? new Vector2(9.6f * frame.Width / frame.Height, 9.6f);
        pixelsPerUnit = new Vector2(Area.Width, Area.Height) / 2 / half;
    }

    /// <summary>The part of the device that it fills.</summary>
    public SKRect Area { get; }

    public float DepthOf(Vector3 point) => Vector3.Dot(point - eye, forward);

    /// <summary>
    /// The matrix that draws a plane of the world, given by the point at its (0, 0) and its two units.
    /// False when nothing of it would be seen: it has no extent, or reaches behind the eye.
    /// </summary>
    /// <param name="size">How far the plane is drawn on.</param>
    public bool TryMap(Vector3 origin, Vector3 unitX, Vector3 unitY, Vector2 size, out SKMatrix matrix)
    {
        var start = ToDevice(origin - eye, isOrthographic ? 1 : DepthOf(origin));
        var x = ToDevice(unitX, isOrthographic ? 0 : Vector3.Dot(unitX, forward));
        var y = ToDevice(unitY, isOrthographic ? 0 : Vector3.Dot(unitY, forward));
        matrix = new SKMatrix(x.X, y.X, start.X, x.Y, y.Y, start.Y, x.Z, y.Z, start.Z);
        if (isOrthographic)
            return IsSeen(x.X * y.Y - x.Y * y.X);
        var farthestX = Math.Min(0, x.Z * size.X);
        var farthestY = Math.Min(0, y.Z * size.Y);
        if (!(start.Z + farthestX + farthestY > Nearest))
            return false;
        matrix = new SKMatrix(
            x.X / start.Z, y.X / start.Z, start.X / start.Z,
            x.Y / start.Z, y.Y / start.Z, start.Y / start.Z,
            x.Z / start.Z, y.Z / start.Z, 1);
        return IsSeen(Vector3.Dot(start, Vector3.Cross(x, y)));
    }

    /// <summary>The matrix for drawing on an object's plane from a corner of its own space, y down.</summary>
    public bool TryMap(SceneObject it, Vector2 corner, Vector2 flip, Vector2 size, out SKMatrix matrix)
    {
        var pose = it.WorldPose;
        return TryMap(
            pose.ToOuter(new Vector3(corner * flip, 0)),
            Rotation.Turn(pose.Rotation, new Vector3(pose.Scale.X * flip.X, 0, 0)),
            Rotation.Turn(pose.Rotation, new Vector3(0, -pose.Scale.Y * flip.Y, 0)),
            size,
            out matrix);
    }

    private static bool IsSeen(float area) => float.IsFinite(area) && Math.Abs(area) > 1e-12f;

    private Vector3 ToDevice(Vector3 seen, float depth) => new(
        Vector3.Dot(seen, right) * pixelsPerUnit.X + centre.X * depth,
        -Vector3.Dot(seen, up) * pixelsPerUnit.Y + centre.Y * depth,
        depth);
}
