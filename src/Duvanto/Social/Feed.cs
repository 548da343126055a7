using System.Text.Json;

namespace Duvanto;

/// <summary>What a server sent, or what was kept of it: it may be damaged or meant to do harm.</summary>
internal static class Feed
{
    /// <summary>None for anything but a JSON object, such as the page of a network that wants a log-in first.</summary>
    public static JsonTree? Read(string text)
    {
        try
        {
            return JsonTree.Parse(text) is { IsObject: true } tree ? tree : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>None also for a file that isn't there or can't be read.</summary>
    public static JsonTree? Load(string path)
    {
        try
        {
            return File.Exists(path) ? Read(File.ReadAllText(path)) : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Feeds: {path} can't be read: {failure.Message}");
            return null;
        }
    }

    /// <summary>Whether a name leads to a file in the folder that it is joined to, on every system.</summary>
    public static bool IsFileName(string name) =>
        name.Length is > 0 and <= 200 && name.Trim('.', ' ').Length > 0 && name.IndexOfAny(['/', '\\', ':']) < 0 && !name.Any(char.IsControl);

    /// <summary>Opens a web page, or a game's page in the store; anything else is refused.</summary>
    public static void OpenPage(string address)
    {
        if (address.Length == 0)
            return;
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https" or "market")
            Links.Open(address);
        else
            Log.Warning($"Feeds: refused to open {address}");
    }
}
