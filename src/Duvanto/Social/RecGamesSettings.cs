namespace Duvanto;

/// <summary>How the list of the maker's other games is fetched: a settings asset. So far it only holds what others set.</summary>
public sealed class RecGamesSettings
{
    public const string ASSET_NAME = "RecGames/RecGamesSettings";

    /// <summary>Empty for the device's language.</summary>
    public string mainLanguageISOCode = "";

    /// <summary>The shared asset, or a new object when there is none.</summary>
    public static RecGamesSettings CreateOrLoad(string resourcesDir, string assetName) =>
        Resources.Settings<RecGamesSettings>(assetName) ?? new();
}
