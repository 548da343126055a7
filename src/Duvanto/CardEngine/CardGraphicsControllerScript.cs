namespace CardEngine;

/// <summary>The card table of a scene.</summary>
public abstract class CardGraphicsControllerScript : Component
{
    private static readonly PerRun<CardGraphicsControllerScript> registered = new();

    /// <summary>The pile below the finger, with the cards that it drags.</summary>
    public CardContainerScript? sweepSelectionContainer;

    public CardContainerScript? lastDragContainer;

    /// <summary>The next end of their move is silent.</summary>
    public List<BaseItemScript> itemsToMakeNoEndSound = [];

    public List<BaseItemScript> itemsToMakeDragEndSound = [];

    /// <summary>Parent of all shadows; none for each item its own.</summary>
    public SceneObject? parentForShadows;

    // Where all shadows lie and how they are turned, in the world, axis by axis.
    public bool applyShadowsConstPosX;
    public float shadowConstPosX;
    public bool applyShadowsConstPosY;
    public float shadowConstPosY;
    public bool applyShadowsConstPosZ;
    public float shadowConstPosZ;
    public bool applyShadowsConstRotX;
    public float shadowConstRotX;
    public bool applyShadowsConstRotY;
    public float shadowConstRotY;
    public bool applyShadowsConstRotZ;
    public float shadowConstRotZ;

    // What holds while no settings of the game say otherwise. Counters are numbered from 1; 0 is none.
    public int defaultCounterDisplay;
    public int defaultPointsDisplay;
    public int defaultPilePointsDisplay;
    public bool defaultCardSweeping = true;
    public bool defaultForceOnTouchAction = true;

    /// <summary>Items take these switches from the settings.</summary>
    public bool setCardsSweepSelections;

    public bool setCardsOnTouchActions;

    /// <summary>The pictures of one set of cards.</summary>
    public sealed class CardSpriteSetInfo;

    public static CardGraphicsControllerScript? Instance => registered.Value;

    protected override void OnCreated() => registered.Value ??= this;

    public abstract void PlayDragEndSound(CardContainerScript? dragContainer);
}
