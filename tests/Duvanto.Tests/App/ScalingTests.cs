using System.Numerics;

namespace Duvanto.Tests.App;

public sealed class ScalingTests : WorldTest
{
    [Theory]
    [InlineData(1080, 2340, 0.8205f, true)]
    [InlineData(1536, 2048, 1.3333f, false)]
    [InlineData(2340, 1080, 3.8519f, false)]
    public void The_manager_knows_how_the_screen_differs_from_the_design(int width, int height, float change, bool tall)
    {
        World.Screen.Resize(width, height);
        var manager = new SceneObject("Scaler").Add<ScalerObjectManager>();
        Assert.Equal((change, tall), (MathF.Round(manager.scaleAspectRatioChange, 4), manager.IsIphoneXRes()));

        var it = new SceneObject("It") { LocalScale = new Vector3(1, 1, 3) };
        manager.AdjustScaleAspectRatio(it);
        manager.AdjustScaleAspectRatio(it);
        Assert.Equal(new Vector3(manager.scaleAspectRatioChange, manager.scaleAspectRatioChange, 3), it.LocalScale);
    }

    [Theory]
    [InlineData(1080, 2340, 0, 0.0897f, 1, 0.8205f)]
    [InlineData(1536, 2048, 0.125f, 0, 0.75f, 1)]
    public void A_camera_keeps_its_shape_between_bars(int width, int height, float x, float y, float w, float h)
    {
        World.Screen.Resize(width, height);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Object.Add<CameraScaler>().AdjustScreen3();
        Assert.Equal((new(x, y), new(w, h)), (Round(camera.Viewport.Min), Round(camera.Viewport.Size)));
    }

    [Fact]
    public void A_camera_on_the_designed_screen_keeps_its_scale()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var scaler = camera.Object.Add<CameraScaler>();
        scaler.AdjustScreen2();
        Assert.Equal((1, 1, 1), (scaler.scaleX, scaler.scaleY, camera.Aspect));
        World.Screen.Resize(2160, 1920);
        scaler.AdjustScreen2();
        Assert.Equal(0.5f, camera.Aspect);
    }

    [Fact]
    public void A_rectangle_keeps_its_shape_beside_another()
    {
        var top = new SceneObject("Top");
        top.MakeRect().Size = new Vector2(1000, 300);
        var it = new SceneObject("It", top);
        it.MakeRect().Size = new Vector2(200, 100);
        var keeper = it.Add<KeepRatioScript>(keep => keep.topTransform = top);
        Assert.Equal(new Vector2(600, 300), it.Rect!.Size);
        keeper.setWidth = false;
        keeper.UpdateSize();
        Assert.Equal(new Vector2(1000, 500), it.Rect!.Size);
    }

    private static Vector2 Round(Vector2 it) => new(MathF.Round(it.X, 4), MathF.Round(it.Y, 4));
}
