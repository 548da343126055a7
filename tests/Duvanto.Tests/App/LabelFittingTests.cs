using System.Numerics;

namespace Duvanto.Tests.App;

public sealed class LabelFittingTests : WorldTest
{
    private readonly Canvas canvas;
    private readonly List<Label> labels;

    public LabelFittingTests() : base(new WorldOptions { ScreenWidth = 540, ScreenHeight = 960 })
    {
        new SceneObject("Camera").Add<Camera>();
        canvas = new SceneObject("Canvas").Add<Canvas>();
        // Half the size wide each character: in 120 units these fit at 30, 24 and 26.
        labels = [Make("01234567"), Make("0123456789"), Make("012345678")];
    }

    [Fact]
    public void All_labels_get_the_size_of_the_one_with_least_room()
    {
        canvas.Object.Add<LabelAdjuster>(adjuster => (adjuster.canvas, adjuster.labelList) = (canvas, labels));
        Test.Step();
        Assert.All(labels, label => Assert.Equal((24, false), (label.FontSize, label.BestFit)));
    }

    [Fact]
    public void Labels_that_fit_themselves_are_made_equal_once_and_a_hidden_one_does_not_count()
    {
        labels.Add(Make("hidden"));
        labels[3].Object.SetActive(false);
        var adjuster = canvas.Object.Add<BestFitLabelAdjuster>(it => (it.canvas, it.labelList) = (canvas, labels));
        Test.StepUntil(() => !adjuster.resizeFonts);
        Assert.All(labels, label => Assert.Equal((24, true), (label.BestFitMax, label.BestFit)));
    }

    [Theory]
    [InlineData("0123456789", HorizontalOverflow.Overflow, 200, 40, 40)]
    [InlineData("0123456789", HorizontalOverflow.Overflow, 100, 40, 20)]
    [InlineData("01234 01234", HorizontalOverflow.Wrap, 100, 70, 35)]
    public void A_font_of_one_size_is_fitted_by_estimation(string text, HorizontalOverflow overflow, float width, float height, int size)
    {
        var label = labels[0];
        (label.Font, label.Text, label.HorizontalOverflow) = (ConstantFont.Make(isDynamic: false), text, overflow);
        label.Rect.Size = new Vector2(width, height);
        (label.BestFit, label.BestFitMax) = (true, 60);
        new SceneObject("Screen").Add<TranslationApplyScript>().SetTextFieldsMaxSize(label);
        Assert.Equal((size, false), (label.BestFitMax, label.BestFit));
    }

    private Label Make(string text)
    {
        var label = new SceneObject(text, canvas.Object).Add<Label>();
        label.Rect.Size = new Vector2(120, 50);
        (label.Text, label.Font) = (text, ConstantFont.Make());
        return label;
    }
}
