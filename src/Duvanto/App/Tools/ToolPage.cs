using System.Numerics;

namespace Duvanto;

/// <summary>A plain page for trying something out: a title, what its scene puts below it, and the log above the banner.</summary>
internal sealed class ToolPage
{
    public const float Width = PageFrame.Width;

    private const float LogHeight = 400;

    public ToolPage(string title, bool hasLog = true)
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        Canvas = Make.Canvas("Canvas").LaidOut();
        Make.Background(Canvas);
        Make.Label("Title", Canvas, title, Theme.DialogTitleSize, bold: true).Rect.Place(Theme.Top, new Vector2(0, -90), new Vector2(Width, 90));
        if (!hasLog)
            return;

        var plate = Make.Panel("Log", Make.Foot(Canvas));
        plate.Rect.Place(Theme.Top, new Vector2(0, Theme.Gap + LogHeight / 2), new Vector2(Width, LogHeight));
        var lines = Make.Label("Lines", plate.Object, "", Theme.SmallestSize);
        lines.Rect.Fill(32, 24, 32, 24);
        (lines.Alignment, lines.Color) = (new Vector2(0, 1), Theme.QuietText);
        lines.Object.Add<LogLines>();
    }

    public SceneObject Canvas { get; }

    /// <summary>Buttons in two columns. Gives where they end.</summary>
    public static float AddButtons(SceneObject parent, float top, params (string Text, Action Operation)[] buttons)
    {
        foreach (var (i, (text, operation)) in buttons.Index())
        {
            var button = Make.Button(text, parent, text);
            var place = new Vector2((i % 2 - 0.5f) * (Width + Theme.RowGap) / 2, top - Theme.ButtonHeight / 2 - i / 2 * (Theme.ButtonHeight + Theme.RowGap));
            button.Object.Rect!.Place(Theme.Top, place, new Vector2((Width - Theme.RowGap) / 2, Theme.ButtonHeight));
            button.Clicked.Bind(operation);
        }
        return top - (buttons.Length + 1) / 2 * (Theme.ButtonHeight + Theme.RowGap);
    }
}
