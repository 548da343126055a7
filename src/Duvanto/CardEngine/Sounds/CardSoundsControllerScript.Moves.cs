namespace CardEngine;

/// <summary>What is heard of moves. They sound as the pile where they lead.</summary>
public partial class CardSoundsControllerScript
{
    /// <summary>When many cards land together, that they landed is heard no more often.</summary>
    private const float MoveEndSeconds = 0.1f;

    public float moveEndDelayTimer;

    public void OnCardMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnCardMoveStart", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessCardMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, cardMoveStartSpecificSettings, cardMoveStartClip, cardMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnSingleCardMoveStart", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleCardMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleCardMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessSingleCardMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, singleCardMoveStartSpecificSettings, singleCardMoveStartClip, singleCardMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnContainerMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnContainerMoveStart", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnContainerMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessContainerMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, containerMoveStartSpecificSettings, containerMoveStartClip, containerMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnSingleContainerMoveStart", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleContainerMoveStart(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleContainerMoveStart(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessSingleContainerMoveStart(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, singleContainerMoveStartSpecificSettings, singleContainerMoveStartClip, singleContainerMoveStartSettings, canMakeMoveStartSound, delay);

    public void OnCardMoveEnd(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnCardMoveEnd", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnCardMoveEnd(delay, sourceContainerId, targetContainerId);
        else
            ProcessCardMoveEnd(delay, sourceContainerId, targetContainerId);
    }

    public void ProcessCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        PlayFor(targetContainerId, cardMoveEndSpecificSettings, cardMoveEndClip, cardMoveEndSettings, canMakeMoveEndSound, delay);

    public void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnSingleCardMoveEnd", sourceContainerId, targetContainerId, delay);
        if (mySoundProcessor.OrNone() is { } processor)
            processor.OnSingleCardMoveEnd(delay, sourceContainerId, targetContainerId);
        else
            ProcessSingleCardMoveEnd(delay, sourceContainerId, targetContainerId);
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
        NoteMove("OnCardVisualMoveStart", sourceContainerId, targetContainerId);
        mySoundProcessor.OrNone()?.OnCardVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessCardVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    /// <summary>It can be seen now that it leaves. Only a processor makes a sound of it.</summary>
    public void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId)
    {
        NoteMove("OnContainerVisualMoveStart", sourceContainerId, targetContainerId);
        mySoundProcessor.OrNone()?.OnContainerVisualMoveStart(sourceContainerId, targetContainerId);
    }

    public void ProcessContainerVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    private void NoteMove(string name, int source, int target, float? delay = null) => Note(
        $"{name} called with sourceContainerId = {source}, targetContainerId = {target}" + (delay is null ? "!" : $", delay = {delay}!"));
}
