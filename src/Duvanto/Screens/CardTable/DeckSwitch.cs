using static CardEngine.CardResourcesManagerScript;

namespace Duvanto;

/// <summary>Shows the cards in the other deck, and has it downloaded first if need be.</summary>
public sealed class DeckSwitch : Component
{
    public SampleGameLogicScript? Game { get; set; }

    private int wanted = -1;

    private static CardSetLoaderScript Decks => CardSetLoaderScript.Instance!;

    public void Switch()
    {
        wanted = Decks.currLoadedSpriteSet == 0 ? 1 : 0;
        var deck = Decks.skinLoadDataList[wanted];
        if (deck.bundleLoadType == CardSetLoaderScript.CardBundleLoadType.FROM_FILE
            || CardResourcesManagerScript.Instance!.IsAssetBundleDownloaded(deck.assetBundleName!))
            Game!.SetCardSkinSet(wanted);
        else
            Game!.PrepareCardSkinSet(wanted);
    }

    protected override void OnStart()
    {
        CardResourcesManagerScript.Instance!.onAssetBundleDownloaded += OnDownloaded;
        CardResourcesManagerScript.Instance.onAssetBundleLoadError += OnError;
    }

    protected override void OnDestroyed()
    {
        if (CardResourcesManagerScript.Instance is not { } bundles)
            return;
        bundles.onAssetBundleDownloaded -= OnDownloaded;
        bundles.onAssetBundleLoadError -= OnError;
    }

    private void OnDownloaded(AssetBundle bundle)
    {
        if (wanted >= 0 && bundle.Name == Decks.skinLoadDataList[wanted].assetBundleName)
            Game!.SetCardSkinSet(wanted);
    }

    private static void OnError(string name, BundleLoadErrorType reason)
    {
        if (reason == BundleLoadErrorType.DOWNLOAD_FAILED)
            AudioManager.Instance?.PlayErrorSound();
    }
}
