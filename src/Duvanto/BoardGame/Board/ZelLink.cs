namespace QuilloZel.Logic;

/// <summary>A step from cell to cell, or a cell: row first, then column.</summary>
[Serializable]
public class ZelLink(int posX, int posY)
{
    public int posX = posX;
    public int posY = posY;
}
