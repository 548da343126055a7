namespace CardEngine;

/// <summary>Lets cards and piles be heard. They are named by their ids, -1 for none.</summary>
public partial class CardSoundsControllerScript : Component
{
    private static readonly PerRun<CardSoundsControllerScript> registered = new();

    public SoundProcessorBaseScript? mySoundProcessor;

    public static CardSoundsControllerScript? Instance => registered.Value;

    protected override void OnCreated()
    {
        if (Instance is { } other && other != this)
            Object.Destroy();
        else
            registered.Value = this;
    }
}
