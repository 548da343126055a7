using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Finds a face for every character of a text.</summary>
internal static class FaceChoice
{
    /// <summary>The face of each UTF-16 unit.</summary>
    public static FontFace[] Of(string text, IReadOnlyList<FontFace> faces)
    {
        var chosen = new FontFace[text.Length];
        FontFace? previous = null;
        for (var i = 0; i < text.Length;)
        {
            var isRune = Rune.TryGetRuneAt(text, i, out var rune);
            var length = isRune ? rune.Utf16SequenceLength : 1;
            var code = isRune ? rune.Value : text[i];
            var neighbour = !FollowsNeighbour(rune) ? null
                : code is '“' or '‘' || previous is null ? Next(text, i + length, faces)
                : previous;
            var face = neighbour?.Has(code) == true ? neighbour : First(code, faces);
            chosen.AsSpan(i, length).Fill(face);
            previous = rune.Value == '\n' ? null : face;
            i += length;
        }
        return chosen;
    }

    /// <summary>
    /// Marks belong on the letter before them. Spaces, dashes, dots and quotation marks look different beside Latin and
    /// East Asian letters, though both faces have them.
    /// </summary>
    private static bool FollowsNeighbour(Rune rune) =>
        rune.Value is ' ' or 0xA0 or 0xB7 or (>= 0x200B and <= 0x2027)
        || rune.Value >= 0x300 && Rune.GetUnicodeCategory(rune)
            is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.Format;

    private static FontFace? Next(string text, int index, IReadOnlyList<FontFace> faces)
    {
        for (; index < text.Length && text[index] != '\n'; index++)
        {
            if (Rune.TryGetRuneAt(text, index, out var rune) && !FollowsNeighbour(rune))
                return First(rune.Value, faces);
        }
        return null;
    }

    private static FontFace First(int code, IReadOnlyList<FontFace> faces)
    {
        // The first one also shows the sign for a missing character.
        for (var i = 0; i < faces.Count; i++)
        {
            if (faces[i].Has(code))
                return faces[i];
        }
        return faces[0];
    }
}
