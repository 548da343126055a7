namespace Duvanto;

/// <summary>The ads manager, as far as others ask for it. There is none until the advertising brings one.</summary>
public abstract class BannoxManager : Component
{
    public const string PREF_FIRST_CONSENT_POPUP_SHOWN_KEY = "GDPRFirstConsentPopUpShown";

    private static readonly PerRun<BannoxManager> registered = new();

    public static BannoxManager? Instance { get => registered.Value; protected set => registered.Value = value; }

    /// <summary>The consent dialog has been answered or closed.</summary>
    public event Action<BannoxBinding.ManagedConsentState>? OnManagedConsentCMPFinishedEvent;

    /// <summary>The result of the last try to show the advertisement of the start.</summary>
    public bool PromoWasShown { get; set; }

    /// <summary>How often it was tried.</summary>
    public int PromoCounter { get; set; }

    public static bool GetFirstConsentPopUpShown() => Prefs.GetInt(PREF_FIRST_CONSENT_POPUP_SHOWN_KEY) != 0;

    /// <summary>Version and mode of the ad SDK, for the support team.</summary>
    public abstract string GetFullBannoxVersion();

    /// <summary>Answers whether it was shown.</summary>
    public abstract bool ShowStartInterstitial();

    /// <summary>The one after a match. Answers whether it was shown.</summary>
    public abstract bool ShowMainInterstitial();

    public abstract void AddBannerPlacementToView();

    public abstract void SetBannerAlignment(BannoxBinding.BannerAlignment bannerAlignment);

    protected void TellConsentFinished(BannoxBinding.ManagedConsentState state) => OnManagedConsentCMPFinishedEvent?.Invoke(state);
}
