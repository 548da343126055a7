namespace Engine;

/// <summary>Work that ends in a later frame. A routine can wait for it by yielding it.</summary>
public abstract class AsyncOperation
{
    public virtual bool IsDone { get; protected internal set; }

    /// <summary>0 to 1.</summary>
    public virtual float Progress { get; protected internal set; }
}
