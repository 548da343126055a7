namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>How a bound type is made over a reference, and gives it back.</summary>
public record struct InstanceDispatchTable<T>(Func<InstanceHandle, T> CreateFromInstanceHandleFn, Func<T, InstanceHandle> GetInstanceHandleFn);

/// <summary>Keeps a Java object for as long as it lives itself.</summary>
public class GlobalRef<T> : IDisposable
{
    private readonly InstanceDispatchTable<T> instanceDispatchTable;
    private bool disposed;

    internal GlobalRef(T handle, InstanceDispatchTable<T> instanceDispatchTable)
    {
        var given = instanceDispatchTable.GetInstanceHandleFn(handle);
        if (given.Null)
        {
            // An object whose constructor throws is finalised all the same.
            GC.SuppressFinalize(this);
            throw new NullReferenceException("handle is null.");
        }
        Handle = instanceDispatchTable.CreateFromInstanceHandleFn(given.NewGlobalRefInternal());
        this.instanceDispatchTable = instanceDispatchTable;
    }

    ~GlobalRef() => Dispose(false);

    public T Handle { get; }

    public WeakGlobalRef<T> CreateWeakGlobalRef() => new(Handle, instanceDispatchTable);

    /// <summary>The same reference, seen as another bound type.</summary>
    public WeakGlobalRef<OtherType> CreateWeakGlobalRef<OtherType>(Func<T, OtherType> map, InstanceDispatchTable<OtherType> instanceDispatchTable) =>
        new(map(Handle), instanceDispatchTable);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool disposing)
    {
        if (disposed)
            return;
        disposed = true;
        var reference = instanceDispatchTable.GetInstanceHandleFn(Handle);
        if (disposing)
            reference.DeleteGlobalRefInternal();
        else
            GlobalRefs.Release(reference);
    }
}

/// <summary>Another look at a Java object that a <see cref="GlobalRef{T}"/> keeps. Valid for as long as that lives.</summary>
public sealed class WeakGlobalRef<T> : IDisposable
{
    private readonly InstanceDispatchTable<T> instanceDispatchTable;

    internal WeakGlobalRef(T handle, InstanceDispatchTable<T> instanceDispatchTable)
    {
        var given = instanceDispatchTable.GetInstanceHandleFn(handle);
        if (given.Null)
            throw new NullReferenceException("handle is null.");
        Handle = instanceDispatchTable.CreateFromInstanceHandleFn(given.NewWeakGlobalRefInternal());
        this.instanceDispatchTable = instanceDispatchTable;
    }

    public T Handle { get; }

    public void Dispose() => instanceDispatchTable.GetInstanceHandleFn(Handle).DeleteWeakGlobalRefInternal();
}

/// <summary>
/// Global references whose owners were collected. They are deleted between two frames: an owner can be collected
/// while the main thread's call that it was read for is still under way.
/// </summary>
internal static class GlobalRefs
{
    private static readonly ConcurrentQueue<InstanceHandle> released = new();

    public static void Release(InstanceHandle reference) => released.Enqueue(reference);

    public static void DeleteReleased() => released.Drain(static reference => reference.DeleteGlobalRefInternal());
}
