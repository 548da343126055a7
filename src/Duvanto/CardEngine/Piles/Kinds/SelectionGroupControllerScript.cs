using System.Numerics;

namespace CardEngine;

/// <summary>Cards in a straight line. Its start can shift with their number, so that the line stays in the middle.</summary>
public class SelectionGroupControllerScript : CardContainerScript
{
    public Vector3 cardIdPosMultiplier;

    /// <summary>For each card beyond the first.</summary>
    public Vector3 cardCountPosMultiplier;

    public Vector3 cardBaseLocalPos;
    public float cardScaleMultiplier;
    public Vector2 baseCardSize;

    public override Vector3 GetBaseSize() => new(baseCardSize, 1);

    public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset) =>
        cardBaseLocalPos + cardIdPosMultiplier * cardNr + cardCountPosMultiplier * (myCards.Count - 1);

    public override float CalcScaleMultiplier(int cardNr) => 1 + cardScaleMultiplier * cardNr;

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => FitToWidth(card);

    public override Vector3 CalcCardLocalScale(int cardNr) => FitToWidth(myCards[cardNr]) * CalcScaleMultiplier(cardNr);
}
