/*
 * Assembles a scene in which boards and discs made of sprites hang on a stage inside the canvas,
 * next to ordinary buttons and panels. Build adds the MotionStage early, because the buttons are
 * bound to its methods, and fills in its homes, glider and discs at the end. The discs are built
 * as children of the large board's cells, and MotionStage later sends them from board to board.
 * MotionStage relies on the order of its homes and on having no more discs than DiscHome has
 * places.
 */
using System.Numerics;

namespace Duvanto;

/// <summary>
/// Everything that the animation layer does, to be looked at: discs fly to a board that moves, are held, stopped and sent elsewhere,
/// and panels come and go over one shade.
/// </summary>
public static partial class MotionScene
{
    public const string Name = "Motion";

    private const float LargeBoard = 0.9f;
    private const float SmallBoard = 0.36f;

    public static void Build(Scene scene)
    {
        new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -10) }.Add<Camera>();
        var table = Make.Canvas("Table");
        table.Get<Canvas>()!.SortingLayer = GameLayers.Table;
        Make.Background(table);

        var canvas = Make.Canvas("Canvas");
        // In the canvas, so that it fits every screen; a unit is as long as in the game.
        var stage = new SceneObject("Stage", canvas) { LocalScale = new Vector3(100) };
        var motion = stage.Add<MotionStage>();
        BuildButtons(canvas, motion);
        BuildPanels(canvas);

        // Made after the buttons and panels, it would be the canvas's last child and lie above
        // them, so it is moved to the front of the order.
        var moving = Make.Box("Moving", canvas);
        moving.SetFirstSibling();
        new SceneObject("MovingParts").Add<MoveAnimationManagerScript>().parentForMovingObjs = moving;

        // StoneSet counts from 0 and the picture folders from 1, so the value 0 leads to
        // "duvanto1/".
        var set = $"Pictures/Discs/duvanto{(int)PrefsManager.Instance.StoneSet + 1}/";
        var large = BuildHome("LargeBoard", stage, new Vector3(0, -0.9f, 0), LargeBoard, Resources.Sprite(set + "black"));
        var small = BuildHome("SmallBoard", stage, new Vector3(0, 6.1f, 0), SmallBoard, Resources.Sprite(set + "white"));
        // The first home is the one the discs lie on. Fly reverses the list and then sends to the
        // first, so the large board has to come first here.
        motion.Homes = [large, small];
        motion.Glider = small.Object;
        // One disc for each of the 52 places, in the same order, so that disc i starts on the cell
        // that MotionStage's unmixed places give it.
        foreach (var place in DiscHome.Places)
            motion.Discs.Add(BuildDisc(large, place));
    }

    private static DiscHome BuildHome(string name, SceneObject stage, Vector3 place, float scale, Sprite? face)
    {
        var it = new SceneObject(name, stage) { LocalPosition = place, LocalScale = new Vector3(scale) };
        it.Add<SpriteRenderer>(board => board.SortingLayer = GameLayers.PlayerBars);
        it.Add<SkinBaseObjScript>().imageIdentifier = "board";
        // Dividing by the root softens the board's scale instead of cancelling it. On the stage
        // the plate measures 0.75 * sqrt(scale): about 0.71 on the large board and 0.45 on the
        // small one, so the small board's number stays readable.
        var plate = new SceneObject("Plate", it) { LocalPosition = new Vector3(4.9f, 4.9f, 0), LocalScale = new Vector3(0.75f / MathF.Sqrt(scale)) };
        Show(plate, Resources.Sprite("Pictures/Discs/duvanto1/plain-black"), GameLayers.FlyingPawns);
        // The number shares the plate's layer and needs the higher order to be drawn over it.
        var number = new SceneObject("Number", plate).Add<TextRenderer>();
        (number.Size, number.Style, number.SortingLayer, number.SortingOrder) = (0.56f, FontStyle.Bold, GameLayers.FlyingPawns, 1);
        // The discs get a parent of their own, apart from the plate. MotionStage compares a disc's
        // parent with Cells to count what lies on a board.
        return it.Add<DiscHome>(home => (home.Face, home.Number, home.Cells) = (face, number, new SceneObject("Cells", it)));
    }

    private static MoveAnimationScript BuildDisc(DiscHome home, Vector3 place)
    {
        var it = new SceneObject("Disc", home.Cells) { LocalPosition = place };
        // Disc and shadow share a layer; the order of 1 lifts the disc above its shadow.
        Show(it, home.Face, GameLayers.Pawns).SortingOrder = 1;
        it.Add<BoxCollider>().Size = new Vector3(1, 1, 0);
        var shadow = Show(new SceneObject("Shadow", it), Resources.Sprite("Pictures/Discs/shadow/rest"), GameLayers.Pawns);
        it.Add<BaseItemScript>(item =>
        {
            item.shadowRenderer = shadow;
            item.useShadow = item.updateShadowDuringAnimation = true;
            // Flights end at height 0, and the shadow is to be seen under a resting disc too.
            item.disableShadowOnZeroHeight = false;
            // With the global part at zero, the shadow's shift comes from the local multiplier
            // alone.
            item.shadowGlobalPosMultiplier = Vector3.Zero;
            item.shadowLocalPosMultiplier = new Vector3(0.15f, -0.5f, 0);
            item.highlightSizeMult = new Vector3(1.25f, 1.25f, 1);
        });
        return it.Add<MoveAnimationScript>();
    }

    /// <summary>
    /// Hands back the renderer, so that a caller can go on to set its order or keep it as a shadow.
    /// </summary>
    private static SpriteRenderer Show(SceneObject it, Sprite? sprite, int layer) =>
        it.Add<SpriteRenderer>(picture => (picture.Sprite, picture.SortingLayer) = (sprite, layer));

    private static void BuildButtons(SceneObject canvas, MotionStage motion)
    {
        var row = Make.Box("Buttons", canvas);
        row.Rect!.Place(Theme.Centre, new Vector2(0, -735), new Vector2(PageFrame.Width, 140));
        // The row shares its width among the buttons with gaps of 12, so another button needs no
        // measures of its own.
        var layout = row.Add<RowLayout>();
        (layout.Spacing, layout.Lengths, layout.StretchAcross) = (12, ChildLength.Shared, true);
        Make.ToolButton("Fly", row, "plane", "Fly", "primaryButton").Clicked.Bind(motion.Fly);
        Make.ToolButton("Hold", row, "clock", "Hold").Clicked.Bind(motion.Hold);
        Make.ToolButton("Stop", row, "close", "Stop").Clicked.Bind(motion.Stop);
        Make.ToolButton("Mix", row, "moves", "Mix").Clicked.Bind(motion.Mix);
    }
}
