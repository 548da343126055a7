using System.Numerics;

namespace Samples;

/// <summary>Shows the piece for the mark that a label names, in a friendly tone of the label's colour. The label itself stays unseen.</summary>
public sealed class MarkPiece : Component
{
    private const float LandingSeconds = 0.18f;

    /// <summary>Between two pieces, so that one sees where the computer answers.</summary>
    private const float Pause = 0.3f;

    private static readonly PerRun<float> nextLanding = new();

    private string shown = "";
    private float landing;

    public Label Mark { get; set; } = null!;

    /// <summary>Comes down onto the board, one after the other. Otherwise it is simply there.</summary>
    public bool Lands { get; set; }

    /// <summary>It has yet to be seen whole.</summary>
    public bool IsLanding => Lands && (shown != Mark.Text || (shown.Length > 0 && Time.SinceStart < landing + LandingSeconds));

    public static void Build(SceneObject place, Label mark, float size, bool lands)
    {
        mark.Enabled = false;
        var image = Make.Box("Piece", place).Add<Image>();
        image.IsTouchTarget = false;
        image.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(size));
        image.Object.Add<MarkPiece>(piece => (piece.Mark, piece.Lands) = (mark, lands));
    }

    protected override void OnStart() => OnFrame();

    protected override void OnFrame()
    {
        var piece = Get<Image>()!;
        if (shown != Mark.Text)
        {
            shown = Mark.Text;
            piece.Sprite = shown.Length == 0 ? null : Resources.Sprite(shown == "X" ? "Pictures/Samples/cross" : "Pictures/Samples/nought");
            landing = Math.Max(Time.SinceStart, nextLanding.Value);
            if (Lands && shown.Length > 0)
                nextLanding.Value = landing + Pause;
        }
        var share = Lands ? Math.Clamp((Time.SinceStart - landing) / LandingSeconds, 0, 1) : 1;
        piece.Color = Soft(Mark.Color).WithAlpha(shown.Length == 0 ? 0 : share);
        Object.LocalScale = new Vector3(new Vector2(1.25f - 0.25f * share), 1);
    }

    /// <summary>Players bring any colour, pure blue and dull grey too: all become light and warm enough for the board, and stay different.</summary>
    private static Color Soft(Color colour)
    {
        // Without most of its grey first: what is dull would turn out almost white.
        var grey = 0.8f * Math.Min(colour.R, Math.Min(colour.G, colour.B));
        var rest = Math.Max(0.01f, Math.Max(colour.R, Math.Max(colour.G, colour.B)) - grey);
        colour = new Color((colour.R - grey) / rest, (colour.G - grey) / rest, (colour.B - grey) / rest);
        var red = 0.30f + 0.58f * colour.R + 0.08f * colour.G;
        var green = 0.27f + 0.10f * colour.R + 0.38f * colour.G + 0.26f * colour.B;
        var blue = 0.27f + 0.08f * colour.G + 0.58f * colour.B;
        var brightest = Math.Max(red, Math.Max(green, blue)) / 0.88f;
        return new Color(red / brightest, green / brightest, blue / brightest);
    }
}
