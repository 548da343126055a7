using static Duvanto.PrefsValues;
using static Duvanto.TexturesScript;

namespace Duvanto.Tests.Social;

public sealed class SharePictureTests : WorldTest
{
    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Blue = new(0, 0, 1);

    private TexturesScript it = null!;

    public SharePictureTests()
    {
        Test.Load(_ =>
        {
            AppServices.Build();
            it = new SceneObject("Pictures").Add<TexturesScript>(ShareArt.Fill);
        });
        Test.Step();
    }

    [Theory]
    // Alpha of the picture below and of the one above; the red of the first that is left, and the alpha.
    [InlineData(1, 0.2f, 0.8f, 1)]
    [InlineData(0.4f, 0.2f, 0.5f, 0.4f)]
    [InlineData(0.2f, 0.4f, 0, 0.4f)]
    [InlineData(0.4f, 0, 1, 0.4f)]
    public void The_more_opaque_picture_wins(float below, float above, float red, float alpha)
    {
        var result = new Picture(1, 1, Blue.WithAlpha(above)).BlendOnto(new Picture(1, 1, Red.WithAlpha(below)), 0, 0)[0, 0];
        Assert.Equal((red, alpha), (MathF.Round(result.R, 2), MathF.Round(result.A, 2)));
    }

    [Fact]
    public void What_would_reach_beyond_an_edge_is_moved_back()
    {
        Assert.Equal("...##", Draw(5, 2, 4));
        Assert.Equal("##...", Draw(5, 2, -3));
        Assert.Equal("#####", Draw(5, 9, 1));

        static string Draw(int size, int length, int x)
        {
            var below = new Picture(length, 1, Red).BlendOnto(new Picture(size, 2, Blue), x, -1);
            return string.Concat(Enumerable.Range(0, size).Select(column => below[column, 0] == Red ? '#' : '.'));
        }
    }

    [Fact]
    public void A_screen_carries_the_games_name_and_stays_as_it_is()
    {
        it.screenshotTexture = new Picture(540, 1000, Red);
        it.commonLogo = new Picture(40, 10, Blue);
        var settings = PrefsManager.Instance;
        // 70 of 1000 high, 20 below the upper edge, and four times as wide as high.
        settings.sharePressPlace = SharePlace.STATISTICS;
        Assert.Equal((130, 410, 910, 980), Find(it.GenerateShareImage(TargetSocialService.INSTAGRAM)));
        settings.sharePressPlace = SharePlace.SUMMUP_OFFLINE;
        Assert.Equal((49, 329, 910, 980), Find(it.GenerateShareImage(TargetSocialService.TWITTER)));
        Assert.Equal(Red, it.screenshotTexture[270, 950]);
        settings.sharePressPlace = SharePlace.NORMAL;
        Assert.Equal(1024, it.GenerateShareImage(TargetSocialService.TWITTER).Width);

        static (int, int, int, int) Find(Picture picture)
        {
            var columns = Enumerable.Range(0, picture.Width).Where(x => picture[x, 950] == Blue).ToArray();
            var rows = Enumerable.Range(0, picture.Height).Where(y => picture[columns[0], y] == Blue).ToArray();
            return (columns[0], columns[^1] + 1, rows[0], rows[^1] + 1);
        }
    }

    [Theory]
    [InlineData(LanguageManager.GameLanguages.CHINESE, "zh")]
    [InlineData(LanguageManager.GameLanguages.GERMAN, "en")]
    public void A_language_without_a_picture_has_the_english_one(LanguageManager.GameLanguages language, string expected)
    {
        Dictionary<string, Picture> pictures = new() { ["en"] = new Picture(1, 1), ["zh"] = new Picture(2, 1) };
        it.tweetDuvantoTex = new PicturesByCode(code => pictures.GetValueOrDefault(code));
        LanguageManager.Instance!.gameLanguage = language;
        Assert.Equal(pictures[expected].Width, it.GetLogoTexTwitter("").Width);
    }

    [Fact]
    public void The_screen_is_kept_once_for_each_place()
    {
        var settings = PrefsManager.Instance;
        settings.sharePressPlace = SharePlace.STATISTICS;
        it.StartRoutine(it.SaveScreenshot());
        Test.Step();
        var first = it.screenshotTexture;
        it.StartRoutine(it.SaveScreenshot());
        Test.Step();
        Assert.Same(first, it.screenshotTexture);
        settings.lastGeneratedImagePlace = SharePlace.NULL;
        it.StartRoutine(it.SaveScreenshot());
        Test.Step();
        Assert.NotSame(first, it.screenshotTexture);
        Assert.Equal(1080, first!.Width);
    }

    [Fact]
    public void Numbers_are_put_together_from_digits()
    {
        // Two rows of five digits, 3 wide and 2 high, the digit's number in their red.
        var font = new Picture(5 * 5 + 2, 9);
        for (var digit = 0; digit < 10; digit++)
            new Picture(3, 2, new Color(digit / 10f, 0, 0)).BlendOnto(font, 2 + digit % 5 * 5, digit < 5 ? 5 : 1);
        it.fontTexture = font;
        var number = it.IntToTexture(9073, 1);
        Assert.Equal((12, 2), (number.Width, number.Height));
        Assert.Equal("9073", string.Concat(Enumerable.Range(0, 4).Select(i => (int)MathF.Round(number[i * 3 + 1, 1].R * 10))));
        Assert.Equal(6, it.IntToTexture(0, 2).Width);
    }

    [Theory]
    [InlineData(ImageFilterMode.Nearest, "1 3")]
    [InlineData(ImageFilterMode.Biliner, "1 3")]
    [InlineData(ImageFilterMode.Average, "1 2.5")]
    public void A_picture_is_made_smaller_in_three_ways(ImageFilterMode filter, string expected)
    {
        var source = new Picture(4, 4);
        for (var i = 0; i < 16; i++)
            source[i % 4, i / 4] = new Color((i % 4 + 1) / 5f, 0, 0);
        var half = ResizeTexture(source, filter, 0.5f);
        Assert.Equal((2, expected), (half.Width, $"{Read(0)} {Read(1)}"));

        float Read(int x) => MathF.Round(half[x, 0].R * 5, 1);
    }
}
