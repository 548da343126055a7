using System.Numerics;

namespace Engine.Tests.Text;

public sealed class FontsTests : WorldTest
{
    private readonly TextGenerator generator = new();

    [Fact]
    public void Thai_marks_stand_on_their_letters()
    {
        Assert.Equal(Width("ทน"), Width("ที่นี้"));
        Assert.Equal(Width("ท\u200Bน"), Width("ทน"));
    }

    [Fact]
    public void Every_language_is_shown_in_its_own_letter_shapes()
    {
        Test.Load(scene =>
        {
            new SceneObject("Camera").Add<Camera>();
            var canvas = new SceneObject("Canvas");
            canvas.Add<Canvas>();
            var label = new SceneObject("Label", canvas).Add<Label>();
            label.Rect.Fill();
            label.Text = "直";
            label.FontSize = 800;
        });

        var pictures = new[] { SystemLanguage.English, SystemLanguage.Japanese, SystemLanguage.ChineseSimplified }.Select(language =>
        {
            Fonts.Language = language;
            return Convert.ToHexString(World.Capture(54, 96).ToPng());
        }).ToArray();

        Assert.Equal(pictures[0], pictures[1]);
        Assert.NotEqual(pictures[1], pictures[2]);
    }

    [Fact]
    public void Lines_break_alike_at_every_scale()
    {
        var settings = new TextSettings { Font = Fonts.Default, Size = 36, Extent = new(500, 900) };
        const string text = "Drehe gegnerische Steine um, indem du sie zwischen zwei eigene nimmst. 相手の石をはさんで、ひっくり返しましょう。";
        var expected = Ends(settings);

        for (var scale = 0.2f; scale < 3; scale *= 1.1f)
            Assert.Equal(expected, Ends(settings with { ScaleFactor = scale }));

        int[] Ends(TextSettings settings)
        {
            generator.Generate(text, settings);
            return [.. generator.Layout!.Lines.Select(line => line.End)];
        }
    }

    private float Width(string text) => generator.PreferredWidth(text, new() { Font = Fonts.Default, Size = 100 });
}
