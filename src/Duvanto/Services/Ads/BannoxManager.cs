/*
 * Starts the ad SDK, creates its placements and keeps the settings that the manager's other
 * operations rely on. OnStart accepts one manager, loads the placement names, then runs InitBannox
 * and InitAdsPlacements in that order. InitBannox attaches the handlers, builds a configuration
 * for test or normal mode and sets initialized, which opens the operations guarded by IsReady.
 * Later changes come through the ReInit and Reconfigure methods, which reuse the same steps in
 * part.
 */
using System.Globalization;
using static Duvanto.BNXDebugUtils;

namespace Duvanto;

/// <summary>The advertising, for every screen that shows or places an advertisement or asks for consent. There is none without an ad SDK.</summary>
public sealed partial class BannoxManager : Component
{
    public const string LOG_TAG = nameof(BannoxManager);
    public const string PREF_FIRST_CONSENT_POPUP_SHOWN_KEY = "GDPRFirstConsentPopUpShown";
    public const string PREF_BNX_TEST_MODE_KEY = "bnxTestModeKey";
    public const string PREF_BNX_TEST_MODE_ID_KEY = "bnxTestModeID";
    public const string PREF_BNX_TEST_MODE_TRUE_VAL = "true";
    public const string PREF_BNX_TEST_MODE_FALSE_VAL = "false";

    private const int DefaultTestID = 74;

    private static readonly SingleInstance<BannoxManager> registered = new();

    /// <summary>Seconds until the banner is placed a second time after the screen has changed.</summary>
    public float bannerUpdateAfterOrientationDelay = 1;

    /// <summary>
    /// Together with testID it is read whenever MakeConfiguration runs; changing either field alone
    /// tells the SDK nothing.
    /// </summary>
    public bool testMode = true;
    public int testID = DefaultTestID;

    /// <summary>In test mode nobody is asked.</summary>
    public BannoxConsent testConsent =
        new() { Type = BannoxConsent.ConsentTypes.Simple, NonIABConsent = BannoxConsent.NonIABConsentType.Obtained };

    /// <summary>Takes the test mode that was stored last.</summary>
    public bool loadLocalTestModePrefs;

    /// <summary>
    /// These flags are read both when placements are created and when they are used. Turning one on
    /// later isn't enough: InitAdsPlacements has to run again to create the placement.
    /// </summary>
    public bool startInterstitialEnabled;
    public bool mainInterstitialEnabled = true;
    public bool rewardedInterstitialEnabled;
    public bool debuggerEnabled;

    /// <summary>Tells the analytics what the ad SDK counts.</summary>
    public bool IsSendingAnalyticsLogsEnabled;

    private string version = " unknown";
    private bool initialized;
    private bool bannerIsShown;

    /// <summary>None until the first one has started.</summary>
    public static BannoxManager? Instance => registered.Value;

    public string Banner_ID { get; set; } = "";

    public string Interstitial_Main_ID { get; set; } = "";

    public string Interstitial_Start_Id { get; set; } = "";

    public string Rewarded_Ad_Id { get; set; } = "";

    /// <summary>
    /// Wider than the binding's own check, which holds a Java plugin on Android only; on Apple
    /// devices calls get past this and receive the binding's defaults.
    /// </summary>
    private static bool IsOnPhone => Device.Platform is DevicePlatform.Android or DevicePlatform.Apple;

    protected override void OnStart()
    {
        // A repeated start of the accepted manager ends here, and so does the start of any other
        // while the place is taken.
        if (Instance == this || !registered.Take(this))
            return;
        // The names must be there before InitAdsPlacements, and the handler before InitBannox, so
        // that a request for consent during initialization is already heard.
        LoadAdsPlacementNamesFromSettings();
        OnManagedConsentNeedsUserInterfaceEvent += OnHandleShowConsentDialogsIfNeeded;
        Engine.Log.Write($"{LOG_TAG}: StartBannox");
        InitBannox();
        InitAdsPlacements();
    }

    /// <summary>
    /// Also runs for a manager that was turned away and never subscribed; removing an absent
    /// handler does nothing.
    /// </summary>
    protected override void OnDestroyed() => OnManagedConsentNeedsUserInterfaceEvent -= OnHandleShowConsentDialogsIfNeeded;

    public bool IsInitialized() => initialized;

    public void InitBannox()
    {
        // Stands before the check for initialized, so a repeated call still passes on a changed
        // debuggerEnabled.
        BannoxBinding.ScriptLogEnabled = debuggerEnabled;
        if (initialized)
        {
            if (debuggerEnabled)
                Warn("InitBannox: Bannox's been already initialized!");
            return;
        }
        bannerIsShown = false;
        RegisterBannoxDelegates();
        // Has to come before InitConfig, which builds the configuration from testMode and testID.
        if (loadLocalTestModePrefs)
            InitLocalTestModePrefs();
        InitConfig();
        PromoWasShown = false;
        PromoCounter = 0;
        // Asked only after the SDK was initialized; until then the version reads as unknown.
        version = BannoxBinding.GetVersion();
        Debug("{0}", GetFullBannoxVersion());
    }

    public void InitAdsPlacements()
    {
        // First, because the steps after it refer to placements by name and the layout needs the
        // banner's size.
        CreatePlacements();
        SetPlacementImpressions();
        // Placed once, so that it stands right when a screen wants it.
        AddBannerPlacementToView();
        UpdateBannerPosition();
        // The banner therefore ends up hidden after every call, even if it was shown before;
        // someone must add it again.
        RemoveBannerPlacementFromView();
        // Disabled interstitials are filtered out further down, in ForInterstitial. The rewarded
        // one has no such filter and is checked here.
        EnableInterstitialAutoReloadingIfNeeded(Interstitial_Start_Id);
        EnableInterstitialAutoReloadingIfNeeded(Interstitial_Main_ID);
        if (rewardedInterstitialEnabled)
            EnableRewardedAdAutoReloading();
    }

    public void ReInitAdsPlacements(string bannerId, string mainId, string startID, string rewardedAdId)
    {
        (Banner_ID, Interstitial_Main_ID, Interstitial_Start_Id, Rewarded_Ad_Id) = (bannerId, mainId, startID, rewardedAdId);
        InitAdsPlacements();
    }

    /// <summary>
    /// Initializes the SDK again with the new mode. Unlike ReconfigureByRemoteConfig, it doesn't
    /// store the mode for the next start.
    /// </summary>
    public void ReInitConfig(bool testModeRC, int testIDRC)
    {
        (testMode, testID) = (testModeRC, testIDRC);
        InitConfig();
    }

    /// <summary>
    /// Uses the consent of a normal start even in test mode and leaves TestModeAccountId at 0. The
    /// stored test mode is still written from the current fields.
    /// </summary>
    public void Reconfigure()
    {
        var configuration = new BannoxConfiguration { Consent = GetBannoxConsent(), ConsentRequired = true };
        Debug("Reconfigure: consentType: {0},  ConsentRequired: {1}.", configuration.Consent.Type, configuration.ConsentRequired);
        BannoxBinding.ReconfigureUsingConfiguration(configuration);
        SaveTestModePrefs();
    }

    /// <summary>
    /// The parameter testMode hides the field of that name, hence the "this".
    /// </summary>
    public void ReconfigureByRemoteConfig(bool testMode, int testId)
    {
        (this.testMode, testID) = (testMode, testId);
        BannoxBinding.ReconfigureUsingConfiguration(MakeConfiguration("ReconfigureByRemoteConfigImpl"));
        SaveTestModePrefs();
    }

    /// <summary>What a normal start asks with.</summary>
    public BannoxConsent GetBannoxConsent()
    {
        var consent = new BannoxConsent { Type = BannoxConsent.ConsentTypes.ManagedCMPGoogle };
        Debug("GetBannoxConsent: type: {0}.", consent.Type);
        return consent;
    }

    public string GetBannoxVersion()
    {
        Debug("GetBannoxVersion: {0}.", version);
        return version;
    }

    /// <summary>Test or release.</summary>
    public string GetBannoxModeAbbr()
    {
        var mode = testMode ? "D" : "R";
        Debug("GetBannoxModeAbbr: {0}.", mode);
        return mode;
    }

    /// <summary>Version and mode, for the support team.</summary>
    public string GetFullBannoxVersion()
    {
        var full = $"{GetBannoxVersion()} - {GetBannoxModeAbbr()}";
        Debug("GetFullBannoxVersion: {0}.", full);
        return full;
    }

    public void EnableDebugLog()
    {
        if (IsReady("EnableDebugLog:"))
        {
            Debug("EnableDebugLog");
            BannoxBinding.SetDebugEnabled();
        }
    }

    public void SetDebugShakeMode(bool isEnabled)
    {
        if (IsReady($"SetDebugShakeMode: {isEnabled}."))
        {
            Debug("SetDebugShakeMode: {0}.", isEnabled);
            BannoxBinding.SetDebugShakeEnabled(isEnabled);
        }
    }

    /// <summary>
    /// Builds the version through GetFullBannoxVersion, so with debuggerEnabled set, turning the
    /// manager into text also writes debug lines.
    /// </summary>
    public override string ToString() =>
        $"fullVersion: {GetFullBannoxVersion()}, initialized: {initialized}, bannerIsShown: {bannerIsShown}, bannerId: {Banner_ID}, "
        + $"interstitial_Main_Id: {Interstitial_Main_ID}, interstitial_Start_Id: {Interstitial_Start_Id}, rewarded_Ad_Id: {Rewarded_Ad_Id}, "
        + $"testMode: {testMode}, testID: {testID}, startInterstitialEnabled: {startInterstitialEnabled}, "
        + $"mainInterstitialEnabled: {mainInterstitialEnabled}, rewardedInterstitialEnabled: {rewardedInterstitialEnabled}, "
        + $"debuggerEnabled: {debuggerEnabled}, firstConsentPopUpShown: {GetFirstConsentPopUpShown()}, "
        + $"bannerUpdateAfterOrientationDelay: {bannerUpdateAfterOrientationDelay}, promoWasShown: {PromoWasShown}, "
        + $"promoCounter: {PromoCounter}, IsConsentDisplayed: {IsConsentDisplayed}, "
        + $"IsSendingAnalyticsLogsEnabled: {IsSendingAnalyticsLogsEnabled} ";

    /// <summary>
    /// Written whether or not debuggerEnabled is set, unlike Debug.
    /// </summary>
    private static void Warn(string text) => BNXDebugUtils.Log(LOG_TAG, text, MessageType.Warning);

    /// <summary>
    /// The format goes through string.Format even without values, so a literal brace in it must be
    /// doubled. Text from elsewhere belongs in the values, where braces do no harm. The invariant
    /// culture writes 1.5 with a point on every device.
    /// </summary>
    private void Debug(string format, params object?[] values)
    {
        if (debuggerEnabled)
            BNXDebugUtils.Log(LOG_TAG, string.Format(CultureInfo.InvariantCulture, format, values), MessageType.Normal);
    }

    /// <summary>Warns in the name of an operation that needs the SDK and came too early for it.</summary>
    private bool IsReady(string operation)
    {
        if (!initialized)
            Warn($"{operation} Bannox's not been initialized!");
        return initialized;
    }

    private void LoadAdsPlacementNamesFromSettings()
    {
        var names = BannoxManagerSettings.CreateOrLoad(BannoxManagerSettings.RESOURCE_DIR, BannoxManagerSettings.ASSET_NAME);
        (Banner_ID, Rewarded_Ad_Id) = (names.bannerId, names.rewardedAd_Id);
        (Interstitial_Main_ID, Interstitial_Start_Id) = (names.interstitial_Main_Id, names.interstitial_Start_Id);
        Debug("banner_ID: {0}\nmainAD_ID: {1}\nstartAd_ID: {2}\n_rewarded_Ad_Id: {3}",
            Banner_ID, Interstitial_Main_ID, Interstitial_Start_Id, Rewarded_Ad_Id);
    }

    private void InitLocalTestModePrefs()
    {
        // A missing entry counts as false, and only the exact text "true" turns test mode on.
        testMode = Prefs.GetText(PREF_BNX_TEST_MODE_KEY, PREF_BNX_TEST_MODE_FALSE_VAL) == PREF_BNX_TEST_MODE_TRUE_VAL;
        // With "true" and 12 stored, testID becomes 12; with "false" and 12 it keeps its present
        // value.
        if (testMode)
            testID = Prefs.GetInt(PREF_BNX_TEST_MODE_ID_KEY, DefaultTestID);
    }

    private void SaveTestModePrefs()
    {
        Prefs.SetText(PREF_BNX_TEST_MODE_KEY, testMode ? PREF_BNX_TEST_MODE_TRUE_VAL : PREF_BNX_TEST_MODE_FALSE_VAL);
        Prefs.SetInt(PREF_BNX_TEST_MODE_ID_KEY, testID);
        // Written at once, where the consent flag uses SaveSoon.
        Prefs.Save();
    }

    private void InitConfig()
    {
        var configuration = MakeConfiguration("InitConfig");
        // Must be set before Init receives the configuration. MakeConfiguration leaves it out, so
        // the configuration of ReconfigureByRemoteConfig has none.
        configuration.OnReportsSentDelegate = report => Debug("SendBannoxReport: report: {0}", report);
        BannoxBinding.Init(configuration);
        // Set only once Init has returned; if Init throws, the guarded operations stay closed.
        initialized = true;
    }

    private BannoxConfiguration MakeConfiguration(string operation)
    {
        var configuration = new BannoxConfiguration { ConsentRequired = true, Consent = testMode ? testConsent : GetBannoxConsent() };
        // Outside test mode the account keeps its default of 0, whatever testID holds.
        if (testMode)
            configuration.TestModeAccountId = testID;
        Debug("{0}: testMode: {1}, userConsent: {2}", operation, testMode, configuration.Consent);
        return configuration;
    }

    private void CreatePlacements()
    {
        // The banner is always created; the others depend on their flags.
        var banner = Create(Banner_ID, BannoxBinding.PlacementSize.BannerAuto, true);
        var main = Create(Interstitial_Main_ID, BannoxBinding.PlacementSize.Fullscreen, mainInterstitialEnabled);
        var start = Create(Interstitial_Start_Id, BannoxBinding.PlacementSize.Fullscreen, startInterstitialEnabled);
        var rewarded = Create(Rewarded_Ad_Id, BannoxBinding.PlacementSize.Rewarded, rewardedInterstitialEnabled);
        Debug("CreatePlacements: Banner size: {0} x {1} y", banner.X, banner.Y);
        Debug("CreatePlacements: Fullscreen sizeMainInterstitial:  {0} x {1} y", main.X, main.Y);
        Debug("CreatePlacements: Fullscreen sizeStartInterstitial:  {0} x {1} y", start.X, start.Y);
        Debug("CreatePlacements: Fullscreen sizeRewarded:  {0} x {1} y", rewarded.X, rewarded.Y);
        // Only the banner's size matters to the layout; the other three are just logged.
        CalculateCustomBannerParams(banner.X, banner.Y);

        // An unwanted placement never reaches the SDK and is reported as 0 x 0. The listener gets
        // both flags as they are now, so later changes to them aren't passed on until placements
        // are created again.
        System.Numerics.Vector2 Create(string name, BannoxBinding.PlacementSize size, bool isWanted) => isWanted
            ? BannoxBinding.CreatePlacement(name, size, new BannoxStatisticsListener(name, debuggerEnabled, IsSendingAnalyticsLogsEnabled))
            : default;
    }
}
