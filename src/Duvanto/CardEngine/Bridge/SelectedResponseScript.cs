namespace CardEngine;

/// <summary>A game's answer to a touch.</summary>
public sealed class SelectedResponseScript
{
    public bool canBeSelected;
    public bool deselectFromOtherPiles;
    public bool deselectFromThisPile;

    /// <summary>The game did something.</summary>
    public bool responseActionWasTaken;

    public SelectedResponseScript() : this(true, true, false, false) { }

    public SelectedResponseScript(bool canBeSelected, bool deselectFromOtherPiles, bool deselectFromThisPile, bool responseActionWasTaken)
    {
        this.canBeSelected = canBeSelected;
        this.deselectFromOtherPiles = deselectFromOtherPiles;
        this.deselectFromThisPile = deselectFromThisPile;
        this.responseActionWasTaken = responseActionWasTaken;
    }

    public static SelectedResponseScript CreateAllTrueInstance() => new(true, true, true, true);

    public static SelectedResponseScript CreateAllFalseInstance(bool canBeSelectedValue) => new(canBeSelectedValue, false, false, false);

    /// <summary>Allowed is what both allow; one of them is enough for something to have been done.</summary>
    public static SelectedResponseScript MergeResponses(SelectedResponseScript response1, SelectedResponseScript response2) => new(
        response1.canBeSelected && response2.canBeSelected,
        response1.deselectFromOtherPiles && response2.deselectFromOtherPiles,
        response1.deselectFromThisPile && response2.deselectFromThisPile,
        response1.responseActionWasTaken || response2.responseActionWasTaken);
}
