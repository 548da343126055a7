namespace CardEngine;

/// <summary>What happens on the table. A processor, if there is one, decides what of it sounds.</summary>
public partial class CardSoundsControllerScript
{
    public void OnCardPress(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardPress(cardId);
        else
            ProcessCardPress(cardId);
    }

    public void ProcessCardPress(int cardId) { }

    public void OnCardRelease(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardRelease(cardId);
        else
            ProcessCardRelease(cardId);
    }

    public void ProcessCardRelease(int cardId) { }

    public void OnCardDragEnter(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragEnter(cardId);
        else
            ProcessCardDragEnter(cardId);
    }

    public void ProcessCardDragEnter(int cardId) { }

    public void OnCardDragLeave(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragLeave(cardId);
        else
            ProcessCardDragLeave(cardId);
    }

    public void ProcessCardDragLeave(int cardId) { }

    public void OnCardSelection(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardSelection(cardId);
        else
            ProcessCardSelection(cardId);
    }

    public void ProcessCardSelection(int cardId) { }

    public void OnCardDragSelection(int cardId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardDragSelection(cardId);
        else
            ProcessCardDragSelection(cardId);
    }

    public void ProcessCardDragSelection(int cardId) { }

    public void OnContainerPress(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerPress(containerId);
        else
            ProcessContainerPress(containerId);
    }

    public void ProcessContainerPress(int containerId) { }

    public void OnContainerRelease(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerRelease(containerId);
        else
            ProcessContainerRelease(containerId);
    }

    public void ProcessContainerRelease(int containerId) { }

    public void OnContainerDragEnter(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragEnter(containerId);
        else
            ProcessContainerDragEnter(containerId);
    }

    public void ProcessContainerDragEnter(int containerId) { }

    public void OnContainerDragLeave(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragLeave(containerId);
        else
            ProcessContainerDragLeave(containerId);
    }

    public void ProcessContainerDragLeave(int containerId) { }

    public void OnContainerSelection(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerSelection(containerId);
        else
            ProcessContainerSelection(containerId);
    }

    public void ProcessContainerSelection(int containerId) { }

    public void OnContainerDragSelection(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerDragSelection(containerId);
        else
            ProcessContainerDragSelection(containerId);
    }

    public void ProcessContainerDragSelection(int containerId) { }

    public void OnActionCalled(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnActionCalled(containerId);
        else
            ProcessActionCalled(containerId);
    }

    public void ProcessActionCalled(int containerId) { }

    public void OnSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleCardMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleCardMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnCardMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessCardMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessCardMoveStart(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardVisualMoveStart(sourceContainerId, targetContainerId);
        else
            ProcessCardVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessCardVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    public void OnCardMoveEnd(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardMoveEnd(delay, sourceContainerId, targetContainerId);
        else
            ProcessCardMoveEnd(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleCardMoveEnd(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleCardMoveEnd(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnContainerMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessContainerMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleContainerMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleContainerMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) { }

    public void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerVisualMoveStart(sourceContainerId, targetContainerId);
        else
            ProcessContainerVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessContainerVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    public void OnDragStart(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnDragStart(containerId);
        else
            ProcessDragStart(containerId);
    }

    public void ProcessDragStart(int containerId) { }

    public void OnDragEnd(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnDragEnd(containerId);
        else
            ProcessDragEnd(containerId);
    }

    public void ProcessDragEnd(int containerId) { }

    public void OnReArrangeStart(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnReArrangeStart(containerId);
        else
            ProcessReArrangeStart(containerId);
    }

    public void ProcessReArrangeStart(int containerId) { }

    public void OnReArrangeEnd(int containerId)
    {
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnReArrangeEnd(containerId);
        else
            ProcessReArrangeEnd(containerId);
    }

    public void ProcessReArrangeEnd(int containerId) { }
}
