namespace SocialManager;

/// <summary>What shared messages say of the game and its maker: a settings asset.</summary>
public sealed class SocialSettings
{
    public const string ASSET_NAME = "SocialManager/SocialSettings";
    public const string RESOURCE_DIR = "Resources";
    public const string RecGamesDataAssetExtension = ".asset";

    /// <summary>The game's name; the product's when it is empty.</summary>
    public string appName = "";
    public int supportedLanguagesNr = 15;
    public string languagesList = "German, English, Spanish, French, Italian, Japanese, Dutch, Portuguese, Polish, Russian, Turkish, Chinese, "
        + "Korean, Thai and Indonesian";

    // Web addresses: the maker's, the game's, the game's page in the social network.
    public string corvaneSite = "https://www.corvane.example/";
    public string gameSite = "";
    public string facebookInviteUrl = "";

    // The device's name, and "Opponent", when they are empty.
    public string playerName = "";
    public string opponentName = "";

    /// <summary>To be posted by itself.</summary>
    public Picture? instagramTexture;

    // Of the pictures beside a post.
    public string gameIconAdress = "";
    public string gameImageAdress = "";

    // What stands for them in the texts.
    public string appNameRegex = "@Gametitle";
    public string languagesNrRegex = "@NrOfLanguages";
    public string languagesListRegex = "@LanguagesList";
    public string corvaneSiteRegex = "@CorvaneSite";
    public string gameSiteRegex = "@GameSite";
    public string usernameRegex = "@PlayerName";
    public string opponentNameRegex = "@OpponentName";
    public string rankNrRegex = "@RankNr";

    public string AppName { get => appName; set => appName = value; }

    public int SupportedLanguagesNr { get => supportedLanguagesNr; set => supportedLanguagesNr = value; }

    public string LanguagesList { get => languagesList; set => languagesList = value; }

    public string CorvaneSite { get => corvaneSite; set => corvaneSite = value; }

    public string GameSite { get => gameSite; set => gameSite = value; }

    public string PlayerName { get => playerName; set => playerName = value; }

    public string OpponentName { get => opponentName; set => opponentName = value; }

    public string FacebookInviteUrl { get => facebookInviteUrl; set => facebookInviteUrl = value; }

    public Picture? InstagramTexture { get => instagramTexture; set => instagramTexture = value; }

    public string GameIconAdress { get => gameIconAdress; set => gameIconAdress = value; }

    public string GameImageAdress { get => gameImageAdress; set => gameImageAdress = value; }

    public string AppNameRegex { get => appNameRegex; set => appNameRegex = value; }

    public string LanguagesNrRegex { get => languagesNrRegex; set => languagesNrRegex = value; }

    public string LanguagesListRegex { get => languagesListRegex; set => languagesListRegex = value; }

    public string CorvaneSiteRegex { get => corvaneSiteRegex; set => corvaneSiteRegex = value; }

    public string GameSiteRegex { get => gameSiteRegex; set => gameSiteRegex = value; }

    public string UsernameRegex { get => usernameRegex; set => usernameRegex = value; }

    public string OpponentNameRegex { get => opponentNameRegex; set => opponentNameRegex = value; }

    public string RankNrRegex { get => rankNrRegex; set => rankNrRegex = value; }

    /// <summary>The shared asset, or a new object when there is none.</summary>
    public static SocialSettings CreateOrLoad(string resourcesDir, string assetName) => Resources.Settings<SocialSettings>(assetName) ?? new();
}
