namespace Engine;

public sealed partial class World
{
    private WebClient? web;
    private Preferences? prefs;

    public DeviceInfo Device => field ??= new DeviceInfo(Options);

    public Preferences Prefs => prefs ??= OpenPreferences();

    public ResourceStore Resources => field ??= new ResourceStore(Options.AssetsFolder ?? ResourceStore.FindAssets());

    public LinkOpener Links { get; } = new();

    public TextClipboard Clipboard { get; } = new();

    public JavaClasses Java => field ??= new JavaClasses();

    public WebClient Web => web ??= new WebClient();

    public SoundMixer Audio => field ??= new SoundMixer(Options.Clock);

    public PlatformServices Platform { get; } = new();

    private Preferences OpenPreferences()
    {
        var preferences = new Preferences(Device.DataFolder);
        Saving += preferences.Save;
        return preferences;
    }
}
