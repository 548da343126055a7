using System.Numerics;

namespace CardEngine;

/// <summary>The cards below the finger. Only the last one shows its face, if the pile asks.</summary>
public class DragPileControllerScript : StackScript
{
    public int cardsGroupNr = 4;
    public Vector2 cardsGroupDiff = new(0.01f, 0);
    public float cardsGroupScaleMultiplier = 0.01f;
    public float cardsZDiff = 0.05f;

    private protected override Steps CardSteps => new(cardsGroupNr, cardsGroupDiff, cardsGroupScaleMultiplier, cardsZDiff);

    public override void ShuffleCards(List<BaseItemScript>? newOrder, float time) => Shuffle(newOrder, time);

    public override bool CalcCardHidden(int cardNr) => cardNr < myCards.Count - 1;

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => new Vector3(WidthRatio(card), WidthRatio(card), 1) * card.GetScaleMult();
}
