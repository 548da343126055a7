using System.Text;

namespace SocialManager;

/// <summary>Writes a text into the address that carries it to an app. Each kind has its own escapes, and none is a library's.</summary>
public static class ShareAddress
{
    private const string FormSigns = "@&;:<>=?/!#%+$,{}|^[]\"'\\`";
    private const string UriSigns = "-._~:/?#[]@!$&'()*+,;=";

    /// <summary>As forms write it: a blank becomes a plus sign.</summary>
    public static string Form(string text) => Escape(
        text, "x2", static sign => sign is >= ' ' and <= '~' && !FormSigns.Contains(sign)).Replace("%20", "+");

    /// <summary>For mails, which read a plus sign as one.</summary>
    public static string Mail(string text) => Form(text).Replace("+", "%20");

    /// <summary>As in whole addresses, but for the signs that would end the text there.</summary>
    public static string Uri(string text) => Escape(
        text, "X2", static sign => char.IsAsciiLetterOrDigit(sign) || UriSigns.Contains(sign) && sign is not ('&' or '#' or '?'));

    private static string Escape(string text, string format, Func<char, bool> stays)
    {
        var written = new StringBuilder();
        foreach (var octet in Encoding.UTF8.GetBytes(text))
        {
            if (octet != ' ' && stays((char)octet))
                written.Append((char)octet);
            else
                written.Append('%').Append(octet.ToString(format));
        }
        return written.ToString();
    }
}
