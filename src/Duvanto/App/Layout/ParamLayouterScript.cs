/*
 * Keeps one list of layout entries for portrait and one for landscape and writes a mixture of them
 * to the objects they name. A new "Orientation" value enters through SetParam, is stored, and goes
 * to ApplyTwoLayoutDataLists, which pairs the entries by index and merges each pair. Every entry
 * finally passes through ApplyLayoutData, which writes the flagged values to a plain object, a
 * rectangle or both. Because pairing goes by index, the order of entries in the two lists has to
 * match.
 */
using System.Numerics;

namespace Corvane.GUI;

/// <summary>Arranges its objects for portrait or landscape screens, or for anything between: the parameter "Orientation" tells.</summary>
public sealed partial class ParamLayouterScript : BaseItemScript
{
    private const string Key = "Orientation";

    /// <summary>0 is portrait, 1 landscape.</summary>
    public float currOrientationValue;

    /// <summary>Whether there is anything between the two.</summary>
    public bool animatedTransition;

    public List<LayoutData> portraitValues = [];
    public List<LayoutData> landscapeValues = [];

    public override void SetParam(string? key, float value)
    {
        if (key != Key)
            return;
        // Without a transition the value snaps to an end: 0.49 becomes 0 and 0.5 becomes 1. With
        // one it is stored as it comes, even outside 0 to 1, since the lists treat anything beyond
        // an end as that end.
        currOrientationValue = animatedTransition ? value : value >= 0.5f ? 1 : 0;
        ApplyTwoLayoutDataLists(portraitValues, landscapeValues, currOrientationValue);
    }

    /// <summary>
    /// Gives the stored value, which after snapping can differ from the one last passed to
    /// SetParam.
    /// </summary>
    public override Dictionary<string, float> GetParamsDictionary() => new() { [Key] = currOrientationValue };

    public void ApplyLayoutDataList(List<LayoutData>? list)
    {
        foreach (var data in list ?? [])
            ApplyLayoutData(data);
    }

    /// <summary>Merges what stands at the same place of both lists. The rest of the longer one counts while it is the nearer one.</summary>
    public void ApplyTwoLayoutDataLists(List<LayoutData>? list1, List<LayoutData>? list2, float progress)
    {
        // At an end only that end's list is applied, in full and unmerged. A missing list counts
        // as empty.
        if (progress <= 0 || progress >= 1)
        {
            ApplyLayoutDataList(progress <= 0 ? list1 : list2);
            return;
        }
        var (one, other) = (list1 ?? [], list2 ?? []);
        foreach (var (data1, data2) in one.Zip(other))
            ApplyLayoutData(MergeTwoLayoutDatas(data1, data2, progress));
        // Zip stops at the shorter list. With 3 and 5 entries, progress 0.7 applies the last two
        // of the second list as they are, while at 0.3 Skip(5) leaves nothing of the first, and
        // those two are not applied.
        ApplyLayoutDataList([.. progress <= 0.5f ? one.Skip(other.Count) : other.Skip(one.Count)]);
    }

    /// <summary>
    /// The object and the rectangle are handled independently, so an entry naming both writes
    /// position and scale to both. Mismatched flags are logged, and the remaining values are still
    /// applied.
    /// </summary>
    public void ApplyLayoutData(LayoutData data)
    {
        var it = data.myObj.OrNone();
        var area = data.myRTransform.OrNone();
        if (it is null && area is null)
        {
            Log.Error("ParamLayouterScript.ApplyLayoutData called, but data's obj reference is null!");
            return;
        }
        if (it is not null)
        {
            if (data.AppliesPosition)
                it.LocalPosition = data.Position(it.LocalPosition);
            if (data.AppliesScale)
                it.LocalScale = data.Scale(it.LocalScale);
            // The present rotation is turned into angles first, so that unflagged axes can be
            // kept, and then back.
            if (data.AppliesRotation)
                it.LocalRotation = Rotation.FromEuler(data.Angles(Rotation.ToEuler(it.LocalRotation)));
        }
        else if (data.AppliesRotation)
        {
            Log.Error("ParamLayouterScript.ApplyLayoutData called with data, that applies rotation, but has no object reference!");
        }
        if (area?.Rect is { } rect)
        {
            if (data.AppliesPosition)
            {
                // The anchored position has only x and y. The 0 merely fills the vector, and
                // newZPos has no effect on a rectangle.
                var place = data.Position(new Vector3(rect.AnchoredPosition, 0));
                rect.AnchoredPosition = new Vector2(place.X, place.Y);
            }
            // A rectangle keeps its z scale even when applyZScale is set.
            if (data.AppliesScale)
                area.LocalScale = data.Scale(area.LocalScale) with { Z = area.LocalScale.Z };
        }
        if (data.applyTop || data.applyBot)
            SetEdges(data, area?.Rect);
        if (data.applyWidth || data.applyHeight)
            SetSize(data, area?.Rect);
    }

    /// <summary>
    /// The area is missing when the entry has no myRTransform, or when that object has no
    /// rectangle.
    /// </summary>
    private static void SetEdges(in LayoutData data, RectArea? area)
    {
        if (area is null)
        {
            Log.Error("ParamLayouterScript.ApplyLayoutData called with data, that applies top or bottom, but has no rTransform reference!");
            return;
        }
        if (data.applyTop)
            area.OffsetMax = area.OffsetMax with { Y = data.newTop };
        if (data.applyBot)
            area.OffsetMin = area.OffsetMin with { Y = data.newBot };
    }

    private static void SetSize(in LayoutData data, RectArea? area)
    {
        if (area is null)
        {
            Log.Error("ParamLayouterScript.ApplyLayoutData called with data, that applies width or height, but has no rTransform reference!");
            return;
        }
        // Size is written as a whole, so an unflagged side is filled in with its present measure.
        area.Size = new Vector2(data.applyWidth ? data.newWidth : area.Width, data.applyHeight ? data.newHeight : area.Height);
    }
}
