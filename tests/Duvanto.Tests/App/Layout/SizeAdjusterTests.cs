using System.Numerics;

namespace Duvanto.Tests.App.Layout;

public sealed class SizeAdjusterTests : WorldTest
{
    private readonly SizeAdjusterScript adjuster;

    public SizeAdjusterTests()
    {
        new SceneObject("Camera").Add<Camera>();
        adjuster = Make.Canvas("Canvas").Add<SizeAdjusterScript>();
    }

    [Fact]
    public void Labels_of_a_group_end_with_one_size_and_find_a_new_one_for_new_texts()
    {
        // Each character is half as wide as high: 200 units hold ten at 40, and eight at 50.
        var (one, two, alone) = (Add("0123456789", 1), Add("0123456789AB", 1), Add("01234567", 2));
        Test.Step();
        Assert.Equal([32, 32, 49], new[] { one, two, alone }.Select(label => label.FontSize));
        Assert.False(one.BestFit);

        two.Text = "0123";
        adjuster.UpdateNoTranslationsFields();
        adjuster.ApplyTranslations();
        Assert.Equal([39, 39, 49], new[] { one, two, alone }.Select(label => label.FontSize));
    }

    [Theory]
    [InlineData("0123456789", "012...")]
    [InlineData("012345", "012345")]
    public void What_fits_at_no_size_is_cut(string text, string left)
    {
        var label = Add(text, 0, ownSize: true);
        label.Rect.Size = new Vector2(8, 50);
        Test.Step();
        Assert.Equal((left, 40, false), (label.Text, label.FontSize, label.BestFit));
    }

    [Theory]
    [InlineData("0123456789", HorizontalOverflow.Overflow, 100, 40, 20)]
    [InlineData("01", HorizontalOverflow.Overflow, 400, 400, 60)]
    [InlineData("01234 01234", HorizontalOverflow.Wrap, 100, 70, 35)]
    public void A_font_of_one_size_is_fitted_by_estimation(string text, HorizontalOverflow overflow, float width, float height, int size)
    {
        var label = Add(text, 0);
        (label.Font, label.HorizontalOverflow) = (ConstantFont.Make(isDynamic: false), overflow);
        label.Rect.Size = new Vector2(width, height);
        adjuster.SetTextFieldsMaxSize(label);
        Assert.Equal((size, false), (label.BestFitMax, label.BestFit));
    }

    private Label Add(string text, int group, bool ownSize = false)
    {
        var label = Make.Label(text, adjuster.Object, text);
        label.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(200, 80));
        (label.Font, label.BestFit, label.BestFitMax, label.HorizontalOverflow) = (ConstantFont.Make(), false, 60, HorizontalOverflow.Overflow);
        adjuster.translationTargets = [.. adjuster.translationTargets, new() { Target = label, SizeGroup = group, SizeIgnore = ownSize }];
        return label;
    }
}
