namespace GDPRPopUpNS;

/// <summary>
/// Asks what may become of the player's data, and keeps the answer. The screen that hosts it asks when the game starts and after a
/// withdrawal; the panels' buttons call its operations.
/// </summary>
public sealed partial class GDPRDialogControllerScript : Component
{
    public enum GDPRHandlingType
    {
        /// <summary>Who plays must agree.</summary>
        MANDATORY_CONSENT = 0,

        /// <summary>Who plays may choose.</summary>
        CHOICE_OF_DATA = 1,

        /// <summary>Nobody is asked.</summary>
        UNCHANGED = 2,
    }

    public enum GDPRDialogPlace { MAIN_MENU = 0, SETTINGS = 1 }

    public enum PrivacyType { PERSONALIZED = 0, ANONYMOUS = 1 }

    // The advertising reads and writes the first one, too.
    public const string PREF_FIRST_CONSENT_POPUP_SHOWN_KEY = BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY;
    public const string PREFS_CONSENT_KEY = "GDPRCurrentConsentValue";

    public static readonly string LOG_TAG = nameof(GDPRDialogControllerScript);

    /// <summary>One for each way of asking, by its number.</summary>
    public List<SceneObject> parentObjsList = [];

    public SceneObject? parentForAllPanels;

    /// <summary>Asks as <see cref="testConsentType"/> says, each time anew.</summary>
    public bool testMode;

    public GDPRHandlingType testConsentType = GDPRHandlingType.CHOICE_OF_DATA;

    public bool startMethodsPlayed;
    public GDPRDialogPlace currDialogPlace;
    public GDPRHandlingType currentConsentType = GDPRHandlingType.CHOICE_OF_DATA;

    // What the player has looked at since the pop-up was asked for.
    public bool termsClicked;
    public bool privacyClicked;
    public bool velmarClicked;

    /// <summary>The names of the two buttons, for each way of asking.</summary>
    public string[,] buttonEventLabels = { { "OK", "Leave" }, { "OK", "Settings" }, { "OK", "Settings" } };

    public sealed record UserAnswerData(
        GDPRDialogPlace dialogScene, string consentHandlingType, string pressedButtonName, bool termsLinkClicked, bool privacyLinkClicked,
        bool velmarLinkClicked);

    public event Action? onSceneUpdateEvent;

    public event Action? onGoToSettingsEvent;

    public event Action<GDPRDialogPlace, string>? onDialogShowEvent;

    public event Action<UserAnswerData>? onUserDialogAnswerEvent;

    public event Action? onLoadTermsOfServiceEvent;

    public event Action? onLoadPrivacyPolicyEvent;

    protected override void OnStart() => StartMethods();

    public static void SetFirstConsentPopUpShown(int newValue) => Keep(PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, newValue);

    public static bool GetFirstConsentPopUpShown() => Prefs.GetInt(PREF_FIRST_CONSENT_POPUP_SHOWN_KEY) != 0;

    public static void SetCurrentConsentValue(int newValue) => Keep(PREFS_CONSENT_KEY, newValue);

    public static int GetCurrentConsentValue() => Prefs.GetInt(PREFS_CONSENT_KEY);

    /// <summary>Once, before the first question.</summary>
    public void StartMethods()
    {
        if (startMethodsPlayed)
            return;
        startMethodsPlayed = true;
        LoadEditorSettings();
        ReInitLanguageValues();
        ApplyTranslations();
    }

    public bool OnGameStart() => OnGameStart(currentConsentType);

    /// <summary>Answers whether it asks.</summary>
    public bool OnGameStart(GDPRHandlingType consentHandlingType)
    {
        Begin(consentHandlingType, GDPRDialogPlace.MAIN_MENU);
        if (testMode)
            SetFirstConsentPopUpShown(0);
        var isDue = EffectiveType(consentHandlingType) switch
        {
            GDPRHandlingType.MANDATORY_CONSENT => !GetFirstConsentPopUpShown() || IsAnonymous(),
            GDPRHandlingType.CHOICE_OF_DATA => !GetFirstConsentPopUpShown(),
            _ => false,
        };
        return isDue && ShowDialog(consentHandlingType);
    }

    public bool OnUserWithdrawingConsent() => OnUserWithdrawingConsent(currentConsentType);

    /// <summary>The player took the consent back in the settings. Answers whether it asks again.</summary>
    public bool OnUserWithdrawingConsent(GDPRHandlingType consentHandlingType)
    {
        Begin(consentHandlingType, GDPRDialogPlace.SETTINGS);
        return EffectiveType(consentHandlingType) == GDPRHandlingType.MANDATORY_CONSENT && IsAnonymous() && ShowDialog(consentHandlingType);
    }

    public bool ShowDialog() => ShowDialog(currentConsentType);

    public bool ShowDialog(GDPRHandlingType consentHandlingType)
    {
        sizeAdjuster.OrNone()?.ApplyTranslations();
        if (parentForAllPanels.OrNone() is { } parent)
            Appear.Show(parent);
        foreach (var (i, panel) in parentObjsList.Index())
            Appear.Switch(panel, i == (int)EffectiveType(consentHandlingType));
        SetFirstConsentPopUpShown(1);
        onDialogShowEvent?.Invoke(currDialogPlace, consentHandlingType.ToString());
        return true;
    }

    public void CommonBeforeDialogShowMethods() => termsClicked = privacyClicked = velmarClicked = false;

    public void OnUserDialogAnswer(int pressedButtonNr) => onUserDialogAnswerEvent?.Invoke(new UserAnswerData(
        currDialogPlace, currentConsentType.ToString(), buttonEventLabels[(int)currentConsentType, pressedButtonNr], termsClicked, privacyClicked,
        velmarClicked));

    public void GiveConsentAndCloseDialog() => Decide(PrivacyType.PERSONALIZED);

    public void WithdrawConsentAndCloseDialog() => Decide(PrivacyType.ANONYMOUS);

    public void CloseDialogAndGoToSettings()
    {
        CloseDialog();
        onGoToSettingsEvent?.Invoke();
    }

    public void CloseDialog()
    {
        parentObjsList.ForEach(Appear.Hide);
        if (parentForAllPanels.OrNone() is { } parent)
            Appear.Hide(parent);
    }

    /// <summary>Only says that it can't.</summary>
    public void QuitApp() => KzDebugUtils.Log(LOG_TAG, ZelMenusManager.NoQuitText, KzDebugUtils.MessageType.Warning);

    private static bool IsAnonymous() => GetCurrentConsentValue() == (int)PrivacyType.ANONYMOUS;

    private static void Keep(string key, int value)
    {
        Prefs.SetInt(key, value);
        Prefs.SaveSoon();
    }

    private GDPRHandlingType EffectiveType(GDPRHandlingType asked) => testMode ? testConsentType : asked;

    private void Begin(GDPRHandlingType consentHandlingType, GDPRDialogPlace place)
    {
        StartMethods();
        CommonBeforeDialogShowMethods();
        (currentConsentType, currDialogPlace) = (consentHandlingType, place);
    }

    private void Decide(PrivacyType choice)
    {
        SetCurrentConsentValue((int)choice);
        onSceneUpdateEvent?.Invoke();
        CloseDialog();
    }
}
