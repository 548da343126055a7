namespace CardEngine;

/// <summary>
/// Stands between what happens on the table and its sounds. A game derives from it and overrides what is to sound differently; what it
/// overrides and does not pass on is silent.
/// </summary>
public abstract class SoundProcessorBaseScript : Component
{
    private static CardSoundsControllerScript? Sounds => CardSoundsControllerScript.Instance;

    public virtual void OnCardPress(int cardId) => Sounds?.ProcessCardPress(cardId);

    public virtual void OnCardRelease(int cardId) => Sounds?.ProcessCardRelease(cardId);

    public virtual void OnCardDragEnter(int cardId) => Sounds?.ProcessCardDragEnter(cardId);

    public virtual void OnCardDragLeave(int cardId) => Sounds?.ProcessCardDragLeave(cardId);

    public virtual void OnCardSelection(int cardId) => Sounds?.ProcessCardSelection(cardId);

    public virtual void OnCardDragSelection(int cardId) => Sounds?.ProcessCardDragSelection(cardId);

    public virtual void OnContainerPress(int containerId) => Sounds?.ProcessContainerPress(containerId);

    public virtual void OnContainerRelease(int containerId) => Sounds?.ProcessContainerRelease(containerId);

    public virtual void OnContainerDragEnter(int containerId) => Sounds?.ProcessContainerDragEnter(containerId);

    public virtual void OnContainerDragLeave(int containerId) => Sounds?.ProcessContainerDragLeave(containerId);

    public virtual void OnContainerSelection(int containerId) => Sounds?.ProcessContainerSelection(containerId);

    public virtual void OnContainerDragSelection(int containerId) => Sounds?.ProcessContainerDragSelection(containerId);

    public virtual void OnActionCalled(int containerId) => Sounds?.ProcessActionCalled(containerId);

    public virtual void OnSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessSingleCardMoveStart(delay, sourceContainerId, targetContainerId);

    public virtual void OnCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessCardMoveStart(delay, sourceContainerId, targetContainerId);

    public virtual void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessCardVisualMoveStart(sourceContainerId, targetContainerId);

    public virtual void OnCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessCardMoveEnd(delay, sourceContainerId, targetContainerId);

    public virtual void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessSingleCardMoveEnd(delay, sourceContainerId, targetContainerId);

    public virtual void OnContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessContainerMoveStart(delay, sourceContainerId, targetContainerId);

    public virtual void OnSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessSingleContainerMoveStart(delay, sourceContainerId, targetContainerId);

    public virtual void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId) =>
        Sounds?.ProcessContainerVisualMoveStart(sourceContainerId, targetContainerId);

    public virtual void OnDragStart(int containerId) => Sounds?.ProcessDragStart(containerId);

    public virtual void OnDragEnd(int containerId) => Sounds?.ProcessDragEnd(containerId);

    public virtual void OnReArrangeStart(int containerId) => Sounds?.ProcessReArrangeStart(containerId);

    public virtual void OnReArrangeEnd(int containerId) => Sounds?.ProcessReArrangeEnd(containerId);
}
