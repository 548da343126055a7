using QuilloGame.Testing;

namespace Duvanto.Tests.Menus;

public sealed class WaysTests : MenuTest
{
    [Theory]
    // What to press, one after another, and the screens that it leads through; then the same way back, one press for each.
    [InlineData("Menu", "settings", "Board")]
    [InlineData("Settings", "Set")]
    [InlineData("Settings", "Colours")]
    [InlineData("Menu", "statistics")]
    [InlineData("Invite")]
    [InlineData("Menu", "rules")]
    [InlineData("Menu", "info", "INFO_KEY")]
    public void The_way_back_is_the_way_there(params string[] buttons)
    {
        StartProgram();
        List<string> screens = [ActiveScene];
        foreach (var button in buttons)
        {
            Click(button);
            Assert.DoesNotContain(ActiveScene, screens);
            screens.Add(ActiveScene);
        }
        for (var i = screens.Count - 2; i >= 0; i--)
        {
            if (i % 2 == 0)
                PressBackKey();
            else
                Click("Back");
            Assert.Equal(screens[i], ActiveScene);
        }
        PressBackKey();
        Assert.Equal(SceneNames.Start, ActiveScene);
    }

    [Fact]
    public void Only_an_invitation_goes_by_mail()
    {
        StartProgram();
        Click("Invite");
        Assert.True(IsShown("Mail"));
        Click("Back");
        Click("Menu");
        Click("statistics");
        Click("Share");
        Test.StepUntil(() => ActiveScene == SceneNames.Invite);
        Assert.False(IsShown("Mail"));
        Assert.NotNull(TexturesScript.Instance!.screenshotTexture);
        PressBackKey();
        Assert.Equal(SceneNames.Statistics, ActiveScene);
    }

    [Fact]
    public void Only_who_still_waits_for_an_app_is_told_that_it_is_missing()
    {
        StartProgram();
        Click("Invite");
        Click("WhatsApp");
        Test.StepUntil(() => IsShown("NoAppFound"), atMost: 1);
        PressBackKey();
        Click("Invite");
        Assert.False(IsShown("NoAppFound"));
        Click("WhatsApp");
        PressBackKey();
        Test.Step(60);
        Click("Invite");
        Assert.False(IsShown("NoAppFound"));
    }

    [Fact]
    public void The_makers_other_games_are_shown_in_the_store()
    {
        StartProgram();
        var opened = "";
        World.Links.Answerer = address => (opened = address).Length > 0;
        Click("Menu");
        Click("info");
        Click("MORE_GAMES__KEY");
        Assert.Equal(PlatformLinks.Current.MORE_GAMES_SITE_GP, opened);
    }

    [Theory]
    [InlineData(SceneNames.Time, SceneNames.Settings)]
    [InlineData(SceneNames.PlayerColor, SceneNames.Settings)]
    [InlineData(SceneNames.Settings, SceneNames.Start)]
    public void A_screen_that_the_program_begins_with_has_a_way_back(string screen, string before)
    {
        GameScenes.Define(screen);
        World.Scenes.LoadBeside(GameScenes.First);
        Test.StepUntil(() => ActiveScene == screen);
        PressBackKey();
        Assert.Equal(before, ActiveScene);
        PressBackKey();
        Assert.Equal(SceneNames.Start, ActiveScene);
    }

    [Fact]
    public void Every_text_of_the_menus_fits_its_place_in_every_language()
    {
        StartProgram();
        List<string> faults = [];
        foreach (var language in Enum.GetValues<LanguageManager.GameLanguages>())
        {
            LanguageManager.Instance!.gameLanguage = language;
            LanguageManager.Instance.ReInit();
            foreach (var screen in SceneNames.MenuSet)
            {
                Loader.SwitchToScene(screen);
                Test.Step(2);
                faults.AddRange(World.FindAll<Label>().Where(label => label.Text.Length > 0 && !label.CachedLayout.Fits)
                    .Select(label => $"{language}, {screen}: {label.Text}"));
            }
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void What_needs_a_service_is_there_with_it()
    {
        StartProgram();
        Click("Menu");
        Assert.False(IsShown("leaderboard") || IsShown("history"));
        World.Scenes.LoadAlone(GameScenes.First);
        using var platform = new TestPlatform(new OnlineMatch().Host);
        Test.StepUntil(() => ActiveScene == SceneNames.Start);
        Click("Menu");
        Assert.True(IsShown("leaderboard") && IsShown("history"));
    }
}
