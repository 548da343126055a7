using System.Numerics;
using Engine.Tests.Objects;
using SkiaSharp;

namespace Engine.Tests.Widgets;

public class OverlayTests : WorldTest
{
    private static readonly Vector2 below = new(540, 960);
    private static readonly Vector2 above = new(540, 60);

    private readonly SceneObject layer;
    private int gameClicks;
    private int layerClicks;

    /// <summary>The game's button fills the screen, the layer's the lowest 120 units.</summary>
    public OverlayTests()
    {
        AddButton(null, 1920).Clicked.Add(() => gameClicks++);
        layer = new SceneObject("layer", World.Overlay.Root);
        AddButton(layer, 120).Clicked.Add(() => layerClicks++);
        Test.Step();
    }

    [Fact]
    public void What_it_shows_takes_the_presses_there_and_no_others()
    {
        Test.Click(above);
        Test.Click(below);
        Assert.Equal((1, 1), (gameClicks, layerClicks));

        // A press that began in the game ends there.
        World.Pointer.Press(below);
        World.Pointer.Move(above);
        World.Pointer.Release(above);
        Test.Step(2);
        Assert.Equal((2, 1), (gameClicks, layerClicks));
        Assert.Null(World.Find("layer"));
    }

    [Fact]
    public void Covering_the_game_ends_a_press_in_it_and_takes_its_input()
    {
        World.Pointer.Press(below);
        Test.Step();
        Assert.True(World.Pointer.IsHeld);
        World.Overlay.Cover = OverlayCover.Focus;
        Test.Step();
        Assert.Equal((false, true), (World.Pointer.IsHeld, World.Pointer.WentUp));
        World.Pointer.Release(below);
        World.Keys.Press(Key.Escape);
        Test.Step();
        Assert.Equal((0, false, true), (gameClicks, World.Keys.WentDown(Key.Escape), World.Overlay.Keys.WentDown(Key.Escape)));
        Test.Click(below);
        Test.Click(above);
        Assert.Equal((0, 1), (gameClicks, layerClicks));
        World.Overlay.Cover = OverlayCover.Nothing;
        Test.Click(below);
        Assert.Equal(1, gameClicks);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_press_in_the_last_frame_before_the_game_stands_still_leaves_the_layer_its_input(bool isReleased)
    {
        World.Pointer.Press(below);
        if (isReleased)
            World.Pointer.Release(below);
        Test.Step(isReleased ? 2 : 1);
        World.Overlay.Cover = OverlayCover.Everything;
        Test.Step();
        Test.Click(above);
        Assert.Equal(1, layerClicks);
    }

    [Fact]
    public void Behind_a_cover_the_game_stands_still_until_both_window_and_cover_let_it_go_on()
    {
        new SceneObject("game").Add<Recorder>();
        var rising = new SceneObject("rising", layer).Add<Counter>();
        Test.Step();
        Recorder.TakeTold();
        World.Overlay.Cover = OverlayCover.Everything;
        var (time, frames) = (Time.SinceStart, rising.Frames);
        World.MainThread.Post(() => new SceneObject("late").Add<Recorder>());
        Test.Step(3);
        Assert.Equal(("game.focus(False) game.pause(True)", time, frames + 3), (Recorder.TakeTold(), Time.SinceStart, rising.Frames));

        World.SetFocus(false);
        World.SetPaused(true);
        World.Overlay.Cover = OverlayCover.Nothing;
        Test.Step(3);
        Assert.Equal(("", frames + 3), (Recorder.TakeTold(), rising.Frames));
        World.SetPaused(false);
        World.SetFocus(true);
        Test.Step();
        Assert.Equal("game.pause(False) game.focus(True) late.created late.enabled late.start game.frame", Recorder.TakeTold());
    }

    [Fact]
    public void It_is_seen_above_the_scenes_and_in_no_capture()
    {
        layer.Child("button")!.Get<Image>()!.Color = Color.Hex(0xff0000);
        using var bitmap = new SKBitmap(108, 192);
        using (var canvas = new SKCanvas(bitmap))
            World.Draw(canvas, 108, 192);
        Assert.Equal((SKColors.Red, SKColors.White), (bitmap.GetPixel(54, 190), bitmap.GetPixel(54, 170)));
        Assert.Equal(Color.White, World.Capture(108, 192)[54, 1]);
    }

    private static Button AddButton(SceneObject? parent, float height)
    {
        var canvas = parent ?? new SceneObject("scene");
        canvas.Add<Canvas>();
        var it = new SceneObject("button", canvas);
        it.MakeRect().AnchorMin = Vector2.Zero;
        (it.Rect!.AnchorMax, it.Rect.Pivot, it.Rect.SizeDelta) = (new Vector2(1, 0), new Vector2(0.5f, 0), new Vector2(0, height));
        it.Add<Image>();
        return it.Add<Button>();
    }

    private sealed class Counter : Component
    {
        public int Frames { get; private set; }

        protected override void OnFrame() => Frames++;
    }
}
