namespace CardEngine;

/// <summary>
/// The card table of a scene: it owns all cards and piles, moves cards from pile to pile, and turns touches into questions to the game.
/// Cards and piles are named by ids, which are their places in its lists.
/// </summary>
public partial class CardGraphicsControllerScript : Component
{
    private static readonly SingleInstance<CardGraphicsControllerScript> registered = new(survives: false);

    /// <summary>Every card, at the place of its id; gaps are none.</summary>
    public List<BaseItemScript?> cardsList = [];

    public List<CardContainerScript?> containersList = [];

    /// <summary>The next end of their move is silent.</summary>
    public List<BaseItemScript> itemsToMakeNoEndSound = [];

    public List<BaseItemScript> itemsToMakeDragEndSound = [];

    // What the game has named and moved since the last frame's touch was handled.
    public List<BaseItemScript> itemsAffectedByLogicThisFrame = [];
    public List<CardContainerScript> containersAffectedByLogicThisFrame = [];
    public List<BaseItemScript> itemsMovedByLogicThisFrame = [];
    public List<CardContainerScript> containersWithItemsMovedByLogicThisFrame = [];

    public static CardGraphicsControllerScript? Instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnEnabled() => UpdateUI();

    protected override void OnStart() => UpdateUI();

    /// <summary>Begins anew: loads the table's scene again, in place of all others.</summary>
    public void Restart() => Scenes.LoadAlone(Object.Scene.Name);

    /// <summary>Refreshes all piles, then all cards.</summary>
    public void UpdateUI()
    {
        foreach (var pile in containersList.ToArray())
            pile.OrNone()?.UpdateUI(false, false);
        foreach (var card in cardsList.ToArray())
            card.OrNone()?.UpdateUI(false, false);
    }
}
