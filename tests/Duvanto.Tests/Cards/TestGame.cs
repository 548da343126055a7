using static CardEngine.CardGraphicsInterfaceScript;

namespace Duvanto.Tests.Cards;

/// <summary>A game that allows what it is told to, writes down what it is asked, and moves selected cards to a clicked pile.</summary>
internal sealed class TestGame(CardGraphicsInterfaceScript bridge, List<CardContainerScript> piles) : ICardGraphicsLogic
{
    public List<string> Asked { get; } = [];

    public bool AllowsDrags { get; set; } = true;

    public bool AllowsReArranging { get; set; } = true;

    /// <summary>It shows what a drop would do.</summary>
    public bool Previews { get; set; }

    public SelectedResponseScript CanCardBeSelected(int index, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add($"select {index}");
        return new(true, false, false, false);
    }

    public SelectedResponseScript CanContainerBeSelected(int containerIndex, LogicCallInfoHolder callInfoHolder) =>
        SelectedResponseScript.CreateAllFalseInstance(false);

    public SelectedResponseScript OnContainerClicked(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add($"click {containerIndex} with {string.Join(',', callInfoHolder.selectedCards)}");
        return Put(callInfoHolder.selectedCards, containerIndex, UpdateType.MOVE);
    }

    public SelectedResponseScript OnContainerDragEnter(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add($"over {containerIndex}");
        return Previews ? Put(callInfoHolder.selectedCards, containerIndex, UpdateType.PREVIEW) : SelectedResponseScript.CreateAllFalseInstance(false);
    }

    public SelectedResponseScript OnNoTouchDragEnd(LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add("dropped");
        return SelectedResponseScript.CreateAllFalseInstance(false);
    }

    public SelectedResponseScript OnPreviewEnd(PreviewEndReason endReason, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add($"preview ends: {endReason}");
        return SelectedResponseScript.CreateAllFalseInstance(false);
    }

    public SelectedResponseScript CanDragStart(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add("drag");
        return SelectedResponseScript.CreateAllFalseInstance(AllowsDrags);
    }

    public SelectedResponseScript CanReArrStart(int containerIndex, LogicCallInfoHolder callInfoHolder)
    {
        Asked.Add("move within");
        return SelectedResponseScript.CreateAllFalseInstance(AllowsReArranging);
    }

    /// <summary>Sends the true state, with these cards on that pile.</summary>
    private SelectedResponseScript Put(List<int> cards, int pile, UpdateType type)
    {
        if (cards.Count == 0)
            return SelectedResponseScript.CreateAllFalseInstance(false);
        List<SimpleCardStruct> state = [.. piles.SelectMany(it => it.myCards).Select(card => new SimpleCardStruct
        {
            index = card.index,
            containerIndex = cards.Contains(card.index) ? pile : card.myTrueOwner!.index,
        })];
        bridge.InsideUpdateGraphics(state, null, null, new CardUpdateInfoScript(), type, -1);
        return new(false, true, true, true);
    }
}
