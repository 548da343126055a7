/*
 * Sends the position of placements and multi-size banners to the ad SDK as an alignment, an
 * alignment with an offset, or a fixed point. Each method only logs and forwards through Tell;
 * nothing is checked, converted or remembered here. Enums go out as numbers, while the log line
 * shows their names. BannoxBannerCalcScript uses SetPlacementAlignment for a screen edge and
 * SetPlacementPosition for a calculated corner.
 */
namespace Duvanto;

/// <summary>Where the ad SDK puts what it shows. Positions count from the upper left corner.</summary>
public sealed partial class BannoxBinding
{
    /// <summary>
    /// TopRight, for example, is sent as 2, so the numbers in BannerAlignment must agree with the
    /// SDK's.
    /// </summary>
    public static void SetPlacementAlignment(string placementName, BannerAlignment bannerAlignment) => Tell(
        $"SetPlacementAlignment placementName:{placementName} bannerAlignment: {bannerAlignment}",
        "bannoxSetPlacementAlignment", placementName, (int)bannerAlignment);

    public static void SetPlacementAlignmentWithOffset(string placementName, BannerAlignment bannerAlignment, int x, int y) => Tell(
        $"SetPlacementAlignmentWithOffset placementName:{placementName} bannerAlignment: {bannerAlignment} x: {x} y: {y}",
        "bannoxSetPlacementAlignmentWithOffset", placementName, (int)bannerAlignment, x, y);

    /// <summary>
    /// Takes plain ints just as SetPlacementAlignmentWithOffset does; only the SDK method called
    /// says that they are pixels.
    /// </summary>
    public static void SetPlacementAlignmentWithOffsetInPixels(string placementName, BannerAlignment bannerAlignment, int x, int y) => Tell(
        $"SetPlacementAlignmentWithOffsetInPixels placementName:{placementName} bannerAlignment: {bannerAlignment} x: {x} y: {y}",
        "bannoxSetPlacementAlignmentWithOffsetInPixels", placementName, (int)bannerAlignment, x, y);

    public static void SetPlacementPosition(string placementName, int posX, int posY) => Tell(
        $"SetPlacementPosition placementName:{placementName} posX: {posX} posY: {posY}",
        "bannoxSetPlacementPosition", placementName, posX, posY);

    /// <summary>
    /// Nothing converts between this and SetPlacementPosition, so the caller must pick the method
    /// that fits the unit of its numbers.
    /// </summary>
    public static void SetPlacementPositionInPixels(string placementName, int posX, int posY) => Tell(
        $"SetPlacementPositionInPixels placementName:{placementName} posX: {posX} posY: {posY}",
        "bannoxSetPlacementPositionInPixels", placementName, posX, posY);

    public static void SetPlacementContentGravity(string placementName, PlacementContentGravity gravity) => Tell(
        $"SetPlacementContentGravity placementName:{placementName} gravity: {gravity}",
        "bannoxSetPlacementContentGravity", placementName, (int)gravity);

    public static void SetMultiSizeAlignment(string placementName, BannerAlignment multiSizeAlignment) => Tell(
        $"SetMultiSizeAlignment placementName:{placementName} multiSizeAlignment: {multiSizeAlignment}",
        "bannoxSetMultiSizeAlignment", placementName, (int)multiSizeAlignment);

    public static void SetMultiSizeAlignmentWithOffset(string placementName, BannerAlignment multiSizeAlignment, int x, int y) => Tell(
        $"SetMultiSizeAlignmentWithOffset placementName:{placementName} multiSizeAlignment: {multiSizeAlignment} x: {x} y: {y}",
        "bannoxSetMultiSizeAlignmentWithOffset", placementName, (int)multiSizeAlignment, x, y);

    public static void SetMultiSizePosition(string placementName, int posX, int posY) => Tell(
        $"SetMultiSizePosition placementName:{placementName} posX: {posX} posY: {posY}",
        "bannoxSetMultiSizePosition", placementName, posX, posY);
}
