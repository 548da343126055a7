namespace CardEngine;

/// <summary>Gives cards that leave one pile sounds of their own.</summary>
public sealed class SampleSoundProcessScript : SoundProcessorBaseScript
{
    public int deckIndex = 2;

    /// <summary>By the pile where they go.</summary>
    public List<CardSoundsControllerScript.SpecificSoundSetting> animFromDeckSpecificSettings = [];

    public override void OnCardMoveStart(float delay, int sourceContainerId, int targetContainerId)
    {
        if (CardSoundsControllerScript.Instance is { } sounds
            && !(sourceContainerId == deckIndex && sounds.TryPlaySpecificSound(animFromDeckSpecificSettings, targetContainerId, delay, false)))
            sounds.ProcessCardMoveStart(delay, sourceContainerId, targetContainerId);
    }
}
