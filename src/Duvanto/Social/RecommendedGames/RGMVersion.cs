namespace Duvanto;

/// <summary>The versions of the module with the maker's other games, and of the list that was downloaded for it.</summary>
public static class RGMVersion
{
    public static string VelmarPluginVersion => ModuleVersion.Read(nameof(RGMVersion))?.TrimEnd() ?? "";

    public static string LocalRecGamesVersion =>
        Prefs.GetText(RecGamesDownloader.LOCAL_DOWNLOADED_VERSION_KEY) is { Length: > 0 } version ? version : "default";
}
