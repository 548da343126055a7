namespace CardEngine;

/// <summary>What the table asks a card game while somebody touches it. The game may send updates before it answers.</summary>
public interface ICardGraphicsLogic
{
    SelectedResponseScript CanCardBeSelected(int index, LogicCallInfoHolder callInfoHolder);

    SelectedResponseScript CanContainerBeSelected(int containerIndex, LogicCallInfoHolder callInfoHolder);

    /// <summary>A pile was clicked, or a card on it, or cards were dropped there.</summary>
    SelectedResponseScript OnContainerClicked(int containerIndex, LogicCallInfoHolder callInfoHolder);

    /// <summary>Dragged cards are over a pile. The game may show what would become of them.</summary>
    SelectedResponseScript OnContainerDragEnter(int containerIndex, LogicCallInfoHolder callInfoHolder);

    /// <summary>Cards were dropped beside every pile.</summary>
    SelectedResponseScript OnNoTouchDragEnd(LogicCallInfoHolder callInfoHolder);

    SelectedResponseScript OnPreviewEnd(PreviewEndReason endReason, LogicCallInfoHolder callInfoHolder);

    SelectedResponseScript CanDragStart(int containerIndex, LogicCallInfoHolder callInfoHolder);

    /// <summary>Whether cards may be moved within a pile.</summary>
    SelectedResponseScript CanReArrStart(int containerIndex, LogicCallInfoHolder callInfoHolder);
}
