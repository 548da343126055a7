/*
 * Puts the disc picture for a player's colour on an icon, chosen by the stone set in the
 * preferences. OnCreated starts with pawnColor, and SetPawnIcon can choose another colour later.
 * The stone set is read at each call, so a change of it shows with the next call.
 */
using static Duvanto.PrefsValues;

namespace QuilloZel;

/// <summary>A small disc that shows a player's colour, in the current stone set.</summary>
public sealed class ZelPawnIcon : Component
{
    private static readonly Logger logger = new(typeof(ZelPawnIcon));

    public PawnColor pawnColor;
    public Image pawnIcon = null!;
    public Sprite? blackPawnPlastic;
    public Sprite? whitePawnPlastic;
    public Sprite? blackPawnPebble;
    public Sprite? whitePawnPebble;
    public Sprite? blackPawnLegacy;
    public Sprite? whitePawnLegacy;
    public Sprite? blackPawnIvory;
    public Sprite? whitePawnIvory;

    protected override void OnCreated() => SetPawnIcon(pawnColor);

    public void SetPawnIcon(PawnColor color)
    {
        // An undefined colour leaves the picture as it was.
        if (color is not (PawnColor.WHITE_PAWN or PawnColor.BLACK_PAWN))
        {
            logger.Warning("Pawn Icon Color is wrong.");
            return;
        }
        // Plastic has no case of its own: it lands in the default, as any further set would.
        var (black, white) = PrefsManager.Instance.StoneSet switch
        {
            StoneSet.IVORY => (blackPawnIvory, whitePawnIvory),
            StoneSet.LEGACY => (blackPawnLegacy, whitePawnLegacy),
            StoneSet.PEBBLE => (blackPawnPebble, whitePawnPebble),
            _ => (blackPawnPlastic, whitePawnPlastic),
        };
        pawnIcon.Sprite = color == PawnColor.BLACK_PAWN ? black : white;
    }
}
