namespace QuilloSDK;

/// <summary>Where and how the native SDK connects: a settings asset of the game.</summary>
public sealed class Settings
{
    /// <summary>The file extension under which an editor keeps the asset.</summary>
    public const string SettingsAssetExtension = ".asset";

    // The asset's members, by these names.
    public string serverAddress = "";
    public int serverPort;
    public int gameProtocolVersion;
    public string zoneName = "";
    public string? androidNotificationIconName;

    public string ServerAddress { get => serverAddress; set => serverAddress = value; }

    public int ServerPort { get => serverPort; set => serverPort = value; }

    public int GameProtocolVersion { get => gameProtocolVersion; set => gameProtocolVersion = value; }

    public string ZoneName { get => zoneName; set => zoneName = value; }

    public string? AndroidNotificationIconName
    {
        get => androidNotificationIconName;
        set => androidNotificationIconName = value;
    }

    /// <summary>The asset, or new settings when there is none.</summary>
    /// <param name="resourcesDir">Where an editor would keep the asset; means nothing here.</param>
    /// <param name="assetName">The asset's resource path.</param>
    public static Settings CreateOrLoad(string resourcesDir, string assetName) =>
        Resources.Settings<Settings>(assetName) ?? new Settings();

    /// <summary>The asset, which must exist.</summary>
    public static Settings Load(string assetName) =>
        Resources.Settings<Settings>(assetName) ?? throw new ArgumentException($"Asset '{assetName}' not found.");

    /// <summary>For an editor, to mark the asset as changed. There is nothing to mark while the game runs.</summary>
    public void DirtyEditor()
    {
    }
}
