namespace QuilloAlpha.TicTacToe;

/// <summary>The cell where a person wants to put a mark.</summary>
public sealed class TTTIGameUIMoveEventArgs : EventArgs
{
    public int X { get; init; }

    public int Y { get; init; }
}
