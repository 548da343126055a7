namespace Duvanto;

public sealed class ZelInfoController : MenuBaseScript
{
    public const string sceneName = SceneNames.Info;

    public void ToMainMenu() => ZelMenusManager.Instance.ToMainMenu();

    public void ToAboutMenu() => ZelMenusManager.Instance.ToAboutScene();
}
