using System.Numerics;

namespace CardEngine;

/// <summary>Which of its items are selected, and the object that shows it.</summary>
public partial class CardContainerScript
{
    // What the selection object surrounds, as it was at this game time.
    public float lastBoundCalcTime = -1;
    public Vector2 lastBoundMinVec;
    public Vector2 lastBoundMaxVec;

    public override void SetSelected(bool newSelected)
    {
        selected = newSelected;
        if (selectionObj.OrNone() is not { } marker)
            return;
        marker.SetActive(newSelected);
        if (!newSelected || selectionType == SelectionType.JUST_ENABLE)
            return;
        marker.LocalPosition = CalcSelectionPos();
        if (selectionType is not (SelectionType.TOP_CARD_JUST_POSITION or SelectionType.BOT_CARD_JUST_POSITION
            or SelectionType.ASSIGN_TOP_CARDS_POS_AND_ROT or SelectionType.ASSIGN_BOT_CARDS_POS_AND_ROT))
            marker.LocalScale = CalcSelectionScale();
        var turned = selectionType switch
        {
            SelectionType.ASSIGN_BOT_CARDS_POS_ROT_SCALE or SelectionType.ASSIGN_BOT_CARDS_POS_AND_ROT => myCards.FirstOrDefault(),
            SelectionType.ASSIGN_TOP_CARDS_POS_ROT_SCALE or SelectionType.ASSIGN_TOP_CARDS_POS_AND_ROT => myCards.LastOrDefault(),
            _ => null,
        };
        if (turned.OrNone() is { } card)
            marker.LocalRotation = card.Object.LocalRotation;
    }

    /// <summary>Selects or deselects it and all on it; also what lies on plain piles there.</summary>
    public void SetAllChildrenSelected(bool newSelected, bool includeDragged)
    {
        SetSelected(newSelected);
        var table = CardGraphicsControllerScript.Instance;
        var hasChanged = false;
        foreach (var item in myCards.ToArray())
        {
            if (!item.Exists() || item.isDragged && !includeDragged)
                continue;
            if (item.GetType() == typeof(CardContainerScript))
            {
                ((CardContainerScript)item).SetAllChildrenSelected(newSelected, true);
            }
            else
            {
                hasChanged |= item.selected != newSelected;
                item.SetSelected(newSelected);
            }
            if (includeDragged && item.GetCardScript() is { } card && table?.sweepSelectionWasSelectedDic?.ContainsKey(card.index) == true)
            {
                if (table.showExtraDebugLogs)
                    Log.Write($"Fennick SetAllChildSelected called and changes dic with value = {newSelected} "
                        + $"for card with index {card.index} in container {Object.Name}");
                table.sweepSelectionWasSelectedDic[card.index] = newSelected;
            }
        }
        if (hasChanged)
            FastReArrangeCardsAnimated(false, false);
    }

    /// <summary>Marks it, as the hand whose turn it is.</summary>
    public void SetMarkObjsSelected(bool newSelected)
    {
        var allowed = CardEngineTools.GetHandCurrPlayerMarksList();
        for (var i = 0; i < onThisMarkedObjsList?.Count; i++)
            onThisMarkedObjsList[i].OrNone()?.SetActive(newSelected && (allowed is null || i >= allowed.Count || allowed[i]));
    }

    public List<BaseItemScript> GetSelectedItems()
    {
        List<BaseItemScript> found = [.. myCards.Where(static card => card.Exists() && card.selected)];
        if (useGetExtraCardsTreatedAsSelected)
            Add(GetExtraCardsTreatedAsSelected());
        if (useGetCardsTreatedAsSelectedWhenThisIsSelected && selected)
            Add(GetCardsTreatedAsSelectedWhenThisIsSelected());
        return found;

        void Add(List<BaseItemScript>? more)
        {
            foreach (var item in more ?? [])
            {
                if (item.Exists() && !found.Contains(item))
                    found.Add(item);
            }
        }
    }

    public List<int> GetSelectedItemIds() => [.. Enumerable.Range(0, myCards.Count).Where(i => myCards[i].OrNone() is { selected: true })];

    public virtual List<BaseItemScript>? GetCardsTreatedAsSelectedWhenThisIsSelected() => myCards.Count > 0 ? [myCards[^1]] : null;

    public virtual List<BaseItemScript>? GetExtraCardsTreatedAsSelected() => null;

    /// <summary>Where the selection object belongs.</summary>
    public virtual Vector3 CalcSelectionPos()
    {
        var above = new Vector3(0, 0, selectionZDiff);
        switch (selectionType)
        {
            case SelectionType.JUST_ENABLE:
                return selectionObj.OrNone()?.LocalPosition ?? Vector3.Zero;
            case SelectionType.TOP_AND_BOT_CARD:
                CalcContainerBoundaries(out var min, out var max, false);
                return new Vector3((min + max) / 2, CalcCardLocalPos(myCards.Count - 1, true).Z) + above;
            case SelectionType.BOT_CARD or SelectionType.BOT_CARD_JUST_POSITION
                or SelectionType.ASSIGN_BOT_CARDS_POS_AND_ROT or SelectionType.ASSIGN_BOT_CARDS_POS_ROT_SCALE:
                return CalcCardLocalPos(0, true) + above;
            default:
                return CalcCardLocalPos(myCards.Count - 1, true) + above;
        }
    }

    public virtual Vector3 CalcSelectionScale()
    {
        switch (selectionType)
        {
            case SelectionType.TOP_CARD_JUST_POSITION or SelectionType.BOT_CARD_JUST_POSITION:
                return Vector3.One;
            case SelectionType.ASSIGN_TOP_CARDS_POS_ROT_SCALE when myCards.Count > 0:
                return CalcCardLocalScale(myCards.Count - 1);
            case SelectionType.ASSIGN_BOT_CARDS_POS_ROT_SCALE when myCards.Count > 0:
                return CalcCardLocalScale(0);
            // No card gives an empty pile a scale.
            case SelectionType.JUST_ENABLE or SelectionType.ASSIGN_TOP_CARDS_POS_ROT_SCALE or SelectionType.ASSIGN_BOT_CARDS_POS_ROT_SCALE:
                return selectionObj.OrNone()?.LocalScale ?? Vector3.One;
            default:
                CalcContainerBoundaries(out var min, out var max, false);
                var size = max - min + new Vector2(2 * selectionBorderWidth);
                return new Vector3(size.X / GetBaseSize().X, size.Y / GetBaseSize().Y, 1);
        }
    }

    /// <summary>The box around its origin and the cards that the selection object surrounds, computed once a frame.</summary>
    public void CalcContainerBoundaries(out Vector2 minVec, out Vector2 maxVec, bool boundChangedThisFrame)
    {
        if (lastBoundCalcTime != Time.SinceStart)
        {
            lastBoundCalcTime = Time.SinceStart;
            (lastBoundMinVec, lastBoundMaxVec) = CalcBoundaries();
        }
        (minVec, maxVec) = (lastBoundMinVec, lastBoundMaxVec);
    }

    public void UpdateFourCorners(
        Quaternion cardRot, Vector3 cardPoint, Vector3 cardScale, Vector3 baseSize, ref Vector2 minVec, ref Vector2 maxVec)
    {
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(-1, -1), new(-1, 1), new(1, -1), new(1, 1)])
        {
            var point = CardEngineTools.GetCornerLocalCoord(corner, cardRot, cardPoint, cardScale, baseSize);
            UpdateMinMax(new Vector2(point.X, point.Y), new Vector2(point.X, point.Y), ref minVec, ref maxVec);
        }
    }

    public void UpdateMinMax(Vector2 newMin, Vector2 newMax, ref Vector2 minVec, ref Vector2 maxVec) =>
        (minVec, maxVec) = (Vector2.Min(minVec, newMin), Vector2.Max(maxVec, newMax));

    private (Vector2 Min, Vector2 Max) CalcBoundaries()
    {
        var (min, max) = (Vector2.Zero, Vector2.Zero);
        if (myCards.Count == 0)
            return (-new Vector2(GetBaseSize().X, GetBaseSize().Y) / 2, new Vector2(GetBaseSize().X, GetBaseSize().Y) / 2);
        if (myCards.Count >= 2 && selectionType is (SelectionType.TOP_CARD or SelectionType.TOP_CARD_JUST_POSITION or SelectionType.TOP_AND_BOT_CARD))
            Include(myCards.Count - 1);
        if (selectionType is SelectionType.BOT_CARD or SelectionType.BOT_CARD_JUST_POSITION or SelectionType.TOP_AND_BOT_CARD)
            Include(0);
        return (min, max);

        void Include(int card) => UpdateFourCorners(
            simpleSelection ? Rotation.None : CalcCardLocalRotation(card),
            CalcCardLocalPos(card, true), CalcCardLocalScale(card), GetBaseSize(), ref min, ref max);
    }

    private bool CountsAsSelected(BaseItemScript item) => item.selected
        || useGetExtraCardsTreatedAsSelected && GetExtraCardsTreatedAsSelected()?.Contains(item) == true
        || useGetCardsTreatedAsSelectedWhenThisIsSelected && selected && GetCardsTreatedAsSelectedWhenThisIsSelected()?.Contains(item) == true;
}
