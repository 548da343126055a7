namespace Duvanto.Tests.Social;

public sealed class RecommendedGamesTests : FeedTest
{
    private const string Config = "Duvanto/project.json";

    private static readonly byte[] icon = new Picture(16, 16).ToPng();

    private int screens;

    public RecommendedGamesTests()
    {
        Scenes.Define(GameScenes.Services, _ => AppServices.Build());
        Scenes.LoadBeside(GameScenes.Services);
        Test.Step(2);
    }

    [Fact]
    public void A_list_is_fetched_once_a_run_and_only_when_it_is_new_and_survives_a_server_that_fails()
    {
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "b.png");
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        Assert.Equal(4, Server.Take().Length);
        Assert.Equal(["Alpha"], ShownIn(newRun: false));
        Assert.Empty(Server.Take());
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        Assert.Equal([Config], Server.Take());

        foreach (var answer in (string[])["<html>Please log in to this network.</html>", "[]", "", "{\"version\":\"2\"", "{\"version\":\"\\ud800\"}"])
        {
            Server.OnlyPage = answer;
            Assert.Equal(["Alpha"], ShownIn(newRun: true));
        }
        Server.OnlyPage = null;
        Offer("0.9", "Beta", "appsInfoConfig.json", "a.png", "b.png");
        Assert.Equal(["Beta"], ShownIn(newRun: true));
        Assert.Equal(("0.9", 8), (RGMVersion.LocalRecGamesVersion, RecInfoHolderScript.Instance.launchNr));
    }

    [Theory]
    [InlineData("missing.png")]
    [InlineData("tiny.png")]
    [InlineData("text.png")]
    [InlineData("..")]
    [InlineData("elsewhere\\\\b.png")]
    public void An_incomplete_list_is_fetched_again_next_time(string asset)
    {
        Server.Pages["Duvanto/tiny.png"] = new Picture(8, 8).ToPng();
        Server["Duvanto/text.png"] = "no picture";
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "b.png", asset);
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        Assert.Equal("1-dirty", RGMVersion.LocalRecGamesVersion);
        Assert.Equal(3, Directory.GetFiles(RecGamesDownloader.REC_GAMES_ASSETS_PATH).Length);
    }

    [Fact]
    public void An_update_that_breaks_off_leaves_the_games_of_before()
    {
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "b.png");
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        Offer("2", "Beta", "appsInfoConfig.json", "a.png", "b.png");
        Server.Pages.Remove("Duvanto/b.png");
        Assert.Equal(["Alpha"], ShownIn(newRun: true));

        // Here the player has gone on to a match before all has come.
        RecGamesPanel.firstSessionLaunch = true;
        var panel = Build();
        Wait(() => Directory.GetFiles(RecGamesDownloader.REC_GAMES_FOLDER_PATH, "a.png", SearchOption.AllDirectories).Length == 2);
        panel.Object.Destroy();
        Assert.Equal(["Alpha"], ShownIn(newRun: false));

        // And here the program was killed while it exchanged them.
        Directory.CreateDirectory(RecGamesDownloader.REC_GAMES_FOLDER_PATH + "Between/Assets");
        Offer("2", "Beta", "appsInfoConfig.json", "a.png", "b.png");
        Assert.Equal(["Beta"], ShownIn(newRun: true));
        Assert.Equal([RecGamesDownloader.REC_GAMES_ASSETS_PATH.TrimEnd('/')], Directory.GetDirectories(RecGamesDownloader.REC_GAMES_FOLDER_PATH));
    }

    [Fact]
    public void What_could_not_be_exchanged_or_has_got_lost_is_fetched_again_next_time()
    {
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "b.png");
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        Offer("2", "Beta", "appsInfoConfig.json", "a.png", "b.png");
        var inTheWay = RecGamesDownloader.REC_GAMES_FOLDER_PATH + "Between";
        File.WriteAllText(inTheWay, "");
        Test.Expect("Exchanging the lists of games");
        Assert.Equal(["Alpha"], ShownIn(newRun: true));
        File.Delete(inTheWay);
        Assert.Equal(["Beta"], ShownIn(newRun: true));

        Directory.Delete(RecGamesDownloader.REC_GAMES_ASSETS_PATH, recursive: true);
        Assert.Equal(["Beta"], ShownIn(newRun: true));
    }

    [Fact]
    public void Pictures_outside_the_feeds_own_folder_are_not_shown()
    {
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "../../../b.png");
        Server["Duvanto/appsInfoConfig.json"] = Info("Alpha").Replace("b.png", "../../secret.png");
        File.WriteAllBytes(Path.Combine(Device.DataFolder, "secret.png"), icon);
        // Nothing is left of it but the games that came along.
        Assert.Equal(["Nine of Hearts", "Tic-tac-toe", "First to Ten"], ShownIn(newRun: true));
        Assert.Equal(["a.png", "appsInfoConfig.json", "b.png"], Directory.GetFiles(RecGamesDownloader.REC_GAMES_ASSETS_PATH).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void Stars_whose_pictures_have_got_lost_are_seen_all_the_same()
    {
        var panel = Build(offersStars: true);
        panel.OnLoaded(new RecommendedGames("", RecommendedGames.versionTypeRecGames.REMOTE_REC_GAMES));
        Assert.All(panel.rateButtons, star => Assert.True(star.Get<RawImage>()!.Picture is not null && star.Object.Children[0].Get<RawImage>()!.Picture is not null));
    }

    [Fact]
    public void A_screen_that_is_left_during_the_download_shows_what_there_is_when_it_comes_back()
    {
        Offer("1", "Alpha", "appsInfoConfig.json", "a.png", "b.png");
        RecGamesPanel.firstSessionLaunch = true;
        var panel = Build();
        Test.Step();
        panel.Object.SetActive(false);
        Test.Step();
        panel.Object.SetActive(true);
        Assert.Equal(("More games", "Nine of Hearts"), (panel.titleText!.Text, panel.appPanel1!.appNameLabel!.Text));
    }

    [Fact]
    public void A_list_is_read_in_the_devices_language_and_what_it_lacks_counts_as_nothing()
    {
        Device.Language = SystemLanguage.Indonesian;
        Directory.CreateDirectory(RecGamesDownloader.REC_GAMES_ASSETS_PATH);
        File.WriteAllText(RecGamesDownloader.REC_APPS_INFO_CONFIG_FILE_PATH, """
            {"RecommendedGames": {"title": {"en": "Games", "id": "Permainan"}, "appsAndroid": {"app1": "x", "app3": "app1"},
                "x": {"appName": {"en": "X"}}, "app1": {"appName": {"en": "One", "id": "Satu"}}},
             "RateThisGame": {"active": true, "Config": {"Conditions": {"activeMins": 1.5}}, "Title": {"en": "Stars?"}}}
            """);
        var games = new RecGamesParser().GetRecommendedGames(RecommendedGames.versionTypeRecGames.REMOTE_REC_GAMES)!;
        Assert.Equal(("Permainan", "X", "", "Satu", "One"), (games.title, games.app1!.appName, games.app2!.appName, games.app3!.appName, games.app3.defaultAppName));
        Assert.Equal((true, 90f, 0, 0, "", false), (games.rtgActive, games.rtgMinSecs, games.rtgRetention, games.rtgMinStars, games.rtgTitleText, games.validateRecGames()));
    }

    private static string Info(string game) =>
        $$$$"""{"RecommendedGames": {"app1": {"appName": {"en": "{{{{game}}}}"}, "imgFileNameNormal": "a.png", "imgFileNameSelected": "b.png"}}}""";

    private void Offer(string version, string game, params string[] assets)
    {
        Server[Config] = $$"""{"version": "{{version}}", "assetsCommon": [{{string.Join(", ", assets.Select(name => $"\"Duvanto/{name}\""))}}]}""";
        Server["Duvanto/appsInfoConfig.json"] = Info(game);
        Server.Pages["Duvanto/a.png"] = Server.Pages["Duvanto/b.png"] = Server.Pages["b.png"] = icon;
    }

    private RecGamesPanel Build(bool offersStars = false)
    {
        RecGamesPanel? panel = null;
        Test.Load(_ => panel = GamesShelf.Build(Make.Canvas("Canvas"), offersStars), $"Screen {screens++}");
        return panel!;
    }

    /// <summary>The games on a panel that is made anew.</summary>
    private string[] ShownIn(bool newRun)
    {
        RecGamesPanel.firstSessionLaunch = newRun;
        var panel = Build();
        Wait(() => panel.mainPanels[0].Active);
        string[] names = [.. panel.Object.GetAllBelow<RecAppPanel>().Select(tile => tile.appNameLabel!.Text)];
        panel.Object.Destroy();
        return names;
    }
}
