namespace Duvanto;

/// <summary>Where the tips come from: a settings asset.</summary>
public sealed class HintsSettings
{
    public const string RESOURCE_DIR = "Resources";
    public const string ASSET_NAME = "Hints/HintsSettings";
    public const string assetExtention = ".asset";

    /// <summary>The folder with the header and the file that it names.</summary>
    public string serverAddress = "https://feeds.corvane.example/Tarrow/";
    public string headerFileName = "hintsHeader.json";

    // Not used by the tips.
    public string baseServerAddress = "https://feeds.corvane.example/";
    public string serverAppNameFolder = "Tarrow/";
    public string serverConfigFileName = "project_dev.json";
    public string mainLanguageISOCode = "";
    public string defaultBackupLanguageISOCode = "en";

    public string ServerAddress { get => serverAddress; set => serverAddress = value; }

    public string HeaderFileName { get => headerFileName; set => headerFileName = value; }

    public string BaseServerAddress { get => baseServerAddress; set => baseServerAddress = value; }

    public string ServerAppNameFolder { get => serverAppNameFolder; set => serverAppNameFolder = value; }

    public string ServerConfigFileName { get => serverConfigFileName; set => serverConfigFileName = value; }

    public string MainLanguageISOCode { get => mainLanguageISOCode; set => mainLanguageISOCode = value; }

    public string DefaultBackupLanguageISOCode { get => defaultBackupLanguageISOCode; set => defaultBackupLanguageISOCode = value; }

    /// <summary>The shared asset, or a new object when there is none.</summary>
    public static HintsSettings CreateOrLoad(string resourcesDir, string assetName) => Resources.Settings<HintsSettings>(assetName) ?? new();
}
