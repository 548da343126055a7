namespace Duvanto;

/// <summary>The rules, page by page.</summary>
public sealed class ZelTutorialController : MenuBaseScript
{
    public const string sceneName = SceneNames.Tutorial;

    public List<SceneObject> tutorialPages = [];
    public Button? nextPageButton;
    public Button? prevPageButton;

    /// <summary>Shown when the start menu has offered the rules before a match.</summary>
    public SceneObject? playGameButton;

    public int currentPage;

    protected override void OnEnabled()
    {
        SetTutorialPage(0);
        OnTutorialOpened();
    }

    protected override void OnStart() => SetTutorialPage(0);

    public void SetNextPage() => SetTutorialPage(currentPage + 1);

    public void SetPrevPage() => SetTutorialPage(currentPage - 1);

    public void SetTutorialPage(int pageId)
    {
        if (pageId < 0 || pageId >= tutorialPages.Count)
            return;
        for (var i = 0; i < tutorialPages.Count; i++)
            Appear.Switch(tutorialPages[i], i == pageId);
        currentPage = pageId;
        SetInteractable(prevPageButton, pageId > 0);
        SetInteractable(nextPageButton, pageId < tutorialPages.Count - 1);
    }

    public void OnTutorialOpened()
    {
        Prefs.SetInt(PrefsManager.TUTORIAL_PLAYED_KEY, 1);
        Prefs.Save();
        AchievementsDuvantoScript.Tell(it => it.OnRulesOpen());
        playGameButton.OrNone()?.SetActive(PrefsManager.Instance.TutorialLaunchedFromStart);
        PrefsManager.Instance.TutorialLaunchedFromStart = false;
    }

    public void StartGame()
    {
        PrefsManager.Instance.TutorialLaunchedFromStart = false;
        AnalyticsHelper.instance?.LogNewGameRequest(PrefsManager.Instance.GameMode, AnalyticsHelper.GameStartRequest.BUTTON_TUTORIAL);
        ZelSceneLoadingHelper.LoadMenuScenesAndCreateNewGame();
    }

    public void ToStartMenu()
    {
        PrefsManager.Instance.TutorialLaunchedFromStart = false;
        ZelMenusManager.Instance.ToStartMenu();
    }

    public void ToInfo() => ZelMenusManager.Instance.ToInfoMenu();

    public void ToLastMenu()
    {
        PrefsManager.Instance.TutorialLaunchedFromStart = false;
        ZelMenusManager.Instance.ToLastScene();
    }

    private static void SetInteractable(Button? button, bool interactable)
    {
        if (button.Exists())
            button.Interactable = interactable;
    }
}
