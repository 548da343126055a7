using QuilloZel.Logic;

namespace QuilloZel.Pawns;

/// <summary>One disc of the game screen.</summary>
public class ZelPawn : Component
{
    public PawnState CurrentPawnState;

    /// <summary>The colour it shows.</summary>
    public ZelField.BoardValue LogicSymbol;

    /// <summary>Its place in its tray.</summary>
    public int srcIndexPawnList = -1;

    public int currentIndexBoardX = -1;
    public int currentIndexBoardY = -1;
}
