/*
 * Hold the data behind two Java collection names in JavaClasses. JavaHandle finds their methods by
 * name at run time, so a renamed method fails only when called.
 */
namespace Engine;

/// <summary>Stands in for "java.util.HashMap".</summary>
public sealed class JavaMap
{
    public Dictionary<object, object?> Entries { get; } = [];

    public object? Put(object key, object? value)
    {
        // Read before the overwrite, since Put answers with the earlier value.
        var before = Get(key);
        Entries[key] = value;
        return before;
    }

    public object? Get(object key) => Entries.GetValueOrDefault(key);

    public int Size() => Entries.Count;
}

/// <summary>Stands in for "java.util.LinkedList".</summary>
public sealed class JavaList
{
    public List<object?> Elements { get; } = [];

    public bool Add(object? element)
    {
        Elements.Add(element);
        return true;
    }

    public object? Get(int index) => Elements[index];

    public int Size() => Elements.Count;
}
