namespace Duvanto;

/// <summary>Stands in for the phone's native helper: its members answer, by their names, for the Java class's.</summary>
public sealed class JavaPlatformHelper
{
    private static readonly PerRun<JavaPlatformHelper> single = new(() => new JavaPlatformHelper());

    public static JavaPlatformHelper Instance() => single.Value!;

    public void LoadSite(string url) => Links.Open(url);

    public void OpenCorvaneFacebook() => Links.Open(PlatformLinks.Current.CORVANE_FB_SITE);

    /// <summary>Prepares a mail to the support team in the player's mail program.</summary>
    public void OpenMailbox(string mailFileName, string bnxVersion, string supportAddress, string appName)
    {
        var mail = MailText.Load(Path.ChangeExtension(mailFileName, null), "support_mail", new()
        {
            ["@Gametitle"] = appName,
            ["@GameVersion"] = Device.Version,
            ["@DeviceName"] = Device.Name,
            ["@AdsVersion"] = bnxVersion,
        });
        Links.Open(mail.LinkTo(supportAddress));
    }

    /// <summary>A computer doesn't tell its volume: full while something plays what the game mixes.</summary>
    public int GetCurrentVolumeInfo() => Audio.IsHeard ? 100 : 0;
}
