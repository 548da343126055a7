/*
 * Sets up two dialogs and the dark shade they share. BuildPanels makes the shade before the
 * panels, because each panel is handed it and, as a later child of the canvas, lies above it. From
 * then on the buttons only call SetVisibleState: the corner button opens the first panel, which
 * leads to the second. A click on the shade comes back to a panel through onBlackImageClickEvent
 * and closes it.
 */
using System.Numerics;

namespace Duvanto;

/// <summary>Two panels over one shade.</summary>
public static partial class MotionScene
{
    private const float PanelWidth = 920;

    private static void BuildPanels(SceneObject canvas)
    {
        var open = Make.CornerButton("Open", canvas, "info");
        open.Object.Rect!.Place(Vector2.One, new Vector2(-Theme.Edge - Make.CornerSize / 2, -100), new Vector2(Make.CornerSize));
        var shade = BuildShade(canvas);
        var first = BuildPanel(
            "First", canvas, shade, 700, "What moves here",
            "Fly sends the discs to the other board, and they follow it. Hold lets them wait in the air, Stop leaves them there, Mix gives each another cell.");
        var second = BuildPanel("Second", canvas, shade, 460, "The same shade", "It stays while one panel makes room for another.");
        // Replaces the way of showing that BuildPanel has set for both panels.
        second.panelShowMethod = PanelDisplayBaseScript.MessageType.ANIMATED_HORIZONTAL_AND_DISABLE;
        // Opening the second panel sends the first away, so the "One more" button needs no second
        // binding to close it.
        second.panelsToHideWhenThisShows = [first];
        AddButton(first, "Close", 0, "normalButton").Clicked.Bind(first.SetVisibleState, false);
        AddButton(first, "One more", 1, "primaryButton").Clicked.Bind(second.SetVisibleState, true);
        AddButton(second, "Close", 0.5f, "primaryButton").Clicked.Bind(second.SetVisibleState, false);
        open.Clicked.Bind(first.SetVisibleState, true);
    }

    private static BlackoutPanelScript BuildShade(SceneObject canvas)
    {
        var it = Make.Box("Shade", canvas);
        var image = Make.Cover("Image", it, Color.Black);
        // Touches go to a clear image of its own, separate from the black one whose alpha changes.
        var touch = Make.Box("Touch", it).Add<Image>();
        touch.Color = Color.Clear;
        return it.Add<BlackoutPanelScript>(shade =>
        {
            (shade.panelShowMethod, shade.visibleAlpha) = (BlackoutPanelScript.MessageType.CHANGE_ALPHA, Theme.Dim.A);
            shade.imageScript = image.Object.Add<BlackImageScript>(black => black.myImage = image);
            shade.panelAnimScript = MovesInPlace(image.Object);
            shade.myButton = touch.Object.Add<Button>();
            shade.myButton.Clicked.Bind(shade.OnBlackButtonClick);
        });
    }

    private static PanelDisplayBaseScript BuildPanel(string name, SceneObject canvas, BlackoutPanelScript shade, float height, string title, string text)
    {
        const float shadow = DialogFrame.ShadowWidth;
        var it = Make.Box(name, canvas);
        var content = Make.Skinned("Content", it, "dialog", isTouchTarget: true).Object;
        // The dialog picture includes a shadow on all sides. The size grows by it twice, and
        // distances from an edge further down add it once, so that they count from the visible
        // border.
        content.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(PanelWidth + 2 * shadow, height + 2 * shadow));
        Make.Label("Title", content, title, Theme.DialogTitleSize, bold: true)
            .Rect.Place(Theme.Top, new Vector2(0, -shadow - 80), new Vector2(PanelWidth - 120, 96));
        var label = Make.Label("Text", content, text);
        label.BalancesLines = true;
        // The lower margin keeps the buttons free: they end 36 + ButtonHeight above the visible
        // border, and the text begins Gap + 4 above that. The upper margin of 140 leaves 12 below
        // the title, which ends at 128.
        label.Rect.Fill(shadow + 60, shadow + 40 + Theme.ButtonHeight + Theme.Gap, shadow + 60, shadow + 140);
        return it.Add<PanelDisplayBaseScript>(panel =>
        {
            panel.panelShowMethod = PanelDisplayBaseScript.MessageType.ANIMATED_AND_DISABLE;
            (panel.blackImageScript, panel.panelObj, panel.panelAnimScript) = (shade, content, MovesInPlace(content));
            panel.onBlackImageClickEvent.Bind(panel.SetVisibleState, false);
        });
    }

    /// <param name="place">0 is the left end of the row, 1 the right one.</param>
    private static Button AddButton(PanelDisplayBaseScript panel, string text, float place, string look)
    {
        // Two buttons, a gap of 8 and margins of 44 fill the panel: (920 - 88 - 8) / 2 = 412.
        // Places 0 and 1 give centres at -210 and 210, and 0.5 puts a single button in the middle.
        const float width = (PanelWidth - 2 * 44 - 8) / 2;
        var button = Make.Button(text, panel.panelObj!, text, look);
        button.Object.Rect!.Place(
            Theme.Bottom, new Vector2((place - 0.5f) * (width + 8), DialogFrame.ShadowWidth + 36 + Theme.ButtonHeight / 2), new Vector2(width, Theme.ButtonHeight));
        return button;
    }

    /// <summary>What grows or fades on the spot keeps its place in the order of drawing.</summary>
    private static MoveAnimationScript MovesInPlace(SceneObject it) =>
        it.Add<MoveAnimationScript>(mover => mover.generalParentForThisObj = it.Parent);
}
