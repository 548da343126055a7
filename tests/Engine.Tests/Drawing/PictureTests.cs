namespace Engine.Tests.Drawing;

public class PictureTests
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
}
