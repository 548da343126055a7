namespace QuilloZel;

/// <summary>The texts and the clock of a player's bar.</summary>
public sealed class ZelPlayerPanel : Component
{
    public ZelProgressBar timeProgressBar = null!;
    public ZelSingleMultiPlayerPanel singleMultiPlayerPanel = null!;
    public ZelHotSeatPlayerPanel hotSeatPlayerPanel = null!;

    /// <summary>All modes use the same panel.</summary>
    public void ActivatePlayerPanel(bool isHotSeatEnabled)
    {
        hotSeatPlayerPanel.Object.SetActive(false);
        singleMultiPlayerPanel.Object.SetActive(true);
    }

    public Label GetPlayerNameText(GameMode gameMode) => singleMultiPlayerPanel.playerNameText;
}
