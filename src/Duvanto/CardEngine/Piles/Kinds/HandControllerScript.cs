using System.Numerics;

namespace CardEngine;

/// <summary>A player's cards, held as a fan. More than fit are scrolled by a swipe.</summary>
public partial class HandControllerScript : CardContainerScript
{
    // How much room the fan has, and how much of it is seen.
    public float cardSpaceWidth = 5;
    public float cardVisibleWidth = 3;

    public float cardDefWidth = 1;
    public float cardDefHeight = 1.33f;

    /// <summary>The share of a card that stays visible before all cards shrink.</summary>
    public float cardMinVisibleWidth = 0.2f;

    /// <summary>The farthest that neighbours lie apart.</summary>
    public float cardMaxDiffWidth = 0.8f;

    public float cardZMultiplier = -0.1f;
    public float totalZOffset;
    public float totalYOffset;

    // The height of the arch, and what every card adds to it.
    public float cardYDiff = 0.4f;
    public float cardYDiffPerCard = 0.02f;

    /// <summary>Half of it turns a card at the edge of what is seen. In degrees, as is <see cref="extraRotation"/>.</summary>
    public float maxRotation = 30;

    public float extraRotation;

    /// <summary>With more cards than that a swipe moves them more slowly.</summary>
    public int defCardNrForScrollSpeed = 5;

    public int minCardsForScrolling;
    public bool resetOffsetOnLessCards = true;

    /// <summary>How far it is scrolled: half the fan's width to either side at most.</summary>
    public float additionalXOffset;

    public float startAdditionalXOffset;

    private const float Edge = 0.5f;

    /// <summary>Where a card lies: 0 is the middle, a half the edge of what is seen.</summary>
    public float GetCardPartValue(int cardNr)
    {
        var last = myCards.Count - 1;
        var step = last > 0 ? Math.Min(cardMaxDiffWidth, cardSpaceWidth / last) : cardMaxDiffWidth;
        return step / cardVisibleWidth * (cardNr - last / 2f + additionalXOffset * last);
    }

    public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset)
    {
        var part = GetCardPartValue(cardNr);
        // Beyond the edge the arch goes on as a straight line.
        var height = Math.Abs(part) <= Edge ? MathF.Cos(MathF.PI * part) : (Edge - Math.Abs(part)) * MathF.PI;
        var place = new Vector3(
            part * cardVisibleWidth,
            height * (cardYDiff + cardYDiffPerCard * myCards.Count) + totalYOffset,
            cardZMultiplier * cardNr + totalZOffset);
        return includeExtraOffset ? place + GetExtraCardOffset(cardNr) : place;
    }

    public override Quaternion CalcCardLocalRotation(int cardNr) =>
        Rotation.AboutZ(extraRotation - maxRotation * Math.Clamp(GetCardPartValue(cardNr), -Edge, Edge));

    /// <summary>The size of a card here: smaller when they crowd.</summary>
    public override Vector3 GetBaseSize()
    {
        var room = cardSpaceWidth / (myCards.Count + 1);
        var needed = cardDefWidth * cardMinVisibleWidth;
        return new Vector3(cardDefWidth, cardDefHeight, 1) * (room < needed ? room / needed : 1);
    }

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => FitToWidth(card);

    public override Vector3 CalcCardLocalScale(int cardNr) => FitToWidth(myCards[cardNr]);

    public override void OnSweepFieldMove(float change)
    {
        if (myCards.Count < minCardsForScrolling)
            return;
        additionalXOffset += myCards.Count > defCardNrForScrollSpeed ? change * defCardNrForScrollSpeed / myCards.Count : change;
        ReArrangeCards(true, true);
    }

    public void KeepAdditionalXOffsetInBounds() => additionalXOffset = Math.Clamp(additionalXOffset, -Edge, Edge);

    public override void OnCardRemoved(BaseItemScript? newCard)
    {
        base.OnCardRemoved(newCard);
        if (resetOffsetOnLessCards && myCards.Count < minCardsForScrolling)
            additionalXOffset = startAdditionalXOffset;
    }

    protected override void OnLayOut() => KeepAdditionalXOffsetInBounds();

    protected override void OnStart()
    {
        base.OnStart();
        SetNameVisible(false);
        startAdditionalXOffset = additionalXOffset;
        if (Image is not { } ground)
            return;
        ground.FixedSize = new Vector2(cardSpaceWidth + cardDefWidth, cardYDiff + cardDefHeight);
        // A picture on the hand's own object stays where the hand is.
        if (ground.Object != Object)
            ground.Object.LocalPosition = new Vector3(additionalXOffset * cardVisibleWidth, totalYOffset, ground.Object.LocalPosition.Z);
    }
}
