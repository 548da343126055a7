namespace Engine;

/// <summary>The fonts that are shipped with the game.</summary>
public sealed class Fonts
{
    private static readonly string[] eastAsian = ["JP", "KR", "SC"];

    // Files never change while the program runs: every world of a process shares the opened ones.
    private static readonly Dictionary<string, FontFace> faces = [];

    private readonly string folder;
    private string language = "en";

    internal Fonts(string folder)
    {
        this.folder = folder;
        Default = new Font("Noto Sans", 36, Family("Regular"), Family("Bold"));
    }

    /// <summary>Latin, Greek, Cyrillic, Thai, Japanese, Korean and Chinese.</summary>
    public Font Default { get; }

    /// <summary>
    /// The language shown, as a code such as "ja" or "zh-CN". Japanese, Korean and Chinese share characters
    /// but not their shapes.
    /// </summary>
    public string Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            Default.Suit(value, Family("Regular"), Family("Bold"));
        }
    }

    private FontFace[] Family(string weight)
    {
        var own = language.Split('-')[0] switch { "ja" => "JP", "ko" => "KR", "zh" => "SC", _ => "" };
        return
        [
            Face($"NotoSans-{weight}.ttf"),
            Face($"NotoSansThai-{weight}.ttf"),
            .. eastAsian.OrderBy(country => country != own).Select(country => Face($"NotoSans{country}-{weight}.otf")),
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
