namespace CardEngine;

/// <summary>The cards' skins, and the game's two scenes.</summary>
public sealed partial class SampleGameLogicScript
{
    public const string FlatScene = "SampleGameScene";
    public const string SceneInDepth = "Sample3DGameScene";

    public void SetCardSkinSet(int cardSkinSetId) => CardSetLoaderScript.Instance?.SetLoadedCardSet(cardSkinSetId);

    public void PrepareCardSkinSet(int cardSkinSetId) => CardSetLoaderScript.Instance?.DownloadThingsForCardSet(cardSkinSetId);

    public void DeleteThingsForSkinSet(int cardSkinSetId) => CardSetLoaderScript.Instance?.DeleteThingsForCardSet(cardSkinSetId, -1);

    /// <summary>The cards take the new pictures, and with them perhaps another size.</summary>
    public void OnCardSkinSetLoaded()
    {
        if (CardGraphicsControllerScript.Instance is not { } table)
            return;
        table.UpdateCardSpritesLists(alsoUpdateCards: true);
        table.UpdateCardsSizes(true, true);
        table.ReArrangeContainers();
    }

    public void To2DScene() => Scenes.LoadAlone(FlatScene);

    public void To3DScene() => Scenes.LoadAlone(SceneInDepth);

    private void FollowCardSkins()
    {
        if (CardSetLoaderScript.Instance is not { } loader)
            return;
        loader.EventNewSetLoaded += OnCardSkinSetLoaded;
        // The set that the last game was played with stays.
        if (loader.currLoadedSpriteSet < 0)
            loader.SetLoadedCardSet(0);
    }

    /// <summary>The loader outlives the game.</summary>
    private void LeaveCardSkins()
    {
        if (CardSetLoaderScript.Instance is { } loader)
            loader.EventNewSetLoaded -= OnCardSkinSetLoaded;
    }
}
