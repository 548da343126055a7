using System.Numerics;

namespace Duvanto.Tests.App.Layout;

public sealed class ParameterTests : WorldTest
{
    private readonly SceneObject canvas;

    public ParameterTests()
    {
        new SceneObject("Camera").Add<Camera>();
        canvas = Make.Canvas("Canvas");
    }

    [Fact]
    public void A_rectangle_makes_room_for_the_banner_on_tall_screens_only()
    {
        PrefsManager.Instance.bannerInGameSize = new Vector2(0, 50);
        var it = Make.Box("It", canvas);
        it.Rect!.Fill(top: 10);
        it.Add<ParamOnResChangerScript>(change =>
            (change.changeOnPhoneX, change.changeOnLandscape, change.applyTop, change.newTop, change.addBannerParams) = (true, false, true, -120, true));
        var layout = new SceneObject("Layout").Add<DuvantoOrientationScript>();
        Assert.Equal([-70, -10, -10], new[] { (1080, 2340), (2340, 1080), (1080, 1920) }.Select(size =>
        {
            World.Screen.Resize(size.Item1, size.Item2);
            layout.OnPostOrientationChange();
            return it.Rect.OffsetMax.Y;
        }));
    }

    [Fact]
    public void An_object_without_a_rectangle_is_moved_and_stretched()
    {
        var it = new SceneObject("It") { LocalPosition = new Vector3(1, 2, 3) };
        var change = it.Add<ParamOnResChangerScript>(change => (change.forceApply, change.applyPosY, change.newPosY, change.applyHeight, change.newHeight) =
            (true, true, 7, true, 2));
        Assert.Equal((new(1, 7, 3), new(1, 2, 1)), (it.LocalPosition, it.LocalScale));
        change.forceApply = false;
        change.ApplyParamChange();
        Assert.Equal((new(1, 2, 3), Vector3.One), (it.LocalPosition, it.LocalScale));
    }

    [Fact]
    public void Parameters_set_sizes_margins_and_switches()
    {
        var (box, view) = (Make.Box("Box", canvas), Make.Box("View", canvas).Add<ScrollView>());
        var applier = canvas.Add<ParamApplierScript>(it =>
            (it.rTransformsForWidthList, it.rectsToSetBounds, it.scrollRectsList) = ([box], [view.Object], [view]));
        applier.SetParams(new() { ["Width"] = 500, ["SetTop"] = 30, ["SetLeft"] = 20, ["RectScrollVert"] = 0.9f, ["RectScrollHoriz"] = 1, ["Other"] = 1 });
        Assert.Equal((new(500, 1920), new(20, 0), new(0, -30)), (box.Rect!.Size, view.Object.Rect!.OffsetMin, view.Object.Rect.OffsetMax));
        Assert.Equal((false, true), (view.Vertical, view.Horizontal));
    }

    [Theory]
    [InlineData(true, 0.25f, 125, 10, 7)]
    [InlineData(true, 0.75f, 175, 10, 9)]
    [InlineData(true, 1, 200, 0, 9)]
    [InlineData(false, 0.5f, 200, 0, 9)]
    [InlineData(false, 0.4f, 100, 10, 7)]
    public void Between_portrait_and_landscape_values_are_mixed(bool mixes, float orientation, float width, float x, float rest)
    {
        var (one, other) = (Make.Box("One", canvas), Make.Box("Other", canvas));
        one.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(1, 20));
        other.Rect!.Place(Theme.Centre, Vector2.Zero, Vector2.One);
        var layouter = canvas.Add<ParamLayouterScript>(it =>
        {
            it.animatedTransition = mixes;
            it.portraitValues = [new() { myRTransform = one, applyWidth = true, newWidth = 100, applyXPos = true, newXPos = 10 }, Rest(7)];
            it.landscapeValues = [new() { myRTransform = one, applyWidth = true, newWidth = 200 }, Rest(9)];
        });
        // What only one orientation has counts while that one is nearer.
        layouter.portraitValues.Add(new() { myObj = other, applyZPos = true, newZPos = 5 });
        layouter.SetParam("Orientation", orientation);
        Assert.Equal((new(width, 20), x), (one.Rect.Size, one.Rect.AnchoredPosition.X));
        Assert.Equal(orientation < 0.5f ? 5 : 0, other.LocalPosition.Z);
        Assert.Equal(mixes ? 7 * (1 - orientation) + 9 * orientation : rest, other.Rect.Height, 0.001f);

        ParamLayouterScript.LayoutData Rest(float height) => new() { myRTransform = other, applyHeight = true, newHeight = height };
    }

    [Theory]
    [InlineData(BannerBorderScript.BannerPlacement.BOT_CENTER, 1080, 1920, 0, 0.5f, 0, 0, 45)]
    [InlineData(BannerBorderScript.BannerPlacement.BOT_RIGHT, 1080, 1920, 100, 1, 0, -394, 148)]
    [InlineData(BannerBorderScript.BannerPlacement.TOP_LEFT, 1080, 1920, 100, 0, 1, 394, -148)]
    [InlineData(BannerBorderScript.BannerPlacement.BOT_CENTER, 2160, 3840, 100, 0.5f, 0, 0, 72.5f)]
    public void A_frame_surrounds_the_banner(
        BannerBorderScript.BannerPlacement place, int width, int height, float offset, float anchorX, float anchorY, float x, float y)
    {
        World.Screen.Resize(width, height);
        var banner = PrefsManager.Instance;
        (banner.bannerPixelSize, banner.bannerPixelPos, banner.bannerPixelSideExtra) = (new(728, 90), new(0, offset), new(30, 3));
        var frame = Make.Box("Frame", canvas).Add<Image>();
        var border = frame.Object.Add<BannerBorderScript>(border => (border.screenPartBorder, border.currBannerPlace) = (new(0, 0.01f), place));
        border.UpdateParams();
        var scale = width / 1080f;
        Assert.Equal((new(anchorX, anchorY), new(x, y)), (frame.Rect.AnchorMax, frame.Rect.AnchoredPosition));
        Assert.Equal(new Vector2(738 / scale, (100 + height * 0.01f) / scale), frame.Rect.Size);

        banner.bannerPixelSize = default;
        border.UpdateParams();
        Assert.Equal(Vector2.Zero, frame.Rect.Size);
    }
}
