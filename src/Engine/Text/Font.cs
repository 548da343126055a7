namespace Engine;

public enum FontStyle { Normal, Bold }

/// <summary>
/// A family of faces in two weights. Each character is taken from the first face that has it; the first face also
/// decides the height of the lines, so that labels stand alike in every language.
/// </summary>
public sealed class Font
{
    private IReadOnlyList<FontFace> regular;
    private IReadOnlyList<FontFace> bold;

    /// <param name="size">Its own size: the only one of a fixed font.</param>
    /// <param name="isDynamic">Whether it can be shown at any size.</param>
    public Font(string name, int size, IReadOnlyList<FontFace> regular, IReadOnlyList<FontFace>? bold = null, bool isDynamic = true)
    {
        Name = name;
        Size = size;
        IsDynamic = isDynamic;
        this.regular = regular;
        this.bold = bold ?? regular;
    }

    public string Name { get; }

    public int Size { get; }

    public bool IsDynamic { get; }

    /// <summary>The height of a line at its own size.</summary>
    public float LineHeight => (Ascent + Descent) * Size;

    internal float Ascent => regular[0].Ascent;

    internal float Descent => regular[0].Descent;

    /// <summary>Changes when texts must be shaped anew.</summary>
    internal int Revision { get; private set; }

    /// <summary>How far a character moves the pen at a font size.</summary>
    public float Advance(int codePoint, int size, FontStyle style = FontStyle.Normal)
    {
        var faces = Faces(style);
        var face = faces.FirstOrDefault(face => face.Has(codePoint)) ?? faces[0];
        return face.Advance(codePoint) * size;
    }

    /// <summary>Whether it has all letters of a text.</summary>
    public bool Has(string text) => text.EnumerateRunes().All(letter => regular.Any(face => face.Has(letter.Value)));

    public override string ToString() => Name;

    internal IReadOnlyList<FontFace> Faces(FontStyle style) => style == FontStyle.Bold ? bold : regular;

    internal void Suit(IReadOnlyList<FontFace> regular, IReadOnlyList<FontFace> bold)
    {
        this.regular = regular;
        this.bold = bold;
        Revision++;
    }
}
