namespace Engine;

/// <summary>
/// Static state that begins anew with every <see cref="World"/>, so that one process can run one after another.
/// A destroyed value reads as none.
/// </summary>
public sealed class PerRun<T>(Func<T>? first = null)
{
    private int run = -1;
    private T? value;

    public T? Value
    {
        get
        {
            Refresh();
            return value is IMortal { IsGone: true } ? default : value;
        }
        set
        {
            Refresh();
            this.value = value;
        }
    }

    private void Refresh()
    {
        if (run == World.RunNumber)
            return;
        run = World.RunNumber;
        value = first is null ? default : first();
    }
}
