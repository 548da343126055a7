using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Operations called by their name: the receiver may declare the argument or none, and may be private.</summary>
internal static class NamedCalls
{
    private static readonly ConcurrentDictionary<(Type, string), MethodInfo[]> known = new();

    /// <summary>Answers whether there was such an operation. Its failure is logged.</summary>
    public static bool Call(Component target, string operation, object? argument)
    {
        if (target.IsGone)
            return false;
        var candidates = known.GetOrAdd((target.GetType(), operation), static key => Operations(key.Item1, key.Item2));
        var method = Array.Find(candidates, candidate => Takes(candidate, argument))
            ?? Array.Find(candidates, static candidate => candidate.GetParameters().Length == 0);
        if (method is null)
            return false;
        try
        {
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, method.GetParameters().Length == 0 ? null : [argument], null);
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"{target}, {operation}");
        }
        return true;
    }

    private static bool Takes(MethodInfo method, object? argument)
    {
        if (method.GetParameters() is not [var only])
            return false;
        return argument is null
            ? !only.ParameterType.IsValueType || Nullable.GetUnderlyingType(only.ParameterType) is not null
            : only.ParameterType.IsInstanceOfType(argument);
    }

    private static MethodInfo[] Operations(Type type, string operation)
    {
        List<MethodInfo> found = [];
        // Private operations of base classes are not inherited, so every level is asked; the most derived comes first.
        for (var level = type; level is not null && level != typeof(Component); level = level.BaseType)
        {
            const BindingFlags declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            found.AddRange(level.GetMethods(declared).Where(method =>
                method.Name == operation && !method.IsGenericMethodDefinition && method.GetParameters().Length <= 1));
        }
        return [.. found];
    }
}
