using System.Collections.Concurrent;
using System.Text.Json;

namespace Engine;

public sealed partial class ResourceStore
{
    private readonly ConcurrentDictionary<(string, string), IReadOnlyList<Clip>> clips = [];
    private Dictionary<string, float>? borders;

    public Picture? Picture(string path) => Share(path, ReadPicture, ".svg", ".png", ".jpg");

    /// <summary>A whole picture as a sprite, sliced where the list of borders says so.</summary>
    public Sprite? Sprite(string path)
    {
        lock (loading)
        {
            if (shared.TryGetValue((path, typeof(Sprite)), out var known))
                return (Sprite?)known;
            borders ??= Text("Pictures/borders") is { } list ? JsonSerializer.Deserialize<Dictionary<string, float>>(list)! : [];
            var sprite = Picture(path) is { } picture ? new Sprite(picture) { Borders = new Margins(borders.GetValueOrDefault(path)) } : null;
            shared[(path, typeof(Sprite))] = sprite;
            return sprite;
        }
    }

    /// <summary>The clips of a file whose names begin like this. It lists their pictures; how long each takes is told by its name.</summary>
    public IReadOnlyList<Clip> Clips(string path, string prefix, Func<string, float> secondsOf)
    {
        if (clips.TryGetValue((path, prefix), out var known))
            return known;
        List<Clip> found = [];
        if (Text(path) is { } text)
        {
            foreach (var (name, clip) in JsonSerializer.Deserialize<Dictionary<string, ClipText>>(text, JsonSerializerOptions.Web)!)
            {
                if (name.StartsWith(prefix, StringComparison.Ordinal))
                    found.Add(new Clip(name, Sprites(clip.Frames), secondsOf(name) / clip.Frames.Length) { Shadows = Sprites(clip.Shadows) });
            }
        }
        // Two threads may get here together: the sprites are the same.
        return clips.GetOrAdd((path, prefix), found);
    }

    private sealed record ClipText(string[] Frames, string[] Shadows);

    private Sprite[] Sprites(string[] paths) => [.. paths.Select(path => Sprite(path) ?? throw new FileNotFoundException($"There is no picture {path}."))];

    private static Picture? ReadPicture(string file) => Path.GetExtension(file) == ".svg"
        ? Engine.Picture.FromSvg(File.ReadAllText(file))
        : Engine.Picture.FromBytes(File.ReadAllBytes(file));
}
