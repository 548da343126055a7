using System.Collections;

namespace CardEngine;

/// <summary>
/// A pile: items in an order, the lowest one first, each of which has its place there. Kinds of piles override where that is.
/// What is done to several items at once tells the pile so, and it reacts after the last one.
/// </summary>
public partial class CardContainerScript : BaseItemScript
{
    private const int MostOwners = 10;

    public List<BaseItemScript> myCards = [];

    /// <summary>Something is being done to it that takes time, as dealing does.</summary>
    public bool isBusy;

    public float busyTimer;

    public override CardContainerScript GetContainerScript() => this;

    public virtual bool IsEmpty() => myCards.Count == 0;

    public virtual bool HasCards() => myCards.Count > 0;

    /// <summary>The outermost pile that holds it; itself when none does.</summary>
    public CardContainerScript GetTopOwner()
    {
        var top = this;
        for (var i = 0; i < MostOwners && top.myOwner.OrNone() is { } owner; i++)
            top = owner;
        return top;
    }

    public virtual void AddCards(List<SceneObject>? newCards)
    {
        for (var i = 0; i < newCards?.Count; i++)
            AddCard(newCards[i], gonnaAddMore: i < newCards.Count - 1);
    }

    public virtual void AddCards(List<CardScript>? newCards)
    {
        for (var i = 0; i < newCards?.Count; i++)
            AddCard(newCards[i], gonnaAddMore: i < newCards.Count - 1);
    }

    public virtual void AddCard(SceneObject newCard, bool gonnaAddMore) => AddCard(newCard.Get<BaseItemScript>(), gonnaAddMore);

    /// <summary>On top of the others. Its owner is for the caller to set.</summary>
    public virtual void AddCard(BaseItemScript? newCard, bool gonnaAddMore)
    {
        if (!newCard.Exists())
            return;
        myCards.Add(newCard);
        if (myCards.Count == 1)
            OnBecomeFilled();
        if (!gonnaAddMore)
            OnCardAdded(newCard);
    }

    public virtual void RemoveCards(List<SceneObject>? newCards)
    {
        for (var i = 0; i < newCards?.Count; i++)
            RemoveCard(newCards[i], gonnaRemoveMore: i < newCards.Count - 1);
    }

    public virtual void RemoveCards(List<CardScript>? newCards)
    {
        for (var i = 0; i < newCards?.Count; i++)
            RemoveCard(newCards[i], gonnaRemoveMore: i < newCards.Count - 1);
    }

    public virtual void RemoveCard(SceneObject newCard, bool gonnaRemoveMore) => RemoveCard(newCard.Get<CardScript>(), gonnaRemoveMore);

    public virtual void RemoveCard(int myCardIndex, bool gonnaRemoveMore) => RemoveCard(myCards.ElementAtOrDefault(myCardIndex), gonnaRemoveMore);

    public virtual void RemoveCard(BaseItemScript? newCard, bool gonnaRemoveMore)
    {
        myCards.Remove(newCard!);
        if (myCards.Count == 0)
            OnBecomeEmpty();
        if (!gonnaRemoveMore)
            OnCardRemoved(newCard);
    }

    /// <summary>All cards of a batch have come; this is the last of them.</summary>
    public virtual void OnCardAdded(BaseItemScript? newCard)
    {
        if (cardsInOrder)
            OrderCards();
        if (onNewCardInformOwner)
            myOwner.OrNone()?.OnChildCardReceived(this);
    }

    /// <summary>All cards of a batch have left; this is the last of them.</summary>
    public virtual void OnCardRemoved(BaseItemScript? newCard)
    {
        if (!onNewCardInformOwner || myOwner.OrNone() is not { } owner)
            return;
        owner.ReArrangeCardsAnimated();
        owner.OnChildCardRemoved(this);
    }

    public virtual void OnBecomeFilled() { }

    public virtual void OnBecomeEmpty() { }

    /// <summary>A pile on this one has got cards.</summary>
    public virtual void OnChildCardReceived(int senderId) { }

    public virtual void OnChildCardReceived(BaseItemScript sender)
    {
        if (myCards.IndexOf(sender) is var place and >= 0)
            OnChildCardReceived(place);
    }

    public virtual void OnChildCardRemoved(int senderId) { }

    public virtual void OnChildCardRemoved(BaseItemScript sender)
    {
        if (myCards.IndexOf(sender) is var place and >= 0)
            OnChildCardRemoved(place);
    }

    /// <summary>Whether it lies face down here.</summary>
    public bool GetCardHidden(BaseItemScript card) => myCards.IndexOf(card) is var place and >= 0 && GetCardHidden(place);

    public bool GetCardHidden(int cardNr) => useCalcCardHidden ? CalcCardHidden(cardNr) : cardsHidden;

    public virtual bool CalcCardHidden(BaseItemScript card) => myCards.IndexOf(card) is var place and >= 0 && CalcCardHidden(place);

    public virtual bool CalcCardHidden(int cardNr) => cardsHidden;

    /// <summary>A routine that keeps it busy so long.</summary>
    public IEnumerator SetBusyForTime(float time)
    {
        isBusy = true;
        yield return Wait.Seconds(time);
        isBusy = false;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (myCards.Count == 0)
            OnBecomeEmpty();
        // The drag pile starts when the first cards are on their way to the finger.
        ReArrangeCards(true, true);
        UpdateUI(false, false);
    }

    protected override void OnFrame()
    {
        if (busyTimer <= 0)
            return;
        busyTimer -= Time.Delta;
        if (busyTimer <= 0)
            isBusy = false;
    }
}
