namespace Engine;

/// <summary>Replaces files as a whole: whoever reads one, even after the program was killed in mid-write, finds the old or the new content.</summary>
public static class WholeFile
{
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
            File.Move(unfinished, path, overwrite: true);
        }
        finally
        {
            // It is still there only after a failure.
            File.Delete(unfinished);
        }
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));
}
