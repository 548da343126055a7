using System.Numerics;

namespace Engine;

/// <summary>Where something is, how it is turned and how large. Scales multiply component by component; nothing shears.</summary>
public readonly record struct Pose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static readonly Pose None = new(Vector3.Zero, Quaternion.Identity, Vector3.One);

    /// <summary>A pose given in this one's space, in the space around it.</summary>
    public Pose Of(Pose inner) => new(ToOuter(inner.Position), Combine(Rotation, inner.Rotation), Scale * inner.Scale);

    /// <summary>A pose of the space around this one, in this one's space.</summary>
    public Pose Within(Pose outer) => new(
        ToInner(outer.Position),
        Combine(Quaternion.Conjugate(Rotation), outer.Rotation),
        Divide(outer.Scale, Scale));

    public Vector3 ToOuter(Vector3 point) => Position + Engine.Rotation.Turn(Rotation, Scale * point);

    public Vector3 ToInner(Vector3 point) => Divide(Engine.Rotation.Turn(Quaternion.Conjugate(Rotation), point - Position), Scale);

    private static Quaternion Combine(Quaternion outer, Quaternion inner) =>
        outer.IsIdentity ? inner : inner.IsIdentity ? outer : Quaternion.Normalize(outer * inner);

    /// <summary>
    /// What has no extent can't be measured, so a scale of 0 counts as 1: what is put on a card in mid-turn is right when it has turned.
    /// </summary>
    private static Vector3 Divide(Vector3 value, Vector3 by) => new(
        by.X == 0 ? value.X : value.X / by.X,
        by.Y == 0 ? value.Y : value.Y / by.Y,
        by.Z == 0 ? value.Z : value.Z / by.Z);
}
