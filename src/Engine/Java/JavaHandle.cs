using System.Reflection;

namespace Engine;

/// <summary>
/// Holds a Java class (its static members) or a Java object until it is disposed. Members are found by name, whatever the case of
/// their letters; a failure inside one comes out of the call as it is.
/// </summary>
public sealed class JavaHandle : IDisposable
{
    private readonly JavaClasses owner;
    private readonly Type type;
    private readonly object? target;
    private bool isReleased;

    internal JavaHandle(JavaClasses owner, Type type, object? target)
    {
        this.owner = owner;
        this.type = type;
        this.target = target;
        owner.Held++;
    }

    /// <summary>The C# object that stands in; none for a class.</summary>
    public object? Target => target;

    public void Call(string method, params object?[] arguments) => Invoke(method, BindingFlags.InvokeMethod, arguments);

    /// <summary>Ask for a <see cref="JavaHandle"/> where Java answers with an object; null stays null.</summary>
    public T Call<T>(string method, params object?[] arguments) => Give<T>(method, Invoke(method, BindingFlags.InvokeMethod, arguments));

    /// <summary>Reads a field.</summary>
    public T Get<T>(string field) => Give<T>(field, Invoke(field, BindingFlags.GetField | BindingFlags.GetProperty, []));

    public void Dispose()
    {
        if (isReleased)
            return;
        isReleased = true;
        owner.Held--;
    }

    private object? Invoke(string member, BindingFlags kind, object?[] arguments)
    {
        ObjectDisposedException.ThrowIf(isReleased, this);
        var place = target is null ? BindingFlags.Static : BindingFlags.Instance;
        var values = Array.ConvertAll(arguments, argument => argument is JavaHandle handle ? handle.target : argument);
        try
        {
            return type.InvokeMember(
                member, kind | place | BindingFlags.Public | BindingFlags.IgnoreCase | BindingFlags.DoNotWrapExceptions, null, target, values);
        }
        catch (MissingMemberException failure) when (failure.TargetSite?.DeclaringType?.Assembly == typeof(Type).Assembly)
        {
            throw new JavaException($"{type.Name} has no {member} for {arguments.Length} such arguments", failure);
        }
    }

    private T Give<T>(string member, object? value) => value switch
    {
        T it => it,
        null when default(T) is null => default!,
        not null when typeof(T) == typeof(JavaHandle) => (T)(object)new JavaHandle(owner, value.GetType(), value),
        _ => throw new JavaException($"{type.Name}.{member} is {value?.GetType().Name ?? "nothing"}, not {typeof(T).Name}"),
    };
}
