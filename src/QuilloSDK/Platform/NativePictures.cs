using System.Collections.Concurrent;

namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>The program's pictures as native libraries take them. Each is made once: a frame has no time for it.</summary>
internal static class NativePictures
{
    private static readonly PerRun<ConcurrentDictionary<(string Path, int Size), byte[]?>> made = new(() => new());

    /// <summary>As large as any is shown.</summary>
    private const int Largest = 192;

    /// <summary>None when there is no such picture.</summary>
    /// <param name="size">In a phone's points, of which each has two pixels or more across: screens show small ones large, too.</param>
    public static byte[]? Png(string path, int size) =>
        made.Value!.GetOrAdd((path, Math.Min(2 * size, Largest)), static wanted => Runtime.Resources.Picture(wanted.Path)?.Resized(wanted.Size, wanted.Size).ToPng(isFleeting: true));
}
