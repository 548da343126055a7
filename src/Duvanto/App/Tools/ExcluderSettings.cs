namespace Corvane.EditorTools.Excluder;

/// <summary>What a build leaves out.</summary>
public sealed class ExcluderSettings
{
    public const string RESOURCE_DIR = "Resources";
    public const string ASSET_NAME = "Excluder/ExcluderSettings";
    public const string ExcluderDataAssetExtension = ".asset";

    public List<FileGroupResolution> fileGroupsToRemoveFromExportedStreamingAssets = [];
    public List<string> foldersToExcludeInBuild = [];
    public bool excludeFoldersAutomatically = true;
    public bool includeFoldersAutomatically = true;

    public enum FileGroupResolution { RES_1024 = 0, RES_2048 = 1 }

    /// <summary>The stored ones, or else new ones that are not stored.</summary>
    public static ExcluderSettings CreateOrLoad(string resourcesDir, string assetName) => Resources.Settings<ExcluderSettings>(assetName) ?? new();
}
