using System.Text;

namespace Phone;

/// <summary>
/// Answers for addresses like "feed://server/folder/file.json" from the folder "Feeds" of the assets. A picture that is asked for as PNG is
/// drawn from the SVG of that name.
/// </summary>
internal static class FeedServer
{
    private const string Scheme = "feed";

    /// <summary>Called by workers. The resources' own list is asked, so no address leads out of the folder.</summary>
    public static WebAnswer? Answer(ResourceStore resources, Uri address)
    {
        if (address.Scheme != Scheme)
            return null;
        var path = $"Feeds/{address.Host}{Uri.UnescapeDataString(address.AbsolutePath)}";
        var (name, kind) = (Path.ChangeExtension(path, null), Path.GetExtension(path));
        if (resources.Bytes(name, kind) is { } content)
            return new WebAnswer(content);
        return new WebAnswer(kind is ".png" or "" && resources.Bytes(name, ".svg") is { } drawing ? Picture.FromSvg(Encoding.UTF8.GetString(drawing)).ToPng() : null);
    }
}
