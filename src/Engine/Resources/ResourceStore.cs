namespace Engine;

/// <summary>
/// The game's files, by path without extension and with exact letter case: "Fonts/NotoSans-Bold". What is missing, or of another kind
/// than asked for, is null. Everything but texts and bytes is loaded once and shared. Workers may load pictures, clips and sounds ahead.
/// </summary>
public sealed partial class ResourceStore(string folder)
{
    private static readonly string[] textKinds = [".txt", ".xml", ".json"];

    private readonly Lock loading = new();
    private readonly Dictionary<(string, Type), object?> shared = [];
    private readonly Dictionary<string, object> settings = [];
    private ILookup<string, string>? files;

    public bool Has(string path) => Find(path) is not null;

    public string? Text(string path) => Find(path, textKinds) is { } file ? File.ReadAllText(file) : null;

    /// <param name="path">Without extension.</param>
    /// <param name="kinds">The extensions it may have; any without them.</param>
    public byte[]? Bytes(string path, params string[] kinds) => Find(path, kinds) is { } file ? File.ReadAllBytes(file) : null;

    public SoundClip? Sound(string path) => Share(path, file => new SoundClip(File.ReadAllBytes(file)), ".wav");

    /// <summary>An object whose public fields the file sets; the first one who asks decides its type.</summary>
    public T? Settings<T>(string path) where T : class
    {
        if (!settings.TryGetValue(path, out var known))
        {
            if (Find(path, ".json") is not { } file)
                return null;
            settings[path] = known = Json.Read<T>(File.ReadAllText(file));
        }
        return known as T;
    }

    /// <summary>The assets folder beside the program, or in one of the folders above when it runs from its build folder.</summary>
    internal static string FindAssets()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place is not null; place = place.Parent)
        {
            var folder = Path.Combine(place.FullName, "assets");
            if (Directory.Exists(folder))
                return folder;
        }
        throw new DirectoryNotFoundException($"No assets folder at or above {AppContext.BaseDirectory}");
    }

    private T? Share<T>(string path, Func<string, T?> load, params string[] kinds) where T : class
    {
        lock (loading)
        {
            if (shared.TryGetValue((path, typeof(T)), out var known))
                return (T?)known;
            var loaded = Find(path, kinds) is { } file ? load(file) : null;
            shared[(path, typeof(T))] = loaded;
            return loaded;
        }
    }

    private string? Find(string path, params string[] kinds)
    {
        // The list, not the file system, is asked: some file systems ignore the case of letters.
        files ??= Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .ToLookup(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'));
        foreach (var file in files[path])
            if (kinds.Length == 0 || kinds.Contains(Path.GetExtension(file)))
                return file;
        return null;
    }
}
