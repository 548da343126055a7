using System.Numerics;

namespace QuilloTarrow.Utils;

/// <summary>Shows the logo in the script of the current language.</summary>
public sealed class LogoLocalizer : Component
{
    public Sprite? enSprite;
    public Sprite? koSprite;
    public Sprite? jaSprite;
    public Sprite? ruSprite;
    public Sprite? zhSprite;

    private Image? logoImage;
    private RectArea? rTransform;

    protected override void OnStart()
    {
        logoImage = Get<Image>();
        rTransform = Object.Rect;
        Show(LanguageManager.Instance?.GetGameLanguage(LanguageManager.GameLanguages.AUTO) ?? SystemLanguage.English);
    }

    public Sprite? GetLogoLocalizedSprite(SystemLanguage language) => language switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => zhSprite,
        SystemLanguage.Japanese => jaSprite,
        SystemLanguage.Korean => koSprite,
        SystemLanguage.Russian => ruSprite,
        _ => enSprite,
    };

    /// <summary>Shows the picture at its own size.</summary>
    public void UpdateSpriteSize()
    {
        if (logoImage.OrNone()?.Sprite is { } sprite)
            rTransform!.Size = sprite.Size * sprite.PixelsPerUnit;
    }

    /// <param name="newLangName">The name of a system language, "French" for example.</param>
    public void OnLanguageChange(string newLangName) => Show(Enum.Parse<SystemLanguage>(newLangName));

    public void ModifyLogoRectTransform(SystemLanguage language)
    {
        rTransform!.Size = new Vector2(650, 360);
        if (World.Current.Find("LoadingCanvas") is not null)
            SetLogoPosition();
    }

    public void SetLogoPosition() => rTransform!.AnchoredPosition += new Vector2(0, 40);

    public bool LogoRectTransShouldBeModified(SystemLanguage language) => language is SystemLanguage.Chinese
        or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional or SystemLanguage.Japanese or SystemLanguage.Korean;

    private void Show(SystemLanguage language)
    {
        if (!logoImage.Exists())
            return;
        logoImage.Sprite = GetLogoLocalizedSprite(language);
        UpdateSpriteSize();
    }
}
