using System.Runtime.CompilerServices;

namespace CardEngine;

/// <summary>What happens on the table. A processor, if there is one, decides what of it sounds.</summary>
public partial class CardSoundsControllerScript
{
    public void OnCardPress(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardPress(id), ProcessCardPress);

    public void ProcessCardPress(int cardId) =>
        PlayFor(cardId, cardClickSpecificSettings, cardClickClip, cardClickSettings);

    public void OnCardRelease(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardRelease(id), ProcessCardRelease);

    public void ProcessCardRelease(int cardId) =>
        PlayFor(cardId, cardReleaseSpecificSettings, cardReleaseClip, cardReleaseSettings);

    public void OnCardDragEnter(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardDragEnter(id), ProcessCardDragEnter);

    public void ProcessCardDragEnter(int cardId) =>
        PlayFor(cardId, cardDragEnterSpecificSettings, cardDragEnterClip, cardDragEnterSettings);

    public void OnCardDragLeave(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardDragLeave(id), ProcessCardDragLeave);

    public void ProcessCardDragLeave(int cardId) =>
        PlayFor(cardId, cardDragLeaveSpecificSettings, cardDragLeaveClip, cardDragLeaveSettings);

    public void OnCardSelection(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardSelection(id), ProcessCardSelection);

    public void ProcessCardSelection(int cardId) =>
        PlayFor(cardId, cardSelectionSpecificSettings, cardSelectionClip, cardSelectionSettings);

    public void OnCardDragSelection(int cardId) => Raise(cardId, static (processor, id) => processor.OnCardDragSelection(id), ProcessCardDragSelection);

    public void ProcessCardDragSelection(int cardId) =>
        PlayFor(cardId, cardDragSelectionSpecificSettings, cardDragSelectionClip, cardDragSelectionSettings);

    public void OnContainerPress(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerPress(id), ProcessContainerPress);

    public void ProcessContainerPress(int containerId) =>
        PlayFor(containerId, containerClickSpecificSettings, containerClickClip, containerClickSettings);

    public void OnContainerRelease(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerRelease(id), ProcessContainerRelease);

    public void ProcessContainerRelease(int containerId) =>
        PlayFor(containerId, containerReleaseSpecificSettings, containerReleaseClip, containerReleaseSettings);

    public void OnContainerDragEnter(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerDragEnter(id), ProcessContainerDragEnter);

    public void ProcessContainerDragEnter(int containerId) =>
        PlayFor(containerId, containerDragEnterSpecificSettings, containerDragEnterClip, containerDragEnterSettings);

    public void OnContainerDragLeave(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerDragLeave(id), ProcessContainerDragLeave);

    public void ProcessContainerDragLeave(int containerId) =>
        PlayFor(containerId, containerDragLeaveSpecificSettings, containerDragLeaveClip, containerDragLeaveSettings);

    public void OnContainerSelection(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerSelection(id), ProcessContainerSelection);

    public void ProcessContainerSelection(int containerId) =>
        PlayFor(containerId, containerSelectionSpecificSettings, containerSelectionClip, containerSelectionSettings);

    public void OnContainerDragSelection(int containerId) => Raise(containerId, static (processor, id) => processor.OnContainerDragSelection(id), ProcessContainerDragSelection);

    public void ProcessContainerDragSelection(int containerId) =>
        PlayFor(containerId, containerDragSelectionSpecificSettings, containerDragSelectionClip, containerDragSelectionSettings);

    public void OnActionCalled(int containerId) => Raise(containerId, static (processor, id) => processor.OnActionCalled(id), ProcessActionCalled);

    public void ProcessActionCalled(int containerId) =>
        PlayFor(containerId, actionCalledSpecificSettings, actionCalledClip, actionCalledSettings, canMakeActionCalledSound);

    public void OnDragStart(int containerId) => Raise(containerId, static (processor, id) => processor.OnDragStart(id), ProcessDragStart);

    public void ProcessDragStart(int containerId) =>
        PlayFor(containerId, dragStartSpecificSettings, dragStartClip, dragStartSettings, canMakeDragStartSound);

    public void OnDragEnd(int containerId) => Raise(containerId, static (processor, id) => processor.OnDragEnd(id), ProcessDragEnd);

    public void ProcessDragEnd(int containerId) =>
        PlayFor(containerId, dragEndSpecificSettings, dragEndClip, dragEndSettings, canMakeDragStartSound);

    public void OnReArrangeStart(int containerId) => Raise(containerId, static (processor, id) => processor.OnReArrangeStart(id), ProcessReArrangeStart);

    public void ProcessReArrangeStart(int containerId) =>
        PlayFor(containerId, reArrangeStartSpecificSettings, reArrangeStartClip, reArrangeStartSettings);

    public void OnReArrangeEnd(int containerId) => Raise(containerId, static (processor, id) => processor.OnReArrangeEnd(id), ProcessReArrangeEnd);

    public void ProcessReArrangeEnd(int containerId) =>
        PlayFor(containerId, reArrangeEndSpecificSettings, reArrangeEndClip, reArrangeEndSettings);

    private void Raise(
        int id, Action<SoundProcessorBaseScript, int> offer, Action<int> process,
        [CallerMemberName] string happened = "", [CallerArgumentExpression(nameof(id))] string whose = "")
    {
        Note($"{happened} called with {whose} = {id}!");
        if (mySoundProcessor.OrNone() is { } processor)
            offer(processor, id);
        else
            process(id);
    }
}
