namespace Duvanto;

/// <summary>
/// The service behind the menus' tips: it has them brought up to date shortly after the start, and knows which may be shown now. It also
/// counts the launches of the game.
/// </summary>
public sealed partial class HintsScript : Component
{
    public const string VERSION_KEY = "version";
    public const string HINTS_FILE_NAME_KEY = "hintsFile";
    public const string LAUNCHES_NUMBER_KEY = "HintsManagerLaunchesNumber";

    private static readonly SingleInstance<HintsScript> registered = new();

    /// <summary>The header and the tips that came with the game.</summary>
    public string? headerFileDefault;
    public string? bodyFileDefault;

    /// <summary>Launches of the game so far, this one included.</summary>
    public int launchesNumber;

    public HintsSettingsSet settingsSet;

    /// <summary>There are tips to choose from.</summary>
    public bool settingsSetInited;

    /// <summary>The tips are there.</summary>
    public event Action? onJsonLoaded;

    public static HintsScript? instance => registered.Value;

    protected override void OnCreated()
    {
        if (!registered.Take(this))
            return;
        LoadPrefsValues();
        launchesNumber++;
        InitEditorConfig();
        StartRoutine(UpdateConfigData());
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SavePrefsValues();
    }

    protected override void OnQuit() => SavePrefsValues();

    public void LoadPrefsValues() => launchesNumber = Prefs.GetInt(LAUNCHES_NUMBER_KEY, launchesNumber);

    /// <summary>The engine brings it to the disk: it does so whenever this is called.</summary>
    public void SavePrefsValues() => Prefs.SetInt(LAUNCHES_NUMBER_KEY, launchesNumber);

    public bool AreSettingsInited() => settingsSetInited;
}
