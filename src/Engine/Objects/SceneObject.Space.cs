using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Pose worldPose;

    // When it is set, it is set on everything below as well.
    private bool isStale = true;

    /// <summary>Its rectangle, if it is part of a user interface.</summary>
    public RectArea? Rect { get; private set; }

    /// <summary>Nothing below it is seen or touched outside its rectangle.</summary>
    public bool ClipsChildren { get; set; }

    public Vector3 LocalPosition
    {
        get => Rect is null ? localPosition : new Vector3(Rect.Origin + Rect.AnchoredPosition, localPosition.Z);
        set
        {
            localPosition = value;
            if (Rect is not null)
                Rect.AnchoredPosition = new Vector2(value.X, value.Y) - Rect.Origin;
            SpaceChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = Rotation.OrNone(value);
            SpaceChanged();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            SpaceChanged();
        }
    }

    public Vector3 Position
    {
        get => WorldPose.Position;
        set => LocalPosition = ParentPose.ToInner(value);
    }

    public Quaternion WorldRotation
    {
        get => WorldPose.Rotation;
        set => LocalRotation = ParentPose.Within(new Pose(default, Rotation.OrNone(value), Vector3.One)).Rotation;
    }

    public Vector3 WorldScale => WorldPose.Scale;

    public Vector3 Forward => Rotation.Turn(WorldRotation, Vector3.UnitZ);

    /// <summary>Position, rotation and scale in the world.</summary>
    public Pose WorldPose
    {
        get
        {
            if (isStale)
            {
                worldPose = DrivenPose ?? ParentPose.Of(new Pose(LocalPosition, localRotation, localScale));
                isStale = false;
            }
            return worldPose;
        }
    }

    /// <summary>Given by a canvas that fills the camera's view, whatever the local values say.</summary>
    internal Pose? DrivenPose { get; set; }

    private Pose ParentPose => Parent?.WorldPose ?? Pose.None;

    public Vector3 ToWorld(Vector3 localPoint) => WorldPose.ToOuter(localPoint);

    public Vector3 ToLocal(Vector3 worldPoint) => WorldPose.ToInner(worldPoint);

    /// <summary>Gives it a rectangle, if it has none. Widgets do so by themselves.</summary>
    public RectArea MakeRect()
    {
        if (Rect is null)
        {
            Rect = new RectArea(this) { AnchoredPosition = new Vector2(localPosition.X, localPosition.Y) };
            SpaceChanged();
        }
        return Rect;
    }

    /// <summary>Its pose, or the size of a rectangle above it, is no longer what was computed.</summary>
    internal void SpaceChanged()
    {
        if (isStale)
            return;
        isStale = true;
        foreach (var child in children)
            child.SpaceChanged();
    }

    private void SetWorldPose(Pose pose)
    {
        var local = ParentPose.Within(pose);
        LocalPosition = local.Position;
        LocalRotation = local.Rotation;
        LocalScale = local.Scale;
    }
}
