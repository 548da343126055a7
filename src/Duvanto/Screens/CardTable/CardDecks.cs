using static CardEngine.CardSetLoaderScript;

namespace Duvanto;

/// <summary>The two decks of cards: one comes with the game, the other is downloaded when it is first wanted.</summary>
public static class CardDecks
{
    private const string Own = "cards-ivory";

    /// <summary>Makes what has the cards' pictures loaded, if no scene before has.</summary>
    public static void Build()
    {
        new SceneObject("CardResources").Add<CardResourcesManagerScript>(it => it.showBaseDebugLogs = false);
        new SceneObject("CardSets").Add<CardSetLoaderScript>(it =>
        {
            var names = new CardSkinReadInfoHolder
            {
                readInfo = new CardSkinReadInfo
                {
                    atlasName = "cards",
                    cardFrontColorNames = ["club-", "diamond-", "heart-", "spade-"],
                    cardFrontIdNames = ["ace", "2", "3", "4", "5", "6", "7", "8", "9", "10", "jack", "queen", "king"],
                    baseBackText = "back-",
                    cardBackIdNames = ["blue", "red"],
                    fileExtensionName = ".svg",
                },
            };
            it.firstLoadThenUnload = true;
            it.skinLoadDataList =
            [
                new CardSkinLoadData { assetBundleName = Own, readInfo = names },
                new CardSkinLoadData
                {
                    assetBundleName = "cards-night",
                    assetBundleUrl = "feed://server/Duvanto/cards/",
                    bundleLoadType = CardBundleLoadType.FROM_URL,
                    readInfo = names,
                },
            ];
            it.cardSkinSetsList = [new CardSkinSetInfo { setName = "ivory", setIds = [0] }, new CardSkinSetInfo { setName = "night", setIds = [1] }];
        });
        new SceneObject("FirstDeck").Add<FirstDeck>();
    }

    /// <summary>Without pictures no card can be made: the first ones are there before the table asks.</summary>
    private sealed class FirstDeck : Component
    {
        protected override void OnEnabled()
        {
            if (CardSetLoaderScript.Instance is not { currLoadedSpriteSet: < 0 } loader)
                return;
            CardResourcesManagerScript.Instance!.LoadAssetBundleFromProjectNow(Own);
            loader.SetLoadedCardSet(0);
        }
    }
}
