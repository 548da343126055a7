namespace Engine;

/// <summary>Opens addresses outside the game.</summary>
public sealed class LinkOpener
{
    private readonly HashSet<string> schemes = new(StringComparer.OrdinalIgnoreCase) { "http", "https", "mailto" };

    /// <summary>Hands an address to the desktop; the window's host sets it. False when nothing could open it.</summary>
    public Func<string, bool>? Opener { get; set; }

    /// <summary>Lets addresses of an app through as well, "tg" for "tg://…".</summary>
    public void Allow(string scheme) => schemes.Add(scheme);

    /// <summary>False when the address is refused or nothing opened it; the reason is in the log.</summary>
    public bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !schemes.Contains(uri.Scheme))
        {
            Log.Warning($"Links: refused to open {address}");
            return false;
        }
        // What is properly escaped goes out to the letter: apps are less lenient than browsers.
        if (Opener?.Invoke(Uri.IsWellFormedUriString(address, UriKind.Absolute) ? address : uri.AbsoluteUri) == true)
            return true;
        Log.Warning($"Links: nothing here opens {address}");
        return false;
    }
}
