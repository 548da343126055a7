namespace Duvanto.Tests.App;

public sealed class PlatformHelperTests : WorldTest
{
    private readonly List<string> opened = [];
    private readonly PlatformHelper helper;

    public PlatformHelperTests()
    {
        World.Links.Answerer = address =>
        {
            opened.Add(address);
            return true;
        };
        var templates = new SceneObject("Templates", active: false);
        helper = new SceneObject("Platform").Add<PlatformHelper>(
            it => it.AndroidPlatformHelper = new SceneObject("Android", templates).Add<AndroidPlatformHelper>());
        Test.Step();
    }

    [Theory]
    [InlineData("example.duvanto", "Play Store", "https://play.corvane.example/duvanto")]
    [InlineData("example.duvanto.Amazon", "Amazon Store", "https://appstore.corvane.example/developer")]
    public void The_build_knows_its_store(string identifier, string store, string page)
    {
        World.Device.Identifier = identifier;
        Assert.Equal(store, helper.GetStoreName());
        helper.LoadRateThisGameSite();
        Assert.Equal([page], opened);
    }

    [Fact]
    public void The_support_mail_says_what_the_player_uses_in_the_players_language()
    {
        World.Device.Language = SystemLanguage.German;
        World.Device.Name = "A&B?=ü";
        new SceneObject("Languages").Add<LanguageManager>();
        helper.OpenMailbox();
        var mail = new Uri(Assert.Single(opened));
        Assert.Equal("support@corvane.example", $"{mail.UserInfo}@{mail.Host}");
        var fields = mail.Query.TrimStart('?').Split('&').Select(field => field.Split('='))
            .ToDictionary(field => field[0], field => Uri.UnescapeDataString(field[1]));
        Assert.Contains("Duvanto", fields["subject"]);
        Assert.Contains("Duvanto 1.0\r\n", fields["body"]);
        Assert.Contains("A&B?=ü\r\n", fields["body"]);
        Assert.Contains("unknown", fields["body"]);
        Assert.DoesNotContain("@", fields["body"]);
    }

    [Fact]
    public void Elsewhere_nothing_is_opened_and_no_volume_known()
    {
        Assert.False(helper.PhoneVolumeIsEnabled());
        World.Audio.Mix(new float[2]);
        Assert.True(helper.PhoneVolumeIsEnabled());

        World.Device.Platform = DevicePlatform.Other;
        helper.LoadCorvaneSite();
        helper.OpenMailbox();
        Assert.Empty(opened);
        Assert.Equal((-1, "Store"), (helper.GetPhoneVolume(), helper.GetStoreName()));
    }
}
