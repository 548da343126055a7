using static CardEngine.CardGraphicsControllerScript;
using static CardEngine.CardResourcesManagerScript;

namespace CardEngine;

/// <summary>
/// Dresses the cards: it has the bundles of a set of skins loaded, finds their pictures, and says so. Until then, and when a set can't be
/// had, the pictures of the last one stay. It outlives all scenes.
/// </summary>
public sealed partial class CardSetLoaderScript : Component
{
    private static readonly SingleInstance<CardSetLoaderScript> registered = new();

    public List<CardSkinSetInfo> cardSkinSetsList = [];
    public List<CardSkinLoadData> skinLoadDataList = [];

    /// <summary>Other bundles are unloaded when the new ones are there, not before.</summary>
    public bool firstLoadThenUnload;

    // The set's pictures, one entry for each of its skins.
    public List<CardSpriteSetInfo> loadedCardFronts = [];
    public List<CardSpriteSetInfo> loadedCardBacks = [];

    public bool showBaseDebugLogs = true;
    public bool showErrorLogs = true;
    public List<string> loadedBundleNames = [];
    public List<string> bundleNamesWaitingForLoad = [];

    /// <summary>They are unloaded as soon as they are there.</summary>
    public List<string> bundleNamesWaitingForUnload = [];

    /// <summary>-1 for none.</summary>
    public int currLoadedSpriteSet = -1;

    public bool startMethodsPlayed;

    /// <summary>The set whose pictures the lists hold.</summary>
    private int shownSet = -1;

    public event Action? EventNewSetLoaded;

    public static CardSetLoaderScript? Instance => registered.Value;

    private static CardResourcesManagerScript? Bundles => CardResourcesManagerScript.Instance;

    public void SetLoadedCardSet(int setIndex)
    {
        StartMethods();
        if (setIndex == currLoadedSpriteSet)
            return;
        if (!IsSet(setIndex))
        {
            Complain($"SetLoadedCardSet called with invalid cardSetIndex = {setIndex}!");
            return;
        }
        if (!SetAssetBundlesSetLoaded(LoadDataOf(setIndex), true, !firstLoadThenUnload))
            return;
        currLoadedSpriteSet = setIndex;
        FinishWhenAllAreThere();
    }

    public bool IsCardSetLoaded(int setIndex)
    {
        StartMethods();
        return IsAssetBundlesSetLoaded(LoadDataOf(setIndex));
    }

    public bool IsAssetBundlesSetLoaded(List<CardSkinLoadData>? targets)
    {
        const string called = "IsAssetBundlesSetLoaded: Method called, but ";
        StartMethods();
        if (Bundles is not { } bundles)
        {
            Complain(called + "CardResourcesManagerScript has no instance!");
            return false;
        }
        if (targets is { Count: > 0 })
            return targets.TrueForAll(it => !IsMissing(it, bundles) && bundles.IsAssetBundleLoaded(it.assetBundleName ?? ""));
        Complain(called + "no target bundles are passed! Returning true.");
        return true;
    }

    /// <summary>Has bundles loaded and all others unloaded. Does neither, and answers false, when one must be downloaded first.</summary>
    public bool SetAssetBundlesSetLoaded(List<CardSkinLoadData>? targets, bool loadGivenBundles, bool unloadOtherBundles)
    {
        const string called = "SetAssetBundlesSetLoaded: ";
        StartMethods();
        if (Bundles is not { } bundles)
        {
            Complain(called + "Method called, but CardResourcesManagerScript has no instance!");
            return false;
        }
        var wanted = targets ?? [];
        if (wanted.FindIndex(it => IsMissing(it, bundles)) is var missing and >= 0)
        {
            if (showErrorLogs)
                Log.Warning($"{called}assetBundle {wanted[missing].assetBundleName} is not downloaded!");
            return false;
        }
        if (unloadOtherBundles)
        {
            foreach (var name in loadedBundleNames.Where(name => !wanted.Exists(it => it.assetBundleName == name)).ToArray())
            {
                bundles.UnloadAssetBundle(name);
                loadedBundleNames.Remove(name);
            }
        }
        if (!loadGivenBundles)
            return true;
        string[] names = [.. wanted.Select(static it => it.assetBundleName ?? "").Except(loadedBundleNames)];
        // All are awaited before the first is asked for: some answers come at once.
        bundleNamesWaitingForLoad = [.. bundleNamesWaitingForLoad.Union(names)];
        isAsking = true;
        foreach (var name in names)
        {
            if (bundles.IsAssetBundleLoaded(name))
                OnAssetBundleLoaded(bundles.GetAssetBundle(name));
            else if (wanted.Find(it => it.assetBundleName == name).bundleLoadType == CardBundleLoadType.FROM_URL)
                bundles.LoadAssetBundleFromFile(name);
            else
                bundles.LoadAssetBundleFromProject(name);
        }
        isAsking = false;
        return true;
    }

    /// <summary>Downloads what a set lacks, for later.</summary>
    public void DownloadThingsForCardSet(int setIndex)
    {
        StartMethods();
        if (!CanHandle(setIndex, nameof(DownloadThingsForCardSet)))
            return;
        foreach (var it in LoadDataOf(setIndex))
        {
            if (IsMissing(it, Bundles!))
                Bundles!.DownloadBundleFromUrl(it.assetBundleUrl ?? "", it.assetBundleName ?? "", false);
        }
    }

    /// <summary>Deletes a set's downloads, except for those of the set in use.</summary>
    /// <param name="currUsedSetIndex">-1 for none.</param>
    public void DeleteThingsForCardSet(int setIndex, int currUsedSetIndex)
    {
        StartMethods();
        if (!CanHandle(setIndex, nameof(DeleteThingsForCardSet)))
            return;
        foreach (var it in LoadDataOf(setIndex).Except(LoadDataOf(currUsedSetIndex)))
        {
            if (it.bundleLoadType == CardBundleLoadType.FROM_URL && Bundles!.IsAssetBundleDownloaded(it.assetBundleName ?? ""))
                Bundles.DeleteBundleFile(it.assetBundleName ?? "");
        }
    }

    protected override void OnCreated() => registered.Take(this);

    protected override void OnStart() => StartMethods();

    private void StartMethods()
    {
        if (startMethodsPlayed)
            return;
        startMethodsPlayed = true;
        for (var i = 0; i < skinLoadDataList.Count; i++)
            skinLoadDataList[i] = skinLoadDataList[i] with { readInfoParsedSource = null };
        if (Bundles is not { } bundles)
            return;
        bundles.onAssetBundleLoaded += OnAssetBundleLoaded;
        bundles.onAssetBundleLoadError += OnAssetBundleLoadError;
    }

    private static bool IsMissing(CardSkinLoadData it, CardResourcesManagerScript bundles) =>
        it.bundleLoadType == CardBundleLoadType.FROM_URL && !bundles.IsAssetBundleDownloaded(it.assetBundleName ?? "");

    private bool IsSet(int setIndex) => setIndex >= 0 && setIndex < cardSkinSetsList.Count;

    private List<CardSkinLoadData> LoadDataOf(int setIndex) =>
        IsSet(setIndex) ? [.. (cardSkinSetsList[setIndex].setIds ?? []).Where(id => id >= 0 && id < skinLoadDataList.Count).Select(id => skinLoadDataList[id])] : [];

    private bool CanHandle(int setIndex, string operation)
    {
        if (!IsSet(setIndex))
            Complain($"{operation} called with invalid cardSetIndex = {setIndex}!");
        else if (Bundles is null)
            Complain($"{operation} called, but resource manager is not initalized!");
        else
            return true;
        return false;
    }

    private void Complain(string what)
    {
        if (showErrorLogs)
            Log.Error(what);
    }
}
