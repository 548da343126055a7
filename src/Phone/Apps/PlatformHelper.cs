namespace Phone;

/// <summary>Stands in for the game's native helper on a phone: pages, the support mail, the volume.</summary>
internal sealed class PlatformHelper
{
    public const string JavaClass = "com.dirodude.velmarmarlohelper.PlatformHelper";

    private static readonly PerRun<PlatformHelper> single = new(() => new PlatformHelper());

    public static PlatformHelper Instance() => single.Value!;

    public void LoadSite(string url) => Links.Open(url);

    public void OpenCorvaneFacebook() => Links.Open(PhoneSettings.Current.CORVANE_FACEBOOK);

    /// <summary>Prepares a mail to the support team.</summary>
    public void OpenMailbox(string mailFileName, string bnxVersion, string supportAddress, string appName) => Links.Open(MailText.Load(mailFileName, "support_mail", new()
    {
        ["@Gametitle"] = appName,
        ["@GameVersion"] = Device.Version,
        ["@DeviceName"] = Device.Name,
        ["@AdsVersion"] = bnxVersion,
    }).LinkTo(supportAddress));

    /// <summary>A computer doesn't tell its volume: full while something plays what the game mixes.</summary>
    public int GetCurrentVolumeInfo() => Audio.IsHeard ? 100 : 0;
}
