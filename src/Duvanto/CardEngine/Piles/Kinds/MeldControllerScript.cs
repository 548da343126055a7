using System.Numerics;

namespace CardEngine;

/// <summary>
/// Cards laid down together: each covers the one before, except for a strip. A long meld rolls down, so that only its last card shows.
/// Wild cards lie apart, on the other side of the first card.
/// </summary>
public partial class MeldControllerScript : CardContainerScript
{
    /// <summary>As large as the cards here; hidden while the meld is empty.</summary>
    public SpriteRenderer? myBaseSprite;

    /// <summary>A wild card that comes brings all of them to the start.</summary>
    public bool forceWildCardsToStart = true;

    public bool putWildCardsAsideWhenMeld = true;
    public bool putWildCardsAsideNotMeld = true;

    /// <summary>An empty meld can't be seen or touched.</summary>
    public bool whenEmptyGoInvisible = true;

    public float cardXMultiplier;
    public float cardYMultiplier = 0.4f;
    public float cardZMultiplier = -0.1f;
    public float cardScaleMultiplier = 0.1f;

    public bool useRolldown = true;
    public int cardsToRolldown = 7;
    public float cardYMultiplierRolldown = 0.1f;
    public float cardScaleMultiplierRolldown = 0.1f;

    /// <summary>The wild cards that lie apart share it.</summary>
    public float wildCardsYSpace = 1;

    /// <summary>So many wild cards lie at the start.</summary>
    public int currWildCardsNr;

    private bool WildCardsLieApart => IsCanasta() ? putWildCardsAsideWhenMeld : putWildCardsAsideNotMeld;

    /// <summary>It has rolled down.</summary>
    public bool IsCanasta() => useRolldown && myCards.Count >= cardsToRolldown;

    public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset)
    {
        var row = WildCardsLieApart && currWildCardsNr < myCards.Count ? cardNr - currWildCardsNr : cardNr;
        var step = IsCanasta() ? cardYMultiplierRolldown : cardYMultiplier;
        if (row < 0)
        {
            var share = (cardYMultiplier < 0 ? -wildCardsYSpace : wildCardsYSpace) / Math.Max(1, currWildCardsNr);
            step = float.MinMagnitude(share, cardYMultiplier);
        }
        return new Vector3(cardXMultiplier * cardNr, step * row, cardZMultiplier * cardNr);
    }

    public override float CalcScaleMultiplier(int cardNr) => 1 + (IsCanasta() ? cardScaleMultiplierRolldown : cardScaleMultiplier) * cardNr;

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => FitToWidth(card);

    public override Vector3 CalcCardLocalScale(int cardNr)
    {
        if (myCards.Count == 0)
            return Vector3.One;
        var place = Math.Clamp(cardNr, 0, myCards.Count - 1);
        return FitToWidth(myCards[place]) * CalcScaleMultiplier(place);
    }

    public override Vector3 GetBaseSize() => myBaseSprite.OrNone() is { } image ? new Vector3(image.Size, 1) : Vector3.One;

    /// <summary>Of a meld that has rolled down, only what is not covered shows its points.</summary>
    public override bool CanMyCardDisplayCounter(int cardId) =>
        !IsCanasta() || cardId == myCards.Count - 1 || putWildCardsAsideWhenMeld && cardId < currWildCardsNr;

    public override void AddCard(BaseItemScript? newCard, bool gonnaAddMore)
    {
        base.AddCard(newCard, gonnaAddMore);
        if (!forceWildCardsToStart || newCard.OrNone()?.GetCardScript() is not { wildCard: true })
            return;
        GetWildCardsToListStart();
        OnOrderChanged();
    }

    public override void OnCardAdded(BaseItemScript? newCard)
    {
        base.OnCardAdded(newCard);
        OnOrderChanged();
    }

    public override void RemoveCard(BaseItemScript? newCard, bool gonnaRemoveMore)
    {
        if (newCard.Exists() && myCards.Contains(newCard))
            newCard.OnPartGetOvershadowed(DirectionEnum.RIGHT, 0);
        base.RemoveCard(newCard, gonnaRemoveMore);
        OnOrderChanged();
    }

    public override void OnBecomeFilled()
    {
        if (myBaseSprite.Exists())
            SetPresent(true);
    }

    public override void OnBecomeEmpty()
    {
        if (myBaseSprite.Exists() && whenEmptyGoInvisible)
            SetPresent(false);
    }

    /// <summary>What covers the meld from a side covers its cards.</summary>
    public override void OnPartGetOvershadowed(DirectionEnum partDirection, float distanceHidden)
    {
        base.OnPartGetOvershadowed(partDirection, distanceHidden);
        if (partDirection is not (DirectionEnum.LEFT or DirectionEnum.RIGHT))
            return;
        foreach (var card in myCards)
            card.OrNone()?.OnPartGetOvershadowed(partDirection, distanceHidden);
    }

    protected override void OnStart()
    {
        base.OnStart();
        OnOrderChanged();
    }

    protected override void OnLayOut()
    {
        currWildCardsNr = myCards.TakeWhile(static card => card.OrNone()?.GetCardScript() is { wildCard: true }).Count();
        // Another card is the last one now, or all are seen again.
        if (useCanMyCardDisplayCounter)
            UpdateMyCardsUI(false);
    }

    private void OnOrderChanged()
    {
        OnLayOut();
        UpdateBoxCollider();
        UpdateTouchCenterArea();
    }

    private void SetPresent(bool isPresent)
    {
        SetTouchColliderActive(isPresent);
        myBaseSprite!.Enabled = isPresent;
    }
}
