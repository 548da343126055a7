namespace Duvanto.Tests.Social;

public sealed class SharingTests : WorldTest
{
    private readonly List<string> opened = [];

    public SharingTests()
    {
        World.Links.Answerer = address =>
        {
            opened.Add(address);
            return true;
        };
        World.Device.Language = SystemLanguage.German;
        Test.Load(_ => SocialServices.Build());
        Test.Step(2);
    }

    [Theory]
    [InlineData("a+b & c? #1/~(x)*!ü", "a%2bb+%26+c%3f+%231%2f~(x)*%21%c3%bc", "a%2bb%20%26%20c%3f%20%231%2f~(x)*%21%c3%bc", "a+b%20%26%20c%3F%20%231/~(x)*!%C3%BC")]
    [InlineData("50% `\"'\\\n", "50%25+%60%22%27%5c%0a", "50%25%20%60%22%27%5c%0a", "50%25%20%60%22'%5C%0A")]
    public void Each_kind_of_address_has_its_own_escapes(string text, string form, string mail, string uri) =>
        Assert.Equal((form, mail, uri), (ShareAddress.Form(text), ShareAddress.Mail(text), ShareAddress.Uri(text)));

    [Fact]
    public void A_message_names_the_players_and_goes_to_its_app()
    {
        var it = SocialScript.Instance;
        (it.playerName, it.opponentName, it.gameSite) = ("Ada & Co", "", "https://duvanto.example/");
        it.FBSendShareMessagePreFilled(SocialScript.ShareMethod.NORMAL);
        it.SendInviteMailPreFilled((SocialScript.ShareMethod)(-1));
        it.SendTwitterMessagePreFilled(SocialScript.ShareMethod.STATISTICS, null, null);
        it.SendKakaoPreFilled(SocialScript.ShareMethod.STATISTICS, null);
        it.SendLinePreFilled(SocialScript.ShareMethod.SUMMUP_ONLINE, null);
        Assert.StartsWith("mailto:?subject=Spiel%20DUVANTO%20mit%20mir%21&body=Hallo%21%0a%0a", opened[0]);
        Assert.Contains("Im%20Spiel%20hei%c3%9fe%20ich%20Ada%20%26%20Co.", opened[0]);
        const string link = "https://duvanto.example/";
        Assert.Equal(
        [
            "https://twitter.com/intent/tweet?text=Das+sind+meine+Ergebnisse+in+DUVANTO.+Kannst+du+es+besser%3f+https%3a%2f%2fduvanto.example%2f",
            $"https://story.kakao.com/share?text=Das%20sind%20meine%20Ergebnisse%20in%20DUVANTO.%20Kannst%20du%20es%20besser%3F%20{link}",
            $"line://msg/text/Ich%20habe%20gerade%20DUVANTO%20gegen%20Opponent%20gespielt.%20Wer%20ist%20als%20N%C3%A4chstes%20dran%3F%20{link}",
        ], opened.Skip(1));
    }

    [Fact]
    public void An_app_that_does_not_come_in_front_is_missing()
    {
        var missing = new List<string>();
        SocialScript.Instance.SendTelegram("Hi", () => missing.Add("telegram"));
        Test.Step(40);
        SocialScript.Instance.SendWhatsAppMessage("Hi", () => missing.Add("whatsapp"));
        World.SetFocus(false);
        World.SetFocus(true);
        Test.Step(40);
        SocialScript.Instance.SendIMessage("Hi", () => missing.Add("imessage"));
        Assert.Equal(["telegram", "imessage"], missing);
    }

    [Fact]
    public void Placeholders_count_in_three_spellings_and_empty_names_are_filled()
    {
        var it = SocialScript.Instance;
        World.Device.Name = "Tablet";
        Assert.Equal(
            "DUVANTO DUVANTO DUVANTO @GameTitle Tablet Opponent 15",
            it.ApplyAllRegex("@Gametitle @GAMETITLE @gametitle @GameTitle @PlayerName @OpponentName @NrOfLanguages"));
        World.Device.Name = "Phone";
        Assert.Equal("Tablet", it.ApplyAllRegex("@PlayerName"));
        Assert.Equal("a<br>b<br>c\\", it.TurnSlashToBr("a\\nb\\rc\\"));
    }

    [Fact]
    public void Texts_of_the_social_network_are_taken_as_they_are_written()
    {
        var it = ShareLanguageManager.Instance!;
        Assert.Equal("de", it.GetLangString("fb_abbr"));
        it.dictionary.Clear();
        it.InitWithNanoXML(XmlText.Parse("""<r><string name="a">\"1 &amp;amp; 2\"</string></r>"""));
        Assert.Equal("\"1 &amp; 2\"", it.GetLangString("a"));
        it.gameLanguage = ShareLanguageManager.ShareGameLanguages.KOREAN;
        Assert.Equal(("ko_fb_share", "ShareMailTranslations/ko_strings_share_mail.xml"), (it.GetFBShareFileName(), ShareManager.Instance!.GetShareMailFileName()));
        ShareManager.Instance.OpenMailbox("Ada", "DUVANTO");
        Assert.StartsWith("mailto:?subject=DUVANTO", opened[0]);
        Assert.Contains("Ada", opened[0]);
    }
}
