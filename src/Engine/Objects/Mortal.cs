using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Something that can be destroyed while references to it remain.</summary>
public interface IMortal
{
    /// <summary>True from the end of the frame in which its destruction was asked for. Readable from any thread.</summary>
    bool IsGone { get; }
}

/// <summary>
/// The one way to ask whether a reference still means something: a destroyed object counts as none,
/// whatever type or interface it is held by. Never use <c>?.</c>, <c>??</c> or <c>is null</c> on an unfiltered one.
/// </summary>
public static class Mortal
{
    public static bool Exists<T>([NotNullWhen(true)] this T? it) where T : class => it is not (null or IMortal { IsGone: true });

    public static T? OrNone<T>(this T? it) where T : class => it.Exists() ? it : null;
}
