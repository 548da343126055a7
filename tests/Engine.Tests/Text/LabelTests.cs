using System.Numerics;

namespace Engine.Tests.Text;

public sealed class LabelTests : WorldTest
{
    private readonly Font font = ConstantFont.Make();

    /// <summary>Twice as many pixels as canvas units.</summary>
    public LabelTests() : base(new WorldOptions { ScreenWidth = 2160, ScreenHeight = 3840 }) { }

    [Fact]
    public void Measures_in_canvas_units_and_lays_out_in_pixels()
    {
        var label = Make("one two three", new(70, 200));

        Assert.Equal(new Vector2(130, 40), label.PreferredSize);
        Assert.Equal((40, 2), (label.CachedLayout.ChosenSize, label.CachedLayout.LineCount));
    }

    [Fact]
    public void Lays_itself_out_again_when_something_changes_and_only_then()
    {
        var label = Make("0123456789", new(200, 100));
        label.BestFit = true;
        label.BestFitMax = 60;
        Test.Step();
        Assert.Equal(40 * 2, label.CachedLayout.ChosenSize);

        // What code does to find the largest size: the cached generator, with a scale factor of its own.
        label.CachedLayout.Generate(label.Text, label.Settings(new(300, 100)) with { ScaleFactor = 1 });
        Assert.Equal(60, label.CachedLayout.ChosenSize);
        label.BestFitMax = 35;
        World.LayOut();
        Assert.Equal(35 * 2, label.CachedLayout.ChosenSize);

        label.Rect.SizeDelta = new(100, 100);
        Test.Step();
        Assert.Equal(20 * 2, label.CachedLayout.ChosenSize);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            World.LayOut();
            _ = label.PreferredSize;
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_fixed_font_is_laid_out_at_its_own_size_and_shown_at_the_labels()
    {
        var label = Make("0123456789", new(100, 100));
        label.Font = ConstantFont.Make(size: 32, isDynamic: false);
        label.FontSize = 16;
        Test.Step();

        Assert.Equal(new Vector2(80, 16), label.PreferredSize);
        Assert.Equal((32, 1), (label.CachedLayout.ChosenSize, label.CachedLayout.LineCount));
        Assert.True(label.CachedLayout.Fits);
    }

    private Label Make(string text, Vector2 size)
    {
        Label? label = null;
        Test.Load(scene =>
        {
            var canvas = new SceneObject("Canvas");
            canvas.Add<Canvas>();
            label = new SceneObject("Label", canvas).Add<Label>();
            label.Rect.SizeDelta = size;
            label.Text = text;
            label.Font = font;
            label.FontSize = 20;
        });
        return label!;
    }
}
