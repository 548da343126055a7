namespace Duvanto;

/// <summary>Leads a page of the menus: the back key does what its back button does. Pages that do more have one of their own.</summary>
public class MenuBaseScript : MenuWaysScript
{
    public const string LOG_TAG = nameof(MenuBaseScript);

    public Button? backButton;

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape))
            ZelMenusManager.PressBack(backButton, LOG_TAG);
    }
}
