using System.Numerics;

namespace QuilloZel.Pawns;

/// <summary>The two trays: the local player's below the board, the other one above it.</summary>
public partial class ZelPawnManager
{
    private const float RowDistance = 0.825f;
    private const float DesignedDistance = 0.2f;

    // The first slot of each tray. In hot seat the upper one starts at the other player's left.
    public Vector2 startBottomPos = new(1.4f, -6.09f);
    public Vector2 startUpperPos = new(1.4f, 7.035f);
    public Vector2 startReversUpperPos = new(-1.4f, 6.85f);

    public Vector2[] bottomPawnPositionsTab = [];
    public Vector2[] upperPawnPositionsTab = [];

    /// <summary>Between neighbours.</summary>
    public float xPawnMovePos = DesignedDistance;

    // The trays themselves, which the scene shows and the slots place.
    public SceneObject? bottomTray;
    public SceneObject? upperTray;

    /// <summary>Lays the discs into the trays, this colour's into the lower one.</summary>
    public void SetPawnsPosition(PawnColor playerColor)
    {
        var isWhite = playerColor == PawnColor.WHITE_PAWN;
        SetPositionForPawnsList(isWhite, whitePawnList, isWhite ? bottomPawnPositionsTab : upperPawnPositionsTab);
        SetPositionForPawnsList(!isWhite, blackPawnList, isWhite ? upperPawnPositionsTab : bottomPawnPositionsTab);
    }

    /// <summary>Puts every disc back where it was when the match began, and hides it.</summary>
    public void ResetPawnLists()
    {
        ResetPawnList(whitePawnList, ZelField.BoardValue.WHITE, bottomPawnPositionsTab);
        ResetPawnList(blackPawnList, ZelField.BoardValue.BLACK, upperPawnPositionsTab);
        SetPawnsActivity(false);
        UpdateBoardPawnTab();
        PawnIsMoving = PawnIsAnimating = false;
    }

    private static void LayInTray(ZelPawn pawn, Vector2 slot)
    {
        pawn.SrcStackPosition = pawn.Object.Position = new Vector3(slot, 0);
        pawn.CurrentPawnState = PawnState.STATE_OUT_BOARD;
        pawn.currentIndexBoardX = pawn.currentIndexBoardY = -1;
    }

    private void InitTrays(int count)
    {
        var scaler = ScalerObjectManager.instance;
        var scale = scaler?.scaleAspectRatioChange ?? 1;
        if (scaler is not null && scaler.IsIphoneXRes() && World.Current.Find("PlayerBarsCanvas")?.Get<Canvas>() is not null)
            AnchorToPlayerBars(scaler, scale);
        bottomPawnPositionsTab = MakeSlots(count, startBottomPos, xPawnMovePos, scale);
        upperPawnPositionsTab = ZelGameSceneSettings.Find() is { GameMode: GameMode.HOT_SEAT }
            ? MakeSlots(count, startReversUpperPos, -xPawnMovePos, scale)
            : MakeSlots(count, startUpperPos, xPawnMovePos, scale);
        PlaceTray(bottomTray, bottomPawnPositionsTab);
        PlaceTray(upperTray, upperPawnPositionsTab);
    }

    /// <summary>On tall screens the bars stand farther from the board.</summary>
    private void AnchorToPlayerBars(ScalerObjectManager scaler, float scale)
    {
        var bottom = LowerEdge(gameSceneController.playerBarManager.bottomPlayerBar);
        var upper = LowerEdge(gameSceneController.playerBarManager.upperPlayerBar);
        startBottomPos.Y = bottom + 1.7f * scale;
        startUpperPos.Y = upper + 1.7f * scale;
        startReversUpperPos.Y = upper + 1.5f * scale;
        xPawnMovePos = xPawnMovePos * scale - 0.02f;

        // The lowest corner, because in hot seat the upper bar stands upside down.
        float LowerEdge(ZelPlayerBar bar) => scaler.GetScreenCoordinateOfUIRect(bar.Object.Rect!).Min(corner => corner.Y);
    }

    /// <summary>Two rows of slots.</summary>
    private Vector2[] MakeSlots(int count, Vector2 start, float distance, float scale)
    {
        var slots = new Vector2[count];
        var half = count / 2;
        for (var k = 0; k < count; k++)
        {
            if (k == half)
                Debug("Positions: {0}", start);
            slots[k] = k < half
                ? start + new Vector2(k * distance, 0)
                : start + new Vector2((k - half) * distance, -RowDistance * scale);
        }
        return slots;
    }

    /// <summary>On tall screens its discs stand closer, and it is as much narrower.</summary>
    private void PlaceTray(SceneObject? tray, Vector2[] slots)
    {
        if (!tray.Exists() || slots.Length == 0)
            return;
        tray.SetActive(true);
        tray.Position = new Vector3((slots[0] + slots[^1]) / 2, 0);
        tray.LocalScale = new Vector3(xPawnMovePos / (DesignedDistance * Object.LocalScale.X), 1, 1);
    }

    private void SetPositionForPawnsList(bool isPlayerColor, List<ZelPawn> pawns, Vector2[] slots)
    {
        Debug("SetPositionForPawnsList: isPlayerColor: {0}, PawnList {1}", isPlayerColor, pawns.Count);
        for (var k = 0; k < pawns.Count; k++)
            pawns[k].SrcStackPosition = pawns[k].Object.Position = new Vector3(slots[k], 0);
    }

    /// <summary>
    /// Shares the free discs out to both trays, when a resumed match has used up one colour's: every second one is turned.
    /// </summary>
    private void RedistributeTrays()
    {
        int white = 0, black = 0, index = 0;
        foreach (var pawn in AllPawns)
        {
            var isWhite = index++ % 2 == 0;
            if (pawn.CurrentPawnState != PawnState.STATE_OUT_BOARD)
                continue;
            pawn.SetColorMode(isWhite ? ZelField.BoardValue.WHITE : ZelField.BoardValue.BLACK);
            LayInTray(pawn, isWhite ? bottomPawnPositionsTab[white++] : upperPawnPositionsTab[black++]);
        }
    }

    private void ResetPawnList(List<ZelPawn> pawns, ZelField.BoardValue face, Vector2[] slots)
    {
        for (var k = 0; k < pawns.Count; k++)
        {
            var pawn = pawns[k];
            pawn.srcIndexPawnList = k;
            LayInTray(pawn, slots[k]);
            pawn.Object.SetActive(true);
            pawn.SetPawnLayer();
            ShowInTray(pawn, face);
        }
    }

    private void ShowInTray(ZelPawn pawn, ZelField.BoardValue face)
    {
        pawn.SetColorMode(face);
        if (animationIsOff)
            pawn.SetActivePawnForm(false);
        else
            pawn.PlayIdleTraySpriteMode();
    }
}
