namespace CardEngine;

/// <summary>Makes cards and takes them away. Cards and piles stand in their lists at the places of their ids.</summary>
public partial class CardGraphicsControllerScript
{
    public void AddToContainersList(List<CardContainerScript> items) => containersList.AddRange(items);

    /// <summary>Lays the first cards on the table.</summary>
    public void InitGameScene(List<SimpleCardStruct> simpleCardsList)
    {
        MakeContainersFitTheirIndex();
        UpdateCardSpritesLists(alsoUpdateCards: false);
        List<int> affected = [];
        foreach (var card in simpleCardsList)
            InitCard(card, affected);
        MakeCardsFitTheirIndex();
        LayOut(affected);
        PreparePictures();
    }

    /// <summary>Lays more cards on the table. One that is there already is left alone.</summary>
    public void InitNewCardsToScene(List<SimpleCardStruct> simpleCardsList, bool setCardsOrder)
    {
        MakeContainersFitTheirIndex();
        MakeCardsFitTheirIndex();
        UpdateCardSpritesLists(alsoUpdateCards: false);
        List<int> affected = [];
        foreach (var card in simpleCardsList)
        {
            if (!CardOf(card.index).Exists())
                InitCard(card, affected);
        }
        MakeCardsFitTheirIndex();
        LayOut(affected, setCardsOrder ? SimpleCardsListToCardsList(simpleCardsList) : null);
    }

    public void RemoveCardsFromScene(List<SimpleCardStruct> simpleCardsList)
    {
        MakeContainersFitTheirIndex();
        UpdateCardSpritesLists(alsoUpdateCards: false);
        List<int> affected = [];
        foreach (var card in simpleCardsList)
            RemoveCard(card, affected);
        MakeCardsFitTheirIndex();
        LayOut(affected);
    }

    /// <summary>Takes all cards away and forgets the piles, which stay in the scene.</summary>
    public void ClearGameScene()
    {
        foreach (var card in cardsList.ToArray())
        {
            if (!card.Exists())
                continue;
            card.myOwner.OrNone()?.RemoveCard(card, gonnaRemoveMore: false);
            DestroyItem(card);
        }
        cardsList.Clear();
        containersList.Clear();
        UpdateUI();
    }

    public void MakeContainersFitTheirIndex() => FitIndexes(containersList);

    public void MakeCardsFitTheirIndex() => FitIndexes(cardsList);

    /// <summary>Takes the pictures that the game has now, if it has any.</summary>
    public void UpdateCardSpritesLists(bool alsoUpdateCards)
    {
        // Copies, and none of an empty list: the game fills its own ones anew when it changes the pictures.
        if (CardEngineTools.GetCardFrontSpritesList() is { Count: > 0 } fronts)
            cardSprites = [.. fronts];
        if (CardEngineTools.GetCardBackSpritesList() is { Count: > 0 } backs)
            cardBackSprites = [.. backs];
        if (alsoUpdateCards)
            UpdateCardSprites();
    }

    /// <summary>Makes one card and lays it on its pile, in place of one with the same id. There is none without a picture for its face.</summary>
    /// <param name="affectedContainerIds">Takes up the piles that are to be laid out anew.</param>
    public void InitCard(SimpleCardStruct cardStruct, List<int> affectedContainerIds)
    {
        if (cardSprites?.FirstOrDefault()?.spritesList is not { } faces || cardStruct.frontSpriteIndex >= faces.Count)
            return;
        if (CreateCard(
            cardStruct.frontSpriteIndex, cardStruct.backSpriteIndex, cardStruct.index, cardStruct.cardValue, cardStruct.sortValue,
            cardStruct.wildCard, cardStruct.points, cardStruct.name, deckNumber: cardStruct.backSpriteIndex, parent: null) is not { } card)
            return;
        RemoveCard(cardStruct, affectedContainerIds);
        AddToList(cardsList, card, card.index, addToLast: false);
        if (cardStruct.containerIndex < 0 || cardStruct.containerIndex >= containersList.Count)
            return;
        if (containersList[cardStruct.containerIndex].OrNone() is not { } pile)
        {
            if (showErrorLogs)
                Log.Error($"No container with id {cardStruct.containerIndex} for card with id: {cardStruct.index}\n");
            return;
        }
        pile.AddCard(card, gonnaAddMore: false);
        card.SetMyOwner(pile, isPreview: false);
        card.front = !pile.GetCardHidden(card);
        if (card.useShadow)
            card.SetHeight(pile.CalcCardGlobalHeight(pile.myCards.IndexOf(card), true));
        for (var owner = pile; owner is not null; owner = owner.myOwner.OrNone())
        {
            if (!affectedContainerIds.Contains(owner.index))
                affectedContainerIds.Add(owner.index);
        }
        card.ForceUpdateSpriteInfo();
    }

    /// <summary>A new card that lies nowhere yet.</summary>
    public CardScript? CreateCard(
        int frontSpriteIndex, int backSpriteIndex, int index, int cardValue, int sortValue, bool wild, int points, string? name, int deckNumber,
        SceneObject? parent)
    {
        if (cardTemplate.OrNone() is not { } template)
        {
            Log.Error($"{this} has no cardTemplate to make cards of.");
            return null;
        }
        var it = template.Copy(parent);
        if (!string.IsNullOrEmpty(name))
            it.Name = name;
        var card = it.Get<CardScript>() ?? it.Add<CardScript>();
        card.UpdateSizes(true, true, true);
        (card.frontSpriteIndex, card.backSpriteIndex, card.spriteVersionIndex) = (frontSpriteIndex, backSpriteIndex, 0);
        card.ForceUpdateSpriteInfo();
        (card.wildCard, card.sortValue, card.cardValue, card.deckNr) = (wild, sortValue, cardValue, deckNumber);
        (card.points, card.index) = (points, index);
        return card;
    }

    public void RemoveCard(SimpleCardStruct cardStruct, List<int> affectedContainerIds)
    {
        if (CardOf(cardStruct.index) is not { } card)
            return;
        if (card.myOwner.OrNone() is { } pile)
        {
            if (!affectedContainerIds.Contains(pile.index))
                affectedContainerIds.Add(pile.index);
            pile.RemoveCard(card, gonnaRemoveMore: false);
        }
        DestroyItem(card);
        cardsList[cardStruct.index] = null;
    }

    public void DestroyItem(BaseItemScript itemScript)
    {
        itemScript.shadowRenderer.OrNone()?.Object.Destroy();
        itemScript.Object.Destroy();
    }

    /// <summary>The cards that the game means; none for one that is not there.</summary>
    public List<BaseItemScript?> SimpleCardsListToCardsList(List<SimpleCardStruct> simpleCardsList) =>
        [.. simpleCardsList.Where(card => card.index >= 0 && card.index < cardsList.Count).Select(card => CardOf(card.index))];

    /// <summary>Puts the drag pile below the finger. On a table seen at an angle that is not above what the finger touches, but before it.</summary>
    public void SetSweepSelectionContainerPos() => SetSweepSelectionContainerPos(
        isIn3D ? CardEngineTools.ScreenPosToWorldAtHeight(touchPos, cardDefaultZ) ?? touchWorldPos : touchWorldPos);

    /// <summary>Puts an item into a list, at the place of its id. It takes the given id, or the next free one when that is negative.</summary>
    public void AddItemScriptToList(List<CardContainerScript?> list, CardContainerScript scriptToAdd, int index, bool addToLast) =>
        AddToList(list, scriptToAdd, index, addToLast);

    public void AddItemScriptToList(List<BaseItemScript?> list, BaseItemScript scriptToAdd, int index, bool addToLast) =>
        AddToList(list, scriptToAdd, index, addToLast);

    internal BaseItemScript? CardOf(int id) => cardsList.ElementAtOrDefault(id).OrNone();

    internal CardContainerScript? PileOf(int id) => containersList.ElementAtOrDefault(id).OrNone();

    private static void FitIndexes<T>(List<T?> list) where T : BaseItemScript
    {
        var items = list.ToArray();
        list.Clear();
        foreach (var item in items)
        {
            if (item.Exists())
                AddToList(list, item, item.index, addToLast: false);
        }
    }

    private static void AddToList<T>(List<T?> list, T item, int index, bool addToLast) where T : BaseItemScript
    {
        if (list.Contains(item))
        {
            if (index >= 0)
                item.index = index;
            return;
        }
        item.index = index < 0 ? list.Count : index;
        while (!addToLast && list.Count < item.index)
            list.Add(null);
        if (!addToLast && item.index < list.Count)
            list[item.index] = item;
        else
            list.Add(item);
    }

    /// <summary>Lets a worker render both sides of all cards, so that none turns over late.</summary>
    private void PreparePictures()
    {
        Picture[] pictures = [.. cardsList.Select(static card => card.OrNone()?.GetCardScript()).OfType<CardScript>()
            .SelectMany(static card => (Sprite?[])[card.backSprite, card.frontSprite]).OfType<Sprite>().Select(static side => side.Picture).Distinct()];
        Task.Run(() =>
        {
            foreach (var picture in pictures)
                picture.Prepare();
        });
    }

    private void LayOut(List<int> pileIds, List<BaseItemScript?>? order = null)
    {
        foreach (var id in pileIds)
        {
            if (PileOf(id) is not { } pile)
                continue;
            if (order is not null && TakesOrder(pile))
                pile.SetCardsOrder(order, moveIfNotPresent: false);
            pile.ReArrangeCards(true, true);
        }
        UpdateUI();
    }
}
