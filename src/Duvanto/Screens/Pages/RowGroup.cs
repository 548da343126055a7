using System.Numerics;

namespace Duvanto;

/// <summary>
/// Rows that belong together, on one panel. Each begins with a picture and its name. The button that fills a row, or stands at its
/// end, has no text but the row's value: whoever shows a value writes all texts below the button.
/// </summary>
public sealed class RowGroup
{
    private const float Edge = 8;
    private const float Inset = 24;
    private const float PictureWidth = 104;
    private const float ArrowWidth = 44;
    private const float ValueWidth = 400;

    /// <summary>Long names have short values beside them: together they fit in every language.</summary>
    private const float RoomBesideCaption = 340;

    private const int Captions = 101;

    private readonly TranslationApplyScript texts;
    private readonly float rowHeight;

    public RowGroup(SceneObject column, TranslationApplyScript texts, float rowHeight)
    {
        (this.texts, this.rowHeight) = (texts, rowHeight);
        Panel = Make.Panel("Group", column).Object;
        Panel.Rect!.Size = new Vector2(PageFrame.Width, 2 * Edge);
        var layout = Panel.Add<ColumnLayout>();
        layout.GrowsWithChildren = layout.StretchAcross = true;
        layout.Padding = new Margins(Edge);
    }

    public SceneObject Panel { get; }

    /// <summary>A row that leads to a page, with the present value at its end.</summary>
    public Button AddValue(string icon, LanguageKeyConstants.KeyName caption, Action open)
    {
        var (row, button) = AddRow(icon, caption, RoomBesideCaption);
        button.Clicked.Bind(open);
        AddArrow(row);
        AddValueText(button.Object, Inset + ArrowWidth);
        return button;
    }

    /// <summary>A row that only leads somewhere.</summary>
    public Button AddLink(string icon, LanguageKeyConstants.KeyName caption)
    {
        var (row, button) = AddRow(icon, caption, Inset + ArrowWidth);
        AddArrow(row);
        return button;
    }

    /// <summary>A row that leads to a page. The value at its end is a button itself, for the next one. Gives that button.</summary>
    public Button AddNext(string icon, LanguageKeyConstants.KeyName caption, Action open)
    {
        var (row, button) = AddRow(icon, caption, RoomBesideCaption);
        button.Clicked.Bind(open);
        AddArrow(row);
        // All of the row's height takes the finger, not only what is seen.
        var end = Make.ListButton("Next", row, "rowButton");
        end.Object.Rect!.Pivot = Theme.Right;
        end.Object.Rect.Place(Theme.Right, new Vector2(-Inset - ArrowWidth + 4, 0), new Vector2(0, rowHeight));
        end.Get<Image>()!.Color = Color.Clear;
        var pill = Make.Skinned("Pill", end.Object, "rowButton");
        pill.Rect.Fill(0, 16, 0, 16);
        end.Get<ButtonScript>()!.myImage = end.Image = pill;
        row.Get<FadesWhenLocked>()!.Button = end;
        var text = AddValueText(end.Object, 28);
        end.Object.Add<HugsText>(hug => (hug.Text, hug.Room) = (text, 56));
        return end;
    }

    /// <summary>A row that is switched on and off: its check mark lets the disc turn to white.</summary>
    public Button AddSwitch(string icon, LanguageKeyConstants.KeyName caption)
    {
        var (_, button) = AddRow(icon, caption, RoomBesideCaption);
        AddValueText(button.Object, Inset + DiscSwitch.Width + 20, Theme.SmallestSize);
        DiscSwitch.AddTo(button, Inset);
        return button;
    }

    /// <summary>A value to choose. Its check mark stands at the end; a picture can be put on its <see cref="Make.Piece"/>.</summary>
    public Button AddChoice(LanguageKeyConstants.KeyName caption, float pictureWidth = 0)
    {
        var (row, button) = AddRow(null, caption, Inset + 96);
        if (pictureWidth > 0)
        {
            Make.Box("Piece", button.Object).Rect!.Place(Theme.Left, new Vector2(Inset + pictureWidth / 2, 0), new Vector2(pictureWidth));
            foreach (var beside in new[] { row.Child("Caption"), row.Child("Line") }.OfType<SceneObject>())
                beside.Rect!.OffsetMin += new Vector2(pictureWidth + 2 * Inset, 0);
        }
        var check = Make.Picture("Check", button.Object, "Pictures/Interface/check");
        check.Rect.Place(Theme.Right, new Vector2(-Inset - 36, 0), new Vector2(96));
        check.Object.SetActive(false);
        button.Get<ButtonScript>()!.checkObj = check.Object;
        return button;
    }

    private (SceneObject Row, Button Button) AddRow(string? icon, LanguageKeyConstants.KeyName caption, float end)
    {
        var start = icon is null ? Inset : PictureWidth;
        var row = Make.Box(caption.ToString(), Panel);
        row.Rect!.Place(Theme.Top, Vector2.Zero, new Vector2(PageFrame.Width - 2 * Edge, rowHeight));
        // As the layout will make it: its picture is made ahead.
        Panel.Rect!.Size += new Vector2(0, rowHeight);
        if (Panel.Children.Count > 1)
        {
            var line = Make.Box("Line", row).Add<Image>();
            (line.Color, line.IsTouchTarget) = (Color.White.WithAlpha(0.08f), false);
            line.Rect.AnchorMin = new Vector2(0, 1);
            line.Rect.OffsetMin = new Vector2(start, -1);
            line.Rect.OffsetMax = new Vector2(-Inset, 1);
        }
        var button = Make.ListButton(caption.ToString(), row);
        row.Add<FadesWhenLocked>(fade => fade.Button = button);
        if (icon is not null)
        {
            var picture = Make.Icon("Icon", row, icon, 54);
            picture.Color = Theme.QuietText;
            picture.Rect.Place(Theme.Left, new Vector2(Inset + 30, 0), new Vector2(54));
        }
        var label = Make.Label("Caption", row, "").Translated(texts, caption, Captions);
        label.Alignment = Theme.Left;
        label.Rect.Fill(start, 8, end, 8);
        return (row, button);
    }

    private static void AddArrow(SceneObject row)
    {
        var arrow = Make.Icon("Arrow", row, "next", 40);
        arrow.Color = Theme.QuietText.WithAlpha(0.6f);
        arrow.Rect.Place(Theme.Right, new Vector2(-Inset - 8, 0), new Vector2(40));
    }

    private static Label AddValueText(SceneObject parent, float end, int size = Theme.BodySize)
    {
        var label = Make.Label("Value", parent, "", size);
        label.Alignment = Theme.Right;
        label.Color = Theme.QuietText;
        label.Rect.Pivot = Theme.Right;
        label.Rect.Place(Theme.Right, new Vector2(-end, 0), new Vector2(ValueWidth, 80));
        return label;
    }
}
