namespace Duvanto;

/// <summary>Where the list of the maker's other games comes from, and its language: a settings asset.</summary>
public sealed class RecGamesSettings
{
    public const string RESOURCE_DIR = "Resources";
    public const string ASSET_NAME = "RecGames/RecGamesSettings";
    public const string RecGamesDataAssetExtension = ".asset";

    public string baseServerAddress = "https://feeds.corvane.example/";
    public string serverAppNameFolder = "Tarrow/";
    public string serverConfigFileName = "project_dev.json";

    /// <summary>Empty for the device's language.</summary>
    public string mainLanguageISOCode = "";

    /// <summary>For texts that the main language lacks.</summary>
    public string defaultBackupLanguageISOCode = "en";

    public string BaseServerAddress { get => baseServerAddress; set => baseServerAddress = value; }

    public string ServerAppNameFolder { get => serverAppNameFolder; set => serverAppNameFolder = value; }

    public string ServerConfigFileName { get => serverConfigFileName; set => serverConfigFileName = value; }

    public string MainLanguageISOCode { get => mainLanguageISOCode; set => mainLanguageISOCode = value; }

    public string DefaultBackupLanguageISOCode { get => defaultBackupLanguageISOCode; set => defaultBackupLanguageISOCode = value; }

    /// <summary>The shared asset, or a new object when there is none.</summary>
    public static RecGamesSettings CreateOrLoad(string resourcesDir, string assetName) =>
        Resources.Settings<RecGamesSettings>(assetName) ?? new();
}
