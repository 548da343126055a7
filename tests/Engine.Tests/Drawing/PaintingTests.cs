using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>Scenes of plain colours on a screen of 108×192 pixels, so that 10 canvas units or 0.1 world units are a pixel.</summary>
public class PaintingTests : WorldTest
{
    private static readonly Color red = Color.Hex(0xff0000);
    private static readonly Color dim = Color.Hex(0x990000);
    private static readonly Color green = Color.Hex(0x00ff00);
    private static readonly Color blue = Color.Hex(0x0000ff);

    private readonly Camera camera;

    public PaintingTests() : base(new WorldOptions { ScreenWidth = 108, ScreenHeight = 192 }) =>
        camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();

    [Fact]
    public void Sprites_and_canvases_lie_in_one_order()
    {
        // Made in the wrong order on purpose; each covers the ones before it in part.
        var near = Sprite(red, new Vector3(2, 0, -1));
        var far = Sprite(green, new Vector3(1, 0, 0));
        var lifted = Sprite(blue, new Vector3(0, 0, 5));
        lifted.SortingOrder = 1;
        AssertRow((-10, blue), (9, blue), (11, red), (29, red), (31, Color.Black));

        var canvas = new SceneObject("canvas").Add<Canvas>();
        Plain(Color.White, canvas.Object, new Vector2(250, 0), new Vector2(300, 200));
        AssertRow((9, blue), (11, Color.White), (39, Color.White));
        canvas.SortingLayer = -1;
        AssertRow((11, red), (31, Color.White));
        near.IsVisible = false;
        AssertRow((11, green), (21, Color.White));
        far.SortingLayer = -2;
        AssertRow((9, blue), (11, Color.White));
    }

    [Fact]
    public void Widgets_fade_with_their_groups_and_end_where_a_view_clips_them()
    {
        var canvas = new SceneObject("canvas").Add<Canvas>().Object;
        var view = new SceneObject("view", canvas);
        view.MakeRect().Place(new Vector2(0.5f), Vector2.Zero, new Vector2(200, 200));
        view.ClipsChildren = true;
        view.Add<CanvasGroup>().Alpha = 0.6f;
        var wide = Plain(red, view, Vector2.Zero, new Vector2(600, 100));
        AssertRow((9, dim), (11, Color.Black));

        // A canvas with a place of its own stays in the view and in the group.
        wide.Object.Add<Canvas>().SortingLayer = 3;
        AssertRow((9, dim), (11, Color.Black));
        Plain(blue, null, Vector2.Zero, new Vector2(500));
        AssertRow((0, dim));
        view.ClipsChildren = false;
        wide.FillAmount = 0.75f;
        AssertRow((-29, dim), (14, dim), (16, Color.Black));
        wide.Get<Canvas>()!.Enabled = false;
        AssertRow((14, Color.Black));
    }

    [Fact]
    public void What_a_group_fades_as_one_lets_nothing_shine_through_and_takes_sprites_along()
    {
        Sprite(red, default).Object.SetParent(Group());
        AssertRow((9, dim));
        var canvas = Group().Add<Canvas>().Object;
        Plain(blue, canvas, Vector2.Zero, new Vector2(300));
        Plain(red, canvas, Vector2.Zero, new Vector2(300));
        AssertRow((14, dim));

        static SceneObject Group() =>
            new SceneObject("group").Add<CanvasGroup>(group => (group.Alpha, group.FadesAsOne) = (0.6f, true)).Object;
    }

    [Fact]
    public void What_was_seen_fades_out_above_what_comes()
    {
        var before = Sprite(red, default);
        Sprite(blue, default);
        before.SortingOrder = 1;
        using var surface = SKSurface.Create(new SKImageInfo(108, 192));
        Step(1);
        World.Dissolve();
        before.IsVisible = false;
        Assert.Equal(SKColors.Red, Step(1));
        Assert.InRange(Step(4).Red, 64, 191);
        AssertRow((0, blue));
        Assert.Equal(SKColors.Blue, Step(12));

        SKColor Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                World.Step(1 / 60f, () => World.Draw(surface.Canvas, 108, 192));
            using var pixels = SKBitmap.FromImage(surface.Snapshot());
            return pixels.GetPixel(54, 96);
        }
    }

    [Fact]
    public void The_screen_is_fitted_into_any_window()
    {
        camera.Background = blue;
        camera.Viewport = (Vector2.Zero, new Vector2(1, 0.5f));
        using var surface = SKSurface.Create(new SKImageInfo(200, 192));
        surface.Canvas.Clear(SKColors.White);
        World.Draw(surface.Canvas, 200, 192);
        using var pixels = SKBitmap.FromImage(surface.Snapshot());
        Assert.Equal([SKColors.Black, SKColors.Blue, SKColors.Blue, SKColors.Black, SKColors.Black],
            [pixels.GetPixel(45, 150), pixels.GetPixel(46, 150), pixels.GetPixel(153, 150), pixels.GetPixel(154, 150), pixels.GetPixel(100, 95)]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_seen_beside_the_screen_says_so(bool isAboveTheGame)
    {
        var canvas = new SceneObject("canvas", isAboveTheGame ? World.Overlay.Root : null).Add<Canvas>().Object;
        // One below the other, each wider than the window.
        foreach (var (reach, y) in new[] { (Reach.Screen, 500), (Reach.Window, 0), (Reach.Margins, -500) })
            Plain(red, canvas, new Vector2(0, y), new Vector2(9000, 400)).Reach = reach;
        var picture = World.Capture(200, 192, withOverlay: true);
        Assert.Equal([(Color.Black, red), (red, red), (red, Color.Black)], new[] { 146, 96, 46 }.Select(y => (picture[45, y], picture[46, y])));
    }

    [Fact]
    public void Perspective_shows_a_sprite_where_the_camera_says()
    {
        camera.Orthographic = false;
        var card = Sprite(red, new Vector3(1.5f, 1, 4));
        card.Object.LocalRotation = Rotation.AboutY(50);
        var picture = World.Capture();
        foreach (var corner in (Vector2[])[new(-0.85f, -0.85f), new(0.85f, 0.85f), new(0.85f, -0.85f)])
        {
            var inside = Camera.ToScreen(camera, card.Object.ToWorld(new Vector3(corner, 0)));
            var outside = Camera.ToScreen(camera, card.Object.ToWorld(new Vector3(corner * 1.35f, 0)));
            Assert.Equal((red, Color.Black), (At(picture, inside), At(picture, outside)));
        }
    }

    [Fact]
    public void A_card_without_extent_in_mid_turn_is_not_drawn()
    {
        var card = Sprite(red, default);
        foreach (var orthographic in (bool[])[true, false])
        {
            camera.Orthographic = orthographic;
            card.Object.LocalRotation = Rotation.AboutY(90);
            AssertRow((0, Color.Black));
            card.Object.LocalRotation = Rotation.AboutX(30);
            card.Object.LocalScale = new Vector3(0, 1, 0);
            AssertRow((0, Color.Black));
            card.Object.LocalScale = Vector3.One;
            AssertRow((0, red));
        }
        card.Object.LocalPosition = new Vector3(0, 0, -20);
        AssertRow((0, Color.Black));
    }

    [Fact]
    public void A_drawing_size_outlives_a_change_of_sprite()
    {
        var renderer = Sprite(red, default);
        renderer.FixedSize = new Vector2(4, 1);
        renderer.Sprite = new Sprite(Colour(blue, 7)) { Pivot = Vector2.Zero };
        AssertRow((-1, Color.Black), (1, blue), (39, blue), (41, Color.Black));
        renderer.FlipX = true;
        AssertRow((1, Color.Black), (-1, blue), (-39, blue));
    }

    [Fact]
    public void Borders_keep_their_width_and_a_mask_cuts_a_picture()
    {
        var framed = Picture.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><rect width="300" height="300" fill="#00f"/><rect width="100" height="300" fill="#f00"/></svg>
            """);
        var canvas = new SceneObject("canvas").Add<Canvas>().Object;
        var image = Plain(Color.White, canvas, Vector2.Zero, new Vector2(600, 600));
        image.Sprite = new Sprite(framed) { Borders = new Margins(100) };
        AssertRow((-30, red), (-21, red), (-20, blue), (29, blue));

        image.Enabled = false;
        var raw = image.Object.Add<RawImage>();
        (raw.Picture, raw.AlphaMask) = (Colour(green, 4), new Picture(60, 1));
        for (var x = 30; x < 60; x++)
            raw.AlphaMask[x, 0] = Color.White;
        AssertRow((-29, Color.Black), (-1, Color.Black), (0, green), (29, green));
    }

    [Fact]
    public void A_capture_that_workers_have_prepared_is_like_any_other()
    {
        const string art = """
            <svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><circle cx="200" cy="200" r="190" fill="#fff"/><path d="M0 0L400 400" stroke="#000" stroke-width="9"/></svg>
            """;
        var disc = Sprite(red, default);
        disc.Sprite = new Sprite(Picture.FromSvg(art));
        Assert.Null(World.PrepareCapture());
        var plain = World.Capture().ToPng();
        disc.Sprite = new Sprite(Picture.FromSvg(art));
        using var surface = SKSurface.Create(new SKImageInfo(108, 192, SKColorType.Bgra8888));
        World.Draw(surface.Canvas, 108, 192);
        var preparation = World.PrepareCapture()!;
        Assert.True(SpinWait.SpinUntil(() => preparation.IsDone, TimeSpan.FromSeconds(10)));
        Assert.Equal(plain, World.Capture().ToPng());
    }

    [Fact]
    public void A_size_that_stays_is_soon_as_sharp_as_a_capture()
    {
        var disc = Sprite(red, new Vector3(0.03f, 0, 0));
        disc.Sprite = new Sprite(Picture.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><circle cx="200" cy="200" r="190" fill="#fff"/><path d="M0 0L400 400" stroke="#000" stroke-width="9"/></svg>
            """));
        using var surface = SKSurface.Create(new SKImageInfo(108, 192, SKColorType.Bgra8888));
        World.Draw(surface.Canvas, 108, 192);
        disc.Object.LocalScale = new Vector3(0.83f);
        var sharp = World.Capture().ToPng();
        // The capture's own bitmaps are not to help.
        disc.Sprite = new Sprite(Picture.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><circle cx="200" cy="200" r="190" fill="#fff"/><path d="M0 0L400 400" stroke="#000" stroke-width="9"/></svg>
            """));
        var deadline = DateTime.UtcNow.AddSeconds(10);
        while (!Drawn().AsSpan().SequenceEqual(sharp))
        {
            Assert.True(DateTime.UtcNow < deadline);
            Thread.Sleep(1);
        }

        byte[] Drawn()
        {
            World.Draw(surface.Canvas, 108, 192);
            using var image = surface.Snapshot();
            using var file = image.Encode();
            return Picture.FromBytes(file.ToArray())!.ToPng();
        }
    }

    [Fact]
    public void A_text_in_the_world_lies_among_the_sprites()
    {
        Sprite(red, default).Object.LocalScale = new Vector3(3, 3, 1);
        var text = new SceneObject("text") { LocalScale = new Vector3(2) }.Add<TextRenderer>();
        (text.Text, text.Size, text.SortingOrder) = ("88", 1, 1);
        var cover = Sprite(red, new Vector3(-1, 0, 0));
        (cover.SortingOrder, cover.Object.LocalScale) = (2, new Vector3(1, 3, 1));
        Assert.Equal((true, true), (Written().Left >= 0, Written().Right is > 8 and < 12));
        text.SortingOrder = 3;
        text.Alignment = new Vector2(1, 0.5f);
        Assert.Equal((true, true), (Written().Left is > -24 and < -19, Written().Right is > -3 and < 0));

        // From the first to the last white column, seen from the middle.
        (int Left, int Right) Written()
        {
            var picture = World.Capture();
            var columns = Enumerable.Range(0, 108).Where(x => Enumerable.Range(70, 50).Any(y => picture[x, y].G > 0.5f)).ToArray();
            return (columns[0] - 54, columns[^1] - 54);
        }
    }

    [Fact]
    public void Immediate_labels_hang_below_their_place_above_everything()
    {
        Plain(blue, new SceneObject("canvas").Add<Canvas>().Object, Vector2.Zero, new Vector2(1080, 1920));
        new SceneObject("note").Add<Note>();
        Test.Step();
        var picture = World.Capture();
        Assert.True(HasText(50, 80, 70, 99));
        Assert.False(HasText(50, 101, 70, 130));
        Assert.False(HasText(30, 80, 49, 99));

        bool HasText(int left, int bottom, int right, int top) =>
            Enumerable.Range(left, right - left).Any(x => Enumerable.Range(bottom, top - bottom).Any(y => picture[x, y].R > 0.5f));
    }

    private sealed class Note : Component
    {
        protected override void OnImmediateLabels(ImmediateLabels labels) => labels.Write("60", new Vector2(50, 100), 20);
    }

    private static Picture Colour(Color colour, int size)
    {
        var picture = new Picture(size, size);
        for (var i = 0; i < size * size; i++)
            picture[i % size, i / size] = colour;
        return picture;
    }

    /// <summary>Two world units wide.</summary>
    private static SpriteRenderer Sprite(Color colour, Vector3 position) => new SceneObject("sprite") { LocalPosition = position }
        .Add<SpriteRenderer>(it => it.Sprite = new Sprite(Colour(colour, 2)) { PixelsPerUnit = 1 });

    private static Image Plain(Color colour, SceneObject? parent, Vector2 position, Vector2 size)
    {
        var image = new SceneObject("image", parent).Add<Image>(it => it.Color = colour);
        image.Rect.Place(new Vector2(0.5f), position, size);
        return image;
    }

    private static Color At(Picture picture, Vector2 point) => picture[(int)point.X, (int)point.Y];

    /// <summary>Colours along the middle of the screen, by their distance from its centre in pixels.</summary>
    private void AssertRow(params (int X, Color Colour)[] expected)
    {
        var picture = World.Capture();
        Assert.Equal(expected.Select(it => (it.X, it.Colour.WithAlpha(1))), expected.Select(it => (it.X, picture[54 + it.X, 96])));
    }
}
