using System.Globalization;
using System.Numerics;

namespace Duvanto;

/// <summary>A board that discs fly to.</summary>
public sealed class DiscHome : Component
{
    private const float Pitch = 1.19f;

    private int shown = -1;

    /// <summary>Parent of the discs on it.</summary>
    public SceneObject Cells { get; set; } = null!;

    public TextRenderer Number { get; set; } = null!;

    /// <summary>What its discs show.</summary>
    public Sprite? Face { get; set; }

    /// <summary>As many cells as a pack has cards: those of the board without three at each corner.</summary>
    public static IReadOnlyList<Vector3> Places { get; } =
    [
        .. from row in Enumerable.Range(0, 8)
           from column in Enumerable.Range(0, 8)
           where Math.Abs(row - 3.5f) + Math.Abs(column - 3.5f) < 6
           select new Vector3(column - 3.5f, 3.5f - row, 0) * Pitch,
    ];

    public void ShowCount(int discs)
    {
        if (shown != discs)
            Number.Text = discs.ToString(CultureInfo.InvariantCulture);
        shown = discs;
    }
}
