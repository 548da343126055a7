using System.Numerics;

namespace CardEngine;

/// <summary>A stack that looks different when it is high. Between a small and a big pile the steps go over into each other.</summary>
public abstract class GrowingStackScript : StackScript
{
    // Up to so many cards it is a small pile, from so many on a big one.
    public int nrOfCardsForSmallPile = 15;
    public int nrOfCardsForBigPile = 30;

    public int cardsSmallGroupNr = 4;
    public Vector2 cardsSmallGroupDiff = new(0.01f, 0);
    public float cardsSmallGroupScaleMultiplier = 0.01f;
    public float cardsSmallZDiff = 0.05f;
    public int cardsBigGroupNr = 4;
    public Vector2 cardsBigGroupDiff = new(0.01f, 0);
    public float cardsBigGroupScaleMultiplier = 0.01f;
    public float cardsBigZDiff = 0.05f;

    /// <summary>Of every card, in degrees.</summary>
    public Vector3 cardsBaseRotation;

    private protected override Steps CardSteps =>
        new(GetCardGroupNr(), GetCardsGroupDiff(), GetCardsGroupScalerMultiplier(), GetCardsZDiff());

    public int GetCardGroupNr() => (int)Between(cardsSmallGroupNr, cardsBigGroupNr);

    public Vector2 GetCardsGroupDiff() =>
        new(Between(cardsSmallGroupDiff.X, cardsBigGroupDiff.X), Between(cardsSmallGroupDiff.Y, cardsBigGroupDiff.Y));

    public float GetCardsGroupScalerMultiplier() => Between(cardsSmallGroupScaleMultiplier, cardsBigGroupScaleMultiplier);

    public float GetCardsZDiff() => Between(cardsSmallZDiff, cardsBigZDiff);

    /// <summary>How much of a big pile it is, from 0 to 1.</summary>
    public float GetBigMultiplier() =>
        myCards.Count <= nrOfCardsForSmallPile ? 0
        : myCards.Count >= nrOfCardsForBigPile ? 1
        : (float)(myCards.Count - nrOfCardsForSmallPile) / (nrOfCardsForBigPile - nrOfCardsForSmallPile);

    public override Quaternion CalcCardLocalRotation(int cardNr) => Rotation.FromEuler(cardsBaseRotation);

    // Equal values stay exactly what they are, or a whole one could become the next lower.
    private float Between(float small, float big)
    {
        var share = GetBigMultiplier();
        return small == big ? small : share * big + (1 - share) * small;
    }
}
