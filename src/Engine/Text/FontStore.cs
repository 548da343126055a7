namespace Engine;

/// <summary>The fonts that are shipped with the game.</summary>
public sealed class FontStore
{
    // Files never change while the program runs: every world of a process shares the opened ones.
    private static readonly Dictionary<string, FontFace> faces = [];

    private readonly string folder;
    private SystemLanguage language;

    internal FontStore(string folder, SystemLanguage language)
    {
        this.folder = folder;
        this.language = language;
        Default = new Font("Noto Sans", 36, Family("Regular"), Family("Bold"));
    }

    /// <summary>Latin, Greek, Cyrillic, Thai, Japanese, Korean and Chinese.</summary>
    public Font Default { get; }

    /// <summary>
    /// The language shown; the device's one until set. Japanese, Korean and Chinese share characters but not their shapes.
    /// </summary>
    public SystemLanguage Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            Default.Suit(Family("Regular"), Family("Bold"));
        }
    }

    private FontFace[] Family(string weight)
    {
        string[] eastAsian = language switch
        {
            SystemLanguage.Korean => ["KR", "JP", "SC"],
            SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => ["SC", "JP", "KR"],
            _ => ["JP", "KR", "SC"],
        };
        return
        [
            Face($"NotoSans-{weight}.ttf"),
            Face($"NotoSansThai-{weight}.ttf"),
            Face($"NotoSans{eastAsian[0]}-{weight}.otf"),
            Face($"NotoSans{eastAsian[1]}-{weight}.otf"),
            Face($"NotoSans{eastAsian[2]}-{weight}.otf"),
        ];
    }

    private FontFace Face(string file)
    {
        var path = Path.Combine(folder, file);
        if (!faces.TryGetValue(path, out var face))
            faces[path] = face = new FileFace(path);
        return face;
    }
}
