using System.Collections.Concurrent;

namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>The program's pictures as native libraries take them. Each is made once: writing a PNG costs a frame more than it has.</summary>
internal static class NativePictures
{
    private static readonly PerRun<ConcurrentDictionary<(string Path, int Size), byte[]?>> made = new(() => new());

    /// <summary>None when there is no such picture.</summary>
    public static byte[]? Png(string path, int size) =>
        made.Value!.GetOrAdd((path, size), static wanted => Runtime.Resources.Picture(wanted.Path)?.Resized(wanted.Size, wanted.Size).ToPng());
}
