namespace Engine;

/// <summary>
/// Static state that begins anew with every <see cref="World"/>, so that one process can run one after another.
/// A destroyed value reads as none.
/// </summary>
public sealed class PerRun<T>(Func<T>? first = null)
{
    private Held? held;

    public T? Value
    {
        get => Current.Value is IMortal { IsGone: true } ? default : Current.Value;
        set => held = new Held(World.RunNumber, value);
    }

    // One object, so that a worker that reads never undoes what the main thread sets.
    private sealed record Held(int Run, T? Value);

    private Held Current
    {
        get
        {
            var before = held;
            if (before?.Run == World.RunNumber)
                return before;
            var fresh = new Held(World.RunNumber, first is null ? default : first());
            return Interlocked.CompareExchange(ref held, fresh, before) == before ? fresh : Current;
        }
    }
}
