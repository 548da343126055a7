namespace Phone;

/// <summary>
/// Decides what becomes of the addresses that the game opens: a program of the desktop takes them, or else the phone shows what they say.
/// </summary>
internal sealed class PhoneLinks
{
    /// <summary>So long the game is without focus, as if the other app came in front; from then on the window's own focus counts.</summary>
    private const float AwaySeconds = 1;

    public static readonly string[] Messengers = ["whatsapp", "tg", "line"];

    private readonly DesktopPhone phone;

    public PhoneLinks(DesktopPhone phone)
    {
        this.phone = phone;
        foreach (var scheme in Messengers)
            Links.Allow(scheme);
        Links.Allow("market");
        Links.Answerer = Open;
    }

    private bool? Open(string address)
    {
        var uri = new Uri(address);
        if (CompanionGames.Find(uri) is { } game)
            return GameStore.Open(phone.Sheets, game);
        if (uri.Scheme == "market")
            return Open(CompanionGame.Store);
        if (phone.Programs.Take(uri.Scheme) && Links.Opener?.Invoke(address) == true)
        {
            phone.Sheets.LeaveGameFor(AwaySeconds);
            return true;
        }
        if (!Messengers.Contains(uri.Scheme))
            return uri.Scheme == "mailto" ? Letter.Open(phone.Sheets, uri) : LinkSheet.Open(phone.Sheets, address);
        return PhoneSettings.Current.installedApps.Contains(uri.Scheme) && Letter.OpenMessage(phone.Sheets, uri);
    }
}
