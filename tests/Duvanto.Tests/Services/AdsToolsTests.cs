using System.Numerics;
using Phone;

namespace Duvanto.Tests.Services;

/// <summary>The pages that try the advertising out, with the phone that comes along.</summary>
public sealed class AdsToolsTests : WorldTest
{
    public AdsToolsTests()
    {
        DesktopPhone.Bring(servesMaker: true);
        GameScenes.Define();
    }

    [Theory]
    [InlineData(AdsTestScene.Name, "", "Remove the banner", "Add the banner", "Main advertisement", "Start advertisement", "State to the log",
        "Is it a tall screen?", "minus", "plus")]
    [InlineData(AdsDemoScene.Name, "Start the SDK", "Enable Debug Log", "Enable Debug Shake", "Banner", "Reload", "Enable Auto-Reload",
        "Next place", "Back", "Full screen", "Reload", "Show", "Enable Auto-Reload", "Back", "Banner of many sizes", "Next place", "Back")]
    public void Every_button_does_something_one_can_see(string scene, string first, params string[] buttons)
    {
        World.Scenes.LoadBeside(GameScenes.Services);
        World.Scenes.LoadBeside(scene);
        Test.Step(10);
        if (first.Length > 0)
            Test.Click(first);
        Answer("Accept");
        foreach (var button in buttons)
        {
            var before = Seen();
            Test.Click(button);
            Test.Step(30);
            Assert.True(before != Seen(), $"{button} did nothing.");
            // An advertisement is closed, and only then the next one comes.
            World.Keys.Press(Key.Escape);
            Test.Step(90);
        }
    }

    [Fact]
    public void The_scale_never_throws_the_banner_off_the_screen()
    {
        var panel = new SceneObject("Panel").Add<BannoxDebugControllerScript>();
        PrefsManager.Instance.phoneScreenMultiplier = 1;
        panel.OnPlusClicked();
        Assert.Equal(1.05f, PrefsManager.Instance.phoneScreenMultiplier, 0.001f);
        for (var i = 0; i < 30; i++)
            panel.OnMinusClicked();
        Assert.Equal(0.05f, PrefsManager.Instance.phoneScreenMultiplier);
    }

    /// <summary>The buttons' names and texts, and what the ads code has written to the log.</summary>
    private string Seen() => string.Join('\n',
        World.FindAll<Label>().Where(label => label.Object.Name != "Lines").Select(label => label.Text)
            .Concat(Test.Entries.Where(entry => entry.Text.Contains("Bannox") || entry.Text.Contains("iPhone")).Select(entry => entry.Text)));

    /// <summary>Presses a button of the sheet that comes up.</summary>
    private void Answer(string text)
    {
        Test.StepUntil(() => World.Overlay.Cover != OverlayCover.Nothing);
        Test.Step(30);
        var corners = ButtonBelow(World.Overlay.Root, text)!.Rect!.WorldCorners();
        var middle = (corners[0] + corners[2]) / 2;
        // The layer's canvas shows 19.2 world units on the screen's height.
        Test.Click(World.Screen.Size / 2 + new Vector2(middle.X, middle.Y) * World.Screen.Height / 19.2f);
        Test.StepUntil(() => World.Overlay.Cover == OverlayCover.Nothing);
        // The game hears of it some frames later, and then shows its banner.
        Test.Step(5);
    }

    private static SceneObject? ButtonBelow(SceneObject it, string name) =>
        it.Name == name && it.Get<Button>() is not null ? it : it.Children.Select(child => ButtonBelow(child, name)).FirstOrDefault(found => found is not null);
}
