using System.Numerics;
using Corvane.Utils.Translator;

namespace Duvanto;

/// <summary>
/// Makes the parts that scenes are built of, in the look of the current skin. Each fills its parent until its rectangle is set,
/// as in <c>Make.Label("Title", panel, "…").Rect.Place(Theme.Top, offset, size)</c>.
/// </summary>
public static partial class Make
{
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

    /// <summary>A scene's root and its content, which the scene loader shows and hides.</summary>
    public static SceneObject Content()
    {
        var root = new SceneObject(SceneActivator.ObjectName);
        root.Add<SceneActivator>();
        return new SceneObject("Content", root);
    }

    /// <summary>The skin's background. Tall screens show more of it than others.</summary>
    public static Image Background(SceneObject canvas)
    {
        var picture = Skinned("Background", canvas, "background");
        picture.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(0, 2600));
        picture.Rect.AnchorMin = Theme.Left;
        picture.Rect.AnchorMax = Theme.Right;
        return picture;
    }

    /// <summary>The game's name, at the same place on the loading screen and in the menu that follows it.</summary>
    public static Image Logo(SceneObject canvas)
    {
        var logo = Picture("Logo", canvas, "Pictures/Logo/duvanto");
        logo.Rect.Place(Theme.Centre, new Vector2(0, 700), new Vector2(900, 173));
        return logo;
    }

    /// <summary>A page's title with the way back beside it. Gives the back button.</summary>
    public static Button ScreenHead(SceneObject canvas, TranslationApplyScript texts, LanguageKeyConstants.KeyName title, Action back)
    {
        var (label, button) = ScreenHead(canvas, "", back);
        label.Translated(texts, title);
        return button;
    }

    /// <summary>The same for a page in one language.</summary>
    public static (Label Title, Button Back) ScreenHead(SceneObject canvas, string title, Action back)
    {
        var label = Label("Title", canvas, title, Theme.TitleSize, bold: true);
        label.Rect.Place(Theme.Top, new Vector2(0, -130), new Vector2(660, 110));
        var button = IconButton("Back", canvas, "back");
        var fromCorner = new Vector2(Theme.Edge + Theme.ButtonHeight / 2, -130);
        button.Object.Rect!.Place(new Vector2(0, 1), fromCorner, new Vector2(Theme.ButtonHeight));
        button.Clicked.Bind(back);
        return (label, button);
    }

    /// <summary>Lets a screen's translator write the label. Labels of one group end with one size; without a group it has its own.</summary>
    public static Label Translated(this Label label, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int? sizeGroup = null)
    {
        var group = sizeGroup ?? -1 - texts.translationTargets.Count;
        texts.AddLabelToTranslationTargets(label, group, key, sizeIgnore: false, dontCutTooLong: true, dontApplyTranslation: false);
        return label;
    }

    /// <summary>The same for the text of a button or a row.</summary>
    public static Button Translated(this Button button, TranslationApplyScript texts, LanguageKeyConstants.KeyName key, int? sizeGroup = null)
    {
        button.TextLabel().Translated(texts, key, sizeGroup);
        return button;
    }
}
