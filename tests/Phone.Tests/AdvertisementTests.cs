using System.Numerics;

namespace Phone.Tests;

public class AdvertisementTests : PhoneTest
{
    private const int Banner = 10;
    private const int FullScreen = 3;
    private const int Rewarded = 7;

    private readonly JavaHandle ads;
    private readonly List<string> opened = [];

    public AdvertisementTests()
    {
        using var type = Java.Class("com.morrowell.pennock.BannoxActivity");
        ads = type.Call<JavaHandle>("instance");
        ads.Call("bannoxInit", "Game", """{"TestModeAccountId":74,"ConsentRequired":true,"Consent":{"Type":3}}""");
        World.Links.Answerer = address =>
        {
            opened.Add(address);
            return true;
        };
        Test.Step();
        Game.Take();
    }

    [Fact]
    public void A_banner_lies_where_it_is_put_and_takes_the_presses_there()
    {
        Assert.Equal("960x150", ads.Call<string>("bannoxCreatePlacement", "Foot", Banner));
        ads.Call("bannoxSetImpressionListener", "Foot");
        ads.Call("bannoxStartPlacementAutoReload", "Foot");
        Test.Step(40);
        Assert.Equal("have:Foot impression:Foot price:2.5", Game.Take());
        Test.Click(new Vector2(540, 1800));
        Assert.Empty(opened);
        ads.Call("bannoxSetPlacementAlignment", "Foot", 1);
        Test.Step();
        Test.Click(new Vector2(540, 1800));
        Test.Step();
        Assert.Equal(("click:Foot", 1), (Game.Take(), opened.Count));
        // A second press, while another program comes in front.
        DesktopPhone.Current.Sheets.LeaveGameFor(1);
        Test.Click(new Vector2(540, 1800));
        Test.Step(60);
        Assert.Equal(("blur focus", 1), (Game.Take(), opened.Count));

        Test.Step(33 * 60);
        Assert.Equal("have:Foot impression:Foot price:2.5", Game.Take());
        ads.Call("bannoxRemovePlacementFromView", "Foot");
        ads.Call("bannoxStopPlacementAutoReload", "Foot");
        Test.Step(60 * 60);
        Test.Click(new Vector2(540, 1800));
        Assert.Equal(("", 1), (Game.Take(), opened.Count));
    }

    [Fact]
    public void A_banner_counts_only_while_it_is_seen_and_then_stays_its_time()
    {
        ads.Call<string>("bannoxCreatePlacement", "Foot", Banner);
        // As the game does it: placed once, and shown when a screen wants it.
        ads.Call("bannoxStartPlacementAutoReload", "Foot");
        ads.Call("bannoxStopPlacementAutoReload", "Foot");
        ads.Call("bannoxRemovePlacementFromView", "Foot");
        Test.Step(60);
        ads.Call("bannoxEditConsentDialog");
        ads.Call("bannoxAddPlacementToView", "Foot");
        ads.Call("bannoxStartPlacementAutoReload", "Foot");
        Test.Step(60 * 60);
        Assert.Equal("have:Foot blur", Game.Take());
        Press("Consent", "Reject");
        Test.Step(25 * 60);
        Assert.Equal("focus impression:Foot consent:Withheld", Game.Take());
        Test.Step(10 * 60);
        Assert.Equal("have:Foot impression:Foot", Game.Take());
    }

    [Theory]
    [InlineData(FullScreen, 4, "")]
    [InlineData(Rewarded, 4, " reward")]
    [InlineData(Rewarded, 1, "")]
    public void A_full_screen_one_is_shown_once_it_is_there_and_the_next_one_after_a_rest(int size, int seconds, string reward)
    {
        ads.Call<string>("bannoxCreatePlacement", "Whole", size);
        Assert.False(ads.Call<bool>("bannoxShowPlacement", "Whole"));
        ads.Call("bannoxStartPlacementAutoReload", "Whole");
        // It waits as long as a match takes.
        Test.Step(150 * 60);
        Assert.True(ads.Call<bool>("bannoxShowPlacement", "Whole"));
        Assert.False(ads.Call<bool>("bannoxShowPlacement", "Whole"));
        Test.Step(seconds * 60);
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Assert.Equal($"have:Whole pause for:Whole blur pause resume focus impression:Whole resume after:Whole{reward}", Game.Take());
        Test.Step(60 * 60);
        Assert.False(ads.Call<bool>("bannoxHasAdForPlacement", "Whole"));
        Test.Step(62 * 60);
        Assert.True(ads.Call<bool>("bannoxHasAdForPlacement", "Whole"));
    }

    [Fact]
    public void Its_button_leads_to_the_game()
    {
        ads.Call<string>("bannoxCreatePlacement", "Whole", FullScreen);
        ads.Call<bool>("bannoxReloadPlacement", "Whole");
        Test.Step(3);
        ads.Call<bool>("bannoxShowPlacement", "Whole");
        Press("Advertisement", "Look");
        Assert.EndsWith("resume after:Whole click:Whole", Game.Take());
        Assert.StartsWith("https://play.corvane.example/", Assert.Single(opened));
    }

    [Fact]
    public void Settings_are_kept_and_without_its_network_there_is_no_advertisement()
    {
        ads.Call("bannoxSetNetworkEnabled", 24, false);
        using var keywords = Java.New("java.util.HashMap");
        using var values = Java.New("java.util.LinkedList");
        values.Call("add", "board");
        keywords.Call("put", "likes", values);
        ads.Call("bannoxSetTargetingInfo", keywords);
        ads.Call<string>("bannoxCreatePlacement", "Foot", Banner);
        Assert.True(ads.Call<bool>("bannoxReloadPlacement", "Foot"));
        Test.Step(3);
        Assert.Equal(("none:Foot", false), (Game.Take(), ads.Call<bool>("bannoxIsNetworkEnable", 24)));
        Assert.Contains("keywords: likes=board", ads.Call<string>("bannoxGetDebugInfo"));
    }
}
