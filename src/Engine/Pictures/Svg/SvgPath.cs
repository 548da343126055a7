using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Reads outlines, whose numbers have a decimal point, also while the process writes a comma.
/// It does so for moments where the window library or Objective-C asks what the player's locale is, and for good once Java runs.
/// </summary>
internal static class SvgPath
{
    private const int AllCategories = 0x3f; // those that Linux and macOS share

    private static readonly nint plain = OperatingSystem.IsWindows() ? 0 : newlocale(AllCategories, "C", 0);

    public static SKPath? Read(string text)
    {
        if (plain == 0)
            return SKPath.ParseSvgPathData(text);
        var before = uselocale(plain); // this thread's only
        try
        {
            return SKPath.ParseSvgPathData(text);
        }
        finally
        {
            uselocale(before);
        }
    }

    [DllImport("libc")] private static extern nint newlocale(int categories, string name, nint origin);
    [DllImport("libc")] private static extern nint uselocale(nint locale);
}
