using System.Numerics;

namespace CardEngine;

/// <summary>Where the meld can be touched: its area grows with its cards.</summary>
public partial class MeldControllerScript
{
    public bool updateCollider;

    /// <summary>Only a meld with cards can be touched.</summary>
    public bool modifyColliderEnabled = true;

    // What of the area is fitted to the cards, and what is added.
    public bool modifyColliderWidth;
    public bool modifyColliderHeight;
    public bool modifyColliderPos;
    public float colliderHorExtraSize;
    public float colliderVerExtraSize;
    public Vector3 colliderExtraPos;
    public float colliderZPos;

    // The same for the middle of it.
    public bool updateTouchCenterArea;
    public bool updateTouchCenterSize;
    public bool updateTouchCenterOffset;
    public bool applyTouchCenterTotalSize = true;
    public bool applyTouchCenterTotalPos = true;
    public Vector3 touchCenterAreaExtraSize;
    public Vector3 touchCenterAreaExtraPos;
    public Vector3 touchCenterAreaExtraSizePerCard;
    public Vector3 touchCenterAreaExtraPosPerCard;

    public override void UpdateTouchCollider()
    {
        if (whenEmptyGoInvisible)
            SetTouchColliderActive(HasCards());
    }

    public void UpdateBoxCollider()
    {
        if (!updateCollider || Collider is not { } box)
            return;
        if (modifyColliderEnabled)
            box.Enabled = HasCards();
        if (IsEmpty())
            return;
        var (min, max) = GetSpan();
        box.Size = new Vector3(
            modifyColliderWidth ? max.X - min.X + colliderHorExtraSize : box.Size.X,
            modifyColliderHeight ? max.Y - min.Y + colliderVerExtraSize : box.Size.Y,
            box.Size.Z);
        box.Center = ((min + max) / 2) with { Z = colliderZPos } + (modifyColliderPos ? colliderExtraPos : Vector3.Zero);
    }

    public void UpdateTouchCenterArea()
    {
        if (!updateTouchCenterArea)
            return;
        var (offset, size) = (Vector3.Zero, GetBaseSize());
        if (HasCards())
        {
            var (min, max) = GetSpan();
            offset = (applyTouchCenterTotalPos ? (min + max) / 2 : Vector3.Zero)
                + touchCenterAreaExtraPos + touchCenterAreaExtraPosPerCard * myCards.Count;
            size = (applyTouchCenterTotalSize ? max - min : Vector3.Zero)
                + touchCenterAreaExtraSize + touchCenterAreaExtraSizePerCard * myCards.Count;
        }
        if (updateTouchCenterOffset)
            touchCenterOffset = offset;
        if (updateTouchCenterSize)
            (touchCenterWidth, touchCenterHeight) = (size.X, size.Y);
    }

    public static void ApplyMinValues(ref Vector3 values, Vector3 others) => values = Vector3.Min(values, others);

    public static void ApplyMaxValues(ref Vector3 values, Vector3 others) => values = Vector3.Max(values, others);

    /// <summary>From its first to its last card, and the place where it stands.</summary>
    private (Vector3 Min, Vector3 Max) GetSpan()
    {
        var (min, max) = (Vector3.Zero, Vector3.Zero);
        foreach (var place in (ReadOnlySpan<int>)[0, myCards.Count - 1])
        {
            var position = CalcCardLocalPos(place, true);
            ApplyMinValues(ref min, position);
            ApplyMaxValues(ref max, position);
        }
        return (min, max);
    }
}
