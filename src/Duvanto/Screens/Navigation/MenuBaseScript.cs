namespace Duvanto;

/// <summary>Base of the menus' pages: the back key does what their back button does.</summary>
public abstract class MenuBaseScript : MenuWaysScript
{
    public const string LOG_TAG = nameof(MenuBaseScript);

    public Button? backButton;

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Escape))
            ZelMenusManager.PressBack(backButton, LOG_TAG);
    }
}
