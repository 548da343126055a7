using System.Numerics;

namespace Engine.Tests.Drawing;

public class ColliderTests : WorldTest
{
    [Fact]
    public void A_point_finds_the_touch_spot_below_a_disc()
    {
        var spot = Circle(new Vector3(1, 1, 0), radius: 0.5f);
        spot.IsTouchSpot = true;
        var disc = Circle(new Vector3(1, 1, -1), radius: 0.6f);
        Assert.Same(spot, CircleCollider.At(new Vector2(1.4f, 1)));
        Assert.Same(disc, CircleCollider.At(new Vector2(1.55f, 1)));
        Assert.Equal([spot, disc], CircleCollider.AllAt(Vector2.One));
        Assert.Null(CircleCollider.At(new Vector2(1.5f, 1.5f)));

        spot.Enabled = false;
        Assert.Same(disc, CircleCollider.At(Vector2.One));
        disc.Object.LocalScale = new Vector3(0, 0, 1);
        Assert.Null(CircleCollider.At(Vector2.One));
    }

    [Fact]
    public void The_nearest_plate_blocks_the_ray()
    {
        var camera = new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var near = Box("near", new Vector3(0, 0, -1));
        var far = Box("far", new Vector3(0.5f, 0, 1));
        var ray = camera.RayThrough(Camera.ToScreen(camera, new Vector3(0.6f, 0, 0)));
        Assert.Equal((near, 9), (BoxCollider.Cast(ray)?.Collider, MathF.Round(BoxCollider.Cast(ray)!.Value.Distance, 3)));

        // Seen from the edge, or without extent in mid-turn, a plate is not there.
        near.Object.LocalRotation = Rotation.AboutY(90);
        Assert.Same(far, BoxCollider.Cast(ray)?.Collider);
        near.Object.LocalRotation = Rotation.None;
        near.Object.LocalScale = new Vector3(0, 1, 1);
        Assert.Same(far, BoxCollider.Cast(ray)?.Collider);
        far.Object.SetActive(false);
        Assert.Null(BoxCollider.Cast(ray));
        near.Object.LocalScale = Vector3.One;
        Assert.Null(BoxCollider.Cast(ray with { Direction = -ray.Direction }));
    }

    private static CircleCollider Circle(Vector3 position, float radius) =>
        new SceneObject("circle") { LocalPosition = position }.Add<CircleCollider>(circle => circle.Radius = radius);

    private static BoxCollider Box(string name, Vector3 position) =>
        new SceneObject(name) { LocalPosition = position }.Add<BoxCollider>(box => box.Size = new Vector3(2, 3, 0));
}
