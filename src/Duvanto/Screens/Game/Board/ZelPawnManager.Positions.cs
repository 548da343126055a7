namespace QuilloZel.Pawns;

/// <summary>Sets whole positions: the one that a match starts or goes on with, and the one that an undo goes back to.</summary>
public partial class ZelPawnManager
{
    public void InitStartingPawnPositions(ZelField field) => SetStartingOnBoardPawnsPositions(field, isNewGame: true);

    /// <summary>A resumed match may have more discs of a colour on the board than were made of it.</summary>
    public void LoadStartingPawnPositions(ZelField field)
    {
        // Each disc lies where the newest step back knows it: an undo moves only what was placed since, not the whole board.
        if (gameSceneController.qgmGameState?.historyFieldsManager?.GetLastHistoryTurn() is { } last)
        {
            TakeKnownCells(whitePawnList, last.historyWhitePawnStateList, field);
            TakeKnownCells(blackPawnList, last.historyBlackPawnStateList, field);
        }
        SetStartingOnBoardPawnsPositions(field, isNewGame: false);
        if (!IsAvailablePawnToMove(whitePawnList) || !IsAvailablePawnToMove(blackPawnList))
            RedistributeTrays();
    }

    /// <summary>Puts every disc where it was. Answers whether the records fit the discs.</summary>
    public bool UpdatePawnLists(List<ZelHistoryPawnState>? historyWhitePawnStateList, List<ZelHistoryPawnState>? historyBlackPawnStateList) =>
        Restore(whitePawnList, historyWhitePawnStateList) && Restore(blackPawnList, historyBlackPawnStateList);

    /// <summary>Finds out anew which disc lies on which cell.</summary>
    public void UpdateBoardPawnTab()
    {
        Array.Clear(boardPawnTab2Col);
        foreach (var pawn in AllPawns)
        {
            if (IsOnBoard(pawn.currentIndexBoardX, pawn.currentIndexBoardY))
                PutOnCell(pawn, pawn.currentIndexBoardX, pawn.currentIndexBoardY);
            else
                pawn.CurrentPawnState = PawnState.STATE_OUT_BOARD;
        }
    }

    private void ShowOnBoard(ZelPawn pawn, ZelField.BoardValue face)
    {
        pawn.SetColorMode(face);
        pawn.SetActivePawnForm(true);
        if (!animationIsOff)
            pawn.PlayIdleAnimationMode();
    }

    private static bool IsDisc(ZelField.BoardValue value) => value is ZelField.BoardValue.WHITE or ZelField.BoardValue.BLACK;

    private void TakeKnownCells(List<ZelPawn> pawns, List<ZelHistoryPawnState>? records, ZelField field)
    {
        if (records?.Count != pawns.Count)
            return;
        for (var k = 0; k < pawns.Count; k++)
        {
            var (x, y) = (records[k].currentIndexBoardX, records[k].currentIndexBoardY);
            if (IsOnBoard(x, y) && IsDisc(field.boardPos[x, y]) && !boardPawnTab2Col[x, y].Exists())
                PutOnCell(pawns[k], x, y);
        }
    }

    private void SetStartingOnBoardPawnsPositions(ZelField field, bool isNewGame)
    {
        for (var x = 0; x < boardPawnTab2Col.GetLength(0); x++)
        {
            for (var y = 0; y < boardPawnTab2Col.GetLength(1); y++)
            {
                var face = field.boardPos[x, y];
                if (!IsDisc(face))
                    continue;
                var (own, other) =
                    face == ZelField.BoardValue.WHITE ? (whitePawnList, blackPawnList) : (blackPawnList, whitePawnList);
                if ((boardPawnTab2Col[x, y].OrNone() ?? TakeUnusedPawn(own) ?? (isNewGame ? null : TakeUnusedPawn(other))) is not { } pawn)
                    continue;
                pawn.Object.Position = PlaceOf(x, y);
                PutOnCell(pawn, x, y);
                ShowOnBoard(pawn, face);
            }
        }
    }

    private bool Restore(List<ZelPawn> pawns, List<ZelHistoryPawnState>? records)
    {
        if (records?.Count != pawns.Count)
            return false;
        for (var k = 0; k < pawns.Count; k++)
            Restore(pawns[k], records[k]);
        return true;
    }

    private void Restore(ZelPawn pawn, ZelHistoryPawnState record)
    {
        Debug("HistoryPawn: CurrentIndeX: {0} CurrentIndexY: {1}, pawnSymbol: {2}, pawnState: {3}",
            record.currentIndexBoardX, record.currentIndexBoardY, record.logicSymbol, record.currentPawnState);
        var isOnBoard = IsOnBoard(record.currentIndexBoardX, record.currentIndexBoardY);
        pawn.GlideTo(isOnBoard ? PlaceOf(record.currentIndexBoardX, record.currentIndexBoardY) : record.pawnPosition);
        ShowRestored(pawn, isOnBoard, record.logicSymbol);
        pawn.LogicSymbol = record.logicSymbol;
        pawn.Object.SetActive(record.isActive);
        (pawn.currentIndexBoardX, pawn.currentIndexBoardY) = (record.currentIndexBoardX, record.currentIndexBoardY);
        pawn.CurrentPawnState = record.currentPawnState;
    }

    /// <summary>Discs turn back and return to their trays rather than change at once. What the undo before began goes on.</summary>
    private void ShowRestored(ZelPawn pawn, bool isOnBoard, ZelField.BoardValue face)
    {
        var wasOnBoard = pawn.CurrentPawnState == PawnState.STATE_ON_BOARD;
        if (wasOnBoard == isOnBoard && pawn.LogicSymbol == face)
            return;
        if (wasOnBoard && !animationIsOff)
        {
            if (isOnBoard)
                pawn.PlayTurnToOppositeColorAnimation();
            else
                pawn.PlayReturnToTrayAnimation();
        }
        else if (isOnBoard)
        {
            ShowOnBoard(pawn, face);
        }
        else
        {
            ShowInTray(pawn, face);
        }
    }
}
