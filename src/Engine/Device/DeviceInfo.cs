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

    /// <summary>The language of a locale such as "pt-BR", "zh_Hant_TW" or "de_DE.UTF-8".</summary>
    public static SystemLanguage LanguageOf(string locale)
    {
        var parts = locale.Split('-', '_', '.', '@');
        return parts[0].ToLowerInvariant() switch
        {
            "af" => SystemLanguage.Afrikaans,
            "ar" => SystemLanguage.Arabic,
            "eu" => SystemLanguage.Basque,
            "be" => SystemLanguage.Belarusian,
            "bg" => SystemLanguage.Bulgarian,
            "ca" => SystemLanguage.Catalan,
            "zh" when parts.Intersect(["Hant", "TW", "HK", "MO"]).Any() => SystemLanguage.ChineseTraditional,
            "zh" when parts.Intersect(["Hans", "CN", "SG"]).Any() => SystemLanguage.ChineseSimplified,
            "zh" => SystemLanguage.Chinese,
            "cs" => SystemLanguage.Czech,
            "da" => SystemLanguage.Danish,
            "nl" => SystemLanguage.Dutch,
            "en" or "c" or "posix" => SystemLanguage.English,
            "et" => SystemLanguage.Estonian,
            "fo" => SystemLanguage.Faroese,
            "fi" => SystemLanguage.Finnish,
            "fr" => SystemLanguage.French,
            "de" => SystemLanguage.German,
            "el" => SystemLanguage.Greek,
            "he" or "iw" => SystemLanguage.Hebrew,
            "hu" => SystemLanguage.Hungarian,
            "is" => SystemLanguage.Icelandic,
            "id" or "in" => SystemLanguage.Indonesian,
            "it" => SystemLanguage.Italian,
            "ja" => SystemLanguage.Japanese,
            "ko" => SystemLanguage.Korean,
            "lv" => SystemLanguage.Latvian,
            "lt" => SystemLanguage.Lithuanian,
            "no" or "nb" or "nn" => SystemLanguage.Norwegian,
            "pl" => SystemLanguage.Polish,
            "pt" => SystemLanguage.Portuguese,
            "ro" => SystemLanguage.Romanian,
            "ru" => SystemLanguage.Russian,
            "sr" or "hr" or "bs" or "sh" => SystemLanguage.SerboCroatian,
            "sk" => SystemLanguage.Slovak,
            "sl" => SystemLanguage.Slovenian,
            "es" => SystemLanguage.Spanish,
            "sv" => SystemLanguage.Swedish,
            "th" => SystemLanguage.Thai,
            "tr" => SystemLanguage.Turkish,
            "uk" => SystemLanguage.Ukrainian,
            "vi" => SystemLanguage.Vietnamese,
            _ => SystemLanguage.Unknown,
        };
    }

    private static string UserFolder()
    {
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        // A service account may have no home.
        return folder.Length > 0 ? folder : Path.GetTempPath();
    }
}
