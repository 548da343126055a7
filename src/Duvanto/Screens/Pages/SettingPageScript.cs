namespace Duvanto;

/// <summary>Base of the pages that change settings. Each keeps a change at once, and all of them when it is left.</summary>
public abstract class SettingPageScript : MenuBaseScript
{
    protected override void OnDisabled() => SaveSettings();

    public void SaveSettings()
    {
        SkinsManager.instance?.SavePrefsValues();
        PrefsManager.instance?.SaveSettings();
    }

    public void ToSettings() => ZelMenusManager.Instance.ToSettingsMenu();

    /// <summary>Back to where the page was opened.</summary>
    public void ToPreSettingScene() => ZelMenusManager.Instance.ToBeforeSettingScene();
}
