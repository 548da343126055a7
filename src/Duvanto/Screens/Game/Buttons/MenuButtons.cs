/*
 * Collects the buttons that a match uses and switches them on or off together.
 * AddButtonsToActiveButtonsList has to fill the list first, since SetInteractabilityButtons walks
 * only that list, and the clickable and unclickable methods both go through it.
 */
using static QuilloZel.ZelRulesSet;

namespace QuilloZel;

/// <summary>The buttons above the board. They are locked while a dialog is open.</summary>
public sealed class MenuButtons : Component
{
    public Button menuButton = null!;
    public Button newGameButton = null!;
    public Button undoButton = null!;

    /// <summary>Offers a draw.</summary>
    public Button tieButton = null!;

    public List<Button> buttonsActiveList = [];

    public void AddButtonsToActiveButtonsList(GameMode gameMode, DrawOfferHumanMode drawOffer)
    {
        buttonsActiveList.Add(menuButton);
        buttonsActiveList.Add(newGameButton);
        // Undo and draw exclude each other: a multiplayer match gets the draw button only with the
        // offer on, and otherwise neither.
        if (gameMode != GameMode.MULTI_PLAYER)
            buttonsActiveList.Add(undoButton);
        else if (drawOffer == DrawOfferHumanMode.DRAW_OFFER_ON)
            buttonsActiveList.Add(tieButton);
    }

    public void SetInteractabilityButtons(bool isEnabled)
    {
        foreach (var button in buttonsActiveList)
            button.Interactable = isEnabled;
    }

    public void ClickableButtons()
    {
        Log.Warning("ClickableButtons");
        SetInteractabilityButtons(true);
    }

    public void UnclickableButtons()
    {
        Log.Warning("UnclickableButtons");
        SetInteractabilityButtons(false);
    }
}
