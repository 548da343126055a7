namespace QuilloZel;

/// <summary>One player's bar: portrait, texts and clock, and the glow of the side to move.</summary>
public sealed class ZelPlayerBar : Component
{
    public ZelPortraitImage portraitImage = null!;
    public ZelPlayerPanel playerPanel = null!;
    public ZelBarHighlight barHighlight = null!;

    public void ActivateContentPlayerBar() => SetContent(true);

    public void DisactivateContentPlayerBar() => SetContent(false);

    private void SetContent(bool shown)
    {
        portraitImage.playerImage.Object.SetActive(shown);
        playerPanel.Object.SetActive(shown);
    }
}
