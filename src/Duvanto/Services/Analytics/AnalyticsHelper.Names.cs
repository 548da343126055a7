/*
 * Fixes the names under which events are sent and groups them into tables by subject. The logging
 * methods use the constants directly; the tables serve the Test methods, each of which passes one
 * table to Check. Check runs it through the Firebase rules and then the AppsFlyer rules. Nothing
 * ties a constant to a table, so a new event has to be added to both by hand, or its name goes
 * unchecked.
 */
namespace Duvanto;

/// <summary>The events' names, and what checks them while the game is being developed.</summary>
public sealed partial class AnalyticsHelper
{
    /// <summary>
    /// The names starting with bnx belong to the ad counts. Each count has a banner and a
    /// fullscreen name, chosen by BannoxStatisticsListener, while the report has just this one.
    /// </summary>
    public const string EVENT_BANNOX_ON_REPORT_SENT = "bnxOnReportSent";
    public const string EVENT_BANNOX_ON_BANNER_CLICK = "bnxBannerClick";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_AD_SPACE = "bnxBannerCountedAdSpace";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_IMPRESSION = "bnxBannerCountedImpression";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_DIRECT_DEAL_IMPRESSION = "bnxBannerCountedDirectDealImpression";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_REQUEST = "bnxBannerCountedRequest";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_RESPONSE = "bnxBannerCountedResponse";
    /// <summary>
    /// The V is a capital in the text sent, here and in the fullscreen name, though the methods
    /// write Vimpression. Reports have to be searched for the text, not for the method's name.
    /// </summary>
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_VIMPRESSION = "bnxBannerCountedVImpression";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_MEDIATION_CYCLE = "bnxBannerCountedMediation";
    public const string EVENT_BANNOX_ON_BANNER_COUNTED_NIMPRESSION = "bnxBannerCountedNImpression";
    public const string EVENT_BANNOX_ON_FULLSCREEN_CLICK = "bnxFullScrClick";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_AD_SPACE = "bnxFullScrCountedAdSpace";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_IMPRESSION = "bnxFullScrCountedImpression";
    /// <summary>
    /// With 37 characters the longest name here. Firebase takes at most 40 for an event, which
    /// leaves little room for a longer prefix.
    /// </summary>
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_DIRECT_DEAL_IMPRESSION = "bnxFullScrCountedDirectDealImpression";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_REQUEST = "bnxFullScrCountedRequest";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_RESPONSE = "bnxFullScrCountedResponse";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_VIMPRESSION = "bnxFullScrCountedVImpression";
    /// <summary>
    /// This name and the next begin with bnxFullCounted, while the other fullscreen names begin
    /// with bnxFullScr. A filter on the longer beginning doesn't find these two.
    /// </summary>
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_MEDIATION_CYCLE = "bnxFullCountedMediation";
    public const string EVENT_BANNOX_ON_FULLSCREEN_COUNTED_NIMPRESSION = "bnxFullCountedNImpression";

    public const string EVENT_GAME_START = "gameStart";
    public const string EVENT_GAME_OVER = "gameOver";
    public const string EVENT_GAME_OVER_BEFORE_START = "gameOverBeforeStart";
    public const string EVENT_SINGLE_GAME_RESULT = "singleGameResult";
    public const string EVENT_ONLINE_GAME_RESULT = "onlineGameResult";
    public const string EVENT_GAME_START_SINGLE_REQUEST = "gameStartSingleRequest";
    public const string EVENT_GAME_START_LOCAL_REQUEST = "gameStartLocalRequest";
    public const string EVENT_GAME_START_MULTI_REQUEST = "gameStartMultiRequest";
    public const string EVENT_LOCAL_GAME_CREATE = "localGameCreate";
    /// <summary>
    /// This name and the two after it are also the Prefs keys that keep each event from being sent
    /// twice. Changing the text loses the stored flag, and players who already sent the event would
    /// send it again.
    /// </summary>
    public const string EVENT_FIRST_GAME_STARTED = "firstGameStarted";
    public const string EVENT_FIRST_GAME_FINISHED = "firstGameFinished";
    public const string EVENT_SECOND_GAME_STARTED = "secondGameStarted";
    public const string EVENT_DRAW_OFFER_REQUEST = "drawOfferRequest";
    public const string EVENT_DRAW_OFFER_REPLY = "drawOfferReply";

    /// <summary>
    /// Sent through Tell like the other events, with the new permission as its only parameter.
    /// </summary>
    public const string FIREBASE_EVENT_INTERNAL_PUSH_PERMISSION = "internalPushPermissionGiven_Firebase";
    public const string EVENT_CMP_USER_CALL = "CMPUserCall";

    /// <summary>
    /// Sent with the number of stars and whether they reach the accepted minimum.
    /// </summary>
    public const string EVENT_RTG_STARTS_RATE = "ratedWithRTGBox";
    public const string EVENT_RECOMMENDED_GAME_CLICK = "recommendedGameClick";

    /// <summary>
    /// On and off are separate events, for sound and for music, so the name already tells the state
    /// without looking at the parameters.
    /// </summary>
    public const string EVENT_SOUND_IS_ON_AT_GAME_START = "soundIsOnAtGameStart";
    public const string EVENT_SOUND_IS_OFF_AT_GAME_START = "soundIsOffAtGameStart";
    public const string EVENT_MUSIC_IS_ON_AT_GAME_START = "musicIsOnAtGameStart";
    public const string EVENT_MUSIC_IS_OFF_AT_GAME_START = "musicIsOffAtGameStart";
    public const string EVENT_ANIMATION_SPEED_MODE_AT_GAME_START = "animationSpeedModeAtGameStart";
    public const string EVENT_INTERNET_CONNECTION_AT_GAME_START = "internetConnectionAtGameStart";
    public const string EVENT_GAME_PREFS_AT_GAME_START = "gamePrefsAtGameStart";

    public const string EVENT_SOCIAL = "socialEvent";

    /// <summary>
    /// Holds all nineteen bnx names above. The array is built once and handed out itself, not as a
    /// copy, so a caller that changes an element changes it for everyone.
    /// </summary>
    public static string[] TabWithBNXCustomEventNames { get; } =
    [
        EVENT_BANNOX_ON_REPORT_SENT, EVENT_BANNOX_ON_BANNER_CLICK, EVENT_BANNOX_ON_BANNER_COUNTED_AD_SPACE,
        EVENT_BANNOX_ON_BANNER_COUNTED_IMPRESSION, EVENT_BANNOX_ON_BANNER_COUNTED_DIRECT_DEAL_IMPRESSION,
        EVENT_BANNOX_ON_BANNER_COUNTED_REQUEST, EVENT_BANNOX_ON_BANNER_COUNTED_RESPONSE, EVENT_BANNOX_ON_BANNER_COUNTED_VIMPRESSION,
        EVENT_BANNOX_ON_BANNER_COUNTED_MEDIATION_CYCLE, EVENT_BANNOX_ON_BANNER_COUNTED_NIMPRESSION, EVENT_BANNOX_ON_FULLSCREEN_CLICK,
        EVENT_BANNOX_ON_FULLSCREEN_COUNTED_AD_SPACE, EVENT_BANNOX_ON_FULLSCREEN_COUNTED_IMPRESSION,
        EVENT_BANNOX_ON_FULLSCREEN_COUNTED_DIRECT_DEAL_IMPRESSION, EVENT_BANNOX_ON_FULLSCREEN_COUNTED_REQUEST,
        EVENT_BANNOX_ON_FULLSCREEN_COUNTED_RESPONSE, EVENT_BANNOX_ON_FULLSCREEN_COUNTED_VIMPRESSION,
        EVENT_BANNOX_ON_FULLSCREEN_COUNTED_MEDIATION_CYCLE, EVENT_BANNOX_ON_FULLSCREEN_COUNTED_NIMPRESSION,
    ];

    /// <summary>
    /// Covers everything from gameStart to drawOfferReply, fourteen names, including the three that
    /// double as Prefs keys.
    /// </summary>
    public static string[] TabWithGameStateCustomEventNames { get; } =
    [
        EVENT_GAME_START, EVENT_GAME_OVER, EVENT_GAME_OVER_BEFORE_START, EVENT_SINGLE_GAME_RESULT, EVENT_ONLINE_GAME_RESULT,
        EVENT_GAME_START_SINGLE_REQUEST, EVENT_GAME_START_LOCAL_REQUEST, EVENT_GAME_START_MULTI_REQUEST, EVENT_LOCAL_GAME_CREATE,
        EVENT_FIRST_GAME_STARTED, EVENT_FIRST_GAME_FINISHED, EVENT_SECOND_GAME_STARTED, EVENT_DRAW_OFFER_REQUEST, EVENT_DRAW_OFFER_REPLY,
    ];

    public static string[] TabWithPermissionsCustomEventNames { get; } = [FIREBASE_EVENT_INTERNAL_PUSH_PERMISSION, EVENT_CMP_USER_CALL];

    /// <summary>
    /// The one name here belongs to FirebaseAnalyticsHelper. Real and test impressions are both
    /// sent under it.
    /// </summary>
    public static string[] TabWithRevenueEventNames { get; } = [FirebaseAnalyticsHelper.FIREBASE_EVENT_AD_IMPRESSION];

    public static string[] TabWithRTGCustomEventNames { get; } = [EVENT_RTG_STARTS_RATE, EVENT_RECOMMENDED_GAME_CLICK];

    /// <summary>
    /// All seven are sent as a game starts: four for sound and music, and one each for animation
    /// speed, connection and the whole set of preferences.
    /// </summary>
    public static string[] TabWithSettingsCustomEventNames { get; } =
    [
        EVENT_SOUND_IS_ON_AT_GAME_START, EVENT_SOUND_IS_OFF_AT_GAME_START, EVENT_MUSIC_IS_ON_AT_GAME_START, EVENT_MUSIC_IS_OFF_AT_GAME_START,
        EVENT_ANIMATION_SPEED_MODE_AT_GAME_START, EVENT_INTERNET_CONNECTION_AT_GAME_START, EVENT_GAME_PREFS_AT_GAME_START,
    ];

    public static string[] TabWithSocialsCustomEventNames { get; } = [EVENT_SOCIAL];

    /// <summary>
    /// Besides event names this table takes in constants named as keys, and they are held to the
    /// same rules for event names.
    /// </summary>
    public static string[] TabWithTimeCustomEventNames { get; } =
    [
        TOTAL_PLAYTIME_FOR_ONE_HOUR_EVENT, TOTAL_PLAYTIME_FOR_FIVE_MINUTES_EVENT, NR_OF_SESSIONS_ON_DAY_KEY, LAST_RECORDED_DAY_KEY,
        FIRST_LOGIN_DATE_KEY, FIRST_SESSION,
    ];

    // Each writes to the log which names of a table a service would refuse.
    public static void TestFirebaseBNXEventsName() => Check(TabWithBNXCustomEventNames);

    public static void TestFirebaseGameStateEventsName() => Check(TabWithGameStateCustomEventNames);

    public static void TestFirebasePermissionsEventsName() => Check(TabWithPermissionsCustomEventNames);

    public static void TestFirebaseRevenueEventsName() => Check(TabWithRevenueEventNames);

    public static void TestFirebaseRTGEventsName() => Check(TabWithRTGCustomEventNames);

    public static void TestFirebaseSettingsEventsName() => Check(TabWithSettingsCustomEventNames);

    public static void TestFirebaseSocialsEventsName() => Check(TabWithSocialsCustomEventNames);

    public static void TestFirebaseTimeEventsName() => Check(TabWithTimeCustomEventNames);

    /// <summary>
    /// Gives nothing back, so a caller can't branch on the outcome and has to read the log. Both
    /// services' rules apply to each table, even to events that are sent without asking for the
    /// attribution service, such as drawOfferReply. A name that passes both can later be sent to
    /// either.
    /// </summary>
    private static void Check(string[] names)
    {
        AnalyticsValidator.ValidateFirebaseCustomEventsNames(names);
        AnalyticsValidator.ValidateAppsflyerCustomEventsNames(names);
    }
}
