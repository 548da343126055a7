using System.Collections;

namespace SocialManager;

/// <summary>
/// Writes what a player shares, a letter, a post or a message, and opens the app that sends it. Its texts follow the device's language.
/// </summary>
public sealed partial class SocialScript : Component
{
    /// <summary>The occasion, which decides on the words.</summary>
    public enum ShareMethod { NORMAL = 0, STATISTICS = 1, SUMMUP_OFFLINE = 2, SUMMUP_ONLINE = 3 }

    private static readonly SingleInstance<SocialScript> registered = new();

    // As in the settings, which are copied when it starts. Who shares sets the names and the game's site before.
    public string appName = "";
    public int supportedLanguagesNr;
    public string languagesList = "";
    public string corvaneSite = "";
    public string gameSite = "";
    public string facebookInviteUrl = "";
    public string playerName = "";
    public string opponentName = "";
    public Picture? instagramTexture;
    public string gameIconAdress = "";
    public string gameImageAdress = "";
    public string appNameRegex = "";
    public string languagesNrRegex = "";
    public string languagesListRegex = "";
    public string corvaneSiteRegex = "";
    public string gameSiteRegex = "";
    public string usernameRegex = "";
    public string opponentNameRegex = "";
    public string rankNrRegex = "";

    public string screenshotTempFilename = "TempScreenshot.png";
    public string screenshotTempFullFilename = "";

    /// <summary>Another app has come in front since the last message.</summary>
    public bool leftApp;

    public SocialScript() => Take(new SocialSettings());

    /// <summary>Made when there is none.</summary>
    public static SocialScript Instance => registered.Demand(nameof(SocialScript));

    protected override void OnStart()
    {
        Object.SetParent(null);
        if (!registered.Take(this))
            return;
        screenshotTempFullFilename = $"{Device.DataFolder}/{screenshotTempFilename}";
        ReInitLanguageValues();
        LoadEditorSettings();
        Platform.SocialNetwork?.Init(null);
    }

    protected override void OnFocus(bool focused) => leftApp = true;

    protected override void OnPause(bool paused) => leftApp = true;

    public void LoadEditorSettings()
    {
        Take(SocialSettings.CreateOrLoad(SocialSettings.RESOURCE_DIR, SocialSettings.ASSET_NAME));
        Log.Write($"LoadEditorSettings: Loaded languages list: {languagesList}");
        Log.Write($"LoadEditorSettings: Loaded usernameRegex: {usernameRegex}");
    }

    public bool IsAppInstalled(string bundleID) => AndroidApps.IsInstalled(bundleID);

    public bool DoesFileExist(string file) => File.Exists(file);

    /// <summary>A routine that keeps the screen as it is seen in this frame.</summary>
    public IEnumerator SaveScreenshot(Action? OnScreenshotEnd)
    {
        yield return Wait.EndOfFrame;
        Log.Write("SocialScript.SaveScreenshot");
        instagramTexture = World.Current.Capture();
        OnScreenshotEnd?.Invoke();
    }

    public IEnumerator LoadTempScreenshot() => ScreenshotFile.Load(screenshotTempFullFilename, picture => instagramTexture = picture);

    public Picture AddImageToTexture(Picture image, Picture texture, int targetX, int targetY) => image.BlendOnto(texture, targetX, targetY);

    /// <summary>Every field of the settings has one of the same name here.</summary>
    private void Take(SocialSettings settings)
    {
        foreach (var field in typeof(SocialSettings).GetFields().Where(it => !it.IsStatic))
            typeof(SocialScript).GetField(field.Name)!.SetValue(this, field.GetValue(settings));
    }
}
