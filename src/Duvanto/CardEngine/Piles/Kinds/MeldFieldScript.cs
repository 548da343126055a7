using System.Numerics;

namespace CardEngine;

/// <summary>
/// A player's melds, side by side. Too many of them close up and shrink; or they go on in further rows; or they are scrolled, and
/// shrink where they leave the field. A pile of piles: empty ones take no room.
/// </summary>
public partial class MeldFieldScript : CardContainerScript
{
    /// <summary>Kept for a new meld; it takes room even while it is empty.</summary>
    public BaseItemScript? lastEmptyMeld;

    // They are as wide as the field, times the factor at the same place.
    public List<SpriteRenderer> widthApplyRenderers = [];
    public List<float> widthApplyMultipliers = [];

    public float containersSpaceWidth = 5;
    public float containersSpaceHeight = 4;

    /// <summary>Between the field's height and <see cref="autoScrollSpaceHeight"/>, when the height is given by its name.</summary>
    public float onHeightParamSetScrollSpaceDiff = 1;

    public Vector3 baseSize;

    /// <summary>So many melds take room.</summary>
    public int filledContainers;

    private const float LeastScrollSpace = 0.5f;
    private const string WidthName = "Width";
    private const string HeightName = "Height";

    public bool IsScrollableMeldsEnabled() => CardsVarInterfaceScript.Instance?.GetScrollableMeldsEnabled() ?? false;

    public bool IsMultipleRowsEnabled() => multipleRows;

    public bool IsPileEmpty(BaseItemScript? item) => IsPileEmpty(item.OrNone()?.GetContainerScript());

    public bool IsPileEmpty(CardContainerScript? pile) => !pile.Exists() || pile != lastEmptyMeld && pile.IsEmpty();

    public bool IsPileEmpty(int myPileIndex) => IsPileEmpty(myCards.ElementAtOrDefault(myPileIndex));

    /// <summary>The room that a meld takes with its cards.</summary>
    public Vector3 GetPileSize(BaseItemScript? item)
    {
        if (item.OrNone()?.GetContainerScript() is not { } pile)
            return Vector3.Zero;
        var last = Vector3.Abs(pile.CalcCardLocalPos(pile.myCards.Count - 1, false));
        return pile.GetBaseSize() + last with { Z = 0 };
    }

    /// <summary>Whether an item is the meld at this place, or a card of it.</summary>
    public bool DoesCardBelongToMyPile(int myIndex, BaseItemScript? item) =>
        item.Exists() && myCards.ElementAtOrDefault(myIndex).OrNone() is { } meld
        && (meld == item || meld.GetContainerScript()?.myCards.Contains(item) == true);

    public override Vector3 GetBaseSize() => baseSize;

    public override Vector3 GetPointsCounterLocalPos(CounterInfo counter) =>
        counter.counterPos == CardOrientType.SPECIAL ? new Vector3(containersSpaceWidth / 2, 0, 0) : Vector3.Zero;

    public override void AddCard(BaseItemScript? newCard, bool gonnaAddMore)
    {
        base.AddCard(newCard, gonnaAddMore);
        if (!gonnaAddMore)
            OnMeldsChanged();
    }

    public override void RemoveCard(BaseItemScript? newCard, bool gonnaRemoveMore)
    {
        base.RemoveCard(newCard, gonnaRemoveMore);
        OnMeldsChanged();
    }

    public override void OnChildCardReceived(int senderId) => OnMeldChanged(senderId);

    public override void OnChildCardRemoved(int senderId) => OnMeldChanged(senderId);

    public override Dictionary<string, float> GetParamsDictionary() => new() { [WidthName] = containersSpaceWidth };

    public override void SetParam(string? key, float value)
    {
        if (key == WidthName)
            ApplyWidth(value);
        else if (key == HeightName && multipleRows)
            ApplyHeight(value);
    }

    /// <summary>Tells each meld how much of it the next one covers.</summary>
    public void UpdateMeldsHiddenSpaceSize()
    {
        var step = IsScrollableMeldsEnabled() ? containersMaxDiffWidth : SqueezedStep;
        var isCovered = false;
        for (var i = myCards.Count - 1; i >= 0; i--)
        {
            if (IsPileEmpty(i))
                continue;
            var width = myCards[i].GetBaseSize().X;
            var hidden = Math.Min(Math.Max(width - step, 0), width * containersMinVisiblePart);
            myCards[i].OnPartGetOvershadowed(DirectionEnum.RIGHT, isCovered ? hidden : 0);
            // The one kept for a new meld covers nothing.
            isCovered |= myCards[i] != lastEmptyMeld;
        }
    }

    public void UpdateDistValues() { }

    private void OnMeldsChanged()
    {
        UpdateItemsInfoList();
        CalcScrollBoundaries();
        UpdateMeldsHiddenSpaceSize();
    }

    private void OnMeldChanged(int place)
    {
        OnMeldsChanged();
        if (IsScrollableMeldsEnabled())
            ScrollToTargetPile(place);
    }

    private void ApplyWidth(float width)
    {
        containersSpaceWidth = width;
        if (Collider is { } box)
        {
            box.Size = new Vector3(width, box.Size.Y, 0);
            if (Image is { } ground)
                ground.FixedSize = new Vector2(box.Size.X, box.Size.Y);
        }
        for (var i = 0; i < widthApplyRenderers.Count; i++)
        {
            if (widthApplyRenderers[i].OrNone() is { } wide)
                wide.FixedSize = wide.Size with { X = width * (i < widthApplyMultipliers.Count ? widthApplyMultipliers[i] : 1) };
        }
        CalcScrollBoundaries();
        UpdateSweepArrows();
    }

    private void ApplyHeight(float height)
    {
        containersSpaceHeight = height;
        autoScrollSpaceHeight = Math.Max(height - onHeightParamSetScrollSpaceDiff, LeastScrollSpace);
        if (Collider is not { } box)
            return;
        box.Size = box.Size with { Y = height };
        box.Center = box.Center with { Y = containersExpectedSize.Y * currentlyUsedScale / 2 - height / 2 };
        if (Image is not { } ground)
            return;
        ground.FixedSize = new Vector2(box.Size.X, box.Size.Y);
        // A picture on the field's own object stays where the field is.
        if (ground.Object != Object)
            ground.Object.LocalPosition = box.Center;
    }
}
