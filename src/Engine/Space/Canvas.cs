using System.Numerics;

namespace Engine;

/// <summary>
/// A plane before the camera that widgets stand on. It fills the camera's view and measures 1080×1920 units or more:
/// the shorter side, compared with that, decides.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Reference = new(1080, 1920);

    private Camera? camera;

    /// <summary>Distance from the camera, in world units.</summary>
    public float PlaneDistance { get; set; } = 10;

    /// <summary>Its place among the sprites. Without one it lies above them all, or, inside another canvas, in tree order.</summary>
    public int? SortingLayer { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>Whether its widgets get the pointer.</summary>
    public bool AcceptsInput { get; set; } = true;

    /// <summary>The camera that it stands before. Unless set it is that of the canvas around it, or else the main one; above the scenes, none.</summary>
    public Camera? Camera
    {
        get => camera.OrNone() ?? Outer?.Camera ?? (World.Current.Overlay.Holds(this) ? null : Camera.Main);
        set => camera = value;
    }

    /// <summary>Logical pixels for each unit.</summary>
    public float ScaleFactor
    {
        get
        {
            var pixels = Camera?.PixelSize ?? World.Current.Screen.Size;
            return Math.Min(pixels.X / Reference.X, pixels.Y / Reference.Y);
        }
    }

    /// <summary>Stands in no other canvas.</summary>
    public bool IsOutermost => Outer is null;

    /// <summary>Drawn where it stands in the tree around it. Switched off, it hides all below it.</summary>
    internal bool IsPartOfTree => IsLive && SortingLayer is null;

    /// <summary>How far it lies from the camera, also inside another canvas.</summary>
    internal float Distance => Outer?.Distance ?? PlaneDistance;

    private Canvas? Outer => Object?.Parent?.GetAbove<Canvas>();

    /// <summary>Puts the canvas before its camera. Done in every frame before drawing, and at once when the screen, the cameras or the tree change.</summary>
    public void Fit()
    {
        if (!IsOutermost)
        {
            Drive(null, null);
            return;
        }
        var view = Camera;
        var pixels = view?.PixelSize ?? World.Current.Screen.Size;
        // Multiplied out, so that the side that decides measures exactly what the reference says.
        var size = pixels.X * Reference.Y <= pixels.Y * Reference.X
            ? Reference with { Y = pixels.Y * Reference.X / pixels.X }
            : Reference with { X = pixels.X * Reference.Y / pixels.Y };
        var half = view?.HalfExtent(PlaneDistance) ?? new Vector2(9.6f * pixels.X / pixels.Y, 9.6f);
        var pose = view is null ? Pose.None : view.Object.WorldPose;
        var unit = new Vector3(half.X * 2 / size.X, half.Y * 2 / size.Y, half.Y * 2 / size.Y);
        var centre = pose.Position + Rotation.Turn(pose.Rotation, new Vector3(0, 0, view is null ? 0 : PlaneDistance));
        Drive(new Pose(centre, pose.Rotation, unit), size);
    }

    /// <summary>The point of the canvas that is seen at a point of the screen.</summary>
    public Vector3 ToWorld(Vector2 screenPoint) => Camera is { } camera
        ? camera.ScreenToWorld(new Vector3(screenPoint, Distance))
        : Object.ToWorld(new Vector3(screenPoint / ScaleFactor - Object.Rect!.Size / 2, 0));

    internal override void Attached()
    {
        Object.MakeRect();
        World.Current.Canvases.Watch(this);
    }

    protected internal override void OnEnabled()
    {
        World.Current.Canvases.Add(this);
        Fit();
    }

    protected internal override void OnDisabled() => World.Current.Canvases.Remove(this);

    private void Drive(Pose? pose, Vector2? size)
    {
        if (Object.DrivenPose != pose)
        {
            Object.DrivenPose = pose;
            Object.SpaceChanged();
        }
        Object.Rect!.Drive(size);
    }
}
