namespace CardEngine;

/// <summary>How an update of the table is to be shown. Leave it as it is until the update has had its turn.</summary>
public sealed record CardUpdateInfoScript
{
    /// <summary>Whose mark lights up; negative for nobody's.</summary>
    public int currentPlayer = -1;

    /// <summary>Piles take the order in which the cards are listed.</summary>
    public bool applyCardsOrder;

    /// <summary>What comes after it waits for so long as it takes.</summary>
    public bool applyWaitTimer = true;

    /// <summary>Its time is a speed, in units a second.</summary>
    public bool useTimeForUpdateAsCardSpeed;

    public bool cardsCantGoToDrag;
    public bool dontAnimateDragged;

    /// <summary>The player's speed setting counts.</summary>
    public bool applyCardAnimSpeed = true;

    public bool updateWildValue = true;

    /// <summary>It takes a preview back.</summary>
    public bool isUnPreview;

    public CardUpdateInfoScript() { }

    public CardUpdateInfoScript(int newCurrentplayer, bool newApplyCardsOrder)
    {
        currentPlayer = newCurrentplayer;
        applyCardsOrder = newApplyCardsOrder;
    }
}
