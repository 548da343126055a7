using System.Collections.Concurrent;

namespace Duvanto;

/// <summary>The downloaded pictures, each read once for as long as its file stays the same.</summary>
internal static class FeedPictures
{
    private static readonly PerRun<ConcurrentDictionary<string, (DateTime Written, Picture? Picture)>> read = new(() => []);

    /// <summary>Lets a worker read all of a folder.</summary>
    public static WorkerTask ReadAhead(string folder)
    {
        var known = read.Value!;
        return new WorkerTask(() =>
        {
            if (!Directory.Exists(folder))
                return;
            foreach (var file in Directory.EnumerateFiles(folder, "*.png"))
                Read(known, file)?.Prepare();
        }, "Reading the pictures of the games");
    }

    /// <summary>None for a file that holds no picture.</summary>
    public static Picture? Load(string path) => Read(read.Value!, path);

    private static Picture? Read(ConcurrentDictionary<string, (DateTime Written, Picture? Picture)> known, string path)
    {
        try
        {
            var written = File.GetLastWriteTimeUtc(path);
            if (known.TryGetValue(path, out var before) && before.Written == written)
                return before.Picture;
            var picture = Picture.FromBytes(File.ReadAllBytes(path));
            known[path] = (written, picture);
            return picture;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Feeds: {path} can't be read: {failure.Message}");
            return null;
        }
    }
}
