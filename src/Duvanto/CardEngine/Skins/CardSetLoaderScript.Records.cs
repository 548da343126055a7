namespace CardEngine;

public sealed partial class CardSetLoaderScript
{
    public enum CardBundleLoadType
    {
        /// <summary>It comes with the program.</summary>
        FROM_FILE = 0,

        /// <summary>It is downloaded.</summary>
        FROM_URL = 1,
    }

    /// <summary>
    /// How a skin's pictures are called: a beginning, whether it is a front or a back, what tells it from others, and an end, without
    /// anything between.
    /// </summary>
    public record struct CardSkinReadInfo
    {
        /// <summary>Holds the pictures. Without it they lie in the bundle itself, with their file extension.</summary>
        public string? atlasName;

        public string? basePreText;
        public string? baseFrontText;
        public string? baseBackText;

        // Every colour goes with every id; the first colour's cards come first.
        public List<string>? cardFrontColorNames;
        public List<string>? cardFrontIdNames;

        public List<string>? cardBackIdNames;

        /// <summary>They come after the fronts.</summary>
        public List<ExtraSpriteSetInfo>? extraSpriteSets;

        public string? basePostText;
        public string? fileExtensionName;
    }

    public record struct ExtraSpriteSetInfo
    {
        public string? baseText;
        public List<string>? cardNames;
    }

    /// <summary>Names that several skins share.</summary>
    public sealed class CardSkinReadInfoHolder
    {
        public CardSkinReadInfo readInfo;
    }

    /// <summary>A skin: the bundle with its pictures, and their names.</summary>
    public record struct CardSkinLoadData
    {
        public string? assetBundleName;

        /// <summary>Where it is downloaded from; ends with a slash.</summary>
        public string? assetBundleUrl;

        public CardBundleLoadType bundleLoadType;

        /// <summary>In place of <see cref="skinReadInfo"/>.</summary>
        public CardSkinReadInfoHolder? readInfo;

        public CardSkinReadInfoHolder? readInfoParsedSource;
        public CardSkinReadInfo skinReadInfo;
    }

    /// <summary>Skins that are used together, one for each deck on the table.</summary>
    public record struct CardSkinSetInfo
    {
        public string? setName;

        /// <summary>Places in the list of skins.</summary>
        public List<int>? setIds;
    }
}
