namespace CardEngine;

/// <summary>What happens on the table. A processor, if there is one, decides what of it sounds.</summary>
public partial class CardSoundsControllerScript
{
    public void OnCardPress(int cardId)
    {
        Note($"OnCardPress called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardPress(cardId);
        else
            ProcessCardPress(cardId);
    }

    public void ProcessCardPress(int cardId) =>
        PlayFor(cardId, cardClickSpecificSettings, cardClickClip, cardClickSettings);

    public void OnCardRelease(int cardId)
    {
        Note($"OnCardRelease called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardRelease(cardId);
        else
            ProcessCardRelease(cardId);
    }

    public void ProcessCardRelease(int cardId) =>
        PlayFor(cardId, cardReleaseSpecificSettings, cardReleaseClip, cardReleaseSettings);

    public void OnCardDragEnter(int cardId)
    {
        Note($"OnCardDragEnter called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragEnter(cardId);
        else
            ProcessCardDragEnter(cardId);
    }

    public void ProcessCardDragEnter(int cardId) =>
        PlayFor(cardId, cardDragEnterSpecificSettings, cardDragEnterClip, cardDragEnterSettings);

    public void OnCardDragLeave(int cardId)
    {
        Note($"OnCardDragLeave called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragLeave(cardId);
        else
            ProcessCardDragLeave(cardId);
    }

    public void ProcessCardDragLeave(int cardId) =>
        PlayFor(cardId, cardDragLeaveSpecificSettings, cardDragLeaveClip, cardDragLeaveSettings);

    public void OnCardSelection(int cardId)
    {
        Note($"OnCardSelection called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardSelection(cardId);
        else
            ProcessCardSelection(cardId);
    }

    public void ProcessCardSelection(int cardId) =>
        PlayFor(cardId, cardSelectionSpecificSettings, cardSelectionClip, cardSelectionSettings);

    public void OnCardDragSelection(int cardId)
    {
        Note($"OnCardDragSelection called with cardId = {cardId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragSelection(cardId);
        else
            ProcessCardDragSelection(cardId);
    }

    public void ProcessCardDragSelection(int cardId) =>
        PlayFor(cardId, cardDragSelectionSpecificSettings, cardDragSelectionClip, cardDragSelectionSettings);

    public void OnContainerPress(int containerId)
    {
        Note($"OnContainerPress called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerPress(containerId);
        else
            ProcessContainerPress(containerId);
    }

    public void ProcessContainerPress(int containerId) =>
        PlayFor(containerId, containerClickSpecificSettings, containerClickClip, containerClickSettings);

    public void OnContainerRelease(int containerId)
    {
        Note($"OnContainerRelease called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerRelease(containerId);
        else
            ProcessContainerRelease(containerId);
    }

    public void ProcessContainerRelease(int containerId) =>
        PlayFor(containerId, containerReleaseSpecificSettings, containerReleaseClip, containerReleaseSettings);

    public void OnContainerDragEnter(int containerId)
    {
        Note($"OnContainerDragEnter called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragEnter(containerId);
        else
            ProcessContainerDragEnter(containerId);
    }

    public void ProcessContainerDragEnter(int containerId) =>
        PlayFor(containerId, containerDragEnterSpecificSettings, containerDragEnterClip, containerDragEnterSettings);

    public void OnContainerDragLeave(int containerId)
    {
        Note($"OnContainerDragLeave called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragLeave(containerId);
        else
            ProcessContainerDragLeave(containerId);
    }

    public void ProcessContainerDragLeave(int containerId) =>
        PlayFor(containerId, containerDragLeaveSpecificSettings, containerDragLeaveClip, containerDragLeaveSettings);

    public void OnContainerSelection(int containerId)
    {
        Note($"OnContainerSelection called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerSelection(containerId);
        else
            ProcessContainerSelection(containerId);
    }

    public void ProcessContainerSelection(int containerId) =>
        PlayFor(containerId, containerSelectionSpecificSettings, containerSelectionClip, containerSelectionSettings);

    public void OnContainerDragSelection(int containerId)
    {
        Note($"OnContainerDragSelection called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragSelection(containerId);
        else
            ProcessContainerDragSelection(containerId);
    }

    public void ProcessContainerDragSelection(int containerId) =>
        PlayFor(containerId, containerDragSelectionSpecificSettings, containerDragSelectionClip, containerDragSelectionSettings);

    public void OnActionCalled(int containerId)
    {
        Note($"OnActionCalled called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnActionCalled(containerId);
        else
            ProcessActionCalled(containerId);
    }

    public void ProcessActionCalled(int containerId) =>
        PlayFor(containerId, actionCalledSpecificSettings, actionCalledClip, actionCalledSettings, canMakeActionCalledSound);

    public void OnDragStart(int containerId)
    {
        Note($"OnDragStart called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnDragStart(containerId);
        else
            ProcessDragStart(containerId);
    }

    public void ProcessDragStart(int containerId) =>
        PlayFor(containerId, dragStartSpecificSettings, dragStartClip, dragStartSettings, canMakeDragStartSound);

    public void OnDragEnd(int containerId)
    {
        Note($"OnDragEnd called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnDragEnd(containerId);
        else
            ProcessDragEnd(containerId);
    }

    public void ProcessDragEnd(int containerId) =>
        PlayFor(containerId, dragEndSpecificSettings, dragEndClip, dragEndSettings, canMakeDragStartSound);

    public void OnReArrangeStart(int containerId)
    {
        Note($"OnReArrangeStart called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnReArrangeStart(containerId);
        else
            ProcessReArrangeStart(containerId);
    }

    public void ProcessReArrangeStart(int containerId) =>
        PlayFor(containerId, reArrangeStartSpecificSettings, reArrangeStartClip, reArrangeStartSettings);

    public void OnReArrangeEnd(int containerId)
    {
        Note($"OnReArrangeEnd called with containerId = {containerId}!");
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnReArrangeEnd(containerId);
        else
            ProcessReArrangeEnd(containerId);
    }

    public void ProcessReArrangeEnd(int containerId) =>
        PlayFor(containerId, reArrangeEndSpecificSettings, reArrangeEndClip, reArrangeEndSettings);
}
