namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>A first-in first-out queue for several threads, each operation of which is one step to the others.</summary>
public sealed class ConcurrentQueue<T>
{
    private readonly Lock syncLock = new();
    private readonly Queue<T> queue = [];

    public int Count
    {
        get
        {
            lock (syncLock)
                return queue.Count;
        }
    }

    public static ConcurrentQueue<T> InitFromArray(IEnumerable<T>? initValues)
    {
        var made = new ConcurrentQueue<T>();
        foreach (var value in initValues ?? [])
            made.queue.Enqueue(value);
        return made;
    }

    public void Enqueue(T value)
    {
        lock (syncLock)
            queue.Enqueue(value);
    }

    /// <summary>Takes the oldest element; fails when there is none.</summary>
    public T Dequeue()
    {
        lock (syncLock)
            return queue.Dequeue();
    }

    /// <summary>Shows the oldest element; fails when there is none.</summary>
    public T Peek()
    {
        lock (syncLock)
            return queue.Peek();
    }

    /// <summary>Takes the oldest element, or gives none.</summary>
    public T? Poll()
    {
        lock (syncLock)
            return queue.TryDequeue(out var value) ? value : default;
    }

    /// <summary>Takes everything and hands it out in order. What is added meanwhile stays for later.</summary>
    public void Drain(Action<T> action)
    {
        T[] taken;
        lock (syncLock)
        {
            taken = [.. queue];
            queue.Clear();
        }
        foreach (var value in taken)
            action(value);
    }

    public void Clear()
    {
        lock (syncLock)
            queue.Clear();
    }

    public T[] CopyToArray()
    {
        lock (syncLock)
            return [.. queue];
    }
}
