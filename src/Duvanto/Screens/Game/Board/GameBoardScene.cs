namespace Duvanto;

/// <summary>Builds what the game is played on: the table, the board with its cells, the discs with their trays, and the hints.</summary>
public static class GameBoardScene
{
    private const float TouchRadius = 0.58f;
    private const float DiscRadius = 0.51f;
    private const int DiscSets = 4;
    private const string DiscClips = "Pictures/Discs/clips";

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
        var resources = Resources;
        Picture?[] pictures = [.. new[] { BoardPicture, "tray" }.Select(name => SkinsManager.instance?.GetSprite(name)?.Picture)];
        Task.Run(() =>
        {
            for (var set = 1; set <= DiscSets; set++)
                resources.Clips(DiscClips, ClipPrefix(set));
            foreach (var picture in pictures)
                picture?.Prepare();
        });
    }

    private static ZelBoard BuildBoard(SceneObject it)
    {
        Show(new SceneObject("Picture", it), BoardPicture, GameLayers.Table, 1);
        var spot = new SceneObject("TouchSpot", Holder(it)) { Tag = "TouchSpot" };
        spot.Add<CircleCollider>(area => (area.Radius, area.IsTouchSpot) = (TouchRadius, true));
        return it.Add<ZelBoard>(board => board.touchSpotTemplate = spot.Add<ZelTouchSpot>());
    }

    private static ZelGameTouchDetector BuildTouch(SceneObject it, ZelGameSceneController screen)
    {
        var detector = it.Add<ZelGameTouchDetector>(touch => touch.gameSceneController = screen);
        it.Add<TouchLight>(glow => (glow.detector, glow.light) = (detector, BuildLight("Light", it, "touch", order: 3)));
        return detector;
    }

    private static ZelPawnManager BuildPawns(SceneObject it, ZelGameSceneController screen)
    {
        var templates = Holder(it);
        return it.Add<ZelPawnManager>(pawns =>
        {
            pawns.gameSceneController = screen;
            pawns.plasticPawnTemplate = BuildPawn(templates, 1);
            pawns.pebblePawnTemplate = BuildPawn(templates, 2);
            pawns.legacyPawnTemplate = BuildPawn(templates, 3);
            pawns.ivoryPawnTemplate = BuildPawn(templates, 4);
            // In the middle of the bar, as the others.
            pawns.startReversUpperPos.Y = pawns.startUpperPos.Y;
            pawns.bottomTray = new SceneObject("BottomTray", it);
            pawns.upperTray = new SceneObject("UpperTray", it);
            Show(pawns.bottomTray, "tray", GameLayers.Trays, 0);
            Show(pawns.upperTray, "tray", GameLayers.Trays, 0);
        });
    }

    private static ZelPawn BuildPawn(SceneObject holder, int set)
    {
        var it = new SceneObject($"Pawn {set}", holder);
        it.Add<CircleCollider>().Radius = DiscRadius;
        var folder = $"Pictures/Discs/duvanto{set}/";
        var top = Draw("Top", it, folder + "white", order: 1);
        var shadow = Draw("Shadow", top.Object, "Pictures/Discs/shadow/rest", order: 0);
        var side = Draw("Side", it, folder + "side", order: 1);
        var sideShadow = Draw("SideShadow", it, "Pictures/Discs/shadow/side", order: 0);
        side.IsVisible = sideShadow.IsVisible = false;
        top.Object.Add<SpriteClips>(clips =>
        {
            var known = Resources.Clips(DiscClips, ClipPrefix(set));
            string Named(string name) => ClipPrefix(set) + name;
            // The first one is what a new disc shows.
            clips.Clips = [known[Named("idle_tray")], .. known.Values.Where(clip => clip.Name != Named("idle_tray"))];
            clips.Transitions =
            [
                new ClipTransition(Named("tray-to-A"), Named("move-A"), ZelPawn.FlyingParameter, 1),
                new ClipTransition(Named("tray-to-B"), Named("move-B"), ZelPawn.FlyingParameter, 1),
                new ClipTransition(Named("A-to-tray"), Named("idle_tray")),
                new ClipTransition(Named("B-to-tray"), Named("idle_tray")),
            ];
            clips.Shadow = shadow;
        });
        return it.Add<ZelPawn>(pawn =>
        {
            (pawn.pawnRenderer, pawn.pawnShadowRenderer) = (top, shadow);
            (pawn.sideWaysRenderer, pawn.sideWaysShadowRenderer) = (side, sideShadow);
            pawn.whitePawnSprite = Resources.Sprite(folder + "white");
            pawn.blackPawnSprite = Resources.Sprite(folder + "black");
        });
    }

    private static string ClipPrefix(int set) => $"piece_duvanto{set}_";

    private static ZelHintManager BuildHints(SceneObject it, ZelGameSceneController screen)
    {
        var templates = Holder(it);
        var hints = it.Add<ZelHintManager>(hints =>
        {
            hints.gameSceneController = screen;
            hints.hintMoveTemplate = new SceneObject("Hint", templates).Add<ZelHintMove>();
        });
        it.Add<HintLights>(lights => (lights.hints, lights.lightTemplate) = (hints, BuildLight("Light", templates, "hint", order: 2)));
        return hints;
    }

    private static SpriteRenderer BuildLight(string name, SceneObject parent, string picture, int order) =>
        new SceneObject(name, parent).Add<SpriteRenderer>(it =>
        {
            it.Object.Add<SkinBaseObjScript>().imageIdentifier = picture;
            it.Color = Color.White.WithAlpha(0);
            (it.SortingLayer, it.SortingOrder) = (GameLayers.Table, order);
        });

    /// <summary>Switched off, so that the templates below it do nothing; on themselves, so that their copies do.</summary>
    private static SceneObject Holder(SceneObject parent) => new("Templates", parent, active: false);

    private static void Show(SceneObject it, string identifier, int layer, int order)
    {
        it.Add<SpriteRenderer>(picture => (picture.SortingLayer, picture.SortingOrder, picture.Reach) = (layer, order, Reach.Window));
        it.Add<SkinBaseObjScript>().imageIdentifier = identifier;
    }

    private static SpriteRenderer Draw(string name, SceneObject parent, string picture, int order) =>
        new SceneObject(name, parent).Add<SpriteRenderer>(it =>
        {
            it.Sprite = Resources.Sprite(picture);
            (it.SortingLayer, it.SortingOrder) = (GameLayers.Pawns, order);
        });
}
