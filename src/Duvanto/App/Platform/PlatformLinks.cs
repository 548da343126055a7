namespace Duvanto;

/// <summary>The addresses that the platform helper opens: a settings asset.</summary>
public sealed class PlatformLinks
{
    /// <summary>The maker's page in the Android store.</summary>
    public string MORE_GAMES_SITE_GP = "";

    /// <summary>The maker's page in the Amazon store.</summary>
    public string MORE_GAMES_SITE_GP_AMAZON = "";

    /// <summary>This game's page in the Android store.</summary>
    public string RTG_SITE_GP = "";

    public string CORVANE_SITE = "";

    /// <summary>The maker's page in the social network.</summary>
    public string CORVANE_FB_SITE = "";

    /// <summary>The partner studio's site.</summary>
    public string MARLO_SITE = "";

    /// <summary>The support team's mailbox.</summary>
    public string ANDROID_MAIL_ADRESS = "";

    public string IOS_MAIL_ADRESS = "";

    public static PlatformLinks Current => Resources.Settings<PlatformLinks>("Settings/PlatformLinks") ?? new PlatformLinks();
}
