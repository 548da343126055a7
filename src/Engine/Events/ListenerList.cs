namespace Engine;

internal sealed class ListenerList<TCall> where TCall : Delegate
{
    public List<Binding> Bound { get; } = [];

    public List<TCall> Added { get; } = [];

    /// <summary>A copy to walk: listeners remove themselves and others while the event is raised.</summary>
    public TCall[] Current()
    {
        if (Bound.Count + Added.Count == 0)
            return [];
        List<TCall> current = new(Bound.Count + Added.Count);
        foreach (var binding in Bound)
        {
            if (binding.Operation.Target is not IMortal { IsGone: true })
                current.Add(binding.Call);
        }
        foreach (var listener in Added)
        {
            if (listener.Target is not IMortal { IsGone: true })
                current.Add(listener);
        }
        return [.. current];
    }

    public void BindAllOf(ListenerList<TCall> other, Func<object, object> counterpart)
    {
        foreach (var binding in other.Bound)
            Bound.Add(binding.For(counterpart));
    }

    /// <summary>The same operation of the target's counterpart.</summary>
    public static TOperation Rebind<TOperation>(TOperation operation, Func<object, object> counterpart) where TOperation : Delegate =>
        operation.Target is not { } target || counterpart(target) is var other && ReferenceEquals(other, target)
            ? operation
            : (TOperation)Delegate.CreateDelegate(operation.GetType(), other, operation.Method);

    /// <summary>A call and the operation behind it, which differ when the operation takes a constant; then it also says how to copy it.</summary>
    internal sealed record Binding(TCall Call, Delegate Operation, Func<Func<object, object>, Binding>? Copy = null)
    {
        public Binding For(Func<object, object> counterpart)
        {
            if (Copy is not null)
                return Copy(counterpart);
            var operation = Rebind(Call, counterpart);
            return new Binding(operation, operation);
        }
    }
}
