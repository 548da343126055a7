namespace Engine;

/// <summary>Replaces files as a whole: whoever reads one, even after the program was killed in mid-write, finds the old or the new content.</summary>
public static class WholeFile
{
    /// <summary>In milliseconds, the last time that Windows is asked again.</summary>
    private const int LongestWait = 160;

    /// <param name="path">Its folder need not exist.</param>
    /// <param name="content">All of it.</param>
    /// <param name="throughToDisk">Whether it survives a power cut at once.</param>
    /// <param name="isPrivate">No other user of this computer may read it.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool throughToDisk = true, bool isPrivate = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // Of this process alone: the program can run twice.
        var unfinished = $"{path}.{Environment.ProcessId}.new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (isPrivate && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using (var file = new FileStream(unfinished, options))
            {
                file.Write(content);
                file.Flush(throughToDisk);
            }
            Replace(path, unfinished);
        }
        finally
        {
            // It is still there only after a failure.
            File.Delete(unfinished);
        }
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>Windows refuses while anybody has the old or the new file open. A virus scanner, or another copy of the program, soon closes it.</summary>
    private static void Replace(string path, string by)
    {
        for (var wait = 5; ; wait *= 2)
        {
            try
            {
                File.Move(by, path, overwrite: true);
                return;
            }
            catch (Exception failure) when (OperatingSystem.IsWindows() && wait <= LongestWait && failure is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(wait);
            }
        }
    }
}
