using System.Globalization;

namespace Duvanto.Tests.Services;

public sealed class SessionTests : PhoneTest
{
    private readonly Calendar calendar;

    public SessionTests() : this(new Calendar())
    {
    }

    private SessionTests(Calendar calendar) : base(new WorldOptions { Clock = calendar })
    {
        this.calendar = calendar;
        _ = CrashlyticsInit.Instance;
        _ = AppsFlyerManager.Instance;
        Test.Step();
    }

    private static AnalyticsHelper Analytics => AnalyticsHelper.Instance;

    /// <summary>Days between two starts, what is counted for each of the last days, and what is told.</summary>
    [Theory]
    [InlineData("0 0", "3", "")]
    [InlineData("2", "1 0 1", "")]
    [InlineData("2 4 1", "1 1 0 0 0 1 0", "rollingRetention_AF")]
    [InlineData("3", "1 0 0 1", "")]
    [InlineData("8", "1", "rollingRetention_AF")]
    [InlineData("1 1 1", "1 1 1 1", "playedOnDays_AF")]
    [InlineData("0 0 0 0 1 0 0 1 0", "2 3 5", "sessionsWithinDays_AF")]
    [InlineData("0 0 0 0 1 1 1 0", "2 1 1 5", "playedOnDays_AF")]
    public void Who_comes_back_is_noticed(string gaps, string sessions, string told)
    {
        StartSession(0);
        foreach (var days in gaps.Split(' '))
            StartSession(int.Parse(days, CultureInfo.InvariantCulture));
        Assert.Equal(sessions, string.Join(' ', Analytics.playCalendar));
        Assert.Equal(told, string.Join(' ', Phone.Take("attribution").Select(line => line.Split(' ')[1])));
    }

    [Fact]
    public void The_end_of_a_leap_year_is_a_day_like_others()
    {
        calendar.Day = new DateTime(2028, 12, 31, 23, 59, 0);
        StartSession(0);
        StartSession(1);
        Assert.Equal([1, 1], Analytics.playCalendar);
    }

    [Fact]
    public void A_date_that_nobody_can_read_counts_as_absent()
    {
        Prefs.SetText(AnalyticsHelper.LAST_RECORDED_DAY_KEY, "31.12.2025 10:00:00");
        Prefs.SetText(AnalyticsHelper.FIRST_LOGIN_DATE_KEY, "2568年12月");
        StartSession(0);
        Assert.Equal([1], Analytics.playCalendar);
        Assert.Equal(calendar.Day, Analytics.firstLoginDate);
    }

    [Fact]
    public void Play_time_adds_up_across_sessions()
    {
        Prefs.SetFloat("totalPlaytime", 3500);
        Prefs.SetFloat("totalPlaytimeForFiveMinutes", 3500);
        _ = Analytics;
        Phone.Take();
        Test.Step(600, 1 / 3f);
        World.SetFocus(false);
        Assert.Equal((100f, 100f), (MathF.Round(Prefs.GetFloat("totalPlaytime")), MathF.Round(Prefs.GetFloat("totalPlaytimeForFiveMinutes"))));
        var told = Phone.Take("attribution").CountBy(line => line).ToDictionary();
        Assert.Equal(1, told["attribution fullHourPlay_AF_RichEvent time=user spent another 60 minutes in the game"]);
        Assert.Equal(12, told["attribution fullFiveMinutesPlay_AF_RichEvent time=user spent another 5 minutes in the game"]);
        // What was counted is not counted again.
        World.SetFocus(true);
        World.SetFocus(false);
        Assert.Empty(Phone.Take());
    }

    /// <summary>The program ends and is started again so many days later.</summary>
    private void StartSession(int daysLater)
    {
        if (AnalyticsHelper.instance is null)
        {
            _ = Analytics;
            return;
        }
        Analytics.SaveSessionPrefsValues();
        calendar.Day = calendar.Day.AddDays(daysLater);
        Analytics.LoadSessionPrefsValues();
        Analytics.ApplySessionStart();
    }

    private sealed class Calendar : TimeProvider
    {
        public DateTime Day { get; set; } = new(2025, 12, 30, 12, 0, 0);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => new(Day, TimeSpan.Zero);
    }
}
