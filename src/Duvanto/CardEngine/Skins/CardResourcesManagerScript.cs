namespace CardEngine;

/// <summary>
/// The bundles with the pictures of cards: some come with the program, others are downloaded once and kept. It outlives all scenes and
/// tells by events what became of each request.
/// </summary>
public sealed partial class CardResourcesManagerScript : Component
{
    public enum BundleLoadErrorType
    {
        EMPTY_NAME = 0,
        ALREADY_LOADED = 1,
        ALREADY_DOWNLOADED = 2,

        /// <summary>A download of it is under way.</summary>
        DURING_PROCESS = 3,

        DOWNLOAD_FAILED = 4,
        FILE_LOAD_FAILED = 5,
        OTHER = 6,
    }

    public enum BundleLoadSourceType
    {
        /// <summary>The program's own files.</summary>
        STREAMINGASSETS = 0,

        /// <summary>What was downloaded.</summary>
        PERSISTENTDATA = 1,
    }

    public const string ANDROID_FOLDER_NAME = "Android";
    public const string IPHONE_FOLDER_NAME = "iOS";
    public const string MAC_FOLDER_NAME = "StandaloneOSXUniversal";

    private static readonly SingleInstance<CardResourcesManagerScript> registered = new();

    /// <summary>One of the program's own bundles, to begin with.</summary>
    public string startMethodsAssetLoadName = "";

    public List<AssetBundle> loadedAssetBundlesList = [];

    /// <summary>They are being downloaded.</summary>
    public List<string> processedBundleNamesList = [];

    public bool startMethodsPlayed;
    public bool showBaseDebugLogs = true;
    public bool showErrorLogs = true;

    public event Action<AssetBundle>? onAssetBundleLoaded;

    /// <summary>It has been saved.</summary>
    public event Action<AssetBundle>? onAssetBundleDownloaded;

    public event Action<string, BundleLoadErrorType>? onAssetBundleLoadError;

    public static CardResourcesManagerScript? Instance => registered.Value;

    /// <summary>The program is built as the phone's.</summary>
    public static string GetPlatformFolderName() => ANDROID_FOLDER_NAME;

    public static string GetPrefsKeyForBundleUrl(string bundleName) => "CardResource_" + bundleName;

    /// <summary>The first of that name.</summary>
    public AssetBundle? GetAssetBundle(string name) => loadedAssetBundlesList.Find(bundle => bundle.Name == name);

    public AssetBundle? GetAssetBundle(int index) => loadedAssetBundlesList.ElementAtOrDefault(index);

    public bool IsAssetBundleLoaded(string name) => GetAssetBundle(name) is not null;

    public bool IsAssetBundleDownloaded(string name) =>
        HasName(name, "IsAssetBundleDownloaded error: Empty bundleUrl was passed!") && Prefs.GetInt(GetPrefsKeyForBundleUrl(name)) != 0;

    public void RecordAssetBundleDownloaded(string name, bool isDownloaded)
    {
        if (!HasName(name, "RecordAssetBundleDownloaded error: Empty bundleUrl was passed!"))
            return;
        Prefs.SetInt(GetPrefsKeyForBundleUrl(name), isDownloaded ? 1 : 0);
        Prefs.Save();
    }

    public bool IsAssetBundleProcessed(string name) =>
        HasName(name, "IsAssetBundleProcessed error: Empty bundleName was passed!") && processedBundleNamesList.Contains(name);

    public void RecordAssetBundleProcessed(string name, bool isProcessed)
    {
        if (!HasName(name, "RecordAssetBundleProcessed error: Empty bundleName was passed!"))
            return;
        processedBundleNamesList.Remove(name);
        if (isProcessed)
            processedBundleNamesList.Add(name);
    }

    public void UnloadAssetBundle(string name)
    {
        if (!HasName(name, "UnloadAssetBundle: empty asset name was passed!"))
            return;
        if (GetAssetBundle(name) is { } bundle)
            UnloadAssetBundle(bundle, loadedAssetBundlesList.IndexOf(bundle));
        else
            Warn($"UnloadAssetBundle: could not find assetBundle with name {name}!");
    }

    public void UnloadAssetBundle(AssetBundle? bundle)
    {
        if (bundle is null)
            Complain("UnloadAssetBundle: null was passed!");
        else
            UnloadAssetBundle(bundle, loadedAssetBundlesList.IndexOf(bundle));
    }

    public void UnloadAssetBundle(int bundleIndex)
    {
        if (bundleIndex < 0)
            Complain("UnloadAssetBundle: bundleIndex below 0 was passed!");
        else if (bundleIndex >= loadedAssetBundlesList.Count)
            Complain("UnloadAssetBundle: bundleIndex outside loaded bundles list was passed!");
        else
            UnloadAssetBundle(loadedAssetBundlesList[bundleIndex], bundleIndex);
    }

    /// <summary>Forgets a bundle. What still shows a picture of it goes on doing so.</summary>
    /// <param name="bundleIndex">Its place in the list; negative to look for it.</param>
    public void UnloadAssetBundle(AssetBundle? assetBundle, int bundleIndex)
    {
        var place = bundleIndex >= loadedAssetBundlesList.Count ? -1 : bundleIndex;
        if (place < 0 && assetBundle is null)
        {
            Complain("UnloadAssetBundle: Both assetBundle and bundleIndex are invalid!");
            return;
        }
        var bundle = assetBundle ?? loadedAssetBundlesList[place];
        if (place < 0)
            place = loadedAssetBundlesList.IndexOf(bundle);
        if (place >= 0)
            loadedAssetBundlesList.RemoveAt(place);
        Note($"AssetBundle {bundle.Name} unloaded! Not suprise!");
    }

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart() => StartMethods();

    private void StartMethods()
    {
        if (startMethodsPlayed)
            return;
        startMethodsPlayed = true;
        if (startMethodsAssetLoadName.Length > 0)
            LoadAssetBundleFromProject(startMethodsAssetLoadName);
    }

    private bool HasName(string name, string complaint)
    {
        if (!string.IsNullOrEmpty(name))
            return true;
        Complain(complaint);
        return false;
    }

    private void Refuse(string name, BundleLoadErrorType reason) => onAssetBundleLoadError?.Invoke(name, reason);

    private void Complain(string what)
    {
        if (showErrorLogs)
            Log.Error(what);
    }

    private void Warn(string what)
    {
        if (showBaseDebugLogs)
            Log.Warning(what);
    }

    private void Note(string what)
    {
        if (showBaseDebugLogs)
            Log.Write(what);
    }
}
