namespace QuilloZel.Logic;

/// <summary>The cell values of the side to move and of its opponent.</summary>
public struct ZelUserLogicPawnColor
{
    public ZelField.BoardValue my;
    public ZelField.BoardValue his;
}
