using System.Diagnostics.CodeAnalysis;

namespace Duvanto;

/// <summary>Cuts long texts.</summary>
public static class StringExt
{
    [return: NotNullIfNotNull(nameof(value))]
    public static string? Truncate(this string? value, int maxLength, string truncationSuffix) =>
        value is null || value.Length <= maxLength ? value : value[..maxLength] + truncationSuffix;

    /// <summary>Pieces of that length, of which the last may be shorter.</summary>
    public static IEnumerable<string> ChunksUpTo(this string str, int maxChunkSize)
    {
        for (var i = 0; i < str.Length; i += maxChunkSize)
            yield return str.Substring(i, Math.Min(maxChunkSize, str.Length - i));
    }

    /// <summary>The same, but nothing to cut or no length is an error, raised by the first step.</summary>
    public static IEnumerable<string> SplitBy(this string? str, int chunkLength)
    {
        if (string.IsNullOrEmpty(str))
            throw new ArgumentException("There is no text to split.", nameof(str));
        if (chunkLength <= 0)
            throw new ArgumentException("A piece needs a length.", nameof(chunkLength));
        foreach (var chunk in str.ChunksUpTo(chunkLength))
            yield return chunk;
    }
}
