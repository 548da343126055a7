/*
 * Turns what happens in and around a match into named events with small parameter maps, nearly all
 * handed to Tell. Most values are sent as text, and private builders collect those that come from
 * the rules or the player's settings. The events for a first and second game go through
 * LogGameProgressOnce instead, which remembers them in Prefs under the event's own name. Their
 * conditions build on each other: the second start is due only after a first finish has been
 * noted.
 */
using System.Globalization;
using System.Net.NetworkInformation;
using Parameters = System.Collections.Generic.OrderedDictionary<string, object>;

namespace Duvanto;

/// <summary>Matches, the settings they are played with, and what else a player does.</summary>
public sealed partial class AnalyticsHelper
{
    /// <summary>
    /// Start and finish carry the same description of the rules, so the two events can be compared
    /// key by key. gameState and its rulesSet must be set, as the builder reads them without a
    /// check.
    /// </summary>
    public void LogGameStarted(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) =>
        Tell(EVENT_GAME_START, GetGameStateDict(gamePlayersInfos, gameState));

    public void LogGameFinished(List<ZelGamePlayerInfo> gamePlayersInfos, ZelGameState gameState) =>
        Tell(EVENT_GAME_OVER, GetGameStateDict(gamePlayersInfos, gameState));

    /// <summary>
    /// Sends the mode alone, but still reads it from rulesSet, which has to exist even though the
    /// match never began.
    /// </summary>
    public void LogGameOverBeforeStart(ZelGameState gameState) =>
        Tell(EVENT_GAME_OVER_BEFORE_START, new() { ["gameMode"] = gameState.rulesSet.gameMode.ToString() });

    public void LogSingleGameEnd(bool playerWon, string cpuDifficulty) =>
        Tell(EVENT_SINGLE_GAME_RESULT, new() { ["playerWon"] = YesNo(playerWon), ["cpuDifficulty"] = cpuDifficulty });

    /// <summary>
    /// The state is that at the moment of the call, tested from the outside in: no network gives
    /// NoInternet; a network without an authenticated Quillo, or without a provider at all, gives
    /// NoQuilloConnection. GetIsNetworkAvailable only tells that a network interface is up, not
    /// that the internet can be reached.
    /// </summary>
    public void LogOnlineGameEnd(bool playerWon, bool gameEndByDisconnect) => Tell(EVENT_ONLINE_GAME_RESULT, new()
    {
        ["playerWon"] = YesNo(playerWon),
        ["connectionState"] =
            !NetworkInterface.GetIsNetworkAvailable() ? "NoInternet"
            : QuilloProvider.Instance is { Quillo.Authenticated: true } ? "AllConnected"
            : "NoQuilloConnection",
        ["gameEndByDisconnect"] = YesNo(gameEndByDisconnect),
    });

    /// <summary>Wins, corners and the like go to the attribution service only.</summary>
    public void LogAppsflyerGameEnd(ZelGameState gameState, List<ZelGamePlayerInfo> gamePlayersInfos) =>
        AppsflyerAnalyticsHelper.LogGameEnd(gameState, gamePlayersInfos, isEnabledDebugLog);

    public void LogLocalGameCreate(bool gameIsLoaded) =>
        Tell(EVENT_LOCAL_GAME_CREATE, new() { ["gameIsLoaded"] = gameIsLoaded.ToString() }, alsoToAttribution: true);

    public void LogNewGameRequest(GameMode gameMode, GameStartRequest gameRequest)
    {
        // A mode without an event of its own gives null, fails the pattern and sends nothing. A
        // new mode stays silent until it gets a line here.
        if (gameMode switch
        {
            GameMode.SINGLE_PLAYER => EVENT_GAME_START_SINGLE_REQUEST,
            GameMode.HOT_SEAT => EVENT_GAME_START_LOCAL_REQUEST,
            GameMode.MULTI_PLAYER => EVENT_GAME_START_MULTI_REQUEST,
            _ => null,
        } is { } eventName)
            LogGameStartRequest(gameRequest, eventName);
    }

    public void LogGameStartRequest(GameStartRequest request, string eventName) =>
        Tell(eventName, new() { ["newGameRequest"] = request.ToString() });

    public void LogDrawOfferRequest(int number) =>
        Tell(EVENT_DRAW_OFFER_REQUEST, new() { ["howManyTimes"] = number.ToString(CultureInfo.InvariantCulture) });

    public void LogDrawOfferReply(bool isAccepted) => Tell(EVENT_DRAW_OFFER_REPLY, new() { ["isAccepted"] = isAccepted.ToString() });

    // The once-only events are noted as sent even if the platform was not ready for them.
    public bool LogFirstGameStarted() => LogGameProgressOnce(EVENT_FIRST_GAME_STARTED, Prefs.GetInt(EVENT_FIRST_GAME_STARTED) == 0);

    public bool LogFirstGameFinished() => LogGameProgressOnce(EVENT_FIRST_GAME_FINISHED, Prefs.GetInt(EVENT_FIRST_GAME_FINISHED) == 0);

    /// <summary>
    /// Shares its event and its flag with LogFirstGameFinished, but also asks that a first start
    /// was noted. Whichever of the two succeeds first makes the other return false from then on.
    /// </summary>
    public bool LogFirstGameActuallyPlayedAndFinished() => LogGameProgressOnce(
        EVENT_FIRST_GAME_FINISHED, Prefs.GetInt(EVENT_FIRST_GAME_STARTED) == 1 && Prefs.GetInt(EVENT_FIRST_GAME_FINISHED) == 0);

    /// <summary>
    /// After a first start and finish both flags are 1, so the next call here returns true and sets
    /// secondGameStarted to 1; later calls return false. If no finish was noted, this stays false
    /// however many games are started.
    /// </summary>
    public bool LogSecondGameStarted() => LogGameProgressOnce(
        EVENT_SECOND_GAME_STARTED, Prefs.GetInt(EVENT_FIRST_GAME_FINISHED) == 1 && Prefs.GetInt(EVENT_SECOND_GAME_STARTED) == 0);

    public void LogAnimationSpeedModeAtGameStart(PrefsValues.Animation mode) =>
        Tell(EVENT_ANIMATION_SPEED_MODE_AT_GAME_START, GetAnimationSpeedInfo(mode));

    public void LogInternetConnectionAtGameStart(bool internetConnnection) =>
        Tell(EVENT_INTERNET_CONNECTION_AT_GAME_START, new() { ["internetConnnection"] = internetConnnection.ToString() });

    /// <summary>
    /// The caller picks the on or off event, while the sfx parameter is read from the saved
    /// setting. phoneVolume is passed along as given.
    /// </summary>
    public void LogSoundIsOnAtGameStarted(bool phoneVolume) => Tell(EVENT_SOUND_IS_ON_AT_GAME_START, GetSoundInfo(phoneVolume));

    public void LogSoundIsOffAtGameStarted(bool phoneVolume) => Tell(EVENT_SOUND_IS_OFF_AT_GAME_START, GetSoundInfo(phoneVolume));

    public void LogMusicIsOnAtGameStarted(bool phoneVolume) => Tell(EVENT_MUSIC_IS_ON_AT_GAME_START, GetMusicInfo(phoneVolume));

    public void LogMusicIsOffAtGameStarted(bool phoneVolume) => Tell(EVENT_MUSIC_IS_OFF_AT_GAME_START, GetMusicInfo(phoneVolume));

    public void LogGamePrefsAtGameStarted() => Tell(EVENT_GAME_PREFS_AT_GAME_START, GetGamePrefencesInfo());

    /// <summary>
    /// The limit itself counts as positive: 4 stars with a limit of 4 send True, 3 stars send
    /// False.
    /// </summary>
    public void LogRTGStarsRate(int rateStars, int minAcceptableRate) => Tell(EVENT_RTG_STARTS_RATE, new()
    {
        ["rateStars"] = rateStars.ToString(CultureInfo.InvariantCulture),
        ["positiveRate"] = (rateStars >= minAcceptableRate).ToString(),
    });

    public void LogRecommendedGameClick(string defAppName) => Tell(EVENT_RECOMMENDED_GAME_CLICK, new() { ["appName"] = defAppName });

    /// <summary>
    /// The name comes from GetBackwardCompatibilityAttrName and not from ToString, so renaming a
    /// member of SocialType isn't the way to change what is sent.
    /// </summary>
    public void LogSocialActivity(SocialType invitationRequestType) => Tell(
        EVENT_SOCIAL, new() { ["socialType"] = invitationRequestType.GetBackwardCompatibilityAttrName() }, alsoToAttribution: true);

    public void LogCMPUserCall() => Tell(EVENT_CMP_USER_CALL, [], alsoToAttribution: true);

    public void LogInternalPushPermissionGivenImpl(bool newPermissionValue) =>
        Tell(FIREBASE_EVENT_INTERNAL_PUSH_PERMISSION, new() { ["NewPermissionValue"] = YesNo(newPermissionValue) });

    public void LogFirebaseNewUser() => FirebaseAnalyticsHelper.LogFirebaseNewUser(isEnabledDebugLog);

    private static Parameters GetGameStateDict(List<ZelGamePlayerInfo> players, ZelGameState gameState) => new()
    {
        ["gameMode"] = gameState.rulesSet.gameMode.ToString(),
        ["showMoves"] = gameState.rulesSet.possibleMovesMode.ToString(),
        ["startPos"] = gameState.rulesSet.startPos.ToString(),
        ["timer"] = gameState.rulesSet.timerValue.ToString(),
        ["diff"] = gameState.rulesSet.difficultyMode.ToString(),
        ["firstMove"] = gameState.rulesSet.firstMoveMode.ToString(),
    };

    /// <summary>
    /// The words sent are fixed here, apart from the names of the enum members. A mode not listed
    /// is sent as unknown instead of throwing.
    /// </summary>
    private static Parameters GetAnimationSpeedInfo(PrefsValues.Animation mode) => new()
    {
        ["speed_mode"] = mode switch
        {
            PrefsValues.Animation.NORMAL_MODE => "Normal",
            PrefsValues.Animation.FAST_MODE => "Fast",
            PrefsValues.Animation.OFF_MODE => "Off",
            _ => "unknown",
        },
    };

    private static Parameters GetSoundInfo(bool phoneVolume) =>
        new() { ["phoneValue"] = phoneVolume.ToString(), ["sfx"] = IsOn(PrefsManager.Instance.Sound) };

    private static Parameters GetMusicInfo(bool phoneVolume) =>
        new() { ["phoneValue"] = phoneVolume.ToString(), ["music"] = IsOn(PrefsManager.Instance.Music) };

    /// <summary>
    /// Gives True or False as text, and False for anything other than YES.
    /// </summary>
    private static string IsOn(PrefsValues.YesNoValue setting) => (setting == PrefsValues.YesNoValue.YES).ToString();

    /// <summary>
    /// Sends the settings as their own ToString gives them. The sfx value here is therefore the
    /// setting's name, such as YES, where GetSoundInfo sends True under the same key.
    /// </summary>
    private static Parameters GetGamePrefencesInfo()
    {
        var settings = PrefsManager.Instance;
        return new()
        {
            ["stoneSet"] = settings.StoneSet.ToString(),
            ["liveScore"] = settings.LiveScores.ToString(),
            ["noMovesWarning"] = settings.NoMoveWarning.ToString(),
            ["animationSpeed"] = settings.AnimationSpeed.ToString(),
            ["showMovesPref"] = settings.ShowPossibleMovesMode.ToString(),
            ["sfx"] = settings.Sound.ToString(),
            ["boardSkin"] = settings.BoardStyle.ToString(),
            // Under a name of its own, for those who evaluate it.
            ["pawnSkin"] = settings.StoneSet.ToString(),
            ["opponentName"] = settings.OpponentName,
        };
    }

    /// <summary>
    /// The caller works out isDue from Prefs before anything is written. The event carries its own
    /// name as its only key, with a real bool as the value. Only the second start also goes to the
    /// attribution service.
    /// </summary>
    private bool LogGameProgressOnce(string eventName, bool isDue)
    {
        if (!isDue)
            return false;
        Tell(eventName, new() { [eventName] = true }, alsoToAttribution: eventName == EVENT_SECOND_GAME_STARTED);
        // Written after Tell, so if Tell throws, the flag stays unset and the event is still due
        // next time.
        Prefs.SetInt(eventName, 1);
        return true;
    }
}
