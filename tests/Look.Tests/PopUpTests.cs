using System.Numerics;

namespace Look.Tests;

public class PopUpTests : WorldTest
{
    private static readonly Vector2 centre = new(540, 960);

    private readonly SceneObject screen;
    private readonly List<string> pressed = [];

    public PopUpTests()
    {
        screen = Make.Canvas("Screen");
        AddButton("below", screen);
        Test.Step();
    }

    [Fact]
    public void The_back_key_closes_one_panel_a_press_and_reaches_the_screen_after_the_last()
    {
        var (first, second) = (Panel("first"), Panel("second"));
        second.Open();
        first.Open();
        first.GoBack = () => pressed.Add("back");
        Assert.True(PressBack());
        first.GoBack = null;
        Assert.True(PressBack());
        Assert.Equal((false, second), (first.IsOpen, PopUp.Top));
        Assert.True(PressBack());
        Assert.False(PressBack());
        Assert.Equal(["back"], pressed);

        bool PressBack()
        {
            Keys.Press(Key.Escape);
            Test.Step();
            return !Keys.WentDown(Key.Escape);
        }
    }

    [Fact]
    public void A_panel_that_fades_out_takes_each_touch_and_answers_none()
    {
        var panel = Panel("panel");
        panel.Open();
        Test.Step(20);
        Test.Click(centre);
        Assert.Equal(["panel"], pressed);
        panel.Close();
        Test.Click(centre);
        Assert.Equal((false, true, 1), (panel.IsOpen, PopUp.IsAnyShown, pressed.Count));
        // Asked for anew, it stays, from where it is.
        var alpha = panel.Get<CanvasGroup>()!.Alpha;
        panel.Open();
        Test.Step(1);
        Assert.InRange(panel.Get<CanvasGroup>()!.Alpha, alpha, 1);
        Test.Step(20);
        Test.Click(centre);
        panel.Close();
        Test.Step(16);
        Assert.False(PopUp.IsAnyShown);
        Test.Click(centre);
        Assert.Equal(["panel", "panel", "below"], pressed);
    }

    [Fact]
    public void A_panel_that_was_closing_is_gone_when_its_screen_comes_back_and_an_open_one_is_there()
    {
        var (closing, open) = (Panel("closing"), Panel("open"));
        open.Open();
        closing.Open();
        Test.Step(2);
        closing.Close();
        screen.SetActive(false);
        Assert.False(PopUp.IsAnyShown);
        screen.SetActive(true);
        Test.Step();
        Assert.Equal((open, false), (PopUp.Top, closing.Object.ActiveSelf));
    }

    private PopUp Panel(string name)
    {
        var it = Make.Box(name, screen);
        it.SetActive(false);
        it.Add<Appear>().From = 0;
        AddButton(name, it);
        return it.Add<PopUp>();
    }

    private void AddButton(string name, SceneObject parent) =>
        Make.Box(name, parent).Add<Image>().Object.Add<Button>().Clicked.Add(() => pressed.Add(name));
}
