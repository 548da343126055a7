namespace Phone;

/// <summary>Stands in for the plugin that writes a mail to a friend.</summary>
internal sealed class ShareMailManager
{
    public const string JavaClass = "com.dirodude.velmarmarlosharemail.ShareMailManager";

    private static readonly PerRun<ShareMailManager> single = new(() => new ShareMailManager());

    public static ShareMailManager Instance() => single.Value!;

    public void OpenMailbox(string mailFileName, string appName, string userName, string appLink, string corvaneLink) => Links.Open(MailText.Load(mailFileName, "share_mail", new()
    {
        ["@Gametitle"] = appName,
        ["@PlayerName"] = userName,
        ["@GameSite"] = appLink,
        ["@CorvaneSite"] = corvaneLink,
    }).LinkTo(""));
}
