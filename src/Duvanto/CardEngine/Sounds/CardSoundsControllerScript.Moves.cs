using System.Runtime.CompilerServices;

namespace CardEngine;

/// <summary>What is heard of moves. They sound as the pile where they lead.</summary>
public partial class CardSoundsControllerScript
{
    /// <summary>When many cards land together, that they landed is heard no more often.</summary>
    private const float MoveEndSeconds = 0.1f;

    public float moveEndDelayTimer;

    public void OnCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnCardMoveStart(wait, from, to), ProcessCardMoveStart);

    public void ProcessCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, cardMoveStartSpecificSettings, cardMoveStartClip, cardMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnSingleCardMoveStart(wait, from, to), ProcessSingleCardMoveStart);

    public void ProcessSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, singleCardMoveStartSpecificSettings, singleCardMoveStartClip, singleCardMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnContainerMoveStart(wait, from, to), ProcessContainerMoveStart);

    public void ProcessContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, containerMoveStartSpecificSettings, containerMoveStartClip, containerMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnSingleContainerMoveStart(wait, from, to), ProcessSingleContainerMoveStart);

    public void ProcessSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, singleContainerMoveStartSpecificSettings, singleContainerMoveStartClip, singleContainerMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnCardMoveEnd(wait, from, to), ProcessCardMoveEnd);

    public void ProcessCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, cardMoveEndSpecificSettings, cardMoveEndClip, cardMoveEndSettings, canMakeMoveEndSound, delay);

    public void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId)
    {
        RaiseMove(
            delay, sourceContainerId, targetContainerId, static (processor, wait, from, to) => processor.OnSingleCardMoveEnd(wait, from, to), ProcessSingleCardMoveEnd);
        if (moveEndDelayTimer > 0)
            return;
        OnCardMoveEnd(0, -1, -1);
        moveEndDelayTimer = MoveEndSeconds;
    }

    public void ProcessSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, singleCardMoveEndSpecificSettings, cardMoveEndClip, cardMoveEndSettings, canMakeMoveEndSound, delay);

    /// <summary>It can be seen now that it leaves. Only a processor makes a sound of it.</summary>
    public void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId)
    {
        Note($"OnCardVisualMoveStart called with {Way(sourceContainerId, targetContainerId)}!");
        mySoundProcessor.OrNone()?.OnCardVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessCardVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    /// <summary>It can be seen now that it leaves. Only a processor makes a sound of it.</summary>
    public void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId)
    {
        Note($"OnContainerVisualMoveStart called with {Way(sourceContainerId, targetContainerId)}!");
        mySoundProcessor.OrNone()?.OnContainerVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessContainerVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    private void RaiseMove(
        float delay, int source, int target, Action<SoundProcessorBaseScript, float, int, int> offer, Action<float, int, int> process,
        [CallerMemberName] string happened = "")
    {
        Note($"{happened} called with {Way(source, target)}, delay = {delay}!");
        if (mySoundProcessor.OrNone() is { } processor)
            offer(processor, delay, source, target);
        else
            process(delay, source, target);
    }

    private static string Way(int source, int target) => $"sourceContainerId = {source}, targetContainerId = {target}";
}
