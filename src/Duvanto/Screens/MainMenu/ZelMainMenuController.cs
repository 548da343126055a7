namespace Duvanto;

/// <summary>Leads to everything that is no match.</summary>
public sealed class ZelMainMenuController : MenuBaseScript
{
    public const string sceneName = SceneNames.MainMenu;

    public void ShowPlayers() => ZelMenusManager.Instance.ShowPlayers();

    public void ShowLeaderboard() => ZelMenusManager.Instance.ShowLeaderboard();

    public void ShowMatchHistory() => ZelMenusManager.Instance.ShowMatchHistory();

    public void ShowAchievements() => ZelMenusManager.Instance.ShowAchievements();

    public void ToStartMenu() => ZelMenusManager.Instance.ToStartMenu();

    public void ToSettings() => ZelMenusManager.Instance.ToSettingsMenu();

    public void ToInfoMenu() => ZelMenusManager.Instance.ToInfoMenu();

    public void ToAboutMenu() => ZelMenusManager.Instance.ToAboutScene();

    public void ToTutorialMenu()
    {
        ZelMenusManager.Instance.ToTutorialScene();
        AchievementsDuvantoScript.Tell(it => it.OnRulesOpen());
    }

    public void ToStatsMenu() => ZelMenusManager.Instance.ToStatsScene();
}
