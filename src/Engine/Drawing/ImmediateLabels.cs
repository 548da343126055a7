using System.Numerics;

namespace Engine;

/// <summary>Texts written anew in every frame, above all scenes: for diagnostics. Positions are logical pixels from the lower left.</summary>
public sealed class ImmediateLabels
{
    private readonly List<ImmediateLabel> written = [];

    internal IReadOnlyList<ImmediateLabel> Written => written;

    public void Write(string text, Vector2 position, float size = 28, Color? color = null) =>
        written.Add(new ImmediateLabel(text, position, size, color ?? Color.White));

    internal void Clear() => written.Clear();
}

internal readonly record struct ImmediateLabel(string Text, Vector2 Position, float Size, Color Color);
