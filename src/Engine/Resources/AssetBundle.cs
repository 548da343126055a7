using System.Text.Json;
using System.Xml;

namespace Engine;

/// <summary>
/// Pictures in one file, by their names; some of them may be gathered in atlases. It may come from anywhere: nothing in it runs, and a
/// file that isn't all it should be gives none. From any thread.
/// </summary>
public sealed class AssetBundle
{
    /// <summary>Of all pictures together. A short text can claim sizes that no memory holds.</summary>
    private const long MostPixels = 32 << 20;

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
    public bool IsSound() => Pictures.All(static it => it.IsSound());

    public static AssetBundle? Read(ReadOnlySpan<byte> file)
    {
        try
        {
            if (JsonSerializer.Deserialize<Content>(file, JsonSerializerOptions.Web) is not { Name.Length: > 0 } content)
                return null;
            var bundle = new AssetBundle(content);
            return bundle.Pictures.Sum(static it => (long)it.Width * it.Height) <= MostPixels ? bundle : null;
        }
        catch (Exception failure) when (failure is JsonException or XmlException or FormatException)
        {
            return null;
        }
    }

    private IEnumerable<Picture> Pictures => atlases.Values.Append(Sprites).SelectMany(static sprites => sprites.Values).Select(static sprite => sprite.Picture);

    private static IReadOnlyDictionary<string, Sprite> Read(Dictionary<string, string?>? drawings) =>
        (drawings ?? []).ToDictionary(static drawing => drawing.Key, static drawing => new Sprite(Picture.FromSvg(drawing.Value ?? "")));

    private sealed record Content(string? Name, Dictionary<string, string?>? Sprites, Dictionary<string, Dictionary<string, string?>?>? Atlases);
}
