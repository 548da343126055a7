using static CardEngine.CardGraphicsInterfaceScript;

namespace CardEngine;

/// <summary>What the user may select, drag and drop.</summary>
public sealed partial class SampleGameLogicScript
{
    public SelectedResponseScript CanCardBeSelected(int index, LogicCallInfoHolder callInfoHolder)
    {
        // While they are dealt, nobody sees yet whose cards they are.
        if (currGameState.allCards.ElementAtOrDefault(index) is not { } card || currGamePhase == GamePhase.GAME_STARTING)
            return Answer(false);
        var chosen = SelectedCards(currGameState, callInfoHolder).FirstOrDefault()?.value ?? CardValue.JOKER;
        if (card.deckId == HandOf(0))
        {
            var goesAlong = chosen == CardValue.JOKER || chosen == card.value;
            if (goesAlong || callInfoHolder.touchStart)
            {
                currGameState.lastSelectedCard = card;
                // A touch on another value begins anew.
                return new SelectedResponseScript(true, !goesAlong, !goesAlong, false);
            }
        }
        return Answer(card.deckId == HandOf(1));
    }

    public SelectedResponseScript CanContainerBeSelected(int containerIndex, LogicCallInfoHolder callInfoHolder) => Answer(false);

    public SelectedResponseScript OnContainerClicked(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        var state = currGameState;
        if (!MayPlay(containerIndex, callInfoHolder)
            || !TryToSendPlayerCards(state, SelectedCards(state, callInfoHolder), state.userControllerPlayer))
            return Answer(containerIndex == HandOf(1));
        Send(new SampleGameState(state), UpdateType.MOVE_DELAY, keepCardsInOrder: true);
        UpdateWasLastCardSpade(state);
        PlayerTurnEnd();
        return new SelectedResponseScript(false, true, true, true);
    }

    /// <summary>Shows what would become of dragged cards.</summary>
    public SelectedResponseScript OnContainerDragEnter(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        var possible = new SampleGameState(currGameState);
        // The card touched last lies on top then, too.
        possible.lastSelectedCard = currGameState.lastSelectedCard is { } last ? possible.allCards[last.cardId] : null;
        var isPossible = MayPlay(containerIndex, callInfoHolder)
            && TryToSendPlayerCards(possible, SelectedCards(possible, callInfoHolder), possible.userControllerPlayer);
        if (isPossible)
            Send(possible, UpdateType.PREVIEW, keepCardsInOrder: true);
        return new SelectedResponseScript(false, false, false, isPossible);
    }

    public SelectedResponseScript OnNoTouchDragEnd(LogicCallInfoHolder callInfoHolder) => Answer(false);

    public SelectedResponseScript OnPreviewEnd(PreviewEndReason endReason, LogicCallInfoHolder callInfoHolder) => Answer(false);

    public SelectedResponseScript CanDragStart(int containerIndex, LogicCallInfoHolder callInfoHolder) => Answer(true);

    public SelectedResponseScript CanReArrStart(int containerIndex, LogicCallInfoHolder callInfoHolder) => Answer(true);

    private static SelectedResponseScript Answer(bool canBeSelected) => SelectedResponseScript.CreateAllFalseInstance(canBeSelected);

    private bool MayPlay(int containerIndex, LogicCallInfoHolder touch) =>
        containerIndex == currGameState.discardPile!.deckId && IsPlayersTurn(currGameState) && touch.selectedCards is { Count: > 0 };

    /// <summary>The pile of the player so many places after the user; -1 when there is none.</summary>
    private int HandOf(int placesAfterUser) =>
        currGameState.playerHands.ElementAtOrDefault(currGameState.userControllerPlayer + placesAfterUser)?.deckId ?? -1;

    private static List<SampleCardObj> SelectedCards(SampleGameState state, LogicCallInfoHolder touch) =>
        [.. (touch.selectedCards ?? []).Select(id => state.allCards.ElementAtOrDefault(id)).OfType<SampleCardObj>()];
}
