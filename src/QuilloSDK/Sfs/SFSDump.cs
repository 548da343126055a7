/*
 * Turns a tree into text by recursion. Append writes an element's value, AppendTyped puts the type
 * in front of it, and AppendList sets brackets, separators and indentation round the children. All
 * of them write to one StringBuilder, and depth counts the nesting from 0 at the root. The root
 * goes straight to Append, so its own type is not shown.
 */
using System.Collections;
using System.Globalization;
using System.Text;

namespace QuilloSDK.Sfs;

/// <summary>A tree as text, for log lines: {a: Int 1, b: Object {c: String x}}.</summary>
internal static class SFSDump
{
    public static string Write(SFSDataWrapper root, bool format)
    {
        var text = new StringBuilder();
        Append(text, root, format, depth: 0);
        return text.ToString();
    }

    private static void Append(StringBuilder text, SFSDataWrapper element, bool format, int depth)
    {
        switch (element.Data)
        {
            case null:
                break;
            case ISFSObject tree:
                AppendList(text, '{', tree.Count, '}', format, depth, i =>
                {
                    var (key, child) = tree.GetAt(i);
                    text.Append(key).Append(": ");
                    AppendTyped(text, child, format, depth + 1);
                });
                break;
            case ISFSArray array:
                AppendList(text, '[', array.Count, ']', format, depth, i => AppendTyped(text, array.Find(i)!, format, depth + 1));
                break;
            // Must stay ahead of the IEnumerable case: a string is a sequence of characters, and
            // abc would come out as [a, b, c].
            case string value:
                text.Append(value);
                break;
            // Typed arrays of every kind end here, boxed one by one: the ints 1 and 2 give [1, 2].
            case IEnumerable values:
                text.Append('[').AppendJoin(", ", values.Cast<object?>().Select(TextOf)).Append(']');
                break;
            default:
                text.Append(TextOf(element.Data));
                break;
        }
    }

    private static void AppendTyped(StringBuilder text, SFSDataWrapper element, bool format, int depth)
    {
        text.Append(element.Type);
        // A null element shows as its type alone, without a trailing space.
        if (element.Type == SFSDataType.Null)
            return;
        text.Append(' ');
        Append(text, element, format, depth);
    }

    private static void AppendList(StringBuilder text, char open, int count, char close, bool format, int depth, Action<int> appendChild)
    {
        text.Append(open);
        // The root is at depth 0, so 64 levels are written out and a list below them shows only
        // dots. This also ends the recursion for a tree that contains itself.
        if (depth >= SFSFormat.MaxDepth)
            text.Append("...");
        else
        {
            for (var i = 0; i < count; i++)
            {
                if (i > 0)
                    text.Append(format ? "," : ", ");
                // Children stand two spaces deeper than their parent's line: 2 spaces at depth 0,
                // 4 at depth 1.
                if (format)
                    text.Append('\n').Append(' ', 2 * (depth + 1));
                appendChild(i);
            }
            // Puts the closing bracket on a line of its own, while an empty list stays {} or [].
            if (format && count > 0)
                text.Append('\n').Append(' ', 2 * depth);
        }
        text.Append(close);
    }

    /// <summary>
    /// The invariant culture keeps 1.5 from becoming 1,5 on some machines.
    /// </summary>
    private static string? TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture);
}
