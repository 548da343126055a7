using System.Numerics;

namespace Engine.Tests.Widgets;

public class PressTests : WorldTest
{
    private static readonly Vector2 centre = new(540, 960);

    private readonly SceneObject canvas;
    private readonly Button button;
    private int clicks;

    public PressTests()
    {
        canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        button = Widget<Button>("button");
        button.Object.Add<Image>();
        new SceneObject("text", button.Object).Add<Label>();
        button.Clicked.Add(() => clicks++);
        Test.Step();
    }

    [Fact]
    public void A_click_is_a_press_and_a_release_on_the_same_widget_however_short()
    {
        Test.Click(centre);
        Assert.Equal(1, clicks);

        World.Pointer.Press(centre);
        World.Pointer.Release(centre + new Vector2(300, 0));
        Test.Step(2);
        Assert.Equal(1, clicks);

        Widget<Image>("cover");
        Test.Step();
        Test.Click(centre);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void What_can_not_be_pressed_still_tells_its_listeners()
    {
        var told = button.Object.Add<Listener>().Told;
        button.Interactable = false;
        Test.Click(centre);
        button.Interactable = true;
        canvas.Add<CanvasGroup>().Interactable = false;
        Test.Click(centre);
        Assert.Equal((0, "down click down click"), (clicks, string.Join(' ', told)));
        button.Clicked.Raise();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void It_sinks_under_the_finger_and_rises_again()
    {
        World.Pointer.Press(centre);
        Test.Step(10);
        Assert.Equal(0.96f, button.Object.LocalScale.X, 4);
        World.Pointer.Release(centre);
        Test.Step(10);
        Assert.Equal(1, button.Object.LocalScale.X, 4);
    }

    [Fact]
    public void A_press_is_the_worlds_only_when_no_widget_stops_it()
    {
        Assert.Same(button.Object, PressedBy(centre));
        button.Object.SetActive(false);
        // The second one of a double click.
        Test.Step(20);
        Assert.Same(button.Object, PressedBy(centre));
        Assert.Null(PressedBy(centre + new Vector2(0, 60)));
        Test.Step(30);
        Assert.Null(PressedBy(centre));

        SceneObject? PressedBy(Vector2 place)
        {
            Test.Click(place);
            return World.Pointer.PressedWidget;
        }
    }

    [Fact]
    public void Finger_and_wheel_scroll_a_list_and_press_nothing()
    {
        var view = Widget<ScrollView>("view");
        view.Object.Rect!.SizeDelta = new Vector2(400, 400);
        view.Content = new SceneObject("content", view.Object);
        view.Content.MakeRect().Place(new Vector2(0.5f, 1), new Vector2(0, -500), new Vector2(400, 1000));
        view.Content.Add<Image>();
        var row = new SceneObject("row", view.Content);
        row.Add<Image>();
        row.Add<Button>().Clicked.Add(() => clicks++);
        Test.Step();
        Assert.Equal(1, view.VerticalPosition);
        view.VerticalPosition = 0.5f;

        Test.Click(centre);
        Assert.Equal(1, clicks);
        World.Pointer.Press(centre);
        World.Pointer.Move(centre + new Vector2(0, 90));
        Test.Step(20);
        World.Pointer.Release(centre + new Vector2(0, 90));
        Test.Step();
        Assert.Equal(1, clicks);
        Assert.Equal(0.35f, view.VerticalPosition, 2);

        // Towards the player is down.
        World.Pointer.TurnWheel(centre, new Vector2(0, -1));
        Test.Step();
        World.Pointer.TurnWheel(centre + new Vector2(0, 300), new Vector2(0, -9));
        Test.Step(60);
        Assert.Equal(0.35f - 160 / 600f, view.VerticalPosition, 2);
        World.Pointer.TurnWheel(centre, new Vector2(0, 50));
        Test.Step(60);
        Assert.Equal((1, 1), (clicks, view.VerticalPosition));
    }

    private T Widget<T>(string name) where T : Component, new()
    {
        var it = new SceneObject(name, canvas).Add<T>();
        it.Object.MakeRect().SizeDelta = new Vector2(200, 100);
        return it;
    }

    [Fact]
    public void A_button_that_appears_shows_its_state_at_once()
    {
        var picture = new Picture(1, 1) { [0, 0] = new Color(1, 0, 0) };
        button.Looks = new ButtonLooks(null, null, null, Disabled: new Sprite(picture));
        button.Interactable = false;
        button.Object.SetActive(false);
        button.Object.SetActive(true);
        Assert.Equal(new Color(1, 0, 0), World.Capture()[540, 960]);
        button.Enabled = false;
        Assert.Equal(Color.White, World.Capture()[540, 960]);
    }

    [Fact]
    public void A_canvas_in_a_list_is_touched_only_where_it_is_seen()
    {
        var view = Widget<ScrollView>("view");
        var inner = new SceneObject("inner", view.Object).Add<Canvas>(it => it.SortingLayer = 1);
        var large = new SceneObject("large", inner.Object);
        large.Add<Label>();
        large.Add<Image>();
        large.Rect!.SizeDelta = new Vector2(1000);
        large.Add<Button>().Clicked.Add(() => clicks++);
        Test.Step();
        Test.Click(centre);
        Assert.Equal(1, clicks);
        Test.Click(centre + new Vector2(0, 200));
        Assert.Equal(1, clicks);
    }

    private sealed class Listener : Component
    {
        public List<string> Told { get; } = [];

        protected override void OnPointerDown(PointerEvent pointer) => Told.Add("down");

        protected override void OnPointerClick(PointerEvent pointer) => Told.Add("click");
    }
}
