using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>Turned sprites, which frames draw in another way than captures do.</summary>
public sealed class TurnedTests : WorldTest
{
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(270, 480, SKImageInfo.PlatformColorType));
    private readonly Camera camera;

    public TurnedTests() : base(new WorldOptions { ScreenWidth = 270, ScreenHeight = 480 }) =>
        camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -20) }.Add<Camera>();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_moves_and_what_rests_look_as_in_a_capture(bool isOrthographic)
    {
        camera.Orthographic = isOrthographic;
        // One of them reaches beyond the screen.
        Card(new Vector3(-3.5f, 2, 0), Rotation.FromEuler(new Vector3(isOrthographic ? 0 : 50, 0, 25)));
        Card(new Vector3(1, -3, -1), Rotation.FromEuler(new Vector3(0, isOrthographic ? 0 : 40, 200)));
        DrawFrame();
        var moving = DrawFrame();
        World.FindAll<SpriteRenderer>().ForEach(card => card.Object.LocalPosition += new Vector3(0.01f, 0, 0));
        moving = DrawFrame();
        var resting = DrawFrame();
        Assert.Equal(moving, resting);
        var capture = World.Capture();
        var difference = 0f;
        for (var i = 0; i < moving.Length; i++)
        {
            var kept = capture[i % 270, 479 - i / 270];
            difference += Math.Abs(moving[i].Red / 255f - kept.R) + Math.Abs(moving[i].Blue / 255f - kept.B);
            Assert.InRange(Math.Abs(moving[i].Red / 255f - kept.R), 0, 0.5f);
        }
        Assert.InRange(difference / moving.Length, 0, 0.004f);
    }

    [Fact]
    public void While_too_much_moves_what_can_be_dispensed_with_is_left_out()
    {
        for (var i = 0; i < 30; i++)
            Card(new Vector3(0, 0, 1), Rotation.AboutZ(20)).Object.LocalScale = new Vector3(3);
        var shadow = Card(new Vector3(2, 2, 0), Rotation.AboutZ(45));
        (shadow.Color, shadow.IsDispensable) = (Color.Hex(0x00ff00), true);
        var isSeen = new List<bool>();
        for (var frame = 0; frame < 7; frame++)
        {
            if (frame is > 0 and < 4)
                World.FindAll<SpriteRenderer>().ForEach(card => card.Object.LocalPosition += new Vector3(0.01f, 0, 0));
            isSeen.Add(DrawFrame().Any(pixel => pixel is { Green: > 200, Red: < 50, Blue: < 50 }));
        }
        Assert.Equal([true, false, false, false, true, true, true], isSeen);
    }

    [Fact]
    public void What_turned_when_much_changed_at_once_is_seen_as_it_was_while_it_fades_out()
    {
        var before = Card(default, Rotation.AboutZ(20));
        var after = Card(default, Rotation.AboutZ(200));
        after.IsVisible = false;
        DrawFrame();
        before.Object.LocalRotation = Rotation.AboutZ(25);
        World.Dissolve();
        (before.IsVisible, after.IsVisible) = (false, true);
        // Where the other one is red.
        Assert.Equal(SKColors.White, DrawFrame()[280 * 270 + 135]);
    }

    public override void Dispose()
    {
        surface.Dispose();
        base.Dispose();
    }

    private static SpriteRenderer Card(Vector3 place, Quaternion turn) =>
        new SceneObject("card") { LocalPosition = place, LocalRotation = turn }.Add<SpriteRenderer>(card => card.Sprite = new Sprite(Picture.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="400" height="600"><rect width="400" height="600" rx="40" fill="#fff"/><circle cx="200" cy="200" r="150" fill="#f00"/></svg>
            """)));

    private SKColor[] DrawFrame()
    {
        World.Step(1 / 60f, () => World.Draw(surface.Canvas, 270, 480));
        using var pixels = SKBitmap.FromImage(surface.Snapshot());
        return pixels.Pixels;
    }
}
