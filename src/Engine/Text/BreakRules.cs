namespace Engine;

/// <summary>
/// Where a line may end: at spaces, after hyphens, and between the characters of Japanese and Chinese. Korean keeps its words
/// together. Thai marks its word ends with zero-width spaces.
/// </summary>
internal static class BreakRules
{
    private const string NeverFirst =
        "!),.:;?]}%°’”…‥—–・、。〃々〉》」』】〕〗〙〛〜ー゛゜ゝゞヽヾぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ" +
        "！），．：；？］｝％～｡｣､･ｧｨｩｪｫｬｭｮｯｰﾞﾟ￠";

    private const string NeverLast = "([{‘“〈《「『【〔〖〘〚（［｛｢￥￡＄$£¥#";

    private const string Glue = "\u00A0\u2007\u2011\u202F\u2060\uFEFF\"'";

    /// <summary>Room between words, which vanishes at a break.</summary>
    public static bool IsSpace(char c) =>
        c is ' ' or '\t' or '\u3000' or '\u200B' or (>= '\u2000' and <= '\u2006') or (>= '\u2008' and <= '\u200A');

    public static bool MayBreakBefore(string text, int index)
    {
        if (index == 0 || IsSpace(text[index]))
            return false;
        var after = text[index];
        var before = text[index - 1];
        if (IsSpace(before))
            return true;
        if (Glue.Contains(before) || Glue.Contains(after) || NeverFirst.Contains(after) || NeverLast.Contains(before))
            return false;
        if (before is '-' or '\u2010' or '–' or '—')
            return char.IsLetter(after) && index > 1 && char.IsLetterOrDigit(text[index - 2]);
        return IsEastAsian(before) || IsEastAsian(after);
    }

    private static bool IsEastAsian(char c) => c is
        (>= '\u2E80' and <= '\u312F') or (>= '\u3190' and <= '\uA4CF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF01' and <= '\uFF9F');
}
