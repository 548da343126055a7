using System.Collections;

namespace CardEngine;

/// <summary>Loading, downloading and deleting bundles. Workers read them.</summary>
public sealed partial class CardResourcesManagerScript
{
    private const string EmptyName = "Passed empty assetBundle name!";

    public void LoadAssetBundleFromProject(string name) => Load(name, BundleLoadSourceType.STREAMINGASSETS);

    /// <summary>One that was downloaded.</summary>
    public void LoadAssetBundleFromFile(string name) => Load(name, BundleLoadSourceType.PERSISTENTDATA);

    /// <summary>Without an event, and without waiting for a worker.</summary>
    public AssetBundle? LoadAssetBundleFromProjectNow(string name)
    {
        StartMethods();
        if (!HasName(name, EmptyName))
            return null;
        if (IsAssetBundleLoaded(name))
        {
            Warn($"The assetBundle {name} is already loaded!");
            return null;
        }
        if (Read(Resources, Device.DataFolder, name, BundleLoadSourceType.STREAMINGASSETS) is not { } bundle)
        {
            Log.Warning($"Failed to load AssetBundle {name}!");
            return null;
        }
        loadedAssetBundlesList.Add(bundle);
        Warn($"AssetBundle {name} succeeded to load! Is nice!");
        return bundle;
    }

    /// <param name="baseUrl">Ends with a slash.</param>
    /// <param name="keepLoaded">It is also loaded, not only saved.</param>
    public void DownloadBundleFromUrl(string baseUrl, string name, bool keepLoaded)
    {
        const string called = "DownloadBundleFromUrlCoroutine: ";
        StartMethods();
        if (!HasName(baseUrl, called + "Passed empty bundleUrl name!") || !HasName(name, called + "Passed empty bundleName!"))
            return;
        (BundleLoadErrorType Reason, string Text)? refusal =
            IsAssetBundleDownloaded(name) ? (BundleLoadErrorType.ALREADY_DOWNLOADED, "already downloaded")
            : IsAssetBundleLoaded(name) ? (BundleLoadErrorType.ALREADY_LOADED, "already loaded")
            : IsAssetBundleProcessed(name) ? (BundleLoadErrorType.DURING_PROCESS, "already being processed")
            : null;
        if (refusal is { } found)
        {
            Warn($"{called}The assetBundle {name} is {found.Text}!");
            Refuse(name, found.Reason);
            return;
        }
        StartRoutine(Download(baseUrl + GetPlatformFolderName() + "/" + name, name, keepLoaded));
    }

    public void DeleteBundleFile(string name)
    {
        StartMethods();
        if (!HasName(name, "Passed empty bundleName!"))
            return;
        if (IsAssetBundleLoaded(name))
        {
            Warn($"DeleteBundleFile: AssetBundle {name} is already loaded!");
            Refuse(name, BundleLoadErrorType.ALREADY_LOADED);
            return;
        }
        if (IsAssetBundleProcessed(name))
        {
            Warn($"DeleteBundleFile: AssetBundle {name} is currently processed!");
            Refuse(name, BundleLoadErrorType.DURING_PROCESS);
            return;
        }
        if (FileOf(Device.DataFolder, name) is { } file && File.Exists(file))
            File.Delete(file);
        RecordAssetBundleDownloaded(name, false);
    }

    /// <summary>Keeps a download for later runs.</summary>
    public void SaveAssetBundleToFile(byte[] bytes, string name)
    {
        Write(bytes, Device.DataFolder, name);
        RecordAssetBundleDownloaded(name, true);
    }

    private void Load(string name, BundleLoadSourceType source)
    {
        StartMethods();
        StartRoutine(LoadSteps(name, source));
    }

    private IEnumerator LoadSteps(string name, BundleLoadSourceType source)
    {
        if (!HasName(name, EmptyName))
        {
            Refuse(name, BundleLoadErrorType.EMPTY_NAME);
            yield break;
        }
        if (IsAssetBundleLoaded(name))
        {
            Complain($"The assetBundle {name} is already loaded!");
            Refuse(name, BundleLoadErrorType.ALREADY_LOADED);
            yield break;
        }
        var (resources, folder) = (Resources, Device.DataFolder);
        var reading = Task.Run(() => Read(resources, folder, name, source) is { } read && read.IsSound() ? read : null);
        while (!reading.IsCompleted)
            yield return null;
        if (reading.Result is not { } bundle)
        {
            Complain($"Failed to load AssetBundle {name}!");
            // Lost or damaged, it can be downloaded again.
            if (source == BundleLoadSourceType.PERSISTENTDATA)
                RecordAssetBundleDownloaded(name, false);
            Refuse(name, BundleLoadErrorType.FILE_LOAD_FAILED);
            yield break;
        }
        loadedAssetBundlesList.Add(bundle);
        Note($"AssetBundle {bundle.Name} succeeded to load! Is nice!");
        onAssetBundleLoaded?.Invoke(bundle);
    }

    private IEnumerator Download(string address, string name, bool keepLoaded)
    {
        RecordAssetBundleProcessed(name, true);
        try
        {
            using var request = Web.Get(address);
            yield return request;
            var (folder, problem) = (Device.DataFolder, request.Error);
            AssetBundle? arrived = null;
            if (request.Result == WebResult.Success)
            {
                problem = "it is not the bundle that was asked for, or can't be kept.";
                yield return new WorkerTask(() => arrived = Keep(request.Bytes, folder, name), $"Keeping the bundle {name}");
            }
            if (arrived is not { } bundle)
            {
                Complain($"CardResourcesManagerScript failed to download a bundle: {problem}");
                Refuse(name, BundleLoadErrorType.DOWNLOAD_FAILED);
                yield break;
            }
            RecordAssetBundleDownloaded(name, true);
            Warn($"AssetBundle {name} downloaded from {address}! Is nice!");
            onAssetBundleDownloaded?.Invoke(bundle);
            if (!keepLoaded)
                yield break;
            loadedAssetBundlesList.Add(bundle);
            onAssetBundleLoaded?.Invoke(bundle);
        }
        finally
        {
            RecordAssetBundleProcessed(name, false);
        }
    }

    /// <summary>Saves what arrived, if it is the bundle that was asked for: it has no say in where it goes.</summary>
    private static AssetBundle? Keep(byte[] bytes, string dataFolder, string name)
    {
        if (AssetBundle.Read(bytes) is not { } bundle || bundle.Name != name || !bundle.IsSound())
            return null;
        Write(bytes, dataFolder, name);
        return bundle;
    }

    private static void Write(byte[] bytes, string dataFolder, string name) =>
        WholeFile.Write(FileOf(dataFolder, name) ?? throw new ArgumentException($"{name} is no name for a bundle."), bytes);

    private static AssetBundle? Read(ResourceStore resources, string dataFolder, string name, BundleLoadSourceType source)
    {
        try
        {
            var file = source == BundleLoadSourceType.STREAMINGASSETS
                ? resources.Bytes($"Bundles/{GetPlatformFolderName()}/{name}")
                : FileOf(dataFolder, name) is { } path ? File.ReadAllBytes(path) : null;
            return file is null ? null : AssetBundle.Read(file);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Where a download is kept; none for a name that would lead elsewhere.</summary>
    private static string? FileOf(string dataFolder, string name) =>
        name is "." or ".." || name.Contains('/') || name.IndexOfAny(Path.GetInvalidFileNameChars()) >= 0
            ? null
            : Path.Combine(dataFolder, GetPlatformFolderName(), name);
}
