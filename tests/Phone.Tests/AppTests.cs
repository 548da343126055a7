namespace Phone.Tests;

/// <summary>On a desktop without any program that takes an address.</summary>
public class AppTests : PhoneTest
{
    private readonly List<string> opened = [];

    public AppTests() => World.Links.Opener = address =>
    {
        opened.Add(address);
        return DesktopPhone.Current.Programs.Take(new Uri(address).Scheme);
    };

    [Fact]
    public void A_letter_that_no_program_takes_can_be_copied()
    {
        DesktopPhone.Current.Programs.Known["mailto"] = false;
        Assert.True(Links.Open("mailto:?subject=Play%20%2b&body=Hi%0d%0aYou%20%26%20me"));
        Press("Letter", "Copy", isLast: false);
        Assert.Equal("Hi\nYou & me", Clipboard.Text);
        Assert.Equal(["Play +"], Sheet("Letter")!.Tree().Where(it => it.Name == "Text" && it.Parent!.Name == "Surface").Select(it => it.Get<Label>()!.Text));
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Assert.Null(Sheet("Letter"));
    }

    [Theory]
    [InlineData("whatsapp://send?text=1%2b1+is+2%3f+https%3a%2f%2fa.example%2fb")]
    [InlineData("line://msg/text/1+1%20is%202%3F%20https://a.example/b")]
    public void A_message_to_an_app_of_this_phone_is_shown_whole(string address)
    {
        PhoneSettings.Current.installedApps = ["whatsapp", "line"];
        DesktopPhone.Current.Programs.Known["whatsapp"] = DesktopPhone.Current.Programs.Known["line"] = false;
        Assert.True(Links.Open(address));
        Press("Letter", "Copy", isLast: false);
        Assert.Equal("1+1 is 2? https://a.example/b", Clipboard.Text);
    }

    [Fact]
    public void A_missing_messenger_is_missed_and_a_program_that_comes_in_front_takes_the_focus_for_a_second()
    {
        DesktopPhone.Current.Programs.Known["tg"] = false;
        Assert.False(Links.Open("tg://msg?text=hi"));
        Test.Step(60);
        Assert.Equal("", Game.Take());
        DesktopPhone.Current.Programs.Known["tg"] = true;
        Assert.True(Links.Open("tg://msg?text=hi"));
        Test.Step();
        Assert.Equal("blur", Game.Take());
        Test.Step(70);
        Assert.Equal(("focus", "tg://msg?text=hi"), (Game.Take(), Assert.Single(opened)));
    }

    [Theory]
    [InlineData("https://play.corvane.example/tic-tac-toe", true)]
    [InlineData("market://details?id=first-to-ten", true)]
    [InlineData("https://play.corvane.example/tic-tac-toe/../../etc", false)]
    [InlineData("https://elsewhere.example/tic-tac-toe", false)]
    public void The_store_knows_only_the_games_that_came_along(string address, bool isKnown)
    {
        DesktopPhone.Current.Programs.Known["https"] = true;
        Links.Open(address);
        Test.Step(90);
        Assert.Equal((isKnown, isKnown ? 0 : 1), (Sheet("Store") is not null, opened.Count));
    }

    [Theory]
    [InlineData("feed://server/Duvanto/appsInfoConfig.json?time=1", WebResult.Success)]
    [InlineData("feed://server/Duvanto/tic-tac-toe.png", WebResult.Success)]
    [InlineData("feed://people/1002/picture", WebResult.Success)]
    [InlineData("feed://server/Duvanto/tic-tac-toe.json", WebResult.HttpError)]
    [InlineData("feed://server/../../Settings/Phone.json", WebResult.HttpError)]
    [InlineData("feed://server/%2e%2e/%2e%2e/Settings/Phone.json", WebResult.HttpError)]
    public void Feeds_are_answered_from_their_folder_only(string address, WebResult result)
    {
        using var request = Web.Get(address);
        Assert.True(SpinWait.SpinUntil(() => request.IsDone, 10_000));
        Assert.Equal(result, request.Result);
        if (!address.Contains(".json"))
            Assert.True(request.Picture is { Width: >= 192 });
    }

    [Fact]
    public void The_social_network_knows_who_is_logged_in_and_shows_the_friends()
    {
        var network = Platform.SocialNetwork!;
        var answers = new List<IResult>();
        network.Get("/me", answers.Add);
        network.LogIn(["name"], answers.Add);
        network.LogIn(["name"], answers.Add);
        Press("LogIn", "Log in");
        network.Get("/me/friends", answers.Add);
        network.Get("/1003/picture?type=normal&width=50&height=40&redirect=True", answers.Add);
        Test.Step();
        Assert.Equal([true, false, false, false, false], answers.Select(it => it.Error != ""));
        Assert.Equal([false, true, false, false, false], answers.Select(it => it.Cancelled));
        Assert.Equal(4, answers[3].ResultDictionary!["data"].Count);
        Assert.Equal((50, 40), (((IGraphResult)answers[4]).Texture!.Width, ((IGraphResult)answers[4]).Texture!.Height));
        Assert.Equal(network.CurrentProfile!.UserID, network.Token!.UserId);
        Assert.DoesNotContain(Test.Entries, entry => entry.Text.Contains(network.Token.TokenString));
    }
}
