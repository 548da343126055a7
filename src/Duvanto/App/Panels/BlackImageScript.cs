/*
 * Exposes the alpha of an image as the parameter "Alpha", so that BlackoutPanelScript can set or
 * animate it. Each change starts from the colour remembered at first use and replaces only its
 * alpha.
 */
namespace Corvane.GUI;

/// <summary>A shade whose alpha can be animated.</summary>
public sealed class BlackImageScript : BaseItemScript
{
    private const string Alpha = "Alpha";

    public Image myImage = null!;
    public Color startColor;

    private bool isColorKnown;

    protected override void OnStart() => RememberColor();

    public static Dictionary<string, float> MakeParamsDictionary(float alpha) => new() { [Alpha] = alpha };

    public override void SetParam(string? key, float value)
    {
        if (key != Alpha)
            return;
        RememberColor();
        myImage.Color = startColor.WithAlpha(value);
    }

    public override Dictionary<string, float> GetParamsDictionary() => MakeParamsDictionary(myImage.Color.A);

    /// <summary>Its panel may hide it before it starts.</summary>
    private void RememberColor()
    {
        // Taken once only: a later OnStart would otherwise remember a colour that SetParam has
        // already faded.
        if (!isColorKnown)
            startColor = myImage.Color;
        isColorKnown = true;
    }
}
