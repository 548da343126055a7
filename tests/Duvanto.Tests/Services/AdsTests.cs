using System.Numerics;
using static Duvanto.BannoxBinding;
using Place = Duvanto.OrientationControllerScript.BannerPlacement;

namespace Duvanto.Tests.Services;

public sealed class AdsTests : PhoneTest
{
    private const string Banner = "Pellory_Banner";

    private static BannoxManager Ads => BannoxManager.Instance!;

    [Fact]
    public void The_ad_sdk_is_started_in_this_order_and_knows_whom_to_answer()
    {
        Start();
        const string consent = """
            {"Type":0,"NonIABConsent":1,"VendorConsentObtainedNetworks":[],"NoConsentNetworkStopSet":[],"ConsentForPennock":1,"AssetKeyCMPOgury":"","ShowIfNeededSetting":2,"SourcePointAccountId":-1,"SourcePointPropertyId":-1,"SourcePointPropertyName":"","SourcePointPMId":""}
            """;
        const string configuration = """
            {"AlternativeBundleId":"","ConsentRequired":true,"InitialRules":"","ShouldCacheRules":true,"ShouldSkipRules":false,"ShouldReportUsingAlternativeBundleId":true,"TestModeAccountId":0,"UseDebugShake":true,"UseGeoLocation":false,"Platform":0,"Consent":
            """;
        Assert.Equal(
        [
            $"ads Init BannoxBinding {configuration}{consent}}}",
            $"ads CreatePlacement {Banner} 10", "ads CreatePlacement Pellory_Fullscreen 3", "ads CreatePlacement Pellory_Fullscreen_Start 3",
            $"ads SetImpressionListener {Banner}", "ads SetImpressionListener Pellory_Fullscreen",
            "ads SetImpressionListener Pellory_Fullscreen_Start",
            $"ads AddPlacementToView {Banner}", $"ads StartPlacementAutoReload {Banner}", $"ads SetPlacementAlignment {Banner} 4",
            $"ads StopPlacementAutoReload {Banner}", $"ads RemovePlacementFromView {Banner}",
            "ads StartPlacementAutoReload Pellory_Fullscreen_Start", "ads StartPlacementAutoReload Pellory_Fullscreen",
        ], Phone.Take());
        Assert.Equal(("7.1 - R", new Vector2(960, 150)), (Ads.GetFullBannoxVersion(), PrefsManager.Instance.bannerPixelSize));

        // A second one in a later scene goes, and the SDK never hears of it.
        var second = new SceneObject("Second").Add<BannoxManager>();
        Test.Step(2);
        Assert.True(second.IsGone);
        Assert.Empty(Phone.Take());
    }

    [Fact]
    public void The_banner_makes_way_for_the_question_and_returns_with_the_answer()
    {
        Start();
        Phone.AsksForConsent = true;
        Ads.AddBannerPlacementToView();
        Phone.Take();
        Answer("OnManagedConsentNeedsUserInterface");
        Test.Step(110);
        Assert.Empty(Phone.Take());
        Test.Step(20);
        Assert.Equal(
            ["ads ShowConsentDialogIfNeeded", $"ads StopPlacementAutoReload {Banner}", $"ads RemovePlacementFromView {Banner}"], Phone.Take());
        Assert.Equal((true, false), (Ads.IsConsentDisplayed, BannoxManager.GetFirstConsentPopUpShown()));

        List<ManagedConsentState> heard = [];
        Ads.OnManagedConsentCMPFinishedEvent += heard.Add;
        Answer("OnManagedConsentCMPFinished", "Obtained");
        Assert.Equal([$"ads AddPlacementToView {Banner}", $"ads StartPlacementAutoReload {Banner}"], Phone.Take());
        Assert.Equal((false, true), (Ads.IsConsentDisplayed, BannoxManager.GetFirstConsentPopUpShown()));
        Answer("OnManagedConsentCMPFinished", "obtained");
        Assert.Equal([ManagedConsentState.Obtained, ManagedConsentState.Unknown], heard);
        Answer("OnManagedConsentCMPFailedToLoad", "offline");
        Assert.Equal(["ads ReloadConsent"], Phone.Take());
    }

    [Fact]
    public void Who_need_not_be_asked_counts_as_asked()
    {
        Start();
        Assert.False(Ads.ShowConsentDialogIfNeeded());
        Assert.True(BannoxManager.GetFirstConsentPopUpShown());
    }

    [Theory]
    [InlineData(1080, 1920, null, "SetPlacementAlignment", "4")]
    [InlineData(1080, 1920, Place.TOP_LEFT, "SetPlacementAlignment", "0")]
    [InlineData(1920, 1080, Place.BOT_RIGHT, "SetPlacementAlignment", "5")]
    // Tall screens hold it away from their rounded corners.
    [InlineData(1080, 2340, null, "SetPlacementPosition", "60 2090")]
    [InlineData(1080, 2340, Place.TOP_RIGHT, "SetPlacementPosition", "120 100")]
    [InlineData(2340, 1080, Place.BOT_LEFT, "SetPlacementPosition", "130 870")]
    [InlineData(2340, 1080, Place.BOT_RIGHT, "SetPlacementPosition", "1250 870")]
    [InlineData(1080, 2340, (Place)9, "SetPlacementPosition", "0 0")]
    public void The_banner_goes_where_the_layout_wants_it(int width, int height, Place? place, string call, string where)
    {
        World.Screen.Resize(width, height);
        Start();
        if (place is { } wanted)
        {
            var layout = new SceneObject("Layout").Add<DuvantoOrientationScript>();
            Test.Step();
            layout.settings.portraitOrientation.bannerPlace = layout.settings.landscapeOrientation.bannerPlace = wanted;
            layout.UpdateLayoutValues();
        }
        Phone.Take();
        Ads.OnOrientationChange();
        Test.Step(70);
        Assert.Equal(Enumerable.Repeat($"ads {call} {Banner} {where}", 2), Phone.Take());
        Assert.Equal((int)(place ?? 0), (int)BannerBorderScript.instance!.currBannerPlace);
    }

    [Fact]
    public void What_the_sdk_counts_reaches_the_analytics_in_the_form_of_its_placement()
    {
        Start();
        Phone.Take();
        Answer("countedAdSpace", Banner);
        Answer("countedClick", """{"PlacementName":"Pellory_Fullscreen","AdNetwork":24,"New":1}""");
        Answer("countedRequest", """{"PlacementName":"Nobodys","AdNetwork":24}""");
        Assert.Equal(
        [
            $"attribution bnxBannerCountedAdSpace placementNameKey={Banner} adNetworkKey=",
            "attribution bnxFullScrClick placementNameKey=Pellory_Fullscreen adNetworkKey=VELMAR",
        ], Phone.Take("attribution"));

        Test.Expect("didCountImpression");
        Answer("didCountImpression", "{");
        Answer("didCountImpression", """{"PlacementName":"Nobodys"}""");
        Assert.Empty(Phone.Take());
        Answer("didCountImpression", $$"""{"PlacementName":"{{Banner}}","AdNetwork":24,"Price":2.5,"CurrencyCode":"USD","NetworkKey":"k"}""");
        Assert.Equal(
        [
            $"platform ad_impression ad_platform=Pennock ad_source=VELMAR ad_unit_name={Banner} ad_format=banner currency=EUR value=0.0025",
            $"revenue VELMAR CustomMediation 0.0025 EUR ad_unit=k ad_type=banner placement={Banner} "
                + "mediation_type= mediation_type_name= monetization_network_name=",
        ], Phone.Take().Order());
    }

    [Fact]
    public void A_faulty_size_is_none_and_one_placement_has_one_listener()
    {
        Start();
        Test.Expect("CreatePlacement");
        Assert.Equal(Vector2.Zero, CreatePlacement("Odd", PlacementSize.BannerAuto));
        Assert.Throws<ArgumentException>(() => SetImpressionAction(Banner, _ => { }));
    }

    [Fact]
    public void Before_the_start_and_without_a_phone_nothing_is_shown()
    {
        Assert.Equal("unknown", GetVersion());
        var early = new SceneObject("Early", active: false).Add<BannoxManager>();
        Assert.Equal((false, " unknown - D"), (early.ShowMainInterstitial(), early.GetFullBannoxVersion()));
        Assert.Contains(Test.Entries, entry => entry == new LogEntry(
            LogLevel.Warning, "BannoxManager: ShowMainInterstitial. Bannox's not been initialized!"));

        World.Device.Platform = DevicePlatform.Other;
        Start();
        Assert.Equal((false, false, "unknown"), (Ads.ShowMainInterstitial(), Ads.ShowConsentDialogIfNeeded(), Ads.GetBannoxVersion()));
        Assert.Empty(Phone.Take());
    }

    private void Start()
    {
        MakerServices.BuildAds();
        _ = CrashlyticsInit.Instance;
        _ = AppsFlyerManager.Instance;
        _ = AnalyticsHelper.Instance;
        Test.Step();
        Phone.Told.RemoveAll(line => line.StartsWith("init", StringComparison.Ordinal));
    }

    /// <summary>As the SDK does it: by name, to the object that it was given.</summary>
    private void Answer(string operation, string text = "")
    {
        World.MainThread.Post(nameof(BannoxBinding), operation, text);
        Test.Step();
    }
}
