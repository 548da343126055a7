namespace Duvanto;

/// <summary>Names that stand in texts for what is known only later, such as "@Gametitle".</summary>
internal static class Placeholder
{
    /// <summary>As it is written, in capitals and in small letters, but in no other mixture.</summary>
    public static string ReplaceInAllSizes(this string text, string placeholder, string value) =>
        text.Replace(placeholder, value).Replace(placeholder.ToUpperInvariant(), value).Replace(placeholder.ToLowerInvariant(), value);
}
