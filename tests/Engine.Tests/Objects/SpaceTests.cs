using System.Numerics;

namespace Engine.Tests.Objects;

public class SpaceTests : WorldTest
{
    [Fact]
    public void Re_parenting_keeps_the_world_pose_and_a_scale_of_0_gives_numbers()
    {
        var parent = new SceneObject("parent") { LocalPosition = new Vector3(3, 4, 0), LocalRotation = Rotation.AboutZ(90), LocalScale = new Vector3(2) };
        var child = new SceneObject("child") { LocalPosition = new Vector3(1, 1, 0) };
        child.SetParent(parent);
        Assert.Equal(new Vector3(1, 1, 0), child.Position);
        Assert.Equal(new Vector3(-1.5f, 1, 0), child.LocalPosition);
        Assert.Equal(270, Rotation.AngleAboutZ(child.LocalRotation), 3);

        child.SetParent(null);
        parent.LocalScale = new Vector3(0, 1, 1);
        child.SetParent(parent);
        Assert.Equal(new Vector3(1, 4, 0), child.Position);
        parent.LocalScale = Vector3.One;
        Assert.Equal((new Vector3(1, 1, 0), Vector3.One), (child.Position, child.WorldScale));
        child.LocalRotation = default;
        Assert.Equal(Quaternion.Identity, child.LocalRotation);
    }

    [Theory]
    [InlineData(0, 0, 300)]
    [InlineData(20, 70, 110)]
    [InlineData(0, 180, 0)]
    [InlineData(300, 200, 10)]
    [InlineData(90, 40, 0)]
    public void A_rotation_keeps_its_angles(float x, float y, float z)
    {
        var turned = Rotation.ToEuler(Rotation.FromEuler(new Vector3(x, y, z)));
        Assert.Equal((x, y, z), (MathF.Round(turned.X, 3), MathF.Round(turned.Y, 3), MathF.Round(turned.Z, 3)));
    }

    [Theory]
    [InlineData(1080, 1920, 1080, 1920, 0.01)]
    [InlineData(1080, 2340, 1080, 2340, 0.0082)]
    [InlineData(540, 960, 1080, 1920, 0.01)]
    [InlineData(1536, 2048, 1440, 1920, 0.01)]
    public void A_canvas_fills_the_view(int width, int height, float canvasWidth, float canvasHeight, float unit)
    {
        new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var filled = new SceneObject("filled", canvas).MakeRect().Fill(10, 20, 30, 40);
        World.Screen.Resize(width, height);
        Assert.Equal(new Vector2(canvasWidth, canvasHeight), canvas.Rect!.Size);
        Assert.Equal(unit, canvas.WorldScale.X, 4);
        Assert.Equal(new Vector2(canvasWidth - 40, canvasHeight - 60), filled.Size);
        var corners = canvas.Rect.WorldCorners();
        var upperRight = Camera.ToScreen(Camera.Main, corners[2]);
        Assert.Equal((width, height), (MathF.Round(upperRight.X, 2), MathF.Round(upperRight.Y, 2)));
    }

    [Fact]
    public void Rectangles_hold_to_their_anchors()
    {
        var parent = new SceneObject("parent").MakeRect();
        parent.SizeDelta = new Vector2(400, 200);
        var it = new SceneObject("it", World.Find("parent"));
        var rect = it.MakeRect();
        rect.AnchorMin = new Vector2(0, 0.5f);
        rect.AnchorMax = new Vector2(0.5f, 1);
        rect.Pivot = new Vector2(0, 1);
        rect.OffsetMin = new Vector2(10, 20);
        rect.OffsetMax = new Vector2(-30, -40);
        Assert.Equal(new Vector2(160, 40), rect.Size);
        Assert.Equal(new Vector3(-190, 60, 0), it.LocalPosition);
        Assert.Equal(new Vector3(-190, 20, 0), rect.WorldCorners()[0]);
        it.LocalPosition = new Vector3(0, 0, 5);
        Assert.Equal(new Vector3(0, 0, 5), it.Position);
    }

    [Fact]
    public void Cameras_turn_points_both_ways()
    {
        var camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        foreach (var orthographic in (bool[])[true, false])
        {
            camera.Orthographic = orthographic;
            var point = new Vector3(1.5f, -2, 3);
            var back = camera.ScreenToWorld(camera.WorldToScreen(point));
            Assert.True(Vector3.Distance(point, back) < 1e-4, $"{back}");
            var ray = camera.RayThrough(Camera.ToScreen(camera, point));
            Assert.True(Vector3.Distance(ray.At(Vector3.Distance(ray.Origin, point)), point) < 1e-3);
        }
        Assert.Equal(new Vector2(7, 8), Camera.ToScreen(null, new Vector3(7, 8, 9)));
    }

    [Fact]
    public void A_canvas_is_right_whenever_it_is_read()
    {
        var hidden = new SceneObject("hidden", active: false);
        hidden.Add<Canvas>();
        World.Screen.Resize(1080, 2340);
        Assert.Equal(new Vector2(1080, 2340), hidden.Rect!.Size);
        World.Screen.Orientation = ScreenOrientation.Landscape;
        Assert.Equal(new Vector2(4160, 1920), hidden.Rect.Size);
        World.Screen.Orientation = ScreenOrientation.Portrait;

        var inner = new SceneObject("inner", hidden);
        inner.Add<Canvas>();
        inner.Rect!.SizeDelta = new Vector2(300, 200);
        Assert.Equal(new Vector2(300, 200), inner.Copy(hidden).Rect!.Size);
        inner.SetParent(null);
        Assert.Equal(new Vector2(1080, 2340), inner.Rect.Size);
        inner.SetParent(hidden);
        Assert.Equal(new Vector2(300, 200), inner.Rect.Size);

        new SceneObject("camera") { LocalPosition = new Vector3(50, 0, -3) }.Add<Camera>();
        Assert.Equal(new Vector3(50, 0, 7), hidden.Position);
    }
}
