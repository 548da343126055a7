namespace ShareModule;

/// <summary>Opens a letter to a friend through the partner studio's plugin, which Android has.</summary>
public sealed class ShareManager : Component
{
    /// <summary>The game that the plugin was made for.</summary>
    public const string APP_NAME = "Tarrow";

    public const string APP_LINK = "https://www.corvane.example/tarrow";

    private const string PluginClass = "com.dirodude.velmarmarlosharemail.ShareMailManager";

    private static readonly SingleInstance<ShareManager> registered = new();
    private static readonly PerRun<JavaHandle> _plugin = new();

    public static string CORVANE_LINK => PlatformLinks.Current.CORVANE_SITE;

    public static ShareManager? instance => registered.Value;

    public static ShareManager? Instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart() => InitAndroidPlugin();

    public void InitAndroidPlugin()
    {
        if (Device.Platform != DevicePlatform.Android || _plugin.Value is not null)
            return;
        using var manager = Java.Class(PluginClass);
        _plugin.Value = manager.Call<JavaHandle>("instance");
    }

    public string GetShareMailFileName() => $"ShareMailTranslations/{ShareLanguageManager.Instance!.GetCountryCode()}_strings_share_mail.xml";

    public void OpenMailbox(string userName, string appName) => OpenAndroidMailbox(GetShareMailFileName(), appName, userName);

    public void OpenAndroidMailbox(string mailFileName, string appName, string userName)
    {
        if (Device.Platform == DevicePlatform.Android)
            _plugin.Value?.Call("openMailbox", mailFileName, appName, userName, APP_LINK, CORVANE_LINK);
    }

    /// <summary>Does nothing.</summary>
    public void OpeniOSMailbox(string mailFileName, string appName, string userName) { }
}
