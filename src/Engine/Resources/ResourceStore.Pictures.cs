using System.Collections.Concurrent;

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
            borders ??= JsonTree.Parse(Text("Pictures/borders") ?? "{}").Children.ToDictionary(border => border.Name, border => border.Float);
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
            foreach (var clip in JsonTree.Parse(text).Children.Where(clip => clip.Name.StartsWith(prefix, StringComparison.Ordinal)))
            {
                var frames = Sprites(clip["frames"]);
                found.Add(new Clip(clip.Name, frames, secondsOf(clip.Name) / frames.Length) { Shadows = Sprites(clip["shadows"]) });
            }
        }
        // Two threads may get here together: the sprites are the same.
        return clips.GetOrAdd((path, prefix), found);
    }

    private Sprite[] Sprites(JsonTree paths) =>
        [.. paths.Children.Select(path => Sprite(path.Text) ?? throw new FileNotFoundException($"There is no picture {path.Text}."))];

    private static Picture? ReadPicture(string file) => Path.GetExtension(file) == ".svg"
        ? Engine.Picture.FromSvg(File.ReadAllText(file))
        : Engine.Picture.FromBytes(File.ReadAllBytes(file));
}
