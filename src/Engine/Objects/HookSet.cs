using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which of the frequent hooks a component's class has, so that the others are never walked.</summary>
[Flags]
internal enum HookSet
{
    None = 0,
    Frame = 1,
    ImmediateLabels = 2,
    Pointer = 4,
}

internal static class HookSets
{
    private static readonly ConcurrentDictionary<Type, HookSet> known = new();

    private static readonly string[] pointerHooks =
    [
        nameof(Component.OnPointerDown), nameof(Component.OnPointerUp), nameof(Component.OnPointerClick),
        nameof(Component.OnPointerEnter), nameof(Component.OnPointerExit), nameof(Component.OnPointerDrag),
    ];

    public static HookSet Of(Type type) => known.GetOrAdd(type, static type =>
    {
        var set = HookSet.None;
        if (Has(type, nameof(Component.OnFrame)))
            set |= HookSet.Frame;
        if (Has(type, nameof(Component.OnImmediateLabels)))
            set |= HookSet.ImmediateLabels;
        if (pointerHooks.Any(hook => Has(type, hook)))
            set |= HookSet.Pointer;
        return set;
    });

    private static bool Has(Type type, string hook) =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Any(method =>
            method.Name == hook && method.DeclaringType != typeof(Component) && method.GetBaseDefinition().DeclaringType == typeof(Component));
}
