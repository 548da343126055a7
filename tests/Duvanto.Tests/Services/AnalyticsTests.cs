namespace Duvanto.Tests.Services;

public sealed class AnalyticsTests : PhoneTest
{
    private const string Rules = "gameMode=HOT_SEAT showMoves=POSSIBLE_MOVES_OFF startPos=STRAIGHT timer=TIMER_OFF diff=DIFF_HARD firstMove=PLAYER";

    private static readonly ZelGameState match = new([0, 1])
    {
        rulesSet =
        {
            gameMode = GameMode.HOT_SEAT, startPos = ZelRulesSet.StartPos.STRAIGHT, difficultyMode = ZelRulesSet.DifficultyMode.DIFF_HARD,
            firstMoveMode = ZelRulesSet.FirstMoveMode.PLAYER, possibleMovesMode = ZelRulesSet.PossibleMovesMode.POSSIBLE_MOVES_OFF,
        },
    };

    private static AnalyticsHelper Analytics => AnalyticsHelper.Instance;

    /// <summary>What is told, and whether the attribution service hears of it too.</summary>
    public static TheoryData<Action, string, bool> Reports => new()
    {
        { () => Analytics.LogGameStarted([], match), $"gameStart {Rules}", false },
        { () => Analytics.LogGameFinished([], match), $"gameOver {Rules}", false },
        { () => Analytics.LogGameOverBeforeStart(match), "gameOverBeforeStart gameMode=HOT_SEAT", false },
        { () => Analytics.LogSingleGameEnd(true, "DIFF_EASY"), "singleGameResult playerWon=Yes cpuDifficulty=DIFF_EASY", false },
        { () => Analytics.LogLocalGameCreate(false), "localGameCreate gameIsLoaded=False", true },
        {
            () => Analytics.LogNewGameRequest(GameMode.HOT_SEAT, AnalyticsHelper.GameStartRequest.BUTTON_SUMMARY),
            "gameStartLocalRequest newGameRequest=BUTTON_SUMMARY", false
        },
        { () => Analytics.LogDrawOfferRequest(2), "drawOfferRequest howManyTimes=2", false },
        { () => Analytics.LogDrawOfferReply(true), "drawOfferReply isAccepted=True", false },
        { () => Analytics.LogAnimationSpeedModeAtGameStart((PrefsValues.Animation)9), "animationSpeedModeAtGameStart speed_mode=unknown", false },
        { () => Analytics.LogInternetConnectionAtGameStart(false), "internetConnectionAtGameStart internetConnnection=False", false },
        { () => Analytics.LogSoundIsOnAtGameStarted(false), "soundIsOnAtGameStart phoneValue=False sfx=True", false },
        {
            () => Analytics.LogGamePrefsAtGameStarted(),
            "gamePrefsAtGameStart stoneSet=PEBBLE liveScore=YES noMovesWarning=YES animationSpeed=NORMAL_MODE showMovesPref=YES sfx=YES "
                + "boardSkin=GREEN pawnSkin=PEBBLE opponentName=Player 02",
            false
        },
        { () => Analytics.LogRTGStarsRate(2, 3), "ratedWithRTGBox rateStars=2 positiveRate=False", false },
        { () => Analytics.LogSocialActivity(AnalyticsHelper.SocialType.WHATSAPP), "socialEvent socialType=whatsApp", true },
        { () => Analytics.LogSocialActivity(AnalyticsHelper.SocialType.TELEGRAM), "socialEvent socialType=TELEGRAM", true },
        { () => Analytics.LogCMPUserCall(), "CMPUserCall", true },
        { () => Analytics.LogInternalPushPermissionGivenImpl(false), "internalPushPermissionGiven_Firebase NewPermissionValue=No", false },
        {
            () => Analytics.LogBannoxOnReportsSent(new string('a', 100) + "b"),
            $"bnxOnReportSent OnReportsSentKey_0={new string('a', 100)} OnReportsSentKey_1=b", true
        },
        { () => Analytics.LogFirebaseNewUser(), "newUser_Firebase new user open the game=new user open the game", false },
    };

    [Theory]
    [MemberData(nameof(Reports), DisableDiscoveryEnumeration = true)]
    public void What_players_do_is_told_in_these_words(Action report, string told, bool alsoToAttribution)
    {
        PrefsManager.Instance.StoneSet = PrefsValues.StoneSet.PEBBLE;
        StartServices();
        if (told.StartsWith("bnxOnReportSent", StringComparison.Ordinal))
            Test.Expect("has non-valid 101 chars number length");
        report();
        Assert.Equal(alsoToAttribution ? [$"platform {told}", $"attribution {told}"] : [$"platform {told}"], Phone.Take());
    }

    [Fact]
    public void The_first_matches_are_told_once_and_in_order()
    {
        StartServices();
        Assert.False(Analytics.LogFirstGameActuallyPlayedAndFinished());
        Assert.True(Analytics.LogFirstGameStarted());
        Assert.False(Analytics.LogFirstGameStarted());
        Assert.False(Analytics.LogSecondGameStarted());
        Assert.True(Analytics.LogFirstGameActuallyPlayedAndFinished());
        Assert.False(Analytics.LogFirstGameFinished());
        Assert.True(Analytics.LogSecondGameStarted());
        Assert.False(Analytics.LogSecondGameStarted());
        Assert.Equal(
        [
            "platform firstGameStarted firstGameStarted=True", "platform firstGameFinished firstGameFinished=True",
            "platform secondGameStarted secondGameStarted=True", "attribution secondGameStarted secondGameStarted=True",
        ], Phone.Take());
    }

    [Fact]
    public void A_platform_that_is_not_ready_gets_nothing_and_the_others_do()
    {
        Phone.Status = DependencyStatus.Unavailable;
        Test.Expect("CrashlyticsInit: Could not resolve all Firebase dependencies: Unavailable");
        StartServices();
        Analytics.sendLogsToVelmarAnalytics = true;
        Analytics.LogCMPUserCall();
        Assert.Equal(["engine CMPUserCall", "attribution CMPUserCall"], Phone.Take());
        Analytics.LogRollingRetention();
        Analytics.LogRollingRetention();
        Assert.Equal(["attribution rollingRetention_AF Description=user opened app at least 4 days after first launch"], Phone.Take());
        // It stays due for the platform.
        Assert.False(Analytics.WasRollingRetentionSent());
    }

    [Fact]
    public void Long_play_is_told_once_a_run_and_nothing_usual_of_the_first_session()
    {
        StartServices();
        Analytics.LogMinutesPlayedOncePerSessionIfPossible(720);
        Assert.Equal(
        [
            "attribution overTenMinutesPlay_AF_RichEvent time=user spent over 10 minutes during game session",
            "platform overTenMinutesPlay_Firebase user spent over 10 minutes during game session=user spent over 10 minutes during game session",
        ], Phone.Take());
        World.SetFocus(false);
        Phone.Take();
        Analytics.LogMinutesPlayedOncePerSessionIfPossible(1800);
        Analytics.LogMinutesPlayedOncePerSessionIfPossible(1801);
        Assert.Equal(
            ["attribution aboveMedianLengthSession_AF_RichEvent", "attribution overThirtyMinutesPlay_AF_RichEvent"],
            Phone.Take("attribution").Select(line => line[..line.IndexOf(" time", StringComparison.Ordinal)]));
        Analytics.LogMinutesPlayedOncePerGameIfPossible(1800);
        Analytics.LogMinutesPlayedOncePerGameIfPossible(1800);
        Assert.Equal(
        [
            "attribution overThirtyMinutesPlay_AF_RichEvent time=user spent over 30 minutes in the game",
            "attribution overTenMinutesPlay_AF_RichEvent time=user spent over 10 minutes in the game",
        ], Phone.Take("attribution"));
    }

    [Theory]
    [InlineData("3E-05", "0.000030")]
    [InlineData("0.0000015", "0.000001500")]
    [InlineData("-0.00003", "-0.0000300")]
    [InlineData("0,25", "0.25")]
    [InlineData("0.0002", "0.0002")]
    [InlineData("free, really", "free. really")]
    public void Revenues_are_written_without_an_exponent(string revenue, string text) => Assert.Equal(text, PriceConverter.Convert(revenue));

    [Theory]
    [InlineData("bnxBannerClick", "", "")]
    [InlineData("", "starts with Non-valid String", "starts with Non-valid String")]
    [InlineData("ga_click", "has a Non-Valid prefix String", "")]
    [InlineData("af_click", "", "has a Non-Valid prefix String")]
    [InlineData("click-1", "is Non-AlphanumericWithSpecialChars String", "is Non-AlphanumericWithSpecialChars String")]
    [InlineData("bannoxOnFullscreenCountedDirectDealImpression", "has non-valid 45 chars number length", "")]
    public void Names_that_a_service_would_refuse(string name, string platform, string attribution)
    {
        foreach (var fault in (string[])[platform, attribution])
        {
            if (fault.Length > 0)
                Test.Expect($"AnalyticsValidator: {name} {fault}");
        }
        Assert.Equal(
            (platform.Length == 0, attribution.Length == 0),
            (AnalyticsValidator.ValidateFirebaseCustomEventName(name), AnalyticsValidator.ValidateAppsflyerCustomEventName(name)));
    }

    private void StartServices()
    {
        _ = CrashlyticsInit.Instance;
        _ = AppsFlyerManager.Instance;
        Test.Step();
        _ = Analytics;
        Phone.Take();
    }
}
