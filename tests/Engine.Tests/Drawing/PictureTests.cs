using System.Numerics;

namespace Engine.Tests.Drawing;

public class PictureTests : WorldTest
{
    private const string HalfRed = """
        <svg xmlns="http://www.w3.org/2000/svg" width="8" height="4"><rect width="8" height="2" fill="#f00"/></svg>
        """;

    [Fact]
    public void Pixels_are_counted_from_the_lower_left_and_survive_a_file()
    {
        var picture = Picture.FromSvg(HalfRed);
        Assert.Equal((8, 4), (picture.Width, picture.Height));
        Assert.Equal(Color.Hex(0xff0000), picture[0, 3]);
        Assert.Equal(Color.Clear, picture[0, 1]);

        picture[7, 0] = new Color(0, 1, 0, 0.2f);
        var read = Picture.FromBytes(picture.ToPng())!;
        Assert.Equal(new Color(0, 1, 0, 0.2f), read[7, 0]);
        Assert.Equal(Color.Hex(0xff0000), read[0, 3]);
        Assert.Equal(Color.Hex(0xff0000), read.Resized(16, 8)[0, 7]);
        Assert.Throws<ArgumentOutOfRangeException>(() => read[8, 0]);
    }

    [Fact]
    public void What_is_no_picture_gives_none()
    {
        Assert.Null(Picture.FromBytes("<html>404</html>"u8));
        Assert.Null(Picture.FromBytes([]));
        // A header that claims 60000×60000 pixels and nothing behind it.
        Assert.Null(Picture.FromBytes(Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAA6mAAAOpgCAYAAACwDMbsAAAADElEQVR4nGNgYGAAAAAEAAH2FzhVAAAAAElFTkSuQmCC")));
    }

    [Fact]
    public void All_art_of_the_game_can_be_read()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder.FullName, "assets", "Pictures")))
            folder = folder.Parent!;
        var files = Directory.GetFiles(Path.Combine(folder.FullName, "assets"), "*.svg", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        // What can't be read is logged, which fails the test.
        Parallel.ForEach(files, file => Picture.FromSvg(File.ReadAllText(file)).Prepare(0.1f));
    }

    [Fact]
    public void A_large_picture_shows_no_seams()
    {
        var picture = Picture.FromSvg("""
            <svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280"><defs><linearGradient id="a" gradientUnits="userSpaceOnUse" x2="720" y2="1280">
            <stop offset="0" stop-color="#126"/><stop offset="1" stop-color="#fc8"/></linearGradient></defs>
            <rect width="720" height="1280" fill="url(#a)"/><path d="M0 0L720 1280" stroke="#fff" stroke-width="9"/></svg>
            """);
        new SceneObject("camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>().HalfHeight = 6.4f;
        new SceneObject("ground").Add<SpriteRenderer>().Sprite = new Sprite(picture);
        var seen = World.Capture(720, 1280);
        for (var y = 0; y < 1280; y++)
        {
            for (var x = y % 7; x < 720; x += 7)
                Assert.Equal(picture[x, y].G, seen[x, y].G, 0.02f);
        }
    }

    [Fact]
    public void An_unknown_kind_of_drawing_is_refused_as_a_whole()
    {
        Test.Expect("<text>");
        var picture = Picture.FromSvg("""<svg xmlns="http://www.w3.org/2000/svg" width="2" height="2"><rect width="2" height="2"/><text>a</text></svg>""");
        Assert.Equal(Color.Clear, picture[0, 0]);
    }

    [Theory]
    [InlineData("groups without end")]
    [InlineData("a mask that masks itself")]
    [InlineData("few patterns that ask for many shapes")]
    public void A_picture_from_elsewhere_can_not_bring_the_program_down(string what)
    {
        var content = what switch
        {
            "groups without end" => string.Concat(Enumerable.Repeat("<g>", 20_000)) + string.Concat(Enumerable.Repeat("</g>", 20_000)),
            "a mask that masks itself" => """<defs><mask id="a"><rect width="2" height="2" mask="url(#a)"/></mask></defs><rect width="2" height="2" mask="url(#a)"/>""",
            _ => "<defs>" + string.Concat(Enumerable.Range(0, 40).Select(i =>
                $"""<pattern id="p{i}" patternUnits="userSpaceOnUse" width="1" height="1">{Square(i + 1)}{Square(i + 1)}</pattern>""")) + "</defs>" + Square(0),
        };
        Test.Expect("Reading an SVG picture");
        Assert.Equal(Color.Clear, Picture.FromSvg($"""<svg xmlns="http://www.w3.org/2000/svg" width="2" height="2">{content}</svg>""")[0, 0]);

        static string Square(int pattern) => $"""<rect width="1" height="1" fill="{(pattern < 40 ? $"url(#p{pattern})" : "#fff")}"/>""";
    }
}
