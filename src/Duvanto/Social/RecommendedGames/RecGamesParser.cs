/*
 * Turns a feed's JSON into a RecommendedGames, with texts in one language and pictures already
 * loaded. The shorter overloads of GetRecommendedGames supply the path and the language, and the
 * longest one picks the source, reads the title and three tiles, and hands the rest to ReadRating.
 * The version type goes along through nearly every step, because it decides where the text and the
 * pictures are found. Missing texts and pictures don't stop the reading: the caller has to ask
 * validateRecGames whether there is a tile to show.
 */
using static Duvanto.RecommendedGames;

namespace Duvanto;

/// <summary>Reads the list of the maker's other games: the downloaded one, or the one that came with the game.</summary>
public sealed partial class RecGamesParser
{
    /// <summary>
    /// Names of nodes in the feed, which the getters below chain together: the English name of the
    /// first tile is at RecommendedGames, app1, appName, en.
    /// </summary>
    public const string REC_GAMES_KEY = "RecommendedGames";
    public const string REC_GAMES_TITLE_KEY = "title";
    public const string REC_GAMES_ANDROID_KEY = "appsAndroid";
    public const string REC_GAMES_IOS_KEY = "appsIOS";
    public const string REC_GAMES_FIRST_APP_KEY = "app1";
    public const string REC_GAMES_SECOND_APP_KEY = "app2";
    public const string REC_GAMES_THIRD_APP_KEY = "app3";
    public const string APP_INFO_IMG_NORMAL_KEY = "imgFileNameNormal";
    public const string APP_INFO_IMG_SELECTED_KEY = "imgFileNameSelected";
    public const string APP_INFO_IOS_STORE_KEY = "iOSStoreUrl";
    public const string APP_INFO_ANDROID_STORE_KEY = "androidStoreUrl";
    public const string APP_INFO_NAME_KEY = "appName";

    public string rgMainLanguage;
    public string rgDefaultBackupLangauge;

    public RecGamesParser()
    {
        // The settings are read here only, so a parser keeps the languages it was made with unless
        // its fields are set.
        var settings = RecGamesSettings.CreateOrLoad(RecGamesSettings.RESOURCE_DIR, RecGamesSettings.ASSET_NAME);
        (rgMainLanguage, rgDefaultBackupLangauge) = (settings.mainLanguageISOCode, settings.defaultBackupLanguageISOCode);
    }

    /// <summary>
    /// UNDEFINED_REC_GAMES gets the built-in path too, but the longest overload still gives null
    /// for it.
    /// </summary>
    public RecommendedGames? GetRecommendedGames(versionTypeRecGames versionType) => GetRecommendedGames(
        versionType == versionTypeRecGames.REMOTE_REC_GAMES
            ? RecGamesDownloader.REC_APPS_INFO_CONFIG_FILE_PATH
            : RecGamesPanel.DEFAULT_REC_GAMES_CONFIG_FILE_PATH,
        versionType);

    /// <summary>
    /// A language in the settings wins over the one that RecGamesLanguageManager reports.
    /// </summary>
    public RecommendedGames? GetRecommendedGames(string recGamesFileName, versionTypeRecGames versionType) =>
        GetRecommendedGames(recGamesFileName, rgMainLanguage.Length > 0 ? rgMainLanguage : RecGamesLanguageManager.GetLanguageAbbr(), versionType);

    /// <summary>None when there is no such list.</summary>
    public RecommendedGames? GetRecommendedGames(string recGamesFileName, string langCode, versionTypeRecGames versionType)
    {
        // The built-in list is a text resource, and a missing one is parsed as an empty text. The
        // downloaded list is loaded by its path and carries the locally stored version.
        var (tree, version) = versionType switch
        {
            versionTypeRecGames.DEFAULT_REC_GAMES => (Feed.Read(Resources.Text(recGamesFileName) ?? ""), "default"),
            versionTypeRecGames.REMOTE_REC_GAMES => (Feed.Load(recGamesFileName), RGMVersion.LocalRecGamesVersion),
            _ => (null, ""),
        };
        if (tree is null)
            return null;
        // versionType has to be set before ReadRating runs, which builds the stars' paths from it.
        var games = new RecommendedGames { versionType = versionType, version = version, title = GetTitleRecGames(tree, langCode) };
        var keys = TileKeys(tree);
        games.app1 = GetAppInfo(tree, keys[0], langCode, versionType);
        games.app2 = GetAppInfo(tree, keys[1], langCode, versionType);
        games.app3 = GetAppInfo(tree, keys[2], langCode, versionType);
        ReadRating(games, tree["RateThisGame"], langCode);
        Log.Write($"RecGames for lang: {langCode}");
        return games;
    }

    public string GetTitleRecGames(JsonTree node, string langCode)
    {
        var titles = node[REC_GAMES_KEY][REC_GAMES_TITLE_KEY];
        // An empty title counts as a missing one.
        if (titles[langCode].Text is { Length: > 0 } title)
            return title;
        Log.Write($"Title RG for lang: {langCode} not found. try to load default({rgDefaultBackupLangauge}) lang");
        // This can be empty as well; RecGamesPanel then keeps the text its label has.
        return titles[rgDefaultBackupLangauge].Text;
    }

    /// <summary>
    /// A picture that can't be found is null, and a tile lacking either of its two fails
    /// validate().
    /// </summary>
    public RecommendedGame GetAppInfo(JsonTree node, string appKey, string langCode, versionTypeRecGames versionType) => new()
    {
        appName = GetAppName(node, appKey, langCode),
        defaultAppName = GetDefaultAppName(node, appKey),
        storeUrl = GetAppStoreUrl(node, appKey),
        imageNormal = GetAppTexture2D(IconPath(GetAppFileNameNormal(node, appKey), versionType), versionType),
        imageSelected = GetAppTexture2D(IconPath(GetAppFileNameSelected(node, appKey), versionType), versionType),
    };

    public string GetAppName(JsonTree node, string appKey, string langCode)
    {
        if (node[REC_GAMES_KEY][appKey][APP_INFO_NAME_KEY][langCode].Text is { Length: > 0 } name)
            return name;
        // The message holds the whole node as text, so it is built only if the log takes this
        // level.
        if (Log.Takes(LogLevel.Ordinary))
            Log.Write($"{node} for lang: {langCode} not found. try to load default({rgDefaultBackupLangauge}) lang");
        return GetDefaultAppName(node, appKey);
    }

    public string GetDefaultAppName(JsonTree node, string appKey) => node[REC_GAMES_KEY][appKey][APP_INFO_NAME_KEY][rgDefaultBackupLangauge].Text;

    public string GetAppFileNameNormal(JsonTree node, string appKey) => node[REC_GAMES_KEY][appKey][APP_INFO_IMG_NORMAL_KEY].Text;

    public string GetAppFileNameSelected(JsonTree node, string appKey) => node[REC_GAMES_KEY][appKey][APP_INFO_IMG_SELECTED_KEY].Text;

    public string GetAppStoreUrl(JsonTree node, string appKey) => node[REC_GAMES_KEY][appKey][APP_INFO_ANDROID_STORE_KEY].Text;

    /// <summary>None for a name that isn't one of a file: it would lead to another folder.</summary>
    public Picture? GetAppTexture2D(string path, versionTypeRecGames versionType)
    {
        // Resources are named without an extension: DefaultRecApps/Icons/a.png is asked for as
        // DefaultRecApps/Icons/a.
        if (path.Length > 0 && versionType == versionTypeRecGames.DEFAULT_REC_GAMES)
            return Resources.Picture(Path.ChangeExtension(path, null));
        // A picture that was never downloaded has a valid path but no file, and ends in null
        // below.
        if (path.Length > 0 && versionType == versionTypeRecGames.REMOTE_REC_GAMES && File.Exists(path))
            return FeedPictures.Load(path);
        Log.Write($"File: {path} wrong file");
        return null;
    }

    /// <summary>Of a picture of the stars.</summary>
    public string GetFilePath(string name, versionTypeRecGames versionType) => PathOf(name, versionType, RecGamesPanel.DEFAULT_REC_GAMES_FOLDER_PATH);

    public Picture? GetTextureWithName(string name, versionTypeRecGames versionType) => GetAppTexture2D(GetFilePath(name, versionType), versionType);

    private static string IconPath(string name, versionTypeRecGames versionType) =>
        PathOf(name, versionType, RecGamesPanel.DEFAULT_REC_GAMES_ICONS_FOLDER_PATH);

    /// <summary>
    /// builtInFolder matters to the built-in list alone. Downloaded icons and stars share one
    /// folder, so their file names must differ from each other.
    /// </summary>
    private static string PathOf(string name, versionTypeRecGames versionType, string builtInFolder) =>
        !Feed.IsFileName(name) ? "" : (versionType == versionTypeRecGames.REMOTE_REC_GAMES ? RecGamesDownloader.REC_GAMES_ASSETS_PATH : builtInFolder) + name;

    /// <summary>
    /// Says which node fills each tile. The feed can redirect them under appsAndroid: if app1 there
    /// holds "chess", the first tile is read from the node chess instead of app1.
    /// </summary>
    private static string[] TileKeys(JsonTree tree)
    {
        string[] standard = [REC_GAMES_FIRST_APP_KEY, REC_GAMES_SECOND_APP_KEY, REC_GAMES_THIRD_APP_KEY];
        string[] chosen = [.. standard.Select(tile => tree[REC_GAMES_KEY][REC_GAMES_ANDROID_KEY][tile].Text)];
        // The first tile decides for all three. If it is filled in, the other two are taken as
        // they stand, even when empty.
        return chosen[0].Length > 0 ? chosen : standard;
    }
}
