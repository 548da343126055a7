namespace QuilloZel.Hints;

/// <summary>Marks one cell as a place where a disc may go, while its object is on.</summary>
public sealed class ZelHintMove : Component
{
    /// <summary>Not when it is fading out.</summary>
    public bool IsShown => Appear.IsShown(Object);

    /// <summary>The running number of the cell.</summary>
    public int hintID;

    /// <summary>The row.</summary>
    public int posX;

    /// <summary>The column.</summary>
    public int posY;
}
