namespace Duvanto;

/// <summary>Told to the social network once, when the game has been played that long altogether.</summary>
/// <param name="fbEventName">Also the key under which it is remembered.</param>
/// <param name="fbGameTime">In seconds.</param>
public sealed class FacebookTimeEvent(string fbEventName, int fbGameTime)
{
    public const string fbEventOverThirtyMinutesPlayed = "fb_over_thirty_minutes_play";
    public const string fbEventOverOneHourPlayed = "fb_over_one_hour_play";
    public const string fbEventOverThreeHoursPlayed = "fb_over_three_hours_play";
    public const string fbEventOverFiveHoursPlayed = "fb_over_five_hours_play";
    public const string fbEventOverTenHoursPlayed = "fb_over_ten_hours_play";
    public const string fbEventOverFiftyHoursPlayed = "fb_over_fifty_hours_play";
    public const string fbEventOverOneHundredHoursPlayed = "fb_over_one_hundred_hours_play";

    public const int FB_TIME_THIRTY_MINUTES = 1800;
    public const int FB_TIME_ONE_HOUR = 3600;
    public const int FB_TIME_THREE_HOURS = 3 * FB_TIME_ONE_HOUR;
    public const int FB_TIME_FIVE_HOURS = 5 * FB_TIME_ONE_HOUR;
    public const int FB_TIME_TEN_HOURS = 10 * FB_TIME_ONE_HOUR;
    public const int FB_TIME_FIFTY_HOURS = 50 * FB_TIME_ONE_HOUR;
    public const int FB_TIME_ONE_HUNDRED_HOURS = 100 * FB_TIME_ONE_HOUR;

    public static readonly FacebookTimeEvent THIRTY_MINUTES_EVENT = new(fbEventOverThirtyMinutesPlayed, FB_TIME_THIRTY_MINUTES);
    public static readonly FacebookTimeEvent ONE_HOUR_EVENT = new(fbEventOverOneHourPlayed, FB_TIME_ONE_HOUR);
    public static readonly FacebookTimeEvent THREE_HOURS_EVENT = new(fbEventOverThreeHoursPlayed, FB_TIME_THREE_HOURS);
    public static readonly FacebookTimeEvent FIVE_HOURS_EVENT = new(fbEventOverFiveHoursPlayed, FB_TIME_FIVE_HOURS);
    public static readonly FacebookTimeEvent TEN_HOURS_EVENT = new(fbEventOverTenHoursPlayed, FB_TIME_TEN_HOURS);
    public static readonly FacebookTimeEvent FIFTY_HOURS_EVENT = new(fbEventOverFiftyHoursPlayed, FB_TIME_FIFTY_HOURS);
    public static readonly FacebookTimeEvent ONE_HUNDRED_HOURS_EVENT = new(fbEventOverOneHundredHoursPlayed, FB_TIME_ONE_HUNDRED_HOURS);

    public readonly string fbEventName = fbEventName;
    public readonly int fbGameTime = fbGameTime;
}
