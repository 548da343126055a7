using QuilloZel.History;
using QuilloZel.Logic;

namespace QuilloZel.Pawns;

/// <summary>Owns the discs of the game screen. A disc stays in its list for the whole match, whatever colour it shows.</summary>
public class ZelPawnManager : Component
{
    private static readonly PerRun<bool> pawnIsMoving = new();
    private static readonly PerRun<bool> pawnIsAnimating = new();

    public ZelGameSceneController gameSceneController = null!;
    public List<ZelPawn> whitePawnList = [];
    public List<ZelPawn> blackPawnList = [];

    /// <summary>A disc is on its way to the board.</summary>
    public static bool PawnIsMoving { get => pawnIsMoving.Value; set => pawnIsMoving.Value = value; }

    /// <summary>The discs of a move are being turned.</summary>
    public static bool PawnIsAnimating { get => pawnIsAnimating.Value; set => pawnIsAnimating.Value = value; }

    public virtual void Init(ZelGameState gameState) { }

    /// <summary>Lays the discs into the trays, this colour's into the lower one.</summary>
    public virtual void SetPawnsPosition(PawnColor playerColor) { }

    public virtual void SetPawnsActivity(bool active) { }

    public virtual void InitStartingPawnPositions(ZelField field) { }

    public virtual void LoadStartingPawnPositions(ZelField field) { }

    /// <summary>Shows a placement. Answers whether there was a disc for it.</summary>
    public virtual bool MovePawnToBoard(ZelMove move, PawnMove type, ZelGameState.AnimMove aniMove) => false;

    /// <summary>Puts every disc where it was. Answers whether the records fit the discs.</summary>
    public virtual bool UpdatePawnLists(List<ZelHistoryPawnState>? whitePawns, List<ZelHistoryPawnState>? blackPawns) => false;

    public virtual void UpdateBoardPawnTab() { }

    /// <summary>Discs on the board that show this colour.</summary>
    public virtual int CountPlayerPawns(PawnColor color) => 0;

    /// <summary>A disc of the list still lies in a tray.</summary>
    public virtual bool IsAvailablePawnToMove(List<ZelPawn> pawns) => false;

    /// <summary>The local player's colour.</summary>
    public virtual PawnColor GetMyPawnColor() => PawnColor.UNDEFINED_PAWN;
}
