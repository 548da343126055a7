namespace CardEngine;

/// <summary>In which order its items lie.</summary>
public partial class CardContainerScript
{
    /// <summary>Sorts them; equal ones keep their order.</summary>
    public virtual void OrderCards() => myCards = [.. myCards.OrderBy(static card => card.sortValue)];

    public int GetCardOrderNr(SceneObject card) => card.Get<CardScript>()?.sortValue ?? -1;

    /// <summary>Brings its items into a new order, and lets it be seen.</summary>
    /// <param name="newOrder">None for any order.</param>
    public virtual void ShuffleCards(List<BaseItemScript>? newOrder, float time) { }

    /// <summary>Lays the listed items on top, in that order.</summary>
    /// <param name="moveIfNotPresent">Cards of the list that lie elsewhere come here first.</param>
    public virtual void SetCardsOrder(IReadOnlyList<BaseItemScript?> sortList, bool moveIfNotPresent)
    {
        if (moveIfNotPresent)
            FetchMissing(sortList);
        var present = myCards.ToHashSet();
        List<BaseItemScript> listed = [.. sortList.OfType<BaseItemScript>().Where(present.Remove)];
        myCards = [.. myCards.Where(present.Contains), .. listed];
    }

    public void GetCardToTop(BaseItemScript card, bool animatedReArrange) => GetCardToTop(myCards.IndexOf(card), animatedReArrange);

    public void GetCardToTop(int cardId, bool animatedReArrange)
    {
        if (cardId < 0 || cardId >= myCards.Count)
            return;
        var card = myCards[cardId];
        myCards.RemoveAt(cardId);
        myCards.Add(card);
        if (animatedReArrange)
            ReArrangeCardsAnimated();
        else
            ReArrangeCards(true, true);
    }

    public void SwapMyCardsIndexes(int index1, int index2)
    {
        if (index1 >= 0 && index2 >= 0 && index1 < myCards.Count && index2 < myCards.Count)
            (myCards[index1], myCards[index2]) = (myCards[index2], myCards[index1]);
    }

    /// <summary>Wild cards go to the bottom.</summary>
    public virtual void GetWildCardsToListStart() =>
        myCards = [.. myCards.OrderBy(static card => card.OrNone()?.GetCardScript() is { wildCard: true } ? 0 : 1)];

    /// <summary>Remembers the order for <see cref="ApplyCardsLastReArrangePosOrder"/>.</summary>
    public void UpdateCardsLastReArrangePosNr()
    {
        for (var i = 0; i < myCards.Count; i++)
            myCards[i].lastReArrangePosNr = i;
    }

    /// <summary>Brings the remembered order back. Of two items with the same place the later one has it.</summary>
    public void ApplyCardsLastReArrangePosOrder(bool animateReArrange)
    {
        var slots = new List<BaseItemScript?>(new BaseItemScript?[myCards.Count]);
        List<BaseItemScript> displaced = [];
        foreach (var card in myCards)
        {
            if (!card.Exists())
                continue;
            var slot = Math.Max(0, card.lastReArrangePosNr);
            while (slots.Count <= slot)
                slots.Add(null);
            if (slots[slot].OrNone() is { } other)
                displaced.Add(other);
            slots[slot] = card;
        }
        List<BaseItemScript> order = [.. slots.OfType<BaseItemScript>()];
        foreach (var card in displaced)
            order.Insert(Math.Clamp(card.lastReArrangePosNr, 0, order.Count), card);
        myCards = order;
        if (animateReArrange)
            ReArrangeCardsAnimated();
    }

    private void FetchMissing(IReadOnlyList<BaseItemScript?> wanted)
    {
        List<CardGraphicsControllerScript.CardMoveData> moves = [];
        foreach (var item in wanted)
        {
            if (item.OrNone()?.GetCardScript() is not { } card || myCards.Contains(item!))
                continue;
            moves.Add(new CardGraphicsControllerScript.CardMoveData
            {
                targetContainer = this,
                moveScript = card.GetAnimScript(),
                cardScript = card,
                sourceContainer = card.myOwner.OrNone(),
            });
        }
        if (moves.Count > 0)
            CardGraphicsControllerScript.Instance?.ChangeCardOwners(moves);
    }
}
