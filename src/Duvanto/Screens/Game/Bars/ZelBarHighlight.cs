namespace QuilloZel;

/// <summary>The glow around the bar of the side to move.</summary>
public sealed class ZelBarHighlight : Component
{
    public const string ANIMATION_HIGHLIGHT_APPEAR = "BarHighlight_01";
    public const string ANIMATION_HIGHLIGHT_DISAPPEAR = "BarHighlight_03";

    public SpriteClips barHighAnimator = null!;

    public bool IsBarHighActive() => Object.Active;

    public void ShowBarHighlight() => Object.SetActive(true);

    public void RemoveBarHighlight() => Object.SetActive(false);

    public void PlayAppearHighlightAnimation() => Play(ANIMATION_HIGHLIGHT_APPEAR);

    public void PlayDisappearHighlightAnimation() => Play(ANIMATION_HIGHLIGHT_DISAPPEAR);

    /// <summary>A glow that is there already doesn't flicker when it is asked for again.</summary>
    private void Play(string animation)
    {
        if (barHighAnimator.Current != animation)
            barHighAnimator.Play(animation);
    }
}
