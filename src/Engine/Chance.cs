namespace Engine;

/// <summary>The run's chance, repeatable when the world was given a seed.</summary>
public sealed class Chance(int? seed)
{
    private readonly Random random = seed is { } number ? new Random(number) : new Random();

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public int Range(int from, int below) => below <= from ? from : random.Next(from, below);

    /// <summary>A number between the two, both included.</summary>
    public float Range(float from, float to) => from + (to - from) * (random.Next(0, 1 << 24) / (float)((1 << 24) - 1));
}
