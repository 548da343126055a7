namespace QuilloZel.Logic;

/// <summary>One cell of the board: <c>touchedX</c> is the row, <c>touchedY</c> the column; (-1, -1) is no cell.</summary>
[Serializable]
public class ZelMove
{
    public int touchedX = -1;
    public int touchedY = -1;

    public ZelMove() { }

    public ZelMove(int x, int y)
    {
        touchedX = x;
        touchedY = y;
    }

    public ZelMove Copy() => new(touchedX, touchedY);

    public override string ToString() => $"touchedX: {touchedX}, touchedY: {touchedY}";
}
