namespace Duvanto;

/// <summary>Base of menus: the ways back, and to the pages with all values of a setting.</summary>
public abstract class MenuWaysScript : Component
{
    public void ToLastScene() => ZelMenusManager.Instance.ToLastScene();

    public void ToSkinSelectionScene() => ZelMenusManager.Instance.ToSkinSelectionScene();

    public void ToDifficultySelectionScene() => ZelMenusManager.Instance.ToDifficultySelectionScene();

    public void ToAnimationSelectionScene() => ZelMenusManager.Instance.ToAnimationSelectionScene();

    public void ToOppNameSelectionScene() => ZelMenusManager.Instance.ToOppNameSelectionScene();

    public void ToTimeSelectionScene() => ZelMenusManager.Instance.ToTimeSelectionScene();

    public void ToPlayerColorSelectionScene() => ZelMenusManager.Instance.ToPlayerColorSelectionScene();

    public void ToFirstMoveSelectionScene() => ZelMenusManager.Instance.ToFirstMoveSelectionScene();

    public void ToStartingFormationSelectionScene() => ZelMenusManager.Instance.ToStartingFormationSelectionScene();

    public void ToStoneColorsSelectionScene() => ZelMenusManager.Instance.ToStoneColorsSelectionScene();

    public void ToStoneSetSelectionScene() => ZelMenusManager.Instance.ToStoneSetSelectionScene();

    public void ShowPlayerProfile() => ZelMenusManager.Instance.ShowPlayerProfile();
}
