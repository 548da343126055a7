using System.Globalization;

namespace Duvanto;

/// <summary>Shows how far a layout is from portrait to landscape.</summary>
public sealed class LayoutGauge : Component
{
    public ParamLayouterScript? Source { get; set; }

    public Image? Bar { get; set; }

    public Label? Number { get; set; }

    protected override void OnFrame()
    {
        var value = Source!.currOrientationValue;
        Bar!.FillAmount = value;
        Number!.Text = value.ToString("0.00", CultureInfo.InvariantCulture);
    }
}
