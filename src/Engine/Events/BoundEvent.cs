namespace Engine;

/// <summary>
/// Something that happens, and who wants to know: first the operations bound by the scene, then listeners added by code.
/// Operations of destroyed components are skipped. A listener that fails is logged and stops nobody else.
/// </summary>
public sealed class BoundEvent
{
    private readonly ListenerList<Action> listeners = new();

    /// <summary>
    /// Binds an operation when the scene is made. When the scene object is copied it goes along, as the copy's own operation;
    /// a lambda that captures something would still mean the template's.
    /// </summary>
    public void Bind(Action operation) => listeners.Bound.Add(new(operation, operation));

    /// <summary>Binds an operation that is called with this constant.</summary>
    public void Bind<T>(Action<T> operation, T constant) =>
        listeners.Bound.Add(WithConstant(operation, constant));

    public void Add(Action listener) => listeners.Added.Add(listener);

    /// <summary>Removes one listener that code added.</summary>
    public void Remove(Action listener) => listeners.Added.Remove(listener);

    /// <summary>Removes all listeners that code added; what the scene bound stays.</summary>
    public void RemoveAdded() => listeners.Added.Clear();

    public void Raise()
    {
        foreach (var listener in listeners.Current())
        {
            try
            {
                listener();
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"Listener {listener.Method.Name}");
            }
        }
    }

    internal BoundEvent CopyFor(Func<object, object> counterpart)
    {
        var copy = new BoundEvent();
        copy.listeners.BindAllOf(listeners, counterpart);
        return copy;
    }

    private static ListenerList<Action>.Binding WithConstant<T>(Action<T> operation, T constant) => new(
        () => operation(constant),
        operation,
        counterpart => WithConstant(ListenerList<Action>.Rebind(operation, counterpart), (T)counterpart(constant!)));
}

/// <summary>A <see cref="BoundEvent"/> that says what happened.</summary>
public sealed class BoundEvent<TWhat>
{
    private readonly ListenerList<Action<TWhat>> listeners = new();

    public void Bind(Action<TWhat> operation) => listeners.Bound.Add(new(operation, operation));

    public void Add(Action<TWhat> listener) => listeners.Added.Add(listener);

    public void Remove(Action<TWhat> listener) => listeners.Added.Remove(listener);

    public void RemoveAdded() => listeners.Added.Clear();

    public void Raise(TWhat what)
    {
        foreach (var listener in listeners.Current())
        {
            try
            {
                listener(what);
            }
            catch (Exception failure)
            {
                Log.Failure(failure, $"Listener {listener.Method.Name}");
            }
        }
    }

    internal BoundEvent<TWhat> CopyFor(Func<object, object> counterpart)
    {
        var copy = new BoundEvent<TWhat>();
        copy.listeners.BindAllOf(listeners, counterpart);
        return copy;
    }
}
