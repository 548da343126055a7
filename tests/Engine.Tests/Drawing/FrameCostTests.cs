using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawing;

public class FrameCostTests : WorldTest
{
    [Fact]
    public void A_frame_in_which_nothing_changes_allocates_nothing()
    {
        new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var canvas = new SceneObject("canvas").Add<Canvas>().Object;
        var row = new SceneObject("row", canvas);
        row.Add<RowLayout>();
        for (var i = 0; i < 4; i++)
        {
            new SceneObject("disc").Add<SpriteRenderer>(it => it.Sprite = Resources.Sprite("Pictures/Discs/duvanto1/black"));
            var image = new SceneObject("image", row).Add<Image>(it => it.Sprite = Resources.Sprite("Pictures/Interface/button-green"));
            image.Object.Add<Button>();
            new SceneObject("label", image.Object).Add<Label>(label => label.Text = "Play");
            (image.FillAmount, image.FillWay, image.Color) = (0.5f, (FillWay)(i % 3), Color.Hex(0xffee00));
            new SceneObject("clips").Add<SpriteClips>(it => it.Clips = [new Clip("still", [new Sprite(new Picture(1, 1))]) { Loops = true }]);
        }
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        var target = surface.Canvas;
        var before = 0L;
        for (var frame = 0; frame < 400; frame++)
        {
            // The first frames load and render; the runtime itself allocates while it makes code faster.
            if (frame == 300)
                before = GC.GetAllocatedBytesForCurrentThread();
            World.Step();
            World.Draw(target, 540, 960);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
