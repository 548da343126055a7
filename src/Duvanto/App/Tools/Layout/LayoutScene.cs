/*
 * Builds in code a screen whose parts are arranged by an orientation script. Build first makes the
 * four parts and the banner frame, then gives the parts to the DuvantoOrientationScript together
 * with the JSON description and binds what follows a change of layout. Each part carries a
 * MoveAnimationScript and starts at the centre of the field, as its real place comes from the
 * layout. The words also hold a gauge that shows how far a turn has come, and the last part is a
 * button that turns the device.
 */
using System.Numerics;

namespace Duvanto;

/// <summary>A screen that is laid out for portrait and for landscape. It can be turned, and its parts glide to their new places.</summary>
public static class LayoutScene
{
    public const string Name = "Layout";

    private const float Width = PageFrame.Width;
    private const float CellPitch = 119;

    private static readonly Vector2 banner = new(960, 150);
    /// <summary>
    /// Rows of the board from the top, one character for a column: 'w' is a white disc, a space an
    /// empty cell, and the remaining letter a black disc. Rows may be shorter than eight and may be
    /// left out at the end; what is missing stays empty.
    /// </summary>
    private static readonly string[] position = ["", "", "  bww", "  wbbw", "  bbw", "   wbb"];

    public static void Build(Scene scene)
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        Make.Background(Make.Canvas("Table", order: -1));
        var canvas = Make.Canvas("Canvas");
        var field = Make.Box("Field", canvas);
        SceneObject[] parts = [BuildWords(field), BuildBoard(field), BuildPlayer(field), BuildTurn(field)];
        var frame = BuildBannerFrame(canvas);

        var layout = new SceneObject("Layout").Add<DuvantoOrientationScript>();
        layout.settingsJson = Resources.Text("Layouts/test");
        (layout.mainCanvasTransform, layout.fieldParentObject) = (canvas, field);
        // Every part has to be in this list to be handed to the layout; the banner frame is not,
        // as FollowLayout takes care of it.
        layout.objMapsList = [.. parts.Select(part => new OrientationControllerScript.ObjMapInfo { obj = part })];
        (layout.animateObjs, layout.onEnableAnimated, layout.CheckDelay) = (true, false, 0.1f);
        // Both events are one object, so the two handlers bound below run whichever of them is
        // raised.
        layout.OnStartEvent = layout.OnPostOrientationChangeEvent = new BoundEvent();
        layout.OnStartEvent.Bind(layout.OnPostOrientationChange);
        layout.OnStartEvent.Bind(FollowLayout, frame);
        OrientationControllerScript.SetDeviceAutoOrientation();
    }

    private static SceneObject BuildWords(SceneObject field)
    {
        var it = Make.Panel("Words", field).Object;
        it.Add<MoveAnimationScript>();
        it.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(Width, 300));
        var text = Make.Label("Text", it, "Everything here is placed by a description. Turn the screen, and one part after another glides to its new place.");
        text.BestFitMax = 56;
        text.BalancesLines = true;
        text.Rect.Fill(48, 96, 48, 28);
        var bar = Make.Picture("Bar", it, "Pictures/Interface/time-bar");
        // The bar leaves room for the number at its right. It begins 48 from the panel's left
        // edge, like the text, and ends 188 before the right one, while the number covers the
        // stretch from 164 to 44 before that edge.
        bar.Rect.Place(Theme.Bottom, new Vector2(-70, 60), new Vector2(Width - 236, 20));
        var fill = Make.Picture("Fill", bar.Object, "Pictures/Interface/time-bar-green");
        var number = Make.Label("Number", it, "", Theme.SmallestSize, bold: true);
        number.Rect.Place(new Vector2(1, 0), new Vector2(-104, 60), new Vector2(120, 60));
        var layouter = it.Add<ParamLayouterScript>(layouter =>
        {
            layouter.animatedTransition = true;
            // Both lists name the panel itself and change only its height, 300 in portrait and 560
            // in landscape. The portrait height repeats the one given to Place above.
            layouter.portraitValues = [new() { myRTransform = it, applyHeight = true, newHeight = 300 }];
            layouter.landscapeValues = [new() { myRTransform = it, applyHeight = true, newHeight = 560 }];
        });
        // LayoutGauge uses all three in each frame without a null check, so they are set as it is
        // added.
        it.Add<LayoutGauge>(gauge => (gauge.Source, gauge.Bar, gauge.Number) = (layouter, fill, number));
        return it;
    }

    private static SceneObject BuildBoard(SceneObject field)
    {
        var board = Make.Skinned("Board", field, "board");
        board.Object.Add<MoveAnimationScript>();
        board.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(1200));
        for (var y = 0; y < position.Length; y++)
        {
            for (var x = 0; x < position[y].Length; x++)
            {
                if (position[y][x] == ' ')
                    continue;
                // Cells are counted from the top left, but the place is measured from the centre
                // with y upwards. Column 2 in row 2 gives (-1.5, 1.5) * 119, so (-178.5, 178.5).
                var place = new Vector2(x - 3.5f, 3.5f - y) * CellPitch;
                // The shadow goes in before its disc, so that the disc is drawn over it.
                Put("shadow/rest", place);
                Put(position[y][x] == 'w' ? "duvanto1/white" : "duvanto1/black", place);
            }
        }
        return board.Object;

        // Discs are children of the board and therefore glide along with it; they need no entry of
        // their own in the layout.
        void Put(string picture, Vector2 place)
        {
            var image = Make.Picture("Disc", board.Object, $"Pictures/Discs/{picture}");
            image.Rect.Place(Theme.Centre, place, image.PreferredSize);
        }
    }

    private static SceneObject BuildPlayer(SceneObject field)
    {
        var bar = Make.Skinned("Player", field, "playerBar");
        bar.Object.Add<MoveAnimationScript>();
        bar.Rect.Place(Theme.Centre, Vector2.Zero, new Vector2(1040, 236));
        Make.Portrait("Portrait", bar.Object, "blue", 152).Rect.AnchoredPosition = new Vector2(-412, 0);
        var name = Make.Label("Name", bar.Object, "Ada", Theme.ButtonSize, bold: true);
        name.Alignment = Theme.Left;
        name.Rect.Place(Theme.Centre, new Vector2(-130, 0), new Vector2(340, 90));
        return bar.Object;
    }

    private static SceneObject BuildTurn(SceneObject field)
    {
        var button = Make.Button("Turn", field, "Turn the screen", "primaryButton");
        button.Object.Add<MoveAnimationScript>();
        button.Object.Rect!.Place(Theme.Centre, Vector2.Zero, new Vector2(Width, Theme.ButtonHeight));
        var turner = button.Object.Add<DeviceTurner>();
        // The click runs the same method that DeviceTurner calls for the space bar.
        button.Clicked.Bind(turner.Turn);
        return button.Object;
    }

    /// <summary>Stands where the advertising would show its banner.</summary>
    private static BannerBorderScript BuildBannerFrame(SceneObject canvas)
    {
        // The size goes to the shared PrefsManager and not to the picture made below.
        PrefsManager.Instance.InitBannerSize(banner);
        var frame = Make.Picture("Banner", canvas, "Pictures/Interface/field");
        Make.Label("Text", frame.Object, "Banner").Color = Theme.QuietText;
        return frame.Object.Add<BannerBorderScript>(border => border.screenTotalBorder = Vector2.Zero);
    }

    private static void FollowLayout(BannerBorderScript frame)
    {
        // The cast carries over the number alone, so both sides must use the same number for the
        // same place. The place is set first because UpdateParams is called to apply it. An
        // orientation script must already be registered as Instance.
        frame.currBannerPlace = (BannerBorderScript.BannerPlacement)OrientationControllerScript.Instance!.bannerPlacement;
        frame.UpdateParams();
    }
}
