using System.Numerics;

namespace Phone;

/// <summary>Where banners lie. All lengths are pixels of the screen, counted from its upper left corner or from the edge that a banner lies at.</summary>
internal sealed partial class BannoxActivity
{
    public void BannoxSetPlacementAlignment(string name, int alignment) => Align(name, alignment);

    public void BannoxSetPlacementAlignmentWithOffset(string name, int alignment, int x, int y) => Align(name, alignment, x, y);

    public void BannoxSetPlacementAlignmentWithOffsetInPixels(string name, int alignment, int x, int y) => Align(name, alignment, x, y);

    public void BannoxSetMultiSizeAlignment(string name, int alignment) => Align(name, alignment);

    public void BannoxSetMultiSizeAlignmentWithOffset(string name, int alignment, int x, int y) => Align(name, alignment, x, y);

    public void BannoxSetPlacementPosition(string name, int x, int y) => With(name, it => it.Corner = new Vector2(x, y));

    public void BannoxSetPlacementPositionInPixels(string name, int x, int y) => With(name, it => it.Corner = new Vector2(x, y));

    public void BannoxSetMultiSizePosition(string name, int x, int y) => With(name, it => it.Corner = new Vector2(x, y));

    /// <param name="alignment">Top left, centre, right, then the bottom likewise.</param>
    private void Align(string name, int alignment, int x = 0, int y = 0) => With(name, it =>
    {
        it.Corner = null;
        it.Alignment = new Vector2(alignment % 3 / 2f, alignment < 3 ? 1 : 0);
        it.Offset = new Vector2(x, y);
    });
}
