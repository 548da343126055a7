using System.Text.Json;
using System.Xml;

namespace Engine;

/// <summary>
/// Pictures in one file, by their names; some of them may be gathered in atlases. It may come from anywhere: nothing in it runs, and a
/// file that isn't all it should be gives none. From any thread.
/// </summary>
public sealed class AssetBundle
{
    private readonly Dictionary<string, IReadOnlyDictionary<string, Sprite>> atlases;

    private AssetBundle(Content content)
    {
        Name = content.Name!;
        Sprites = Read(content.Sprites);
        atlases = (content.Atlases ?? []).ToDictionary(static atlas => atlas.Key, static atlas => Read(atlas.Value));
    }

    public string Name { get; }

    public IReadOnlyDictionary<string, Sprite> Sprites { get; }

    public IReadOnlyDictionary<string, Sprite>? Atlas(string name) => atlases.GetValueOrDefault(name);

    /// <summary>Whether every picture in it can be drawn. It takes a while, and then the pictures are there when they are first shown.</summary>
    public bool IsSound() => atlases.Values.Append(Sprites).SelectMany(static sprites => sprites.Values).All(static sprite => sprite.Picture.IsSound());

    public static AssetBundle? Read(ReadOnlySpan<byte> file)
    {
        try
        {
            return JsonSerializer.Deserialize<Content>(file, JsonSerializerOptions.Web) is { Name.Length: > 0 } content ? new AssetBundle(content) : null;
        }
        catch (Exception failure) when (failure is JsonException or XmlException or FormatException)
        {
            return null;
        }
    }

    private static IReadOnlyDictionary<string, Sprite> Read(Dictionary<string, string?>? drawings) =>
        (drawings ?? []).ToDictionary(static drawing => drawing.Key, static drawing => new Sprite(Picture.FromSvg(drawing.Value ?? "")));

    private sealed record Content(string? Name, Dictionary<string, string?>? Sprites, Dictionary<string, Dictionary<string, string?>?>? Atlases);
}
