/*
 * Fills in the part of a RecommendedGames that governs the request for stars. GetRecommendedGames
 * calls ReadRating last, with the RateThisGame node, on an object whose versionType is already
 * set. ReadRating takes the pictures and the address itself and leaves the conditions and the
 * texts to two helpers, which overwrite the object's defaults. Without a Config node it stops
 * early, so those defaults stay and only rtgActive is turned off.
 */
namespace Duvanto;

/// <summary>The part of the list that says how the player is asked for stars.</summary>
public sealed partial class RecGamesParser
{
    private void ReadRating(RecommendedGames games, JsonTree rating, string langCode)
    {
        var config = rating["Config"];
        if (!config.IsPresent)
        {
            games.rtgActive = false;
            Log.Write("RecGamesParser could not find RateThisGame, or Config node in downloaded json file.");
            return;
        }
        // GetFilePath picks the folder by games.versionType. A name that is no file name becomes
        // an empty path, for which GetAppTexture2D gives null.
        games.starEmptyImagePath = GetFilePath(config["imgStarEmptyFileName"].Text, games.versionType);
        games.starFullImagePath = GetFilePath(config["imgStarFullFileName"].Text, games.versionType);
        games.starEmptyImage = GetAppTexture2D(games.starEmptyImagePath, games.versionType);
        games.starFullImage = GetAppTexture2D(games.starFullImagePath, games.versionType);
        ReadConditions(games, rating, config);
        ReadTexts(games, rating, langCode);
        games.rtgUrl = config["androidStoreUrl"].Text;
        Log.Write($"Initialized recGames with rtgActive: {games.rtgActive}, rtgMinLaunches: {games.rtgMinLaunches}, thanks txt: {games.rtgThankYouText}");
    }

    /// <summary>What is missing counts as 0 or no: the feed's word is the last one.</summary>
    private static void ReadConditions(RecommendedGames games, JsonTree rating, JsonTree config)
    {
        games.rtgActive = rating["active"].Bool;
        Log.Write($"RecGames: rtgActive loaded = {games.rtgActive}");
        // The platform's flag can only switch off: an absent activeAndroid leaves active as it is,
        // and a true one doesn't revive a false active.
        if (games.rtgActive && rating["activeAndroid"] is { IsPresent: true, Bool: false })
        {
            games.rtgActive = false;
            Log.Write("RecGames: rtgActive changed to false because of platform specific bool.");
        }
        var apple = config["IOSSpecific"];
        // The exception to the rule above: an absent nativeDialog counts as yes, and only one that
        // is present and false turns it off.
        games.rtgIOSNative = apple["nativeDialog"] is not { IsPresent: true, Bool: false };
        games.rtgIOSNewVerReset = apple["resetOnNewVer"].Bool;
        games.rtgForce = config["force"].Bool;
        games.rtgMinStars = config["minStars"].Int;
        var conditions = config["Conditions"];
        games.rtgMinLaunches = conditions["appOpens"].Int;
        // The feed counts in minutes, the object in seconds: 1.5 becomes 90.
        games.rtgMinSecs = conditions["activeMins"].Float * 60;
        games.rtgRetention = conditions["retention"].Int;
    }

    private static void ReadTexts(RecommendedGames games, JsonTree rating, string langCode)
    {
        var (feedback, review) = (rating["FeedbackPopup"], rating["RatePopup"]);
        // Looked up in langCode alone, without the turn to the backup language that the games'
        // names have.
        games.rtgThankYouText = rating["ThankYou"][langCode].Text;
        games.rtgTitleText = rating["Title"][langCode].Text;
        games.rtgButtonText = rating["Rate"][langCode].Text;
        games.feedbackTitleText = feedback["Question"][langCode].Text;
        games.feedbackYesText = feedback["Yes"][langCode].Text;
        games.feedbackNoText = feedback["No"][langCode].Text;
        games.rateTitleText = review["Question"][langCode].Text;
        games.rateYesText = review["Yes"][langCode].Text;
        games.rateNoText = review["No"][langCode].Text;
    }
}
