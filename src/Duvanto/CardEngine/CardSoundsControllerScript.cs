namespace CardEngine;

/// <summary>Lets cards and piles be heard. They are named by their indexes, -1 for none.</summary>
public abstract class CardSoundsControllerScript : Component
{
    private static readonly PerRun<CardSoundsControllerScript> registered = new();

    public static CardSoundsControllerScript? Instance => registered.Value;

    protected override void OnCreated() => registered.Value ??= this;

    public abstract void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId);

    public abstract void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId);

    public abstract void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId);
}
