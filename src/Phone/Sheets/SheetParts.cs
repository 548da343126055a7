using System.Numerics;

namespace Phone;

/// <summary>Makes what the phone's own screens consist of: graphite, flat, with ivory buttons, so that nobody takes it for a part of the game.</summary>
internal static class SheetParts
{
    /// <summary>Free at the left and right edges.</summary>
    public const float Margin = 64;

    /// <summary>How wide a sheet is on every screen.</summary>
    public const float Width = 1080;

    public const float ButtonHeight = 120;

    public static readonly Color Ground = Color.Hex(0x1d2022);
    public static readonly Color Text = Color.White;
    public static readonly Color QuietText = Color.Hex(0xb4bab8);
    public static readonly Color TextOnLight = Ground;

    /// <summary>Tall phones have round corners.</summary>
    public static float Foot => Screen.Height >= Screen.Width * 2 ? 40 : 0;

    public static SceneObject Box(string name, SceneObject parent)
    {
        var it = new SceneObject(name, parent);
        it.MakeRect().Fill();
        return it;
    }

    public static SceneObject Box(string name, SceneObject parent, float height)
    {
        var it = Box(name, parent);
        it.Rect!.Place(Vector2.Zero, Vector2.Zero, new Vector2(Width - 2 * Margin, height));
        return it;
    }

    /// <param name="picture">Its path below "Pictures".</param>
    public static Image Show(SceneObject it, string picture)
    {
        var image = it.Add<Image>();
        (image.Sprite, image.IsTouchTarget) = (Resources.Sprite("Pictures/" + picture), false);
        return image;
    }

    public static Label Write(string name, SceneObject parent, string text, int size, Color colour, FontStyle style = FontStyle.Normal)
    {
        var label = Box(name, parent).Add<Label>();
        (label.Text, label.FontSize, label.Style, label.Color) = (text, size, style, colour);
        label.Alignment = new Vector2(0, 0.5f);
        (label.BestFit, label.BestFitMin, label.BestFitMax) = (true, 24, size);
        return label;
    }

    /// <summary>As high as its text needs, and a gap below it.</summary>
    public static Label Paragraph(string name, SceneObject parent, string text, int size, Color colour, float gap, FontStyle style = FontStyle.Normal)
    {
        var label = Write(name, parent, text, size, colour, style);
        (label.BestFit, label.BalancesLines, label.Alignment) = (false, true, new Vector2(0, 1));
        label.Rect.Place(Vector2.Zero, Vector2.Zero, new Vector2(Width - 2 * Margin, 0));
        label.Rect.SizeDelta = label.Rect.SizeDelta with { Y = label.PreferredHeight + gap };
        return label;
    }

    /// <summary>A thin line across a sheet.</summary>
    public static void Rule(SceneObject parent, float y)
    {
        var line = Box("Line", parent).Add<Image>();
        (line.Color, line.IsTouchTarget) = (Color.White.WithAlpha(0.1f), false);
        line.Rect.Place(new Vector2(0.5f, 1), new Vector2(0, y), new Vector2(Width - 2 * Margin, 2));
    }

    /// <param name="look">"light" stands out, "open" is its text only, "round" carries an icon.</param>
    public static Button Press(string name, SceneObject parent, string text, string look, Action pressed)
    {
        var it = Box(name, parent);
        Show(it, $"Interface/sheet-{look}").IsTouchTarget = true;
        var button = it.Add<Button>();
        button.Looks = new ButtonLooks { Pressed = Resources.Sprite($"Pictures/Interface/sheet-{look}-pressed") };
        button.Clicked.Add(pressed);
        var label = Write("Text", it, text, 44, look == "light" ? TextOnLight : Text, FontStyle.Bold);
        label.Alignment = new Vector2(0.5f);
        label.Rect.Fill(24, 8, 24, 8);
        return button;
    }

    /// <summary>The way to close what fills the screen, its middle that far from the upper right corner.</summary>
    public static Button Cross(SceneObject parent, Vector2 fromCorner, Action pressed)
    {
        var close = Press("Close", parent, "", "round", pressed);
        close.Object.Rect!.Place(Vector2.One, fromCorner, new Vector2(112));
        Show(Box("Icon", close.Object), "Icons/close").Rect.Place(new Vector2(0.5f), Vector2.Zero, new Vector2(56));
        return close;
    }
}
