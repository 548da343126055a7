namespace Engine;

/// <summary>What the game is told about the device it runs on. All of it can be set: by the window's host, or to try another device.</summary>
public sealed class DeviceInfo
{
    private DeviceOrientation orientation;

    internal DeviceInfo(WorldOptions options)
    {
        Product = options.Product;
        Version = options.Version;
        Identifier = options.Identifier;
        DataFolder = options.DataFolder ?? Path.Combine(UserFolder(), options.Product);
    }

    /// <summary>A phone by default, also in a window: the game's services ask for it.</summary>
    public DevicePlatform Platform { get; set; } = DevicePlatform.Android;

    public SystemLanguage Language { get; set; } = SystemLanguage.English;

    public DeviceOrientation Orientation
    {
        get => orientation;
        set
        {
            orientation = value;
            World.Current.Screen.FollowDevice();
        }
    }

    public DeviceKind Kind { get; set; } = DeviceKind.Handheld;

    public string Name { get; set; } = Environment.MachineName;

    public string Model { get; set; } = System.Runtime.InteropServices.RuntimeInformation.OSDescription;

    /// <summary>The game's name, as players read it.</summary>
    public string Product { get; set; }

    public string Version { get; set; }

    /// <summary>The name under which a store knows this build.</summary>
    public string Identifier { get; set; }

    /// <summary>Files that the game keeps between runs belong here. It may not exist yet.</summary>
    public string DataFolder { get; }

    private static string UserFolder()
    {
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        // A service account may have no home.
        return folder.Length > 0 ? folder : Path.GetTempPath();
    }
}
