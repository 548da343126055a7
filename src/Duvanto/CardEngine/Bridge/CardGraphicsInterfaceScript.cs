namespace CardEngine;

/// <summary>
/// The way from a card game to the table and back. After each change the game sends all its cards; the bridge finds out which ones
/// changed piles, and moves them. What comes while cards still fly waits. A game derives from it to name its piles.
/// </summary>
public partial class CardGraphicsInterfaceScript : Component
{
    private static readonly SingleInstance<CardGraphicsInterfaceScript> registered = new(survives: false);

    /// <summary>The game, for what touches ask.</summary>
    public ICardGraphicsLogic? cardLogicScript;

    /// <summary>The piles whose marks show whose turn it is, by player.</summary>
    public List<CardContainerScript?> currPlayerContainers = [];

    public float minTimeForUpdate = 0.2f;

    /// <summary>With fewer cards, dealing takes less time.</summary>
    public int minCardsForDealMoves = 5;

    public bool showBaseDebugLogs = true;
    public bool showExtraDebugLogs;
    public bool showErrorLogs = true;

    public List<UpdateGraphicsData> pendingUpdates = [];
    public int currentActivePlayer;

    /// <summary>The table shows a possible state.</summary>
    public bool thisUpdateWasPreview;

    /// <summary>Held back are all moves until the next update.</summary>
    public float currMovesDelay;

    public bool afterBusyMethodsCalled;

    /// <summary>The last real state, for taking a preview back.</summary>
    public UpdateGraphicsData previousUpdateData;

    /// <summary>Seconds until the next update may be shown.</summary>
    public float isBusyTimer;

    public static CardGraphicsInterfaceScript? Instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);
}
