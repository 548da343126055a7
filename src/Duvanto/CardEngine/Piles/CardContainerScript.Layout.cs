using System.Numerics;

namespace CardEngine;

/// <summary>Where its items belong. A kind of pile overrides the local values; the others follow from them.</summary>
public partial class CardContainerScript
{
    /// <summary>The size of the pile's own rectangle.</summary>
    public override Vector3 GetBaseSize() => Vector3.One;

    /// <param name="includeExtraOffset">With <see cref="GetExtraCardOffset"/>, if this kind of pile has it.</param>
    public virtual Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset) => Vector3.Zero;

    public virtual Vector3 CalcCardGlobalPos(int cardNr, bool includeExtraOffset) => Object.ToWorld(CalcCardLocalPos(cardNr, includeExtraOffset));

    public virtual Vector3 CalcCardLocalScale(BaseItemScript card) =>
        myCards.IndexOf(card) is var place and >= 0 ? CalcCardLocalScale(place) : card.GetScaleMult();

    public virtual Vector3 CalcCardLocalScale(int cardNr) => myCards[cardNr].GetScaleMult();

    public virtual Vector3 CalcCardGlobalScale(BaseItemScript card) => MultVector3(CalcCardLocalScale(card), Object.WorldScale);

    public virtual Vector3 CalcCardGlobalScale(int cardNr) => MultVector3(CalcCardLocalScale(cardNr), Object.WorldScale);

    /// <summary>How much larger a place is than the first one. What is fixed to the card there grows along.</summary>
    public virtual float CalcScaleMultiplier(int cardNr) => 1;

    public virtual Quaternion CalcCardLocalRotation(int cardNr) => Rotation.None;

    public virtual Quaternion CalcCardGlobalRotation(int cardNr) => Object.WorldRotation * CalcCardLocalRotation(cardNr);

    /// <summary>Above the table; the shadow follows from it.</summary>
    public virtual float CalcCardGlobalHeight(int cardNr, bool includeExtraOffset) => generalHeightForCardsInThis;

    public virtual bool ShouldApplyHeightToCard(int cardNr) => true;

    /// <summary>By how much an item must grow to be as wide as the pile.</summary>
    protected float WidthRatio(BaseItemScript item) => GetBaseSize().X / item.GetBaseSize().X;

    /// <summary>The scale at which it is as wide as the pile, or larger while it is highlighted.</summary>
    protected Vector3 FitToWidth(BaseItemScript item) => (WidthRatio(item) * item.GetScaleMult()) with { Z = 1 };

    public Vector3 MultVector3(Vector3 vec1, Vector3 vec2) => vec1 * vec2;

    /// <summary>Whether an item lies at its place already. Depth does not count.</summary>
    public virtual bool DoesCardHaveProperValues(BaseItemScript card, float posMaxDiff, float scaleMaxDiff, float rotMaxDiff) =>
        myCards.IndexOf(card) is var place and >= 0 && DoesCardHaveProperValues(place, posMaxDiff, scaleMaxDiff, rotMaxDiff);

    public virtual bool DoesCardHaveProperValues(int cardIndex, float posMaxDiff, float scaleMaxDiff, float rotMaxDiff)
    {
        const string called = "CardContainerScript.DoesCardHaveProperValues called for ";
        if (myCards.Count == 0)
        {
            Log.Error($"{called}{Object.Name}, but this script's cards list is empty!");
            return false;
        }
        if (cardIndex < 0 || cardIndex >= myCards.Count)
        {
            Log.Error($"{called}{Object.Name}, but given card index = {cardIndex} is out of bounds! "
                + $"This script's cards list has {myCards.Count} elements.");
            return false;
        }
        if (myCards[cardIndex].OrNone()?.Object is not { } card || card.Parent != Object)
            return false;
        var turn = CalcCardLocalRotation(cardIndex) - card.LocalRotation;
        return CardEngineTools.GetSimpleDist(CalcCardLocalPos(cardIndex, true), card.LocalPosition, false) <= posMaxDiff
            && CardEngineTools.GetSimpleDist(CalcCardLocalScale(cardIndex), card.LocalScale, false) <= scaleMaxDiff
            && Math.Abs(turn.X) + Math.Abs(turn.Y) + Math.Abs(turn.Z) + Math.Abs(turn.W) <= rotMaxDiff;
    }
}
