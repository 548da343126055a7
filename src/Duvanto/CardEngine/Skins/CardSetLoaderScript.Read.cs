using static CardEngine.CardGraphicsControllerScript;
using static CardEngine.CardResourcesManagerScript;

namespace CardEngine;

/// <summary>What happens when bundles have been loaded: their pictures are found by their names.</summary>
public sealed partial class CardSetLoaderScript
{
    private bool isAsking;

    public void OnAssetBundleLoaded(AssetBundle? loadedBundle)
    {
        if (loadedBundle is null)
        {
            Complain("CardSetLoaderScript.OnAssetBundleLoaded just received empty loadedBundle! The hell, man?");
            return;
        }
        var name = loadedBundle.Name;
        var wasAwaited = bundleNamesWaitingForLoad.Remove(name);
        if (bundleNamesWaitingForUnload.Remove(name))
            Bundles?.UnloadAssetBundle(name);
        else if (wasAwaited)
            TakeUp(name);
    }

    public void OnAllWaitingBundlesLoaded()
    {
        var (fronts, backs) = (loadedCardFronts, loadedCardBacks);
        (loadedCardFronts, loadedCardBacks) = ([], []);
        var set = LoadDataOf(currLoadedSpriteSet);
        foreach (var skin in IsSet(currLoadedSpriteSet) ? cardSkinSetsList[currLoadedSpriteSet].setIds ?? [] : [])
            AddCardSkinToLoadedLists(skin);
        if (loadedCardFronts.Count == 0)
        {
            // Nothing of it could be read: the last set stays, and this one can be asked for again.
            (loadedCardFronts, loadedCardBacks, currLoadedSpriteSet) = (fronts, backs, shownSet);
            return;
        }
        shownSet = currLoadedSpriteSet;
        EventNewSetLoaded?.Invoke();
        if (firstLoadThenUnload)
            SetAssetBundlesSetLoaded(set, false, true);
    }

    public void AddCardSkinToLoadedLists(int skinIndex)
    {
        if (Read(skinIndex) is not { } skin)
            return;
        if (!skin.IsComplete)
        {
            Complain($"{skinLoadDataList[skinIndex].assetBundleName} lacks a card, and others would show its face.");
            return;
        }
        loadedCardFronts.Add(new CardSpriteSetInfo(skin.Fronts));
        loadedCardBacks.Add(new CardSpriteSetInfo(skin.Backs));
    }

    /// <summary>Fills in a skin's pictures. Answers whether its bundle is there; otherwise it is loaded for the next time.</summary>
    public bool LoadCardSkin(int skinIndex, CardSpriteSetInfo fronts, CardSpriteSetInfo backs)
    {
        if (Read(skinIndex) is not { } skin)
            return false;
        (fronts.spritesList, backs.spritesList) = (skin.Fronts, skin.Backs);
        return true;
    }

    private (List<Sprite> Fronts, List<Sprite> Backs, bool IsComplete)? Read(int skinIndex)
    {
        StartMethods();
        if (skinIndex < 0 || skinIndex >= skinLoadDataList.Count || Bundles is not { } bundles
            || skinLoadDataList[skinIndex].assetBundleName is not { Length: > 0 } name)
            return null;
        ParseSkinLoadData(skinLoadDataList, skinIndex);
        if (!bundles.IsAssetBundleLoaded(name))
            bundles.LoadAssetBundleFromProject(name);
        if (bundles.GetAssetBundle(name) is not { } bundle)
            return null;
        var names = skinLoadDataList[skinIndex].skinReadInfo;
        var atlas = string.IsNullOrEmpty(names.atlasName) ? null : bundle.Atlas(names.atlasName);
        var (pictures, ending) = atlas is null ? (bundle.Sprites, names.fileExtensionName) : (atlas, "");
        string[] cards =
            [.. (names.cardFrontColorNames ?? []).SelectMany(colour => (names.cardFrontIdNames ?? []).Select(id => names.baseFrontText + colour + id))];
        var fronts = Find(cards, showBaseDebugLogs);
        var isComplete = fronts.Count == cards.Length;
        fronts.AddRange(Find(
            (names.extraSpriteSets ?? []).SelectMany(static set => (set.cardNames ?? []).Select(card => set.baseText + card)), showBaseDebugLogs));
        return (fronts, Find((names.cardBackIdNames ?? []).Select(id => names.baseBackText + id), showErrorLogs), isComplete);

        List<Sprite> Find(IEnumerable<string> middles, bool warns)
        {
            List<Sprite> found = [];
            foreach (var middle in middles)
            {
                var full = names.basePreText + middle + names.basePostText;
                if (pictures.GetValueOrDefault(full + ending) is { } sprite)
                    found.Add(sprite);
                else if (warns)
                    Log.Warning($"CardSetLoaderScript.LoadCardSkin could not load card {full}!");
            }
            return found;
        }
    }

    public static void ParseSkinLoadData(List<CardSkinLoadData> list, int index) => list[index] = ParseSkinLoadData(list[index]);

    /// <summary>With the names that it shares with others, if it does.</summary>
    public static CardSkinLoadData ParseSkinLoadData(CardSkinLoadData loadData) =>
        loadData.readInfo is { } shared && shared != loadData.readInfoParsedSource ? loadData with { skinReadInfo = shared.readInfo } : loadData;

    private void OnAssetBundleLoadError(string name, BundleLoadErrorType reason)
    {
        if (!bundleNamesWaitingForLoad.Remove(name))
            return;
        if (reason == BundleLoadErrorType.ALREADY_LOADED)
            TakeUp(name);
        else
            FinishWhenAllAreThere();
    }

    private void TakeUp(string name)
    {
        if (!loadedBundleNames.Contains(name))
            loadedBundleNames.Add(name);
        FinishWhenAllAreThere();
    }

    private void FinishWhenAllAreThere()
    {
        if (!isAsking && bundleNamesWaitingForLoad.Count == 0)
            OnAllWaitingBundlesLoaded();
    }
}
