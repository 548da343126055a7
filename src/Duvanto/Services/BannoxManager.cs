namespace Duvanto;

/// <summary>The ads manager, as far as others ask for it. There is none until the advertising brings one.</summary>
public abstract class BannoxManager : Component
{
    private static readonly PerRun<BannoxManager> registered = new();

    public static BannoxManager? Instance { get => registered.Value; protected set => registered.Value = value; }

    /// <summary>Version and mode of the ad SDK, for the support team.</summary>
    public abstract string GetFullBannoxVersion();

    /// <summary>The full-screen ad after a match. Answers whether it was shown.</summary>
    public abstract bool ShowMainInterstitial();

    public abstract void SetBannerAlignment(BannoxBinding.BannerAlignment bannerAlignment);
}
