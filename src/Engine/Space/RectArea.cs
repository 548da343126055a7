using System.Numerics;

namespace Engine;

/// <summary>
/// The rectangle of a part of the user interface, held by its parent's rectangle: the anchors are shares of the parent,
/// everything else is canvas units. Right whenever it is read.
/// </summary>
public sealed class RectArea
{
    private readonly SceneObject owner;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);
    private Vector2? drivenSize;

    internal RectArea(SceneObject owner) => this.owner = owner;

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the rectangle, as a share of it, that its position names and that it turns about.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>Where the pivot stands, seen from the anchors.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>How much larger it is than the space between its anchors.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>The lower left corner, seen from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner, seen from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The real size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get => drivenSize ?? (anchorMax - anchorMin) * ParentSize + sizeDelta;
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>The lower left corner in the object's own space, whose origin is the pivot.</summary>
    public Vector2 LocalMin => -pivot * Size;

    /// <summary>In the world: bottom left, top left, top right, bottom right.</summary>
    public Vector3[] WorldCorners()
    {
        var min = LocalMin;
        var max = min + Size;
        return
        [
            owner.ToWorld(new Vector3(min, 0)),
            owner.ToWorld(new Vector3(min.X, max.Y, 0)),
            owner.ToWorld(new Vector3(max, 0)),
            owner.ToWorld(new Vector3(max.X, min.Y, 0)),
        ];
    }

    public bool Contains(Vector3 worldPoint)
    {
        var scale = owner.WorldScale;
        if (scale.X == 0 || scale.Y == 0)
            return false;
        var point = owner.ToLocal(worldPoint);
        var min = LocalMin;
        var max = min + Size;
        return point.X >= min.X && point.X <= max.X && point.Y >= min.Y && point.Y <= max.Y;
    }

    /// <summary>Fills its parent up to these margins.</summary>
    public RectArea Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SetOffsets(new Vector2(left, bottom), new Vector2(-right, -top));
        return this;
    }

    /// <summary>Stands with its pivot at a point of its parent, given as a share of it, moved by an offset.</summary>
    public RectArea Place(Vector2 anchor, Vector2 offset, Vector2 size)
    {
        AnchorMin = AnchorMax = anchor;
        AnchoredPosition = offset;
        SizeDelta = size;
        return this;
    }

    /// <summary>Where the anchors hold the pivot, in the parent's space.</summary>
    internal Vector2 Origin
    {
        get
        {
            if (owner.Parent?.Rect is not { } parent)
                return Vector2.Zero;
            return (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) * parent.Size;
        }
    }

    private Vector2 ParentSize => owner.Parent?.Rect?.Size ?? Vector2.Zero;

    internal void Drive(Vector2? size)
    {
        if (drivenSize == size)
            return;
        drivenSize = size;
        owner.SpaceChanged();
    }

    internal void CopyFrom(RectArea other)
    {
        (anchorMin, anchorMax, pivot) = (other.anchorMin, other.anchorMax, other.pivot);
        (anchoredPosition, sizeDelta) = (other.anchoredPosition, other.sizeDelta);
        owner.SpaceChanged();
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        owner.SpaceChanged();
    }
}
