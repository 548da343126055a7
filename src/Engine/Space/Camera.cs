using System.Numerics;

namespace Engine;

/// <summary>A ray from <paramref name="Origin"/> along the unit vector <paramref name="Direction"/>.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;
}

/// <summary>
/// Looks along its object's +z. Points on the screen are logical pixels from the lower left, with the distance
/// from the camera as their z; points in the viewport are shares of its rectangle.
/// </summary>
public sealed class Camera : Component
{
    private static readonly PerRun<List<Camera>> live = new(() => []);

    private float? aspect;

    /// <summary>The camera that shows the scenes: the first active one that is marked as main.</summary>
    public static Camera? Main => live.Value!.Find(camera => camera.IsMain);

    public bool IsMain { get; set; } = true;

    public bool Orthographic { get; set; } = true;

    /// <summary>Half the height of what an orthographic camera sees, in world units.</summary>
    public float HalfHeight { get; set; } = 9.6f;

    /// <summary>Degrees from bottom to top of what a perspective camera sees.</summary>
    public float FieldOfView { get; set; } = 60;

    public Color Background { get; set; } = Color.Black;

    /// <summary>The part of the screen that it fills, as shares: lower left corner and size.</summary>
    public (Vector2 Min, Vector2 Size) Viewport { get; set; } = (Vector2.Zero, Vector2.One);

    /// <summary>Width over height of what it sees; follows the screen until it is set.</summary>
    public float Aspect
    {
        get => aspect ?? PixelSize.X / PixelSize.Y;
        set => aspect = value;
    }

    public Vector2 PixelMin => Viewport.Min * World.Current.Screen.Size;

    public Vector2 PixelSize => Vector2.Max(Viewport.Size * World.Current.Screen.Size, Vector2.One);

    public Vector3 ViewportToWorld(Vector3 point)
    {
        var half = HalfExtent(point.Z);
        return View.ToOuter(new Vector3((point.X * 2 - 1) * half.X, (point.Y * 2 - 1) * half.Y, point.Z));
    }

    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = View.ToInner(point);
        var half = HalfExtent(seen.Z);
        return new Vector3(Share(seen.X, half.X), Share(seen.Y, half.Y), seen.Z);
    }

    public Vector3 ScreenToWorld(Vector3 point)
    {
        var share = (new Vector2(point.X, point.Y) - PixelMin) / PixelSize;
        return ViewportToWorld(new Vector3(share, point.Z));
    }

    public Vector3 WorldToScreen(Vector3 point)
    {
        var seen = WorldToViewport(point);
        return new Vector3(PixelMin + new Vector2(seen.X, seen.Y) * PixelSize, seen.Z);
    }

    /// <summary>The ray that leaves the camera through a point of the screen.</summary>
    public Ray RayThrough(Vector2 screenPoint)
    {
        var near = ScreenToWorld(new Vector3(screenPoint, Orthographic ? 0 : 0.01f));
        var far = ScreenToWorld(new Vector3(screenPoint, 1));
        return new Ray(near, Vector3.Normalize(far - near));
    }

    /// <summary>A world point on the screen. Without a camera its x and y are taken as they are.</summary>
    public static Vector2 ToScreen(Camera? camera, Vector3 worldPoint)
    {
        var point = camera.OrNone()?.WorldToScreen(worldPoint) ?? worldPoint;
        return new Vector2(point.X, point.Y);
    }

    /// <summary>Half of what it sees at that distance, in world units.</summary>
    public Vector2 HalfExtent(float distance)
    {
        var height = Orthographic ? HalfHeight : distance * MathF.Tan(FieldOfView * MathF.PI / 360);
        return new Vector2(height * Aspect, height);
    }

    protected internal override void OnEnabled()
    {
        live.Value!.Add(this);
        World.Current.Canvases.Fit();
    }

    protected internal override void OnDisabled()
    {
        live.Value!.Remove(this);
        World.Current.Canvases.Fit();
    }

    private Pose View => Object.WorldPose with { Scale = Vector3.One };

    private static float Share(float seen, float half) => half == 0 ? 0.5f : seen / half * 0.5f + 0.5f;
}
