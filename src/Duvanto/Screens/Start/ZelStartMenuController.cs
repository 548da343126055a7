namespace Duvanto;

/// <summary>The first screen: the ways into a match, and into the other menus.</summary>
public sealed partial class ZelStartMenuController : Component
{
    public const string sceneName = SceneNames.Start;
    public const string LOG_TAG = nameof(ZelStartMenuController);

    private static readonly PerRun<string> objectName = new();

    public Button? backButton;
    public Button? showStartPopUpButton;

    /// <summary>These two start a match at once, for players who have switched the start pop-up off.</summary>
    public Button? vsCPUButton;
    public Button? hotSeatButton;

    /// <summary>Shown while there is a saved match.</summary>
    public Button? continueOfflineButton;

    public RecGamesPanel? recGamesScript;
    public SceneObject? tutorialPopUp;
    public SceneObject? nameChangePopUp;
    public SceneObject? startGamePopUp;

    /// <summary>Asks before a new match takes the place of the saved one.</summary>
    public SceneObject? surePopUp;

    /// <summary>The rules were offered or opened before.</summary>
    public bool tutorialPlayed;

    /// <summary>Offers the start pop-up whatever the settings say.</summary>
    public bool testShowStartPopUp;

    /// <summary>Who is listened to: nobody when the menu goes without having been shown.</summary>
    private QuilloProvider? provider;

    public static ZelStartMenuController? FindInstance() =>
        objectName.Value is { } name ? World.Current.Find(name)?.Get<ZelStartMenuController>() : null;

    public static void Load() => ZelSceneLoader.FindInstance()?.SwitchToScene(sceneName);

    protected override void OnCreated() => objectName.Value = Object.Name;

    protected override void OnStart()
    {
        provider = QuilloProvider.Instance;
        if (provider is not null)
        {
            provider.GameStartedEvent += OnGameStart;
            provider.Quillo.LoginEvent += OnLoginEvent;
        }
        FollowInvitation();
        if (recGamesScript.OrNone() is { } games)
        {
            games.EventLowRating += ShowFeedbackPopup;
            games.EventHighRating += ShowRatePopup;
        }
        Log.Write("Calling SetBannerAlignment with BannerAlignment.BottomCenter!");
        if (BannoxManager.Instance is { } ads)
        {
            ads.OnManagedConsentCMPFinishedEvent += ShowAdsAfterGDPRPopup;
            ads.SetBannerAlignment(BannoxBinding.BannerAlignment.BottomCenter);
            // Tall screens hold it higher.
            ads.UpdateBannerPosition();
        }
        RefreshScene();
    }

    protected override void OnEnabled()
    {
        RefreshDisplayingAdBannerPlacement();
        RefreshScene();
    }

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape))
            ZelMenusManager.Instance.OnEscPressed(backButton);
    }

    protected override void OnDestroyed()
    {
        if (provider is not null)
        {
            provider.GameStartedEvent -= OnGameStart;
            provider.Quillo.LoginEvent -= OnLoginEvent;
        }
        if (recGamesScript.OrNone() is { } games)
        {
            games.EventLowRating -= ShowFeedbackPopup;
            games.EventHighRating -= ShowRatePopup;
        }
        if (BannoxManager.Instance is { } ads)
            ads.OnManagedConsentCMPFinishedEvent -= ShowAdsAfterGDPRPopup;
    }

    /// <summary>Shows the buttons that go with the settings and the saved match.</summary>
    public void RefreshScene()
    {
        PopUp.Close(tutorialPopUp);
        if (vsCPUButton.OrNone() is { } computer && hotSeatButton.OrNone() is { } hotSeat)
        {
            var settings = PrefsManager.Instance;
            var startsAtOnce = !testShowStartPopUp && settings.DontShowStartPopUp;
            computer.Object.SetActive(startsAtOnce && settings.HumanOpponent == PrefsValues.YesNoValue.NO);
            hotSeat.Object.SetActive(startsAtOnce && settings.HumanOpponent == PrefsValues.YesNoValue.YES);
            showStartPopUpButton!.Object.SetActive(!startsAtOnce);
        }
        continueOfflineButton.OrNone()?.Object.SetActive(ZelLocalGameStateManager.Instance.SavedStateExists());
    }

    public void ShowStartGamePopUp() => PopUp.Open(startGamePopUp);

    public void DisableStartGamePopUp() => PopUp.Close(startGamePopUp);

    public void ToMainMenu() => ZelMenusManager.Instance.ToMainMenu();

    public void ToSettings() => ZelMenusManager.Instance.ToSettingsMenu();

    public void ToInvite()
    {
        PrefsManager.Instance.sharePressPlace = PrefsValues.SharePlace.NORMAL;
        ZelMenusManager.Instance.ToInviteScene();
    }

    public void ToTutorial()
    {
        PrefsManager.Instance.TutorialLaunchedFromStart = true;
        ZelMenusManager.Instance.ToTutorialScene();
    }

    public void DebugMethod() => AchievementsScript.Instance?.DebugLogAchievements();
}
