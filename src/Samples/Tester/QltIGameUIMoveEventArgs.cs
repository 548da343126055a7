namespace QuilloTester;

/// <summary>How many points a person takes.</summary>
public sealed class QltIGameUIMoveEventArgs : EventArgs
{
    public int Increment { get; init; }
}
