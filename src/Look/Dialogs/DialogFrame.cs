using System.Numerics;

namespace Look;

/// <summary>
/// A dialog: it dims and blocks the screen behind it, and holds a title, a text and a row of buttons on a panel in the middle.
/// It begins hidden: <see cref="PopUp"/> opens it.
/// </summary>
public sealed class DialogFrame
{
    /// <summary>How far the panel's picture reaches beyond the panel that is seen.</summary>
    public const float ShadowWidth = 32;

    private const float Width = 920;
    private const float SignSize = 216;

    private readonly SceneObject buttons;

    /// <param name="root">Fills the screen.</param>
    /// <param name="height">Of the visible panel.</param>
    public DialogFrame(SceneObject root, float height)
    {
        root.SetActive(false);
        root.Add<Appear>().From = 1;
        PopUp = root.Add<PopUp>();
        Make.Cover("Dim", root, Theme.Dim);
        Panel = Make.Skinned("Panel", root, "dialog", isTouchTarget: true).Object;
        Panel.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(Width + 2 * ShadowWidth, height + 2 * ShadowWidth));
        Panel.Add<Appear>();
        Title = Make.Label("Title", Panel, "", Theme.DialogTitleSize, bold: true);
        Title.Rect.Place(Theme.Top, new Vector2(0, -ShadowWidth - 80), new Vector2(Width - 120, 96));
        Text = Make.Label("Text", Panel, "");
        Title.BalancesLines = Text.BalancesLines = true;
        Text.Rect.Fill(ShadowWidth + 60, ShadowWidth + 40 + Theme.ButtonHeight + Theme.Gap, ShadowWidth + 60, ShadowWidth + 140);
        buttons = Make.Box("Buttons", Panel);
        buttons.Rect!.AnchorMax = new Vector2(1, 0);
        buttons.Rect.OffsetMin = new Vector2(ShadowWidth + 44, ShadowWidth + 36);
        buttons.Rect.OffsetMax = new Vector2(-ShadowWidth - 44, ShadowWidth + 36 + Theme.ButtonHeight);
        var row = buttons.Add<RowLayout>();
        row.Lengths = ChildLength.Shared;
        row.StretchAcross = true;
        row.Spacing = 8;
    }

    public PopUp PopUp { get; }

    public SceneObject Panel { get; }

    public Label Title { get; }

    public Label Text { get; }

    /// <summary>The disc on the upper edge, if there is one.</summary>
    public Image? Sign { get; private set; }

    /// <summary>Puts a disc with a sign on the upper edge. It takes the place of a title, and the text becomes larger.</summary>
    /// <param name="sign">The name of its picture.</param>
    public DialogFrame Signed(string sign)
    {
        Title.Object.SetActive(false);
        Text.FontSize = Text.BestFitMax = 48;
        Text.Rect.OffsetMax = Text.Rect.OffsetMax with { Y = -ShadowWidth - SignSize / 2 - 28 };
        Sign = Make.Picture("Sign", Panel, $"Pictures/Signs/{sign}-white");
        Sign.Rect.Place(Theme.Top, new Vector2(0, -ShadowWidth - 4), new Vector2(SignSize));
        var appear = Sign.Object.Add<Appear>();
        (appear.From, appear.Seconds) = (0.5f, 0.35f);
        return this;
    }

    /// <summary>Adds a button to the right of the ones before. The one to be expected is the primary one.</summary>
    public Button AddButton(string name, string text, bool primary = false) =>
        Make.Button(name, buttons, text, primary ? "primaryButton" : "normalButton");
}
