using System.Numerics;
using static CardEngine.CardGraphicsControllerScript;

namespace CardEngine;

/// <summary>The stock: it is shuffled, and dealt from its top.</summary>
public class DeckControllerScript : GrowingStackScript
{
    // How far a deal has come.
    public int dealCardNr;
    public int dealHandNr;

    private const float DealtCardSeconds = 1;

    public override void ShuffleCards(List<BaseItemScript>? newOrder, float time) => Shuffle(newOrder, time);

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => new(WidthRatio(card), WidthRatio(card), 1);

    /// <summary>Gives each hand its cards, one hand after another. Answers how long that takes; 0 while the last deal goes on.</summary>
    public float DealAllCards(List<HandControllerScript> handScripts)
    {
        if (isBusy || CardGraphicsControllerScript.Instance is not { } table)
            return 0;
        isBusy = true;
        (dealCardNr, dealHandNr) = (0, 0);
        var delay = 0f;
        List<CardMoveData> moves = [];
        while (dealCardNr < myCards.Count && dealHandNr < handScripts.Count)
        {
            moves.Add(new CardMoveData
            {
                moveType = CardMoveType.MIDDLE,
                targetContainer = handScripts[dealHandNr],
                moveScript = myCards[myCards.Count - 1 - dealCardNr].GetAnimScript(),
                delay = delay,
                time = DealtCardSeconds,
            });
            delay += table.dealCardDelay;
            if (++dealCardNr % table.dealCardsPerHand == 0)
                dealHandNr++;
        }
        table.MoveCards(moves, false, false, null, false, null, true);
        return busyTimer = delay + DealtCardSeconds;
    }

    private protected override void SoundFlight(float delay) => CardSoundsControllerScript.Instance?.OnSingleCardMoveStart(delay, index, index);

    private protected override void SoundShuffle() => CardSoundsControllerScript.Instance?.OnCardMoveStart(0, index, index);
}
