using System.Numerics;

namespace QuilloZel.History;

/// <summary>One of the screen's discs as it was before a move.</summary>
[Serializable]
public class ZelHistoryPawnState
{
    public Vector3 pawnPosition;
    public bool isActive;
    public int currentIndexBoardX;
    public int currentIndexBoardY;
    public PawnState currentPawnState;
    public int srcIndexPawnList;
    public ZelField.BoardValue logicSymbol;

    public ZelHistoryPawnState Copy() => (ZelHistoryPawnState)MemberwiseClone();

    public override string ToString() =>
        $"PawnPosition: [x:{pawnPosition.X} y:{pawnPosition.Y}], IsActive: {isActive}, CurrentIndexBoardX: {currentIndexBoardX}, " +
        $"CurrentIndexBoardY: {currentIndexBoardY}, CurrentPawnState: {currentPawnState}, SrcIndexPawnList: {srcIndexPawnList}, " +
        $"LogicSymbol: {logicSymbol}";
}
