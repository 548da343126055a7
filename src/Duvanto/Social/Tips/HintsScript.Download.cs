/*
 * Fetches the tips in steps and falls back when a step fails. UpdateConfigData runs Download,
 * which compares the versions in the headers and hands a newer body to Take; if no tips are in use
 * after that, LoadKeptOrBuiltIn tries the local ones. Each way ends in Use, which sets settingsSet
 * and settingsSetInited, and then the viable tips are chosen and onJsonLoaded is raised.
 * InitEditorConfig has to fill the links and paths first. Files land in the download folder and
 * move to the used one only after they have been parsed.
 */
using System.Collections;

namespace Duvanto;

/// <summary>Where the tips come from: the server if it has newer ones, else the kept ones, else those that came with the game.</summary>
public sealed partial class HintsScript
{
    /// <summary>
    /// Delays the kept tips as well, because UpdateConfigData reads them only after the download
    /// was tried.
    /// </summary>
    private const float SecondsBeforeDownload = 4;

    /// <summary>Here, whatever it is called on the server.</summary>
    private const string KeptBodyFileName = "hintsFile.json";

    private const string Tag = $"{nameof(HintsScript)}.{nameof(UpdateConfigData)}: ";

    public string serverAddress = "";
    public string headerFileName = "hintsHeader.json";
    /// <summary>
    /// Download replaces it with the name that a newer header gives.
    /// </summary>
    public string bodyFileName = KeptBodyFileName;
    public string headerFileLink = "";
    public string bodyFileLink = "";

    public string downloadFolderName = "hintsDownload";
    public string usedFolderName = "hints";

    // Of what was downloaded last.
    public string headerFolderDownloadPath = "";
    public string headerFileDownloadPath = "";
    public string bodyFolderDownloadPath = "";
    public string bodyFileDownloadPath = "";

    // Of what is in use.
    public string headerFolderPath = "";
    public string headerFilePath = "";
    public string bodyFolderPath = "";
    public string bodyFilePath = "";

    /// <summary>What is being read.</summary>
    public HintsSettingsSet tempSettingsSet;

    /// <summary>
    /// Links are plain joins of address and file name, so the address in the settings has to bring
    /// its own closing slash.
    /// </summary>
    public void InitEditorConfig()
    {
        var settings = HintsSettings.CreateOrLoad(HintsSettings.RESOURCE_DIR, HintsSettings.ASSET_NAME);
        (serverAddress, headerFileName) = (settings.serverAddress, settings.headerFileName);
        (headerFileLink, bodyFileLink) = (serverAddress + headerFileName, serverAddress + bodyFileName);
        // Kept apart from the used folder, so that a body that fails to parse does not replace
        // tips that work.
        headerFolderDownloadPath = bodyFolderDownloadPath = $"{Device.DataFolder}/{downloadFolderName}/";
        headerFolderPath = bodyFolderPath = $"{Device.DataFolder}/{usedFolderName}/";
        (headerFileDownloadPath, bodyFileDownloadPath) = (headerFolderDownloadPath + headerFileName, bodyFolderDownloadPath + KeptBodyFileName);
        (headerFilePath, bodyFilePath) = (headerFolderPath + headerFileName, bodyFolderPath + KeptBodyFileName);
    }

    /// <summary>A routine.</summary>
    public IEnumerator UpdateConfigData()
    {
        Log.Write($"{Tag}About to download json from: {headerFileLink}");
        yield return Wait.Seconds(SecondsBeforeDownload);
        yield return Download();
        // Still unset if the server failed, had nothing newer or sent an unusable body. Tips
        // already in use from an earlier call stay as they are.
        if (!settingsSetInited)
            yield return new WorkerTask(LoadKeptOrBuiltIn, "Reading the tips");
        if (!settingsSetInited)
        {
            Log.Error($"{Tag}Could not load hints settings from any possible sources.");
            yield break;
        }
        // Before the event, because its listeners show a tip only if viableHints holds one.
        UpdateViableHintsList();
        onJsonLoaded?.Invoke();
    }

    public static bool DoesFileExist(string path) => path.Length > 0 && File.Exists(path);

    /// <summary>A routine that gives a file some time to appear.</summary>
    public static IEnumerator WaitTillFileIsReadable(string path)
    {
        yield return null;
        // Gives up after five waits, about 1.5 seconds, without telling the caller whether the
        // file came.
        for (var i = 0; i < 5 && !DoesFileExist(path); i++)
        {
            Log.Write($"HintsScript: File not found under {path}. Repeat number {i}");
            yield return Wait.Seconds(0.3f);
        }
    }

    /// <summary>A routine that keeps a JSON file as it is on the server.</summary>
    public static IEnumerator DownloadAnAsset(string url, string filePath)
    {
        // Only a path that ends in lower-case .json is written, and only if the answer can be read
        // as JSON; otherwise the log alone tells of it.
        using var request = Web.Get(url);
        yield return request;
        if (request.Result != WebResult.Success)
            Log.Write($"HintsScript.DownloadAnAsset: Error downloading file: {filePath} : {request.Error}");
        else if (filePath.EndsWith(".json", StringComparison.Ordinal) && Feed.Read(request.Text) is { } tree)
            yield return new WorkerTask(() => tree.Save(filePath), $"Keeping {filePath}");
        else
            Log.Write("HintsScript.DownloadAnAsset: could not turn stream to file.");
    }

    private IEnumerator Download()
    {
        using var header = Web.Get(headerFileLink);
        yield return header;
        if (header.Result != WebResult.Success || Feed.Read(header.Text) is not { } news)
        {
            Log.Write($"{Tag}downloading json error: {(header.Error.Length > 0 ? header.Error : "the answer is no JSON object")}");
            yield break;
        }
        Log.Write($"{Tag}json downloading successful.");
        Log.Write($"{Tag}Saving json file to: {headerFileDownloadPath}");
        // Does not disturb the comparison below, since CurrentVersion reads the header in the used
        // folder and not this one.
        yield return new WorkerTask(() => news.Save(headerFileDownloadPath), "Keeping the header of the tips");
        var (current, offered) = (CurrentVersion(), news[VERSION_KEY].Text);
        Log.Write($"{Tag}Comparing current version: {current} with new version: {offered}");
        // Equal versions stop here, and the caller then loads the local tips. With 1.9 in use,
        // 1.10 is fetched; an empty current version counts as outdated.
        if (current.Length > 0 && !IsLower(current, offered))
        {
            Log.Write($"{Tag}Local version is newest");
            yield break;
        }
        Log.Write($"{Tag}new remote version found. Downloading new body json.");
        bodyFileName = news[HINTS_FILE_NAME_KEY].Text;
        bodyFileLink = serverAddress + bodyFileName;
        Log.Write($"{Tag}About to download body json from: {bodyFileLink} and save it to: {bodyFileDownloadPath}");
        using var body = Web.Get(bodyFileLink);
        yield return body;
        // If the body fails, the used header keeps its old version, so the next run tries again.
        if (body.Result == WebResult.Success)
            yield return Take(body);
    }

    private IEnumerator Take(WebRequest body)
    {
        // Filled in by the worker and read only after the yield, when it has finished.
        var (tree, isGood) = ((JsonTree?)null, false);
        yield return new WorkerTask(() =>
        {
            tree = Feed.Read(body.Text);
            tempSettingsSet = ParseSettingsJson(tree, out isGood);
            // Saved even if the tips in it prove unusable, but Take then leaves before anything is
            // copied to the used folder.
            if (tree is not null)
                tree.Save(bodyFileDownloadPath);
        }, "Keeping the tips");
        if (tree is null)
        {
            Log.Warning($"{Tag}Could not read downloaded json body file, under url: {bodyFileLink}");
            yield break;
        }
        Log.Write($"{Tag}Attempting to parse downloaded json body file.");
        // A feed that switches the tips off counts as good. It is kept and used like any other,
        // and leaves no tips to show.
        if (!isGood)
        {
            Log.Warning($"{Tag}Encountered an error while parsing json body file under: {bodyFileDownloadPath}.");
            yield break;
        }
        Log.Write($"{Tag}Successfully parsed json body file. Copying files from: {bodyFileDownloadPath} to: {bodyFilePath}.");
        yield return WaitTillFileIsReadable(bodyFileDownloadPath);
        yield return new WorkerTask(() =>
        {
            // The header comes last: as long as it is the old one, the next run fetches the new tips again.
            Copy(bodyFileDownloadPath, bodyFilePath);
            Copy(headerFileDownloadPath, headerFilePath);
        }, "Keeping the tips");
        Use(tempSettingsSet);
    }

    /// <summary>
    /// The used header comes first, then the one that came with the game. Without either, 0.0 is
    /// lower than any version with a part above zero, so the server's tips are fetched.
    /// </summary>
    private string CurrentVersion() => Version(Feed.Load(headerFilePath)) ?? Version(Feed.Read(headerFileDefault ?? "")) ?? "0.0";

    private static string? Version(JsonTree? header) => header?[VERSION_KEY].Text;

    /// <summary>
    /// Runs on a worker and stops at the first source that parses; if neither does,
    /// settingsSetInited stays false and the caller reports it.
    /// </summary>
    private void LoadKeptOrBuiltIn()
    {
        Log.Write($"{Tag}Attempting to load settings from local file, located in: {bodyFilePath}");
        if (TryUse(Feed.Load(bodyFilePath)))
        {
            Log.Write($"{Tag}Loaded setings from local file.");
            return;
        }
        Log.Write($"{Tag}Attempting to load settings from backup, built-in files.");
        if (TryUse(Feed.Read(bodyFileDefault ?? "")))
            Log.Write($"{Tag}Finished loading settings from backup, built-in files.");
    }

    /// <summary>
    /// A failed parse changes only tempSettingsSet, not the tips in use.
    /// </summary>
    private bool TryUse(JsonTree? tips)
    {
        tempSettingsSet = ParseSettingsJson(tips, out var isGood);
        if (isGood)
            Use(tempSettingsSet);
        return isGood;
    }

    /// <summary>
    /// The tips are assigned before the flag, as other methods test the flag before they read them.
    /// </summary>
    private void Use(HintsSettingsSet tips) => (settingsSet, settingsSetInited) = (tips, true);

    private static void Copy(string from, string to) => WholeFile.Write(to, File.ReadAllBytes(from));
}
