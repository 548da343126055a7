using System.Numerics;

namespace Duvanto.Tests.Social;

/// <summary>Tips that run through a strip of 1000, each behind a picture of 100. A character is 18 wide.</summary>
public sealed class RunningTipTests : WorldTest
{
    private readonly HintsScript source;

    public RunningTipTests() => source = new SceneObject("Tips").Add<HintsScript>();

    [Theory]
    [InlineData("Short", 36, 520, 3)]
    [InlineData("Fifty characters need nine hundred, at least here..", 36, 920, 2)]
    [InlineData("Two\nlines", 25, 520, 3)]
    public void The_text_stands_on_one_line_and_the_row_fills_the_strip(string text, int size, float width, int count)
    {
        var it = Run(text);
        Assert.Equal((width, size, count, count), (it.textFieldWidth, it.textObj!.FontSize, it.textObjsList.Count, it.intervalObjsList.Count));
        Assert.Equal((650, -600 - width), (it.moveStartWidth, it.moveEndWidth));
        // No gap, wherever the row has gone.
        it.scrollSpeed = 3000;
        Test.Step(60);
        for (var i = 0; i < 200; i++)
        {
            Test.Step();
            var last = it.textObjsList[^1].Object;
            Assert.True(last.LocalPosition.X + width / 2 >= 500 - 50 && it.intervalObjsList[0].LocalPosition.X <= -450);
        }
    }

    [Fact]
    public void Each_time_another_tip_is_shown()
    {
        var it = Run("One", "Two", "Three");
        for (var i = 0; i < 20; i++)
        {
            var before = it.textObj!.Text;
            it.Object.SetActive(false);
            it.Object.SetActive(true);
            Assert.NotEqual(before, it.textObj.Text);
            Assert.All(it.textObjsList, copy => Assert.Equal(it.textObj.Text, copy.Text));
        }
    }

    private ScrollingTextScript Run(params string[] tips)
    {
        ScrollingTextScript? it = null;
        Test.Load(_ =>
        {
            new SceneObject("Camera").Add<Camera>();
            var strip = Make.Box("Strip", Make.Canvas("Canvas"));
            var row = Make.Box("Row", strip);
            row.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(1000, 50));
            var text = Make.Label("Text", row, "", 36);
            text.Font = ConstantFont.Make();
            text.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(500, 50));
            var picture = Make.Box("Picture", row);
            picture.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(100, 50));
            it = strip.Add<ScrollingTextScript>(script =>
                (script.mainObj, script.maskParentObj, script.textObj, script.intervalObj) = (row, row, text, picture));
        });
        Assert.False(it!.mainObj!.Active);
        source.settingsSet = new HintsSettingsSet(true, false, null, [.. tips.Select(tip => new Hint { priority = 0, messages = new() { ["en"] = tip } })]);
        source.settingsSetInited = true;
        source.UpdateViableHintsList();
        it.Object.SetActive(false);
        it.Object.SetActive(true);
        Test.Step();
        return it;
    }
}
