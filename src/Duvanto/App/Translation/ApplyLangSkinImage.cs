namespace Duvanto;

/// <summary>Shows the picture of the current skin in the current language.</summary>
public sealed class ApplyLangSkinImage : SkinBaseObjScript
{
    /// <summary>For each skin its pictures.</summary>
    public List<LangImageList> skinLangImageList = [];

    /// <summary>Set by the last change of language; empty for the current one.</summary>
    private string forcedLangCode = "";
    private string lastUpdatedLanguage = "";

    public record struct LangImage(string LangCode, Sprite? Image);

    public sealed record LangImageList
    {
        public List<LangImage> LangImagesList = [];
    }

    public override bool UpdateSkinSprites(SkinsManager? managerReference)
    {
        var manager = ManagerOr(managerReference);
        var (skin, code) = (manager.GetCurrentSkinId(), forcedLangCode);
        if (code.Length == 0)
            code = LanguageManager.Instance?.GetCountryCode(SystemLanguage.Unknown) ?? "en";
        if (skin == lastUpdatedSkinId && code == lastUpdatedLanguage)
            return false;
        (lastUpdatedSkinId, lastUpdatedLanguage) = (skin, code);
        if (skinLangImageList.ElementAtOrDefault(skin)?.LangImagesList.Find(image => image.LangCode == code).Image is not { } sprite)
            return false;
        Show(sprite);
        UpdateSpriteSize();
        return true;
    }

    /// <summary>Shows the picture at its own size.</summary>
    public void UpdateSpriteSize()
    {
        if ((myImage.OrNone()?.Sprite ?? mySprite.OrNone()?.Sprite) is { } sprite && Object.Rect is { } rect)
            rect.Size = sprite.Size * sprite.PixelsPerUnit;
    }

    /// <param name="newLangName">The name of a system language, "French" for example.</param>
    public void OnLanguageChange(string newLangName)
    {
        if (LanguageManager.Instance is { } texts)
            forcedLangCode = texts.GetCountryCode(Enum.Parse<SystemLanguage>(newLangName));
        UpdateSkinSprites(null);
    }
}
