using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Warm-up: .NET compiles an operation when it is first called, and a new screen would stand still for that. A worker can do it beforehand.
/// </summary>
public static class FirstCalls
{
    /// <summary>Compiles all that these assemblies hold; some thousand operations take a few tenths of a second.</summary>
    public static void Prepare(params Assembly[] assemblies) => Prepare(static _ => true, assemblies);

    public static void Prepare(Func<Type, bool> isNeeded, params Assembly[] assemblies) => Task.Run(() =>
    {
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()).Where(isNeeded))
        {
            // Of a generic type the arguments are not known, and the operations of delegates are .NET's own.
            if (type.ContainsGenericParameters || type.IsSubclassOf(typeof(Delegate)))
                continue;
            foreach (var member in type.GetMembers(
                BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (member is not MethodBase { IsAbstract: false, ContainsGenericParameters: false, MethodHandle: var operation })
                    continue;
                // Without an entry point, a first call through an interface compiles it once more.
                operation.GetFunctionPointer();
                RuntimeHelpers.PrepareMethod(operation);
            }
        }
    });
}
