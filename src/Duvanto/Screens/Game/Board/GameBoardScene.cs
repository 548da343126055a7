/*
 * Builds the objects of the playing surface and ties them to the game screen's controller. Build
 * makes the table, then the board, the touch detector, the pawn manager and the hint manager, and
 * stores the last four in the controller's fields; the detector and both managers get the
 * controller in return. Discs, touch spots and hint markers are made as templates below
 * switched-off holders. The board, trays and lights name their pictures by an identifier for the
 * skin, while discs get sprites of their stone set. Prepare does slow loading ahead of all this.
 */
namespace Duvanto;

/// <summary>Builds what the game is played on: the table, the board with its cells, the discs with their trays, and the hints.</summary>
public static class GameBoardScene
{
    /// <summary>
    /// Larger than DiscRadius, 0.58 against 0.51, so a touch spot reaches a little past the edge of
    /// a disc that lies on its centre.
    /// </summary>
    private const float TouchRadius = 0.58f;
    private const float DiscRadius = 0.51f;

    /// <summary>Tall screens show the board larger: its frame is slimmer there.</summary>
    private static string BoardPicture => ScalerObjectManager.instance is { } screen && screen.IsIphoneXRes() ? "tallBoard" : "board";

    /// <summary>Makes the objects below the scene's content and tells the game screen of them.</summary>
    public static void Build(SceneObject content, ZelGameSceneController screen)
    {
        var table = Make.Canvas("Table", content);
        table.Get<Canvas>()!.SortingLayer = GameLayers.Table;
        Make.Background(table);
        screen.board = BuildBoard(new SceneObject("Board", content));
        screen.gameTouchDetector = BuildTouch(new SceneObject("Touch", content), screen);
        screen.pawnManager = BuildPawns(new SceneObject("Pawns", content), screen);
        screen.hintManager = BuildHints(new SceneObject("Hints", content), screen);
    }

    /// <summary>Lets a worker read the discs and render the large pictures, so that the first match doesn't begin with a pause.</summary>
    public static void Prepare()
    {
        var set = DiscSet.Own;
        // The array is filled at once, so the skin is asked on the calling thread and the worker
        // gets finished references. A missing manager or picture gives null, which the worker
        // skips.
        Picture?[] pictures = [.. new[] { BoardPicture, "tray" }.Select(name => SkinsManager.instance?.GetSprite(name)?.Picture)];
        Task.Run(() =>
        {
            // The clips themselves are dropped: what counts is that they have been read before
            // BuildPawn asks for them. All sets are read, not just the chosen one, because
            // BuildPawns makes a template for each of its four.
            foreach (var stones in Enum.GetValues<PrefsValues.StoneSet>())
                _ = (set with { Stones = stones }).Clips;
            foreach (var picture in pictures)
                picture?.Prepare();
        });
    }

    private static ZelBoard BuildBoard(SceneObject it)
    {
        Show(new SceneObject("Picture", it), BoardPicture, GameLayers.Table, 1);
        // The pattern for the board's touch spots, which ZelBoard gets through touchSpotTemplate.
        var spot = new SceneObject("TouchSpot", Holder(it)) { Tag = "TouchSpot" };
        spot.Add<CircleCollider>(area => (area.Radius, area.IsTouchSpot) = (TouchRadius, true));
        return it.Add<ZelBoard>(board => board.touchSpotTemplate = spot.Add<ZelTouchSpot>());
    }

    private static ZelGameTouchDetector BuildTouch(SceneObject it, ZelGameSceneController screen)
    {
        // Made before the light, which needs the detector.
        var detector = it.Add<ZelGameTouchDetector>(touch => touch.gameSceneController = screen);
        it.Add<TouchLight>(glow => (glow.detector, glow.light) = (detector, BuildLight("Light", it, "touch", order: 3)));
        return detector;
    }

    private static ZelPawnManager BuildPawns(SceneObject it, ZelGameSceneController screen)
    {
        // One inactive holder serves the templates of all four stone sets.
        var templates = Holder(it);
        return it.Add<ZelPawnManager>(pawns =>
        {
            pawns.gameSceneController = screen;
            pawns.plasticPawnTemplate = BuildPawn(templates, PrefsValues.StoneSet.PLASTIC);
            pawns.pebblePawnTemplate = BuildPawn(templates, PrefsValues.StoneSet.PEBBLE);
            pawns.legacyPawnTemplate = BuildPawn(templates, PrefsValues.StoneSet.LEGACY);
            pawns.ivoryPawnTemplate = BuildPawn(templates, PrefsValues.StoneSet.IVORY);
            // In the middle of the bar, as the others.
            pawns.startReversUpperPos.Y = pawns.startUpperPos.Y;
            // Shown when the match gives them their places.
            pawns.bottomTray = new SceneObject("BottomTray", it, active: false);
            pawns.upperTray = new SceneObject("UpperTray", it, active: false);
            Show(pawns.bottomTray, "tray", GameLayers.Trays, 0);
            Show(pawns.upperTray, "tray", GameLayers.Trays, 0);
        });
    }

    private static ZelPawn BuildPawn(SceneObject holder, PrefsValues.StoneSet stones)
    {
        // The with expression makes a changed copy, so DiscSet.Own keeps its own stones.
        var set = DiscSet.Own with { Stones = stones };
        var it = new SceneObject($"Pawn {stones}", holder);
        it.Add<CircleCollider>().Radius = DiscRadius;
        // The shadow hangs below Top and so moves with it, whereas Side and SideShadow are both
        // children of the pawn itself. Order 1 over 0 draws each disc above its shadow.
        var top = Draw("Top", it, set.Disc("white"), order: 1);
        var shadow = Draw("Shadow", top.Object, Resources.Sprite("Pictures/Discs/shadow/rest"), order: 0);
        var side = Draw("Side", it, set.Disc("side"), order: 1);
        var sideShadow = Draw("SideShadow", it, Resources.Sprite("Pictures/Discs/shadow/side"), order: 0);
        // A new disc lies flat, so the pair for the sideways view starts hidden.
        side.IsVisible = sideShadow.IsVisible = false;
        top.Object.Add<SpriteClips>(clips =>
        {
            string Named(string name) => set.Prefix + name;
            // The first one is what a new disc shows.
            clips.Clips = [.. set.Clips.OrderBy(clip => clip.Name != Named("idle_tray"))];
            // After leaving the tray, a disc goes on to the move clip of its side under the
            // condition that FlyingParameter is 1. On the way back it ends in idle_tray without a
            // condition. The names need the set's prefix to match those of the clips.
            clips.Transitions =
            [
                new ClipTransition(Named("tray-to-A"), Named("move-A"), ZelPawn.FlyingParameter, 1),
                new ClipTransition(Named("tray-to-B"), Named("move-B"), ZelPawn.FlyingParameter, 1),
                new ClipTransition(Named("A-to-tray"), Named("idle_tray")),
                new ClipTransition(Named("B-to-tray"), Named("idle_tray")),
            ];
            clips.Shadow = shadow;
        });
        // Top was drawn white above, so the pawn gets the sprites of both colours to choose from,
        // along with the four renderers.
        return it.Add<ZelPawn>(pawn =>
        {
            (pawn.pawnRenderer, pawn.pawnShadowRenderer) = (top, shadow);
            (pawn.sideWaysRenderer, pawn.sideWaysShadowRenderer) = (side, sideShadow);
            (pawn.whitePawnSprite, pawn.blackPawnSprite) = (set.Disc("white"), set.Disc("black"));
        });
    }

    private static ZelHintManager BuildHints(SceneObject it, ZelGameSceneController screen)
    {
        var templates = Holder(it);
        // BuildLight returns the renderer, but the template is its object, which has to carry
        // Appear and ZelHintMove as well.
        var hint = BuildLight("Hint", templates, "hint", order: 2).Object;
        hint.Add<Appear>().From = 0.6f;
        return it.Add<ZelHintManager>(hints =>
        {
            hints.gameSceneController = screen;
            hints.hintMoveTemplate = hint.Add<ZelHintMove>();
        });
    }

    /// <summary>
    /// Sets no sprite: the skin script gets the identifier instead. Orders 2 for the hint and 3 for
    /// the touch light put both above the board's picture, which has order 1 on the same layer.
    /// </summary>
    private static SpriteRenderer BuildLight(string name, SceneObject parent, string picture, int order) =>
        new SceneObject(name, parent).Add<SpriteRenderer>(it =>
        {
            it.Object.Add<SkinBaseObjScript>().imageIdentifier = picture;
            (it.SortingLayer, it.SortingOrder) = (GameLayers.Table, order);
        });

    /// <summary>Switched off, so that the templates below it do nothing; on themselves, so that their copies do.</summary>
    private static SceneObject Holder(SceneObject parent) => new("Templates", parent, active: false);

    /// <summary>
    /// Takes an identifier and no sprite, so that the picture is left to the skin script.
    /// </summary>
    private static void Show(SceneObject it, string identifier, int layer, int order)
    {
        it.Add<SpriteRenderer>(picture => (picture.SortingLayer, picture.SortingOrder, picture.Reach) = (layer, order, Reach.Window));
        it.Add<SkinBaseObjScript>().imageIdentifier = identifier;
    }

    /// <summary>
    /// Unlike Show, this takes the sprite itself, so a disc's picture depends on its stone set and
    /// not on an identifier of the skin.
    /// </summary>
    private static SpriteRenderer Draw(string name, SceneObject parent, Sprite? picture, int order) =>
        new SceneObject(name, parent).Add<SpriteRenderer>(it =>
        {
            it.Sprite = picture;
            (it.SortingLayer, it.SortingOrder) = (GameLayers.Pawns, order);
        });
}
