using System.Numerics;

namespace Engine;

/// <summary>A box that rays hit. A depth of 0 makes it a plate, which is hit as well.</summary>
public sealed class BoxCollider : Component
{
    private static readonly PerRun<List<BoxCollider>> live = new(() => []);

    /// <summary>Before the object's scale, as is <see cref="Center"/>.</summary>
    public Vector3 Size { get; set; } = Vector3.One;

    public Vector3 Center { get; set; }

    /// <summary>The nearest box that the ray meets. It hides those behind it.</summary>
    public static RayHit? Cast(Ray ray)
    {
        RayHit? nearest = null;
        foreach (var box in live.Value!)
        {
            if (box.DistanceAlong(ray) is { } distance && !(distance >= nearest?.Distance))
                nearest = new RayHit(box, distance, ray.At(distance));
        }
        return nearest;
    }

    protected internal override void OnEnabled() => live.Value!.Add(this);

    protected internal override void OnDisabled() => live.Value!.Remove(this);

    /// <summary>From the ray's origin to where it enters the box; none when it passes by or starts inside.</summary>
    private float? DistanceAlong(Ray ray)
    {
        var pose = Object.WorldPose;
        // Without the scale, so that lengths along the ray stay what they are and a scale of 0 does no harm.
        var turnBack = Quaternion.Conjugate(pose.Rotation);
        var origin = Rotation.Turn(turnBack, ray.Origin - pose.Position) - Center * pose.Scale;
        var direction = Rotation.Turn(turnBack, ray.Direction);
        var half = Vector3.Abs(Size * pose.Scale) / 2;
        if (half.X <= 0 || half.Y <= 0)
            return null;
        var (enters, leaves) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            if (direction[axis] == 0)
            {
                if (Math.Abs(origin[axis]) > half[axis])
                    return null;
                continue;
            }
            var one = (-half[axis] - origin[axis]) / direction[axis];
            var other = (half[axis] - origin[axis]) / direction[axis];
            enters = Math.Max(enters, Math.Min(one, other));
            leaves = Math.Min(leaves, Math.Max(one, other));
        }
        return enters <= leaves && enters >= 0 ? enters : null;
    }
}
