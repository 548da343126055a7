namespace Engine;

/// <summary>Replaces files as a whole: whoever reads one, even after the program was killed in mid-write, finds the old or the new content.</summary>
public static class WholeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content, bool throughToDisk = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var unfinished = path + ".new";
        using (var file = File.Create(unfinished))
        {
            file.Write(content);
            file.Flush(throughToDisk);
        }
        File.Move(unfinished, path, overwrite: true);
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));
}
