namespace QuilloZel.Logic;

/// <summary>A snapshot of a board.</summary>
[Serializable]
public class ZelSaveBoardState(ZelField field)
{
    public ZelField saveBoard = field.Copy();
    public int histpos;
    public int cross;
    public int diff;
    public int playeris;
}
