namespace QuilloGame;

/// <summary>A log argument whose text is built only when a log takes the message.</summary>
internal sealed class LazyText(Func<string> text)
{
    public override string ToString() => text();
}
