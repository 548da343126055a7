using System.Collections;
using Versions = Duvanto.RecommendedGames.versionTypeRecGames;

namespace Duvanto;

/// <summary>
/// Fetches the list of the maker's other games, and all its pictures anew whenever the server's version is another one than the kept
/// one. Reading, drawing and writing of files is left to workers.
/// </summary>
public sealed class RecGamesDownloader : Component
{
    public const string VERSION_KEY = "version";
    public const string ASSETS_KEY = "assets";
    public const string ASSETS_COMMON_KEY = "assetsCommon";
    public const string ASSETS_ANDROID_KEY = "assetsAndroid";
    public const string ASSETS_IOS_KEY = "assetsIOS";
    public const string RECOMMENDED_GAMES_KEY = "RecommendedGames";

    /// <summary>Where the version of the kept list is stored.</summary>
    public const string LOCAL_DOWNLOADED_VERSION_KEY = "localRecGamesVersion";

    public const string TEST_MODE_SERVER_URL_CORVANE = "https://feeds.corvane.example/";
    public const string TEST_MODE_SERVER_DEV_URL = "https://feeds-dev.corvane.example/";
    public const string TEST_MODE_SERVER_APP_NAME_FOLDER = "Tarrow/";
    public const string TEST_MODE_REC_CONFIG_FILE_NAME = "project_dev.json";

    private const string AppsInfoFile = "appsInfoConfig.json";

    /// <summary>An image of this size stands for one that can't be read.</summary>
    private const int PlaceholderSize = 8;

    /// <summary>Where files go as they come.</summary>
    private string folder = REC_GAMES_ASSETS_PATH;

    public string configUrl = "";

    /// <summary>Begins the address of every asset.</summary>
    public string baseUrl = "";

    public string configFileName = "";

    /// <summary>The names of the files, in the order in which they are asked for.</summary>
    public List<string> assetsToDownloadList = [];

    /// <summary>What is kept is as new as the server's.</summary>
    public event Action? EventLoadedLocally;

    /// <summary>With the reason. What is kept stays as it is.</summary>
    public event Action<string>? EventFailedToDownload;

    /// <summary>Says whether it is complete.</summary>
    public event Action<bool>? EventAssetsDownloaded;

    public static string REC_GAMES_FOLDER_PATH => Device.DataFolder + "/RecGames/";

    public static string REC_GAMES_ASSETS_PATH => REC_GAMES_FOLDER_PATH + "Assets/";

    public static string REC_APPS_INFO_CONFIG_FILE_PATH => REC_GAMES_ASSETS_PATH + AppsInfoFile;

    /// <summary>Beside the kept files: those of an update until all have come, then those that they replace.</summary>
    private static string OtherAssetsPath => REC_GAMES_FOLDER_PATH + "OtherAssets/";

    public void InitConfig()
    {
        var settings = RecGamesSettings.CreateOrLoad(RecGamesSettings.RESOURCE_DIR, RecGamesSettings.ASSET_NAME);
        Take(settings.baseServerAddress, settings.serverAppNameFolder, settings.serverConfigFileName);
    }

    public void InitTestModeCorvaneConfig() =>
        Take(TEST_MODE_SERVER_URL_CORVANE, TEST_MODE_SERVER_APP_NAME_FOLDER, TEST_MODE_REC_CONFIG_FILE_NAME);

    /// <summary>A routine. It ends with one of the three events.</summary>
    public IEnumerator UpdateConfigData()
    {
        using var request = Web.Get(configUrl);
        yield return request;
        JsonTree? config = null;
        if (request.Result == WebResult.Success)
            yield return new WorkerTask(() => config = Feed.Read(request.Text), "Reading the list of games");
        if (config is null)
        {
            EventFailedToDownload?.Invoke($"Error downloading JSON, {(request.Error.Length > 0 ? request.Error : "the answer is no JSON object")}");
            yield break;
        }
        var version = config[VERSION_KEY].Text;
        JsonTree[] assets = [.. config[ASSETS_COMMON_KEY].Children, .. config[ASSETS_ANDROID_KEY].Children];
        // The version is stored elsewhere: it may have outlived the files.
        var isNew = checkNewVersion(version) || !Array.TrueForAll(assets, it => File.Exists(REC_GAMES_ASSETS_PATH + FileNameOf(it.Text)));
        Log.Write($"RemoteVersion: {version}, RemoteAssetsNumber: {config[ASSETS_KEY].Count}");
        var preparation = new WorkerTask(() =>
        {
            saveMainRecGamesConfigToFile(config);
            if (isNew)
                Empty(OtherAssetsPath);
        }, "Keeping the list of games");
        yield return preparation;
        if (!preparation.IsGood)
        {
            EventFailedToDownload?.Invoke("Error downloading JSON, it can't be kept");
        }
        else if (isNew)
        {
            Log.Write($"Rec Games assets should be updated to: {version} version");
            yield return Update(version, assets);
        }
        else
        {
            Log.Write($"{version} version is the latest, not needed update");
            yield return FeedPictures.ReadAhead(REC_GAMES_ASSETS_PATH);
            EventLoadedLocally?.Invoke();
        }
    }

    /// <summary>A routine that fetches one file after another.</summary>
    public IEnumerator StartDownloadingNewRecGamesAssets(IEnumerable<IEnumerable<JsonTree>> assets) =>
        StartDownloadingNewRecGamesAssets(assets.SelectMany(list => list));

    public IEnumerator StartDownloadingNewRecGamesAssets(IEnumerable<JsonTree> assets)
    {
        foreach (var asset in assets)
        {
            var path = asset.Text;
            Log.Write($"Assets: {path}");
            var fileName = FileNameOf(path);
            assetsToDownloadList.Add(fileName);
            yield return DownloadRecGamesAsset(baseUrl + path, fileName);
        }
    }

    /// <summary>A routine.</summary>
    public IEnumerator DownloadRecGamesAsset(string url, string fileName)
    {
        if (!Feed.IsFileName(fileName))
        {
            Log.Write($"Uncorrect file: {fileName}");
            yield break;
        }
        using var request = Web.Get(url);
        yield return request;
        if (request.Result != WebResult.Success)
        {
            Log.Write($"Error downloading file: {fileName} : {request.Error}");
            yield break;
        }
        yield return new WorkerTask(() => Keep(request, fileName), $"Keeping {fileName}");
    }

    /// <summary>Any other version is taken, an older one too.</summary>
    public bool checkNewVersion(string remoteVersion)
    {
        var localVersion = Prefs.GetText(LOCAL_DOWNLOADED_VERSION_KEY);
        Log.Write($"Remote Version; {remoteVersion}; Local Version: {localVersion}");
        return remoteVersion != localVersion;
    }

    /// <summary>Every file of the list is there.</summary>
    public bool downloadWasSuccesful() =>
        assetsToDownloadList.Count > 0 && assetsToDownloadList.TrueForAll(name => Feed.IsFileName(name) && File.Exists(REC_GAMES_ASSETS_PATH + name));

    public static bool textureIsValid(Picture? image) => image is not (null or { Width: PlaceholderSize, Height: PlaceholderSize });

    public void saveMainRecGamesConfigToFile(JsonTree tree) => tree.Save(REC_GAMES_FOLDER_PATH + configFileName);

    public static void saveAppsInfoConfigToFile(JsonTree tree, string path) => tree.Save(path);

    public static void saveGameIconPictureToFile(Picture image, string path) => WholeFile.Write(path, image.ToPng());

    private void Take(string server, string folder, string fileName) => (configUrl, baseUrl, configFileName) = (server + folder + fileName, server, fileName);

    private static string FileNameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    private static WorkerTask ExchangeAssets()
    {
        var (assets, other, between) = (REC_GAMES_ASSETS_PATH, OtherAssetsPath, REC_GAMES_FOLDER_PATH + "Between");
        return new WorkerTask(() =>
        {
            Directory.CreateDirectory(assets);
            // A program that was killed here has left it.
            if (Directory.Exists(between))
                Directory.Delete(between, recursive: true);
            Directory.Move(assets, between);
            Directory.Move(other, assets);
            Directory.Move(between, other);
        }, "Exchanging the lists of games");
    }

    private static void Empty(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
    }

    private IEnumerator Update(string version, JsonTree[] assets)
    {
        folder = OtherAssetsPath;
        yield return StartDownloadingNewRecGamesAssets(assets);
        folder = REC_GAMES_ASSETS_PATH;
        var exchange = ExchangeAssets();
        yield return exchange;
        // Whoever shows them need not wait for the disk.
        yield return FeedPictures.ReadAhead(REC_GAMES_ASSETS_PATH);
        var success = exchange.IsGood && downloadWasSuccesful();
        // The connection broke off, or the disk is full: the games of before are better than none.
        if (!success && assetsToDownloadList.Count > 0 && RecGamesPanel.GetRecGamesAssets() is not { versionType: Versions.REMOTE_REC_GAMES })
            yield return ExchangeAssets();
        yield return new WorkerTask(() => Directory.Delete(OtherAssetsPath, recursive: true), "Tidying up after the games");
        if (EventAssetsDownloaded is { } downloaded)
        {
            Prefs.SetText(LOCAL_DOWNLOADED_VERSION_KEY, success ? version : $"{version}-dirty");
            Prefs.SaveSoon();
            downloaded(success);
        }
    }

    private void Keep(WebRequest request, string fileName)
    {
        if (fileName.EndsWith(".png", StringComparison.Ordinal) && textureIsValid(request.Picture))
        {
            Log.Write($"{fileName} ends with png ");
            saveGameIconPictureToFile(request.Picture!, folder + fileName);
        }
        else if (fileName.EndsWith(".json", StringComparison.Ordinal) && Feed.Read(request.Text) is { } config)
        {
            Log.Write($"{fileName}: ends with json");
            saveAppsInfoConfigToFile(config, folder + AppsInfoFile);
        }
        else
        {
            Log.Write($"Uncorrect file: {fileName}");
        }
    }
}
