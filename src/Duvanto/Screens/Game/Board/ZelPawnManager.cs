using System.Numerics;
using static Duvanto.PrefsValues;

namespace QuilloZel.Pawns;

/// <summary>Owns the discs of the game screen. A disc stays in its list for the whole match, whatever colour it shows.</summary>
public partial class ZelPawnManager : Component
{
    // World units a second.
    public const float PAWN_MOVE_SPEED_OFF = 10000;
    public const float PAWN_MOVE_SPEED_FAST = 30;
    public const float PAWN_MOVE_SPEED_NORMAL = 18;

    public const float PAWN_ANIMATOR_SPEED_OFF = 5;
    public const float PAWN_ANIMATOR_SPEED_FAST = 3;
    public const float PAWN_ANIMATOR_SPEED_NORMAL = 1;

    /// <summary>Between a disc's sorting order and the next one's: room for its own pictures.</summary>
    private const int OrderStep = 5;

    private static readonly Logger logger = new(typeof(ZelPawnManager));
    private static readonly PerRun<bool> pawnIsMoving = new();
    private static readonly PerRun<bool> pawnIsAnimating = new();

    // One for each stone set.
    public ZelPawn plasticPawnTemplate = null!;
    public ZelPawn pebblePawnTemplate = null!;
    public ZelPawn legacyPawnTemplate = null!;
    public ZelPawn ivoryPawnTemplate = null!;

    public ZelGameSceneController gameSceneController = null!;
    public List<ZelPawn> whitePawnList = [];
    public List<ZelPawn> blackPawnList = [];

    /// <summary>The list from which the disc being placed was taken.</summary>
    public List<ZelPawn>? currentPawnList;

    /// <summary>The disc on each cell, by row and column.</summary>
    public ZelPawn?[,] boardPawnTab2Col = new ZelPawn?[0, 0];

    /// <summary>The disc being placed.</summary>
    public ZelPawn? pawnToMove;

    public float pawnMoveSpeed = 10;

    /// <summary>Shortens the time that a disc takes to leave its tray.</summary>
    public float animatorPawnSpeed = PAWN_ANIMATOR_SPEED_NORMAL;

    public bool debuggerEnabled;

    /// <summary>A disc is on its way to the board.</summary>
    public static bool PawnIsMoving { get => pawnIsMoving.Value; set => pawnIsMoving.Value = value; }

    /// <summary>The discs of a move are being turned.</summary>
    public static bool PawnIsAnimating { get => pawnIsAnimating.Value; set => pawnIsAnimating.Value = value; }

    /// <summary>As the discs of this match were made.</summary>
    private bool animationIsOff;

    private IEnumerable<ZelPawn> AllPawns => whitePawnList.Concat(blackPawnList);

    /// <summary>On tall screens the discs are smaller, with the cells.</summary>
    protected override void OnCreated()
    {
        if (ScalerObjectManager.instance is { } scaler && scaler.IsIphoneXRes())
            scaler.AdjustScaleAspectRatio(Object);
    }

    /// <summary>Makes the trays and all discs: one for each cell, half of them white.</summary>
    public void Init(ZelGameState gameState)
    {
        pawnMoveSpeed = PrefsManager.Instance.AnimationSpeed switch
        {
            Animation.OFF_MODE => PAWN_MOVE_SPEED_OFF,
            Animation.FAST_MODE => PAWN_MOVE_SPEED_FAST,
            _ => PAWN_MOVE_SPEED_NORMAL,
        };
        animationIsOff = PrefsManager.Instance.AnimationSpeed == Animation.OFF_MODE;
        animatorPawnSpeed = PAWN_ANIMATOR_SPEED_NORMAL;
        PawnIsMoving = PawnIsAnimating = false;
        pawnToMove = null;

        var cells = gameState.currentBoardField.boardPos;
        var count = cells.Length / 2;
        Debug("Init: whitePawnsNumber: {0}, blackPawnsNumber: {1}, myPawnColor: {2}", count, count, GetMyPawnColor());
        boardPawnTab2Col = new ZelPawn?[cells.GetLength(0), cells.GetLength(1)];
        InitTrays(count);
        var template = PrefsManager.Instance.StoneSet switch
        {
            StoneSet.PEBBLE => pebblePawnTemplate,
            StoneSet.LEGACY => legacyPawnTemplate,
            StoneSet.IVORY => ivoryPawnTemplate,
            _ => plasticPawnTemplate,
        };
        // Its copies take the names along.
        template.SetAnimationsNames();
        PrepareClips(template);
        CreatePawns(template, whitePawnList, ZelField.BoardValue.WHITE, bottomPawnPositionsTab);
        CreatePawns(template, blackPawnList, ZelField.BoardValue.BLACK, upperPawnPositionsTab);
    }

    public void SetPawnsActivity(bool active)
    {
        foreach (var pawn in blackPawnList.Concat(whitePawnList))
            pawn.Object.SetActive(active);
    }

    /// <summary>The discs on the board that show this colour.</summary>
    public int CountPlayerPawns(PawnColor color)
    {
        if (color == PawnColor.UNDEFINED_PAWN)
            return 0;
        var face = color == PawnColor.WHITE_PAWN ? ZelField.BoardValue.WHITE : ZelField.BoardValue.BLACK;
        var count = 0;
        foreach (var pawn in boardPawnTab2Col)
        {
            if (pawn is { CurrentPawnState: PawnState.STATE_ON_BOARD } && pawn.LogicSymbol == face)
                count++;
        }
        return count;
    }

    /// <summary>The local player's colour.</summary>
    public virtual PawnColor GetMyPawnColor()
    {
        if (gameSceneController.OrNone() is { qgmPlayersInfos: { } infos, qgmGameState: { } state })
            return state.GetMyPawnColor(infos);
        Debug("GetMyPawnColor: state or infos is null");
        return PawnColor.UNDEFINED_PAWN;
    }

    /// <summary>Renders the clips' pictures aside, so that the first disc doesn't wait for them on its way.</summary>
    private static void PrepareClips(ZelPawn template)
    {
        var clips = template.Object.GetBelow<SpriteClips>(inactiveToo: true)!;
        Picture[] pictures = [.. clips.Clips.SelectMany(clip => clip.Frames.Concat(clip.Shadows)).Select(frame => frame.Picture).Distinct()];
        Task.Run(() =>
        {
            foreach (var picture in pictures)
                picture.Prepare();
        });
    }

    private void CreatePawns(ZelPawn template, List<ZelPawn> pawns, ZelField.BoardValue face, Vector2[] places)
    {
        var name = face == ZelField.BoardValue.WHITE ? "white_pawn" : "blackPawn";
        for (var k = 0; k < places.Length; k++)
        {
            var pawn = template.Object.Copy(Object).Get<ZelPawn>()!;
            pawn.Object.Name = $"{name}_{k}(Clone)";
            pawn.moveSpeed = pawnMoveSpeed;
            pawn.RaiseSortingOrder(OrderStep * (places.Length - 1 - k));
            pawn.SetPawnLayer();
            pawn.srcIndexPawnList = k;
            LayInTray(pawn, places[k]);
            pawn.SetColorMode(face);
            if (animationIsOff)
            {
                pawn.DisabledAnimator();
                pawn.SetActivePawnForm(false);
            }
            pawns.Add(pawn);
        }
    }

    private void Debug(string format, params object?[] args)
    {
        if (debuggerEnabled)
            logger.Debug(format, args);
    }
}
