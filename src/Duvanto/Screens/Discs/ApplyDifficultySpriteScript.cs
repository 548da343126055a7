namespace Duvanto;

/// <summary>Shows the one of its pictures that belongs to the player's stone set, as large as it was drawn.</summary>
public sealed class ApplyDifficultySpriteScript : Component
{
    /// <summary>The one on the same object unless set.</summary>
    public Image? myImage;

    /// <summary>By the numbers of the stone sets. Without a picture of its own a set changes nothing.</summary>
    public Sprite[] spriteSet = [];

    protected override void OnEnabled() => UpdateSprite();

    public void UpdateSprite()
    {
        myImage = myImage.OrNone() ?? Get<Image>();
        if (myImage.Exists() && PrefsManager.instance is { } settings && spriteSet.ElementAtOrDefault((int)settings.StoneSet) is { } sprite)
            ApplyImage(myImage, sprite);
    }

    public void ApplyImage(Image targetImage, Sprite newSprite)
    {
        targetImage.Sprite = newSprite;
        targetImage.Rect.Size = targetImage.PreferredSize;
    }
}
