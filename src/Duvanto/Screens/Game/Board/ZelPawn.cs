using System.Numerics;

namespace QuilloZel.Pawns;

/// <summary>One disc of the game screen: it lies in a tray, flies to its cell and turns over there.</summary>
public partial class ZelPawn : Component
{
    public static readonly string PAWN_LAYER_NAME = "pawnLayer";
    public static readonly string FLYING_PAWN_LAYER_NAME = "flyingPawnLayer";

    private const float TrayScale = 0.75f;

    private static readonly Logger logger = new(typeof(ZelPawn));

    // Seen from above.
    public SpriteRenderer pawnRenderer = null!;
    public SpriteRenderer pawnShadowRenderer = null!;

    // Seen from its side, for trays without animation.
    public SpriteRenderer sideWaysRenderer = null!;
    public SpriteRenderer sideWaysShadowRenderer = null!;

    public Sprite? whitePawnSprite;
    public Sprite? blackPawnSprite;

    public ZelGameSceneController? gameSceneController;

    /// <summary>Its home in its tray.</summary>
    public Vector3 SrcStackPosition { get; set; }

    public PawnState CurrentPawnState { get; set; }

    /// <summary>The colour it shows.</summary>
    public ZelField.BoardValue LogicSymbol { get; set; }

    public CircleCollider? TouchCollider2d { get; private set; }

    /// <summary>Its place in its tray's list.</summary>
    public int srcIndexPawnList { get; set; } = -1;

    // Its cell; -1 off the board.
    public int currentIndexBoardX { get; set; } = -1;
    public int currentIndexBoardY { get; set; } = -1;

    private static ZelField.BoardValue Other(ZelField.BoardValue face) =>
        face == ZelField.BoardValue.BLACK ? ZelField.BoardValue.WHITE : ZelField.BoardValue.BLACK;

    protected override void OnCreated()
    {
        TouchCollider2d = Get<CircleCollider>();
        animatorPawn = Object.GetBelow<SpriteClips>(inactiveToo: true);
    }

    protected override void OnStart() => gameSceneController = ZelGameSceneController.FindTagged();

    /// <summary>Shows a face. While the animation is on, the next clip does.</summary>
    public void SetColorMode(ZelField.BoardValue value)
    {
        logger.Debug("SetColorMode: {0}", value);
        LogicSymbol = value;
        ShowFace();
    }

    /// <summary>Turns it over without animation.</summary>
    public void SetOppositeSpriteMode()
    {
        logger.Debug("SetOppositeSpriteMode");
        LogicSymbol = Other(LogicSymbol);
        ShowFace();
    }

    /// <summary>Seen from above, as on the board, or from its side and smaller, as in a tray.</summary>
    public void SetActivePawnForm(bool isPawnForm)
    {
        logger.Debug("SetActivePawnForm");
        pawnRenderer.IsVisible = pawnShadowRenderer.IsVisible = isPawnForm;
        sideWaysRenderer.IsVisible = sideWaysShadowRenderer.IsVisible = !isPawnForm;
        var scale = isPawnForm ? 1 : TrayScale;
        Object.LocalScale = new Vector3(scale, scale, scale);
    }

    public void SetPawnLayer() => SetLayer(PAWN_LAYER_NAME);

    public void SetFlyingPawnLayer() => SetLayer(FLYING_PAWN_LAYER_NAME);

    public bool IsSortLayerEqualsPawnLayer() => pawnRenderer.SortingLayer == LayerNamed(PAWN_LAYER_NAME);

    /// <summary>Lifts it, with its shadow, above what was created after it.</summary>
    public void RaiseSortingOrder(int by)
    {
        pawnRenderer.SortingOrder += by;
        pawnShadowRenderer.SortingOrder += by;
        sideWaysRenderer.SortingOrder += by;
        sideWaysShadowRenderer.SortingOrder += by;
    }

    private static int LayerNamed(string name) => name == FLYING_PAWN_LAYER_NAME ? GameLayers.FlyingPawns : GameLayers.Pawns;

    private void SetLayer(string name) => pawnRenderer.SortingLayer = pawnShadowRenderer.SortingLayer = LayerNamed(name);

    private void ShowFace()
    {
        if (animatorPawn.OrNone() is not { Enabled: true })
            pawnRenderer.Sprite = LogicSymbol == ZelField.BoardValue.BLACK ? blackPawnSprite : whitePawnSprite;
    }
}
