using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>The pictures of one stone set in one pair of colours. White and black are the names of a disc's sides, whatever its colours.</summary>
public readonly record struct DiscSet(StoneSet Stones, StoneColors Colours = StoneColors.BLACK_WHITE)
{
    /// <summary>The one that the player has chosen.</summary>
    public static DiscSet Own => new(PrefsManager.Instance.StoneSet, PrefsManager.Instance.StoneColor);

    /// <summary>Its clips' names begin like this.</summary>
    public string Prefix => $"piece_duvanto{Number}_";

    public IReadOnlyList<Clip> Clips
    {
        get
        {
            var prefix = Prefix;
            return Resources.Clips($"Pictures/Discs/{Folder}clips", prefix, name => DiscTimes.OfClip(name[prefix.Length..]));
        }
    }

    private int Number => (int)Stones + 1;

    private string Folder => Colours switch
    {
        StoneColors.RED_GREEN => "red-green/",
        StoneColors.RED_BLUE => "red-blue/",
        _ => "",
    };

    /// <param name="look">"white", "plain-black", "side" …</param>
    public Sprite Disc(string look) => Resources.Sprite($"Pictures/Discs/{Folder}duvanto{Number}/{look}")!;

    /// <summary>A disc that tells how a match has ended.</summary>
    /// <param name="sign">"win-white", "lose-black", "tie" …</param>
    public Sprite Result(string sign) => Resources.Sprite($"Pictures/Results/{Folder}{sign}{Number}")!;
}
