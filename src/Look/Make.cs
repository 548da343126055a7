using System.Numerics;

namespace Look;

/// <summary>
/// Makes the parts that scenes are built of, in the look of the current skin. Each fills its parent until its rectangle is set,
/// as in <c>Make.Label("Title", panel, "…").Rect.Place(Theme.Top, offset, size)</c>.
/// </summary>
public static partial class Make
{
    /// <summary>So much of a picture that goes on beside the screen is there for windows that are wider or taller.</summary>
    public const float WidestMargin = 4000;

    /// <summary>A canvas before the main camera. Higher orders lie above.</summary>
    public static SceneObject Canvas(string name, SceneObject? parent = null, int order = 0)
    {
        var it = new SceneObject(name, parent);
        it.Add<Canvas>().SortingOrder = order;
        return it;
    }

    /// <summary>An empty rectangle to hold others.</summary>
    public static SceneObject Box(string name, SceneObject parent)
    {
        var it = new SceneObject(name, parent);
        it.MakeRect().Fill();
        return it;
    }

    public static Label Label(string name, SceneObject parent, string text, int size = Theme.BodySize, bool bold = false)
    {
        var label = Box(name, parent).Add<Label>();
        label.Text = text;
        label.FontSize = size;
        label.Style = bold ? FontStyle.Bold : FontStyle.Normal;
        label.Color = Theme.Text;
        // Longer languages become smaller, never cut.
        label.BestFit = true;
        label.BestFitMin = Math.Min(size, 24);
        label.BestFitMax = size;
        return label;
    }

    /// <summary>A picture that stays the same in every skin.</summary>
    public static Image Picture(string name, SceneObject parent, string path, bool isTouchTarget = false)
    {
        var image = Box(name, parent).Add<Image>();
        image.Sprite = Resources.Sprite(path);
        image.IsTouchTarget = isTouchTarget;
        return image;
    }

    /// <summary>A round portrait of that size in its quiet frame.</summary>
    public static Image Portrait(string name, SceneObject parent, string avatar, float size)
    {
        var frame = Picture(name, parent, "Pictures/Interface/portrait-frame");
        // The frame's picture surrounds an avatar of 152.
        frame.Rect.Place(Theme.Centre, Vector2.Zero, frame.PreferredSize * size / 152);
        var picture = Box("Avatar", frame.Object).Add<RawImage>();
        picture.IsTouchTarget = false;
        picture.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(size));
        picture.Picture = Resources.Picture($"Pictures/Avatars/{avatar}");
        picture.AlphaMask = Resources.Picture("QuilloSDK/avatar_small_mask_alpha");
        return frame;
    }

    /// <summary>A white icon, tinted.</summary>
    public static Image Icon(string name, SceneObject parent, string icon, float size = Theme.IconSize)
    {
        var image = Picture(name, parent, $"Pictures/Icons/{icon}");
        image.Color = Theme.Text;
        image.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(size));
        return image;
    }

    /// <summary>A picture that follows the skin.</summary>
    public static Image Skinned(string name, SceneObject parent, string identifier, bool isTouchTarget = false)
    {
        var image = Box(name, parent).Add<Image>();
        image.IsTouchTarget = isTouchTarget;
        image.Object.Add<SkinBaseObjScript>(skin => skin.imageIdentifier = identifier);
        return image;
    }

    /// <summary>A surface that groups what belongs together.</summary>
    public static Image Panel(string name, SceneObject parent) => Skinned(name, parent, "panel", isTouchTarget: true);

    /// <summary>The skin's background. Tall screens show more of it than others, and wide windows go on with the same table.</summary>
    public static Image Background(SceneObject canvas)
    {
        var picture = Skinned("Background", canvas, "background");
        picture.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(0, 2600));
        picture.Rect.AnchorMin = Theme.Left;
        picture.Rect.AnchorMax = Theme.Right;
        picture.Reach = Reach.Window;
        var beside = Skinned("Beside", picture.Object, "wideBackground");
        beside.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(4500, 1920));
        beside.Reach = Reach.Margins;
        return picture;
    }

    /// <summary>A colour over everything behind it, up to the window's edges.</summary>
    public static Image Cover(string name, SceneObject parent, Color colour)
    {
        var cover = Box(name, parent).Add<Image>();
        cover.Color = colour;
        cover.Rect.Fill(-WidestMargin, -WidestMargin, -WidestMargin, -WidestMargin);
        cover.Reach = Reach.Window;
        return cover;
    }

    /// <summary>Says how far the loading is.</summary>
    public static Label LoadingText(SceneObject panel)
    {
        var text = Label("Text", panel, "", Theme.SmallestSize);
        text.Color = Theme.QuietText;
        text.Rect.Place(Theme.Bottom, new Vector2(0, 300), new Vector2(800, 60));
        // A short load needs no words.
        text.Object.Add<Appear>(appear => (appear.Delay, appear.From) = (0.4f, 1));
        return text;
    }

    /// <summary>A page's title with the way back beside it.</summary>
    public static (Label Title, Button Back) PageHead(SceneObject canvas, string title, Action? back = null)
    {
        var label = Label("Title", canvas, title, Theme.TitleSize, bold: true);
        label.Rect.Place(Theme.Top, new Vector2(0, -130), new Vector2(660, 110));
        var button = IconButton("Back", canvas, "back");
        var fromCorner = new Vector2(Theme.Edge + Theme.ButtonHeight / 2, -130);
        button.Object.Rect!.Place(new Vector2(0, 1), fromCorner, new Vector2(Theme.ButtonHeight));
        if (back is not null)
            button.Clicked.Bind(back);
        return (label, button);
    }
}
