namespace Duvanto;

/// <summary>A tile with one of the maker's other games.</summary>
public sealed class RecAppPanel : Component
{
    public AppIconBtn appIconBtn = null!;
    public Label? appNameLabel;

    /// <summary>Raised by a press after the game's page has been opened.</summary>
    public BoundEvent additionalOnClick { get; set; } = new();

    /// <summary>A game without both pictures isn't shown.</summary>
    public void OnLoaded(RecommendedGames.RecommendedGame? app)
    {
        Object.SetActive(Validate(app));
        if (!Validate(app))
            return;
        appIconBtn.rgApp = app;
        (appIconBtn.textureNormal, appIconBtn.textureSelected) = (app!.imageNormal, app.imageSelected);
        appIconBtn.SetTextureToImg(false);
        appIconBtn.SetAdditionalOnClickEvent(additionalOnClick);
        if (appNameLabel.Exists())
            appNameLabel.Text = app.appName;
    }

    public static bool Validate(RecommendedGames.RecommendedGame? app) => app?.validate() == true;
}
