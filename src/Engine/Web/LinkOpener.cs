using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Opens addresses outside the game.</summary>
public sealed partial class LinkOpener
{
    private readonly HashSet<string> schemes = new(StringComparer.OrdinalIgnoreCase) { "http", "https", "mailto" };

    /// <summary>Hands an address to the desktop; the window's host sets it. False when nothing could open it.</summary>
    public Func<string, bool>? Opener { get; set; }

    /// <summary>Is asked first, with each address that is let through: true when it has been opened, false when nothing opens it, none to go outside.</summary>
    public Func<string, bool?>? Answerer { get; set; }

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
        var exact = Escaped().IsMatch(address) ? address : uri.AbsoluteUri;
        if (Answerer?.Invoke(exact) ?? Opener?.Invoke(exact) == true)
            return true;
        Log.Warning($"Links: nothing here opens {address}");
        return false;
    }

    [GeneratedRegex(@"^([\w\-.~:/?#\[\]@!$&'()*+,;=]|%[\da-f]{2})+\z", RegexOptions.ECMAScript | RegexOptions.IgnoreCase)]
    private static partial Regex Escaped();
}
