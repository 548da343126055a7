using System.Numerics;

namespace Engine;

/// <summary>A round area that can be found by a point of the world, whatever its depth. Independent of the input that widgets get.</summary>
public sealed class CircleCollider : Component
{
    private static readonly PerRun<List<CircleCollider>> live = new(() => []);

    /// <summary>Before the object's scale.</summary>
    public float Radius { get; set; } = 0.5f;

    public Vector2 Center { get; set; }

    /// <summary>A place to touch: it is found before anything that lies on it.</summary>
    public bool IsTouchSpot { get; set; }

    /// <summary>The one at a point: a touch spot, or else the nearest.</summary>
    public static CircleCollider? At(Vector2 point)
    {
        CircleCollider? best = null;
        foreach (var collider in live.Value!)
        {
            if (collider.Contains(point) && (best is null || collider.ComesBefore(best)))
                best = collider;
        }
        return best;
    }

    /// <summary>All at a point, in the order in which <see cref="At"/> would choose them.</summary>
    public static List<CircleCollider> AllAt(Vector2 point)
    {
        List<CircleCollider> found = [];
        foreach (var collider in live.Value!)
        {
            if (!collider.Contains(point))
                continue;
            var place = found.FindIndex(collider.ComesBefore);
            found.Insert(place < 0 ? found.Count : place, collider);
        }
        return found;
    }

    public bool Contains(Vector2 point)
    {
        var pose = Object.WorldPose;
        var center = pose.ToOuter(new Vector3(Center, 0));
        var radius = Radius * Math.Max(Math.Abs(pose.Scale.X), Math.Abs(pose.Scale.Y));
        return radius > 0 && Vector2.DistanceSquared(point, new Vector2(center.X, center.Y)) <= radius * radius;
    }

    protected internal override void OnEnabled() => live.Value!.Add(this);

    protected internal override void OnDisabled() => live.Value!.Remove(this);

    private bool ComesBefore(CircleCollider other) =>
        IsTouchSpot != other.IsTouchSpot ? IsTouchSpot : Object.Position.Z < other.Object.Position.Z;
}
