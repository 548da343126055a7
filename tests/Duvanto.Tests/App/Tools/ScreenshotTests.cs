using System.Numerics;

namespace Duvanto.Tests.App.Tools;

public sealed class ScreenshotTests : WorldTest
{
    private const float Frame = 0.25f;

    private readonly List<string> languages = [];

    public ScreenshotTests() : base(new WorldOptions { Product = "Game" }) =>
        Test.Load(_ =>
        {
            new SceneObject("Camera").Add<Camera>();
            new SceneObject("Listener").Add<Listener>().Heard = languages;
        }, "Menu");

    private string Folder => World.Device.DataFolder;

    private IEnumerable<string> Pictures =>
        Directory.EnumerateFiles(Folder, "*.png", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(Folder, file).Replace('\\', '/')).Order();

    private ScreenshotScript Build(Action<ScreenshotScript>? setUp = null)
    {
        var tool = new SceneObject("Tool").Add<ScreenshotScript>(tool =>
        {
            (tool.screenSizes, tool.screenNames) = ([new(108, 192), new(124, 268)], ["", "phone"]);
            (tool.languageNames, tool.languageFolderNames) = (["English", "German", "Thai"], ["en", "de"]);
            (tool.onLangChangeObjects, tool.screenshotSaveFolder) = (["Listener"], "shots");
            setUp?.Invoke(tool);
        });
        Test.Step(1, Frame);
        return tool;
    }

    private void Press(Key key, float seconds = 1)
    {
        World.Keys.Press(key);
        Test.Step((int)(seconds / Frame), Frame);
    }

    [Fact]
    public void A_run_takes_every_language_in_every_size_and_writes_each_picture_at_once()
    {
        var tool = Build();
        Press(Key.Y, 13);
        Assert.Equal((0, 3), (World.Time.Scale, Pictures.Count()));
        Test.StepUntil(() => World.Time.Scale > 0, 60);
        Assert.Equal(
            [
                "shots/Thai/108_192/Game_Menu_Thai_108_192.png", "shots/Thai/phone/Game_Menu_Thai_phone.png",
                "shots/de/108_192/Game_Menu_German_108_192.png", "shots/de/phone/Game_Menu_German_phone.png",
                "shots/en/108_192/Game_Menu_English_108_192.png", "shots/en/phone/Game_Menu_English_phone.png",
            ],
            Pictures);
        Assert.Equal(["English", "German", "Thai", "English", "German", "Thai"], languages);
        Assert.Equal((-1, -1), (tool.autoLanguageId, tool.autoScreenSizeId));
        var last = Picture.FromBytes(File.ReadAllBytes(Path.Combine(Folder, "shots/Thai/phone/Game_Menu_Thai_phone.png")))!;
        Assert.Equal((124, 268), (last.Width, last.Height));
    }

    [Fact]
    public void Keys_choose_what_is_photographed_and_no_picture_is_lost()
    {
        Build();
        Press(Key.Comma);
        Press(Key.L);
        Press(Key.K);
        Press(Key.P);
        Press(Key.P);
        Assert.Equal(["shots/Thai/phone/Game_Menu_Thai_phone.png", "shots/Thai/phone/Game_Menu_Thai_phone_2.png"], Pictures);
    }

    [Fact]
    public void A_screen_that_opens_later_speaks_the_chosen_language_too()
    {
        Build();
        Press(Key.Comma);
        List<string> heard = [];
        World.Scenes.Active = Test.Load(_ => new SceneObject("Listener").Add<Listener>().Heard = heard, "Later");
        Test.Step(3);
        Assert.Equal(["Thai"], heard);
    }

    [Fact]
    public void A_run_that_can_not_go_on_ends()
    {
        File.WriteAllText(Path.Combine(Folder, "shots"), "in the way");
        var tool = Build(tool => (tool.languageNames, tool.onStartScreenSizeNr) = ([], 5));
        Press(Key.J);
        Assert.Equal((-1, 1), (tool.currentScreenSize, World.Time.Scale));
        Test.Expect("shots");
        Press(Key.U, 5);
        Assert.Equal((-1, 1), (tool.autoScreenSizeId, World.Time.Scale));
    }

    [Fact]
    public void The_layout_follows_while_time_stands_still()
    {
        var canvas = Make.Screen("Screen");
        var foot = canvas.Child("Foot")!.Rect!;
        Build(tool => tool.screenSizes = [new(1080, 1920), new(1080, 2340)]);
        Press(Key.U, 3);
        Assert.Equal(150, foot.Height);
        Test.StepUntil(() => World.Screen.Height > 2000);
        Test.Step();
        Assert.Equal(250, foot.Height);
        Assert.Equal(0, World.Time.Scale);
    }

    [Theory]
    [InlineData("shots", true, false, "/shots")]
    [InlineData("shots", true, true, "shots")]
    [InlineData("/pictures", false, false, "/pictures")]
    public void The_folder_lies_in_the_data_folder_unless_it_is_told_otherwise(string setting, bool isRelative, bool leavesOut, string expected)
    {
        var tool = Build(tool => (tool.screenshotSaveFolder, tool.saveRelativePath, tool.languageNames) = (setting, isRelative, ["English"]));
        Assert.Equal(isRelative && !leavesOut ? Folder + expected : expected, tool.GetCurrentSaveFolder("", leavesOut));
    }

    private sealed class Listener : Component
    {
        public List<string> Heard { get; set; } = [];

        public void OnLanguageChange(string name) => Heard.Add(name);
    }
}
