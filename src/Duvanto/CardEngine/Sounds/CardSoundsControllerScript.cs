namespace CardEngine;

/// <summary>Lets cards and piles be heard. They are named by their ids, -1 for none.</summary>
public partial class CardSoundsControllerScript : Component
{
    private static readonly SingleInstance<CardSoundsControllerScript> registered = new(survives: false);

    public SoundProcessorBaseScript? mySoundProcessor;

    public static CardSoundsControllerScript? Instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);
}
