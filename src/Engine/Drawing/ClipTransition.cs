namespace Engine;

/// <summary>The way from one clip to another: taken when a parameter has a value, or, without a parameter, at the clip's end.</summary>
/// <param name="From">The clip that it leaves; none for any.</param>
/// <param name="To">The clip that it leads to.</param>
public sealed class ClipTransition(string? from, string to, string? parameter = null, int value = 0)
{
    public string? From { get; } = from;

    public string To { get; } = to;

    public string? Parameter { get; } = parameter;

    public int Value { get; } = value;
}
