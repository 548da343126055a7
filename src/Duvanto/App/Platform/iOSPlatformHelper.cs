namespace Duvanto;

/// <summary>The iOS side of the platform helper. Nothing stands behind it, and nobody calls it.</summary>
public sealed class iOSPlatformHelper : Component
{
    /// <summary>Never registered.</summary>
    public static iOSPlatformHelper? instance => null;

    public void LoadMoreGamesSiteiTunes() { }

    public void LoadCorvaneSite() { }

    public void LoadCorvaneFacebookSite() { }

    public void LoadDirodUdeSite() { }

    public void LoadRateThisGameSite() { }

    public void OpenMailbox(string bnxVersion, string appName, string mailFileName) { }

    public string GetAppVersion() => "";

    public int GetPhoneVolume() => -1;

    public int GetPreviousStats(string statsKey) => 0;
}
