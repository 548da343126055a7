using static Duvanto.BannoxBinding;

namespace Duvanto;

/// <summary>Tries the ad SDK out without the game's own layer around it. Whatever the SDK answers is written to the log.</summary>
public sealed partial class BannoxDemo : Component
{
    public const string bannerPlacement = "BannerPlacement";
    public const string interstitialPlacement = "FullscreenPlacement";
    public const string multiSizePlacement = "MultiSizePlacement";

    public SceneObject InitPanel = null!;
    public SceneObject BannerPannel = null!;
    public SceneObject FulscreenPanel = null!;
    public SceneObject MultiSizePanel = null!;

    public Label versionText = null!;

    // The captions of the buttons that switch something on and off.
    public Label shakeText = null!;
    public Label autoreloadBannerText = null!;
    public Label autoreloadInterstitialText = null!;
    public Label autoreloadMultiSizeText = null!;

    public DemoState currentState;
    public bool initialized;
    public bool shakeEnabled;
    public bool bannerAutoreload;
    public bool interstitialAutoreload;
    public bool multiSizeAutoreload;
    public BannerAlignment bannerAlignment = BannerAlignment.BottomCenter;
    public BannerAlignment multiSizeBannerAlignment = BannerAlignment.BottomCenter;

    public enum DemoState { Init = 0, Banner = 1, Fullscreen = 2, Multisize = 3 }

    protected override void OnStart() => versionText.Text = $"Version {GetVersion()}";

    public void OnBannerClicked() => Open(DemoState.Banner);

    public void OnFullscreenClicked() => Open(DemoState.Fullscreen);

    public void OnMultisizeClicked() => Open(DemoState.Multisize);

    public void OnBackClicked()
    {
        PanelOf(currentState).SetActive(false);
        InitPanel.SetActive(true);
        currentState = DemoState.Init;
    }

    public void InitBannox()
    {
        if (initialized)
            return;
        RegisterBannoxDelegates();
        Init(new BannoxConfiguration
        {
            TestModeAccountId = 74,
            Consent = new BannoxConsent { Type = BannoxConsent.ConsentTypes.ManagedCMPGoogle },
            OnReportsSentDelegate = reports => Engine.Log.Write($"Bannox Demo onReportsSent reports: {reports}"),
        });
        SetDebugEnabled();
        EditConsent();
        var banner = CreatePlacement(bannerPlacement, PlacementSize.BannerAuto, new StatisticsListener(bannerPlacement));
        var fullscreen = CreatePlacement(interstitialPlacement, PlacementSize.Fullscreen, new StatisticsListener(interstitialPlacement));
        CreatePlacement(multiSizePlacement, PlacementSize.MultiSizeBanner, new StatisticsListener(multiSizePlacement));
        NoteImpressions(bannerPlacement, nameof(bannerPlacement));
        NoteImpressions(interstitialPlacement, nameof(interstitialPlacement));
        NoteImpressions(multiSizePlacement, nameof(multiSizePlacement));
        Engine.Log.Write($"Banner size: {banner.X} x {banner.Y}");
        Engine.Log.Write($"Fullscreen size: {fullscreen.X} x {fullscreen.Y}");
        initialized = true;
    }

    public void EnableDebugLog()
    {
        if (initialized)
            SetDebugEnabled();
    }

    public void EnableDebugShake()
    {
        if (!initialized)
            return;
        shakeEnabled = !shakeEnabled;
        SetDebugShakeEnabled(shakeEnabled);
        shakeText.Text = shakeEnabled ? "Disable Debug Shake" : "Enable Debug Shake";
    }

    public void ReloadBanner() => Reload(bannerPlacement);

    public void ReloadFullscreen() => Reload(interstitialPlacement);

    public void ReloadMultisize() => Reload(multiSizePlacement);

    public void EnableBannerAutoReload()
    {
        if (initialized)
            ToggleAutoReload(ref bannerAutoreload, bannerPlacement, autoreloadBannerText);
    }

    public void EnableFullscreenAutoReload() => ToggleAutoReload(ref interstitialAutoreload, interstitialPlacement, autoreloadInterstitialText);

    public void EnableMultisizeAutoReload() => ToggleAutoReload(ref multiSizeAutoreload, multiSizePlacement, autoreloadMultiSizeText);

    public void ChangeBannerAlignment()
    {
        if (!initialized)
            return;
        bannerAlignment = GetNewAlignment(bannerAlignment);
        SetPlacementAlignment(bannerPlacement, bannerAlignment);
    }

    public void ChangeMultisizeAlignment()
    {
        if (!initialized)
            return;
        multiSizeBannerAlignment = GetNewAlignment(multiSizeBannerAlignment);
        SetMultiSizeAlignment(multiSizePlacement, multiSizeBannerAlignment);
    }

    public void ShowFullscreen()
    {
        if (initialized)
            ShowPlacement(interstitialPlacement);
    }

    /// <summary>Six steps lead once around.</summary>
    private static BannerAlignment GetNewAlignment(BannerAlignment alignment) => alignment switch
    {
        BannerAlignment.TopLeft => BannerAlignment.BottomCenter,
        BannerAlignment.TopCenter => BannerAlignment.TopRight,
        BannerAlignment.TopRight => BannerAlignment.TopLeft,
        BannerAlignment.BottomLeft => BannerAlignment.TopCenter,
        BannerAlignment.BottomCenter => BannerAlignment.BottomRight,
        BannerAlignment.BottomRight => BannerAlignment.BottomLeft,
        _ => alignment,
    };

    private static void ToggleAutoReload(ref bool isOn, string placementName, Label caption)
    {
        isOn = !isOn;
        if (isOn)
            StartPlacementAutoReload(placementName);
        else
            StopPlacementAutoReload(placementName);
        caption.Text = isOn ? "Disable Auto-Reload" : "Enable Auto-Reload";
    }

    private static void NoteImpressions(string placementName, string kind) => SetImpressionAction(
        placementName, impression => Engine.Log.Write($"ImpressionAction {kind} impression: {impression} network: {impression.AdNetwork}"));

    private void Reload(string placementName)
    {
        if (initialized)
            ReloadPlacement(placementName);
    }

    private void Open(DemoState state)
    {
        InitPanel.SetActive(false);
        PanelOf(state).SetActive(true);
        currentState = state;
    }

    private SceneObject PanelOf(DemoState state) => state switch
    {
        DemoState.Banner => BannerPannel,
        DemoState.Fullscreen => FulscreenPanel,
        DemoState.Multisize => MultiSizePanel,
        _ => InitPanel,
    };
}
