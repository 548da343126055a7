using System.Numerics;

namespace CardEngine;

/// <summary>Played cards. The first wild card among them lies apart.</summary>
public class DiscardControllerScript : GrowingStackScript
{
    public bool supportWildCards = true;
    public Vector3 wildCardExtraOffset = Vector3.One;

    /// <summary>In degrees.</summary>
    public float wildCardExtraRot = 90;

    /// <summary>-1 when there is none.</summary>
    public int currFirstWildCardNr = -1;

    /// <summary>The pile reacts to every card, also within a batch.</summary>
    public override void AddCard(BaseItemScript? newCard, bool gonnaAddMore)
    {
        base.AddCard(newCard, false);
        OnLayOut();
    }

    public override void RemoveCard(BaseItemScript? newCard, bool gonnaRemoveMore)
    {
        base.RemoveCard(newCard, gonnaRemoveMore);
        OnLayOut();
    }

    public void UpdateCurrFirstWildCardNr() =>
        currFirstWildCardNr = myCards.FindIndex(static item => item.OrNone()?.GetCardScript() is { wildCard: true });

    public override Quaternion CalcCardLocalRotation(int cardNr) =>
        Rotation.FromEuler(cardsBaseRotation + new Vector3(0, 0, LiesApart(cardNr) ? wildCardExtraRot : 0));

    public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset)
    {
        var place = base.CalcCardLocalPos(cardNr, includeExtraOffset);
        if (!includeExtraOffset)
            return place;
        return place + GetExtraCardOffset(cardNr) + (LiesApart(cardNr) ? wildCardExtraOffset : Vector3.Zero);
    }

    protected override void OnLayOut()
    {
        if (supportWildCards)
            UpdateCurrFirstWildCardNr();
    }

    private bool LiesApart(int cardNr) => supportWildCards && cardNr >= 0 && cardNr == currFirstWildCardNr;
}
