namespace Duvanto;

/// <summary>
/// The menus' way to everything outside a screen: other screens, the multiplayer SDK's screens, web pages, mail and sharing.
/// The first scene holds one.
/// </summary>
public sealed partial class ZelMenusManager : Component
{
    public const string LOG_TAG = nameof(ZelMenusManager);

    /// <summary>What the back key answers on a screen that has no way back.</summary>
    public const string NoQuitText = "Application.Quit doesn't work anymore due to BANNOX requirements";

    private static readonly SingleInstance<ZelMenusManager> registered = new();

    private ZelSceneLoader? knownLoader;

    /// <summary>Made when there is none.</summary>
    public static ZelMenusManager Instance => registered.Demand(LOG_TAG);

    /// <summary>Looked up when it is needed: a hub that was made on demand has not started yet.</summary>
    public ZelSceneLoader? sceneLoader => knownLoader = knownLoader.OrNone() ?? ZelSceneLoader.FindInstance();

    protected override void OnStart()
    {
        Object.SetParent(null);
        registered.Take(this);
    }

    /// <summary>To any of the menus' screens.</summary>
    public void SwitchTo(string sceneName) => sceneLoader?.SwitchToScene(sceneName);

    public void ToStartMenu() => SwitchTo(SceneNames.Start);

    public void ToMainMenu() => SwitchTo(SceneNames.MainMenu);

    public void ToSettingsMenu() => SwitchTo(SceneNames.Settings);

    public void ToInfoMenu() => SwitchTo(SceneNames.Info);

    public void ToAboutScene() => SwitchTo(SceneNames.About);

    public void ToStatsScene() => SwitchTo(SceneNames.Statistics);

    public void ToTutorialScene() => SwitchTo(SceneNames.Tutorial);

    public void ToInviteScene() => SwitchTo(SceneNames.Invite);

    public void ToSkinSelectionScene() => SwitchTo(SceneNames.Skin);

    public void ToDifficultySelectionScene() => SwitchTo(SceneNames.Difficulty);

    public void ToAnimationSelectionScene() => SwitchTo(SceneNames.Animation);

    public void ToOppNameSelectionScene() => SwitchTo(SceneNames.OpponentName);

    public void ToTimeSelectionScene() => SwitchTo(SceneNames.Time);

    public void ToPlayerColorSelectionScene() => SwitchTo(SceneNames.PlayerColor);

    public void ToFirstMoveSelectionScene() => SwitchTo(SceneNames.FirstMove);

    public void ToStartingFormationSelectionScene() => SwitchTo(SceneNames.StartingFormation);

    public void ToStoneColorsSelectionScene() => SwitchTo(SceneNames.StoneColor);

    public void ToStoneSetSelectionScene() => SwitchTo(SceneNames.StoneSet);

    public void ToLastScene() => sceneLoader?.SwitchToLastScene();

    /// <summary>Back to where the settings were opened.</summary>
    public void ToBeforeSettingScene() => sceneLoader?.SwitchToBeforeSettingScene();

    public void SetBeforeSettingSceneName(string newValue) => sceneLoader?.SetBeforeSettingScene(newValue);

    /// <summary>The back key was pressed: does what the screen's back button does.</summary>
    public void OnEscPressed(Button? backButton) => PressBack(backButton, LOG_TAG);

    public void ShowPlayerProfile() => QuilloProvider.Instance?.ShowUserProfile();

    public void ShowPlayers() => QuilloProvider.Instance?.ShowPlayers();

    public void ShowMatchHistory() => QuilloProvider.Instance?.ShowMatchHistory();

    public void ShowLeaderboard()
    {
        Log.Write("ZelMenusManager: ShowLeaderboard called.");
        QuilloProvider.Instance?.ShowLeaderboard(ZelGame.LEADERBOARD_IDENTIFIER);
    }

    /// <summary>The service has its list from the beginning, the game its achievements only some seconds later.</summary>
    public void ShowAchievements()
    {
        if (AchievementsScript.Instance is { } achievements)
            achievements.ShowAchievementsList();
        else
            Platform.GameService?.ShowAchievements();
    }

    public void ToUsageRulesSite() => Links.Open(MenuLinks.Current.USAGE_RULES_URL);

    public void ToPrivacyPolicySite() => Links.Open(MenuLinks.Current.PRIVACY_POLICY_URL);

    public void OpenRateThisGameSite() => Links.Open(MenuLinks.Current.RATE_GAME_URL);

    public void SendFeedbackMail() => PlatformHelper.Instance?.OpenMailbox();

    /// <summary>The player has given a rating: nobody asks again.</summary>
    public void OnUserRated()
    {
        RTGGlobalScript.Instance.OnUserRated();
        var stars = RecInfoHolderScript.Instance;
        if (!stars.GetHasUserRated())
            stars.SetHasUserRated(true, 5);
    }

    internal static void PressBack(Button? backButton, string tag)
    {
        if (backButton.OrNone() is { } button)
            button.Clicked.Raise();
        else
            KzDebugUtils.Log(tag, NoQuitText, KzDebugUtils.MessageType.Warning);
    }
}
