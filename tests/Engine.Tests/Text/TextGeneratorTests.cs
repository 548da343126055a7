using System.Numerics;

namespace Engine.Tests.Text;

public sealed class TextGeneratorTests
{
    /// <summary>Half as wide as high: ten characters at size 20 are 100 wide and 20 high.</summary>
    private readonly Font font = ConstantFont.Make();
    private readonly TextGenerator generator = new();

    [Theory]
    [InlineData("one two three", 70, "one two|three")]
    [InlineData("one two three", 69.9f, "one|two|three")]
    [InlineData("one  \n\n  two ", 100, "one||two")]
    [InlineData("incomprehensible me", 100, "incomprehe|nsible me")]
    [InlineData("a well-known fact", 70, "a well-|known|fact")]
    [InlineData("from -5 to 10\u00A0000", 60, "from|-5 to|10\u00A0000")]
    [InlineData("Quoi donc\u202F?", 90, "Quoi|donc\u202F?")]
    [InlineData("先手が打つ。次", 50, "先手が打|つ。次")]
    [InlineData("待って、「はい」", 30, "待っ|て、|「は|い」")]
    [InlineData("한국어 문장", 40, "한국어|문장")]
    [InlineData("กา\u200Bขา\u200Bคา", 40, "กา\u200Bขา|คา")]
    public void Breaks_lines(string text, float width, string expected)
    {
        generator.Generate(text, new() { Font = font, Size = 20, Extent = new(width, 500) });

        Assert.Equal(expected, string.Join('|', generator.Layout!.Lines.Select(line => text[line.Start..line.End])));
        Assert.Equal(expected.Split('|').Length, generator.LineCount);
    }

    [Theory]
    [InlineData("one two three", 110, "one two|three")]
    [InlineData("one two three four", 160, "one two|three four")]
    [InlineData("先手が打つのです", 70, "先手が打|つのです")]
    [InlineData("one two", 100, "one two")]
    [InlineData("The game is lost. Are you?", 200, "The game is lost.|Are you?")]
    [InlineData("The game is lost. No?", 200, "The game is|lost. No?")]
    public void Balances_lines(string text, float width, string expected)
    {
        generator.Generate(text, new() { Font = font, Size = 20, Extent = new(width, 500), BalancesLines = true });

        Assert.Equal(expected, string.Join('|', generator.Layout!.Lines.Select(line => text[line.Start..line.End])));
    }

    [Theory]
    // One line of 10 characters at size s is 5s wide.
    [InlineData("0123456789", 200, 100, HorizontalOverflow.Wrap, 40)]
    [InlineData("0123456789", 199, 100, HorizontalOverflow.Wrap, 39)]
    [InlineData("0123456789", 1000, 33, HorizontalOverflow.Wrap, 33)]
    [InlineData("0123456789", 1000, 1000, HorizontalOverflow.Wrap, 60)]
    [InlineData("0123456789", 10, 10, HorizontalOverflow.Wrap, 10)]
    // Two lines of 4 characters at 50, where one line of 9 would end at 22.
    [InlineData("four five", 100, 100, HorizontalOverflow.Wrap, 50)]
    [InlineData("four five", 100, 100, HorizontalOverflow.Overflow, 22)]
    [InlineData("", 100, 45, HorizontalOverflow.Wrap, 45)]
    public void Best_fit_is_the_largest_size_that_fits_both_ways(string text, float width, float height, HorizontalOverflow overflow, int expected)
    {
        var settings = new TextSettings
        {
            Font = font,
            BestFit = true,
            BestFitMin = 10,
            BestFitMax = 60,
            Extent = new(width, height),
            HorizontalOverflow = overflow,
        };

        Assert.True(generator.Generate(text, settings));

        Assert.Equal(expected, generator.ChosenSize);
        Assert.Equal(width > 10, generator.Fits);
    }

    [Fact]
    public void Scaled_results_give_the_whole_size_back()
    {
        for (var scale = 0.1f; scale < 3; scale += 0.0137f)
        {
            for (var size = 10; size < 60; size++)
            {
                generator.Generate("ab", new()
                {
                    Font = font,
                    BestFit = true,
                    BestFitMax = 99,
                    ScaleFactor = scale,
                    Extent = new(500, size),
                });

                Assert.Equal(size, (int)(generator.ChosenSize / scale));
            }
        }
    }

    [Fact]
    public void Preferred_sizes_are_those_of_the_text()
    {
        var settings = new TextSettings { Font = font, Size = 20, Extent = new(70, 10) };

        Assert.Equal(130, generator.PreferredWidth("one two three", settings));
        Assert.Equal(40, generator.PreferredHeight("one two three", settings));
        Assert.Equal(20, generator.PreferredHeight("one two three", settings with { HorizontalOverflow = HorizontalOverflow.Overflow }));
        Assert.Equal(50, generator.PreferredHeight("one two three", settings with { LineSpacing = 1.5f }));
        Assert.Equal(260, generator.PreferredWidth("one two three", settings with { ScaleFactor = 2 }));
        Assert.Equal(0, generator.ChosenSize);
    }

    [Fact]
    public void Measuring_leaves_the_layout_alone()
    {
        var settings = new TextSettings { Font = font, Size = 20, Extent = new(70, 100) };
        generator.Generate("one two three", settings);

        generator.PreferredWidth("x", settings);

        Assert.Equal([7, 13], generator.Layout!.Lines.Select(line => line.End));
    }

    [Fact]
    public void Fixed_fonts_know_only_their_own_size()
    {
        var settings = new TextSettings
        {
            Font = ConstantFont.Make(size: 32, isDynamic: false),
            Size = 20,
            ScaleFactor = 1.6f,
            BestFit = true,
            Extent = new(100, 100),
        };

        generator.Generate("0123456789", settings);

        Assert.Equal(32, generator.ChosenSize);
        Assert.Equal(160, generator.PreferredWidth("0123456789", settings));
        Assert.Equal(160, generator.PreferredWidth("0123456789", settings with { Size = 0 }));
    }

    [Fact]
    public void Without_a_font_nothing_is_laid_out()
    {
        generator.Generate("text", new() { Font = font, Size = 20 });

        Assert.False(generator.Generate("text", new() { Size = 20 }));

        Assert.Equal(0, generator.ChosenSize);
        Assert.Null(generator.Layout);
    }

    [Fact]
    public void Lines_stand_where_they_are_aligned()
    {
        var settings = new TextSettings { Font = font, Size = 20, Extent = new(100, 60) };

        Assert.Equal([new Vector2(40, 25), new(30, 45)], Places(settings));
        Assert.Equal([new Vector2(0, 15), new(0, 35)], Places(settings with { Alignment = new(0, 1) }));
        Assert.Equal([new Vector2(80, 35), new(60, 55)], Places(settings with { Alignment = new(1, 0) }));
        Assert.Equal([new Vector2(0, 15)], Places(settings with
        {
            Alignment = new(0, 1),
            Extent = new(100, 39),
            VerticalOverflow = VerticalOverflow.Truncate,
        }));

        IEnumerable<Vector2> Places(TextSettings settings)
        {
            generator.Generate("ab\nabcd", settings);
            return generator.Layout!.Lines.Select(line => line.Position);
        }
    }
}
