using System.Numerics;

namespace Look;

/// <summary>Ways that are signs: quiet ones in a corner, and discs.</summary>
public static partial class Make
{
    public const float CornerSize = 112;

    /// <summary>A bare sign in a corner of the screen, for ways that needn't be noticed to be found. Round and dark while it is pressed.</summary>
    public static Button CornerButton(string name, SceneObject parent, string icon)
    {
        var button = IconButton(name, parent, icon, "cornerButton");
        var picture = button.Object.Child("Icon")!.Get<Image>()!;
        picture.Color = Theme.QuietText.WithAlpha(0.85f);
        picture.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(CornerSize * 0.62f));
        return button;
    }

    /// <summary>A black disc with a sign on it and its word below. Pressed, it shows its white side.</summary>
    public static Button DiscButton(string name, SceneObject parent, string sign, float size = 236)
    {
        var it = Box(name, parent);
        it.Rect!.Size = new Vector2(size + 84);
        var button = Pressable(name, it, "disc-" + sign);
        button.Object.Rect!.Place(Theme.Top, new Vector2(0, -size / 2), new Vector2(size));
        var label = Label("Text", button.Object, "");
        // Room for a second line, which few languages need.
        label.Alignment = label.Rect.Pivot = Theme.Top;
        label.BalancesLines = true;
        label.Rect.Place(Theme.Bottom, new Vector2(0, -12), new Vector2(size + 80, 112));
        return button;
    }
}
