using static CardEngine.CardGraphicsControllerScript;

namespace CardEngine;

/// <summary>Shows an update. The order of the steps counts: the game, the piles and a running touch see each other's work.</summary>
public partial class CardGraphicsInterfaceScript
{
    public virtual bool UpdateGraphics(List<SimpleCardStruct>? cardsList, UpdateType updateType, float timeForUpdate) =>
        InsideUpdateGraphics(cardsList, updateType, timeForUpdate);

    public virtual bool UpdateGraphics(UpdateGraphicsData updateData) => InsideUpdateGraphics(
        updateData.simpleCardsList, updateData.containersList, updateData.simpleContainersList, updateData.updateScript, updateData.updateType,
        updateData.timeForUpdate);

    public virtual bool InsideUpdateGraphics(List<SimpleCardStruct>? cardsList, UpdateType updateType, float timeForUpdate) =>
        InsideUpdateGraphics(cardsList, null, null, null, updateType, timeForUpdate);

    public virtual bool InsideUpdateGraphics(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        UpdateType updateType, float timeForUpdate) =>
        InsideUpdateGraphics(cardsList, containersList, simpleContainersList, null, updateType, timeForUpdate);

    /// <summary>Answers false when it moved cards.</summary>
    public virtual bool InsideUpdateGraphics(
        List<SimpleCardStruct>? simpleCardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate)
    {
        if (showExtraDebugLogs)
            Log.Write($"InsideUpdateGraphics called with updateType = {updateType}, "
                + (simpleCardsList is null ? "with no cards." : $"with {simpleCardsList.Count} cards."));
        else if (showBaseDebugLogs)
            Log.Write($"InsideUpdateGraphics called with updateType = {updateType}");
        if (updateType == UpdateType.UN_PREVIEW)
        {
            SendGraphicUpdateWithLastState();
            return true;
        }
        var update = new UpdateGraphicsData
        {
            simpleCardsList = simpleCardsList,
            containersList = containersList,
            simpleContainersList = simpleContainersList,
            updateScript = updateScript,
            updateType = updateType,
            timeForUpdate = timeForUpdate,
        };
        if (MustWait(update))
            return true;
        Show(update, CardGraphicsControllerScript.Instance!, out var hasMovedCards);
        return !hasMovedCards;
    }

    /// <summary>A game fills the table's list of piles here. Answers whether it did; otherwise the update's piles are taken.</summary>
    public virtual bool InitContainersList() => false;

    /// <summary>A game names the drag pile here.</summary>
    public virtual bool InitDragContainer() => false;

    /// <summary>Every update comes by here before it changes anything.</summary>
    /// <param name="tempMovesList">The cards that will move.</param>
    public virtual bool GameSpecificUpdate(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        List<SimpleCardStruct> tempMovesList, CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate) => false;

    /// <summary>Lights up the mark of that player only; a negative number lights none.</summary>
    public void SelectCurrPlayerMarkObj(int currPlayerNr)
    {
        truePlayer = currPlayerNr;
        ShowMark(currPlayerNr);
    }

    public void UpdateCurrPlayerMarkObj() => SelectCurrPlayerMarkObj(currentActivePlayer);

    private void ShowMark(int player)
    {
        markedPlayer = player;
        for (var i = 0; i < currPlayerContainers.Count; i++)
            currPlayerContainers[i].OrNone()?.SetMarkObjsSelected(i == player);
    }

    private void Show(UpdateGraphicsData update, CardGraphicsControllerScript table, out bool hasMovedCards)
    {
        hasMovedCards = false;
        var (cards, info, type) = (update.simpleCardsList, update.updateScript, update.updateType);
        var isUnPreview = info is { isUnPreview: true };
        currMovesDelay = 0;
        var leaving = FindLeaving(update, table);
        Trace($"InsideUpdateGraphics: Calculated, that {leaving.Count} cards need to be moved.");

        var pace = PaceOf(update, leaving.Count);
        var holdsOthers = info is not { applyWaitTimer: false };
        if (holdsOthers)
            TrySetIsBusyTimer(type, pace.Time, minTimeForUpdate);
        if (type is UpdateType.DELAY or UpdateType.UPDATE_UI)
            ApplyInterfaceElemsToLastUpdateData(cards, update.containersList, update.simpleContainersList, info, type, update.timeForUpdate);
        else if (type != UpdateType.PREVIEW && !isUnPreview)
            ApplyUpdateToLastUpdateData(cards, update.containersList, update.simpleContainersList, info, type, isBusyTimer);
        var hadPreview = thisUpdateWasPreview;
        if (type == UpdateType.PREVIEW)
        {
            if (!hadPreview)
            {
                RememberOrders(table);
                // The game may have written other points itself since it said these.
                previousUpdateData.simpleContainersList = null;
            }
            RememberPoints(update.simpleContainersList, table);
        }
        // What moves no cards leaves a preview on the table, to be taken back later.
        if (type is not (UpdateType.UPDATE_UI or UpdateType.DELAY or UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS))
            thisUpdateWasPreview = type == UpdateType.PREVIEW;

        Trace("InsideUpdateGraphics: Before calling GameSpecificUpdate.");
        GameSpecificUpdate(cards, update.containersList, update.simpleContainersList, leaving, info, type, pace.Value);
        if (type is UpdateType.GAME_START or UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS or UpdateType.CLEAR)
        {
            ChangeCards(update, table);
            return;
        }
        var endsPreview = hadPreview && !thisUpdateWasPreview;
        if (endsPreview)
        {
            // Piles that it doesn't name have their own points again.
            update.simpleContainersList = previousUpdateData.simpleContainersList;
            if (markedPlayer != truePlayer)
                ShowMark(currentActivePlayer = truePlayer);
        }
        Refresh(update, table);
        if (cards is null || type is UpdateType.DELAY or UpdateType.UPDATE_UI)
            return;
        Trace("InsideUpdateGraphics: Proceeding to moving cards.");
        hasMovedCards = true;
        MoveThem(update, table, leaving, ref pace, isUnPreview);
        if (endsPreview)
            RestoreOrders(hasOrder: !isUnPreview && info is { applyCardsOrder: true }, hasShuffled: type == UpdateType.MOVE_SHUFFLE);
        if (holdsOthers && pace.IsSpeed)
            TrySetIsBusyTimer(type, pace.Time, minTimeForUpdate);
    }

    /// <summary>The cards that lie on another pile than the game says, or are laid anew because they became wild, or no longer are.</summary>
    private static List<SimpleCardStruct> FindLeaving(in UpdateGraphicsData update, CardGraphicsControllerScript table)
    {
        if (update.updateType is UpdateType.GAME_START or UpdateType.ADD_CARDS or UpdateType.REMOVE_CARDS)
            return [];
        var wildCounts = update.updateScript is { updateWildValue: true };
        return [.. (update.simpleCardsList ?? []).Where(given => given.containerIndex >= 0 && table.CardOf(given.index) is { } card
            && (card.myOwner.OrNone()?.index != given.containerIndex
                || wildCounts && card.GetCardScript() is { } it && it.wildCard != given.wildCard))];
    }

    private void ChangeCards(in UpdateGraphicsData update, CardGraphicsControllerScript table)
    {
        if (update.updateType == UpdateType.CLEAR)
        {
            table.ClearGameScene();
            return;
        }
        if (update.updateType == UpdateType.GAME_START)
        {
            Trace("InsideUpdateGraphics: Before doing Game_Start ");
            table.containersList.Clear();
            if (!InitContainersList() && update.containersList is { } piles)
                table.AddToContainersList(piles);
            InitDragContainer();
        }
        if (update.simpleCardsList is not { } cards)
        {
            if (showErrorLogs)
                Log.Error("CardGraphicsInterfaceScript.InsideUpdateGraphics called with simpleCardsList as null.");
        }
        else if (update.updateType == UpdateType.GAME_START)
            table.InitGameScene(cards);
        else if (update.updateType == UpdateType.ADD_CARDS)
            table.InitNewCardsToScene(cards, setCardsOrder: true);
        else
            table.RemoveCardsFromScene(cards);
    }

    private void Refresh(in UpdateGraphicsData update, CardGraphicsControllerScript table)
    {
        table.UpdateCardsPoints(update.simpleCardsList);
        table.UpdateCardsSprites(update.simpleCardsList);
        if (update.updateScript is { updateWildValue: true })
            table.UpdateCardsWildValues(update.simpleCardsList);
        table.UpdateContainersPoints(update.simpleContainersList);
        if (update.updateScript is not { isUnPreview: false } info)
            return;
        currentActivePlayer = info.currentPlayer;
        if (update.updateType == UpdateType.PREVIEW)
            ShowMark(info.currentPlayer);
        else
            SelectCurrPlayerMarkObj(info.currentPlayer);
    }

    /// <summary>How fast an update is: seconds for the whole of it, or units a second for each card.</summary>
    private record struct Pace(float Time, float Speed, bool IsSpeed)
    {
        public readonly float Value => IsSpeed ? Speed : Time;
    }

    private Pace PaceOf(in UpdateGraphicsData update, int cards)
    {
        var isSpeed = update.updateScript is { useTimeForUpdateAsCardSpeed: true };
        var (time, speed) = isSpeed ? (-1, update.timeForUpdate) : (update.timeForUpdate, -1f);
        var moving = cards == 0 ? -1 : cards;
        ApplyDefaultTimeForUpdate(ref time, update.updateType, moving);
        ApplyDefaultSpeedForUpdate(ref speed, update.updateType, moving);
        if (update.updateScript is not { applyCardAnimSpeed: false } && CardsVarInterfaceScript.Instance is { } settings)
        {
            settings.ApplyPrefsAnimSpeedMultiplier(ref time);
            if (speed > 0)
                settings.ApplyPrefsAnimSpeedMultiplier(ref speed);
        }
        return new Pace(time, speed, isSpeed);
    }

    private void Trace(string text)
    {
        if (showExtraDebugLogs)
            Log.Write(text);
    }
}
