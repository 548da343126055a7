using System.Numerics;

namespace Phone;

/// <summary>
/// What lies above the game: a question, a letter, a list. It rises from the lower edge and is as high as what it holds, or, if it is
/// tall, as the screen allows. <see cref="SheetQueue"/> opens it.
/// </summary>
internal sealed class Sheet
{
    /// <summary>The surface goes on below the screen, so that its lower corners are never seen.</summary>
    public const float Hidden = 80;

    /// <summary>No window leaves wider margins beside the screen.</summary>
    private const float WidestMargin = 4000;

    private readonly Rising rising;

    internal Sheet(string name, SheetQueue queue)
    {
        Name = name;
        Root = new SceneObject(name, Overlay.Root);
        Root.Add<Canvas>();
        Root.Add<CanvasGroup>();
        var dim = SheetParts.Box("Dim", Root).Add<Image>();
        dim.Rect.Fill(-WidestMargin, -WidestMargin, -WidestMargin, -WidestMargin);
        dim.Reach = Reach.Window;
        // In a window taller than the screen the sheet comes from the window's edge.
        var below = SheetParts.Box("Below", Root).Add<Image>();
        (below.Color, below.Reach, below.Rect.Pivot) = (SheetParts.Ground, Reach.Margins, new Vector2(0.5f, 1));
        below.Rect.Place(new Vector2(0.5f, 0), Vector2.Zero, new Vector2(SheetParts.Width, WidestMargin));
        Surface = SheetParts.Box("Surface", Root);
        SheetParts.Show(Surface, "Interface/sheet").IsTouchTarget = true;
        (Surface.Rect!.AnchorMin, Surface.Rect.AnchorMax, Surface.Rect.Pivot) = (new Vector2(0.5f, 0), new Vector2(0.5f, 0), new Vector2(0.5f, 0));
        Surface.Rect.SizeDelta = new Vector2(SheetParts.Width, 0);
        rising = Root.Add<Rising>(it => (it.Surface, it.Below, it.Dim, it.Hidden, it.Queue, it.Sheet) = (Surface, below.Object, dim, Hidden, queue, this));
    }

    public string Name { get; }

    public SceneObject Root { get; }

    /// <summary>Holds all that the sheet shows, from top to bottom unless it is tall.</summary>
    public SceneObject Surface { get; }

    /// <summary>What Escape does. Without it the sheet wants an answer.</summary>
    public Action? Escaped { get; set; }

    /// <summary>How much of the surface's foot is not to be seen.</summary>
    public static float Foot => Hidden + SheetParts.Foot;

    /// <summary>Puts on it what it shows. One that fails at that goes again: an empty sheet would lock the game for good.</summary>
    internal void Build(Action<Sheet> build)
    {
        try
        {
            build(this);
        }
        catch
        {
            Close();
            throw;
        }
    }

    /// <summary>It reaches almost to the upper edge; its parts stand where they are put.</summary>
    public Sheet Tall()
    {
        Surface.Rect!.AnchorMax = new Vector2(0.5f, 1);
        (Surface.Rect.OffsetMin, Surface.Rect.OffsetMax) = (new Vector2(-SheetParts.Width / 2, -Hidden), new Vector2(SheetParts.Width / 2, -120));
        return this;
    }

    /// <summary>It fills the screen, or in a wide one its middle.</summary>
    public Sheet Full()
    {
        Root.Child("Below")!.SetActive(false);
        Surface.Get<Image>()!.Color = Color.Black;
        Surface.Get<Image>()!.Sprite = null;
        Surface.ClipsChildren = true;
        var room = Root.Rect!.Size;
        Surface.Rect!.AnchorMax = new Vector2(0.5f, 1);
        Surface.Rect.SizeDelta = new Vector2(Math.Min(room.X, room.Y * 0.8f), 0);
        rising.Hidden = 0;
        return this;
    }

    /// <summary>It becomes as high as its parts.</summary>
    public Sheet Column()
    {
        var column = Surface.Get<ColumnLayout>() ?? Surface.Add<ColumnLayout>();
        column.GrowsWithChildren = true;
        column.Padding = new Margins(SheetParts.Margin, SheetParts.Margin, 60, Foot + 48);
        return this;
    }

    public Sheet Title(string text)
    {
        SheetParts.Paragraph("Title", Surface, text, 52, SheetParts.Text, 32, FontStyle.Bold);
        return this;
    }

    /// <summary>Something that can be allowed or not.</summary>
    public Sheet Switch(string text, bool isOn, Action<bool> changed)
    {
        var row = SheetParts.Press(text, Surface, text, "open", () => { });
        row.PressedScale = 1;
        row.Object.Rect!.Place(Vector2.Zero, Vector2.Zero, new Vector2(SheetParts.Width - 2 * SheetParts.Margin, 144));
        var label = row.Object.Child("Text")!.Get<Label>()!;
        (label.Style, label.Alignment, label.BestFitMax, label.BalancesLines) = (FontStyle.Normal, new Vector2(0, 0.5f), 40, true);
        label.Rect.Fill(0, 8, 184, 8);
        var disc = SheetParts.Show(SheetParts.Box("Switch", row.Object), "Interface/sheet-switch");
        disc.Rect.Pivot = new Vector2(1, 0.5f);
        disc.Rect.Place(new Vector2(1, 0.5f), Vector2.Zero, new Vector2(144, 96));
        Show();
        row.Clicked.Add(() =>
        {
            isOn = !isOn;
            Show();
            changed(isOn);
        });
        return this;

        void Show() => disc.Sprite = Resources.Sprite($"Pictures/Interface/sheet-switch{(isOn ? "-on" : "")}");
    }

    /// <summary>What is asked, in a few words, and below it what it means.</summary>
    public Sheet Ask(string icon, string question, string meaning)
    {
        var sign = SheetParts.Box("Sign", Surface, 96);
        var picture = SheetParts.Show(SheetParts.Box("Icon", sign), $"Icons/{icon}");
        picture.Color = SheetParts.QuietText;
        picture.Rect.Place(new Vector2(0, 0.5f), new Vector2(40, 8), new Vector2(88));
        SheetParts.Paragraph("Question", Surface, question, 52, SheetParts.Text, 24, FontStyle.Bold);
        SheetParts.Paragraph("Meaning", Surface, meaning, 40, SheetParts.QuietText, 48);
        return this;
    }

    /// <summary>Answers that look alike, side by side.</summary>
    public Sheet Answer(params (string Text, Action Pressed)[] answers)
    {
        var row = SheetParts.Box("Answers", Surface, SheetParts.ButtonHeight);
        row.Add<RowLayout>(layout => (layout.Lengths, layout.StretchAcross, layout.Spacing) = (ChildLength.Shared, true, 24));
        foreach (var (text, pressed) in answers)
            SheetParts.Press(text, row, text, "light", pressed);
        return this;
    }

    /// <summary>A quieter answer, below the others.</summary>
    public Sheet Quietly(string text, Action pressed)
    {
        SheetParts.Box("Gap", Surface, 12);
        SheetParts.Press(text, Surface, text, "open", pressed).Object.Rect!.Place(
            Vector2.Zero, Vector2.Zero, new Vector2(SheetParts.Width - 2 * SheetParts.Margin, SheetParts.ButtonHeight));
        return this;
    }

    /// <summary>A title on the left, a note beside it, and the way to close.</summary>
    /// <returns>The note.</returns>
    public Label Head(string title, string note, Action close)
    {
        var label = SheetParts.Write("Title", Surface, title, 52, SheetParts.Text, FontStyle.Bold);
        label.Rect.Pivot = new Vector2(0, 0.5f);
        label.Rect.Place(new Vector2(0, 1), new Vector2(SheetParts.Margin, -100), new Vector2(note.Length > 0 ? 540 : 780, 90));
        var more = SheetParts.Write("Note", Surface, note, 40, SheetParts.QuietText);
        more.Alignment = more.Rect.Pivot = new Vector2(1, 0.5f);
        more.Rect.Place(Vector2.One, new Vector2(-SheetParts.Margin - 136, -100), new Vector2(260, 90));
        SheetParts.Cross(Surface, new Vector2(-SheetParts.Margin - 56, -100), close);
        Escaped = close;
        return more;
    }

    /// <summary>Parts below each other that can be scrolled.</summary>
    /// <param name="top">Kept free above them.</param>
    /// <param name="foot">Kept free below them.</param>
    public ColumnLayout List(float top, float foot)
    {
        var view = SheetParts.Box("View", Surface).Add<ScrollView>();
        view.Object.Rect!.Fill(0, foot, 0, top);
        // The finger drags the list also between its parts.
        view.Object.Add<Image>(ground => ground.Color = Color.White.WithAlpha(0));
        view.Content = SheetParts.Box("Rows", view.Object);
        (view.Content.Rect!.AnchorMin, view.Content.Rect.Pivot, view.Content.Rect.SizeDelta) = (new Vector2(0, 1), new Vector2(0.5f, 1), Vector2.Zero);
        return view.Content.Add<ColumnLayout>(column => column.GrowsWithChildren = true);
    }

    /// <summary>Sinks, and lets the game go on.</summary>
    /// <param name="answer">Reaches the game when it has its focus back.</param>
    public void Close(Action? answer = null) => rising.Leave(answer);

    /// <summary>Sinks, and rises again with something else on it.</summary>
    public void Turn(Action<Sheet> build) => rising.Turn(build);
}
