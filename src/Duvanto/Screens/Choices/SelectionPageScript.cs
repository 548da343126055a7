namespace Duvanto;

/// <summary>Base of the pages on which one of several values is chosen. A check mark shows the present one.</summary>
public abstract class SelectionPageScript : SettingPageScript
{
    /// <summary>The button of each value, at its number.</summary>
    public ButtonScript[] checkList = [];

    /// <summary>The number of the value that is in force.</summary>
    protected abstract int Chosen(PrefsManager settings);

    protected override void OnEnabled() => UpdateCheckList();

    public void UpdateCheckList()
    {
        var chosen = PrefsManager.instance is { } settings ? Chosen(settings) : -1;
        for (var i = 0; i < checkList.Length; i++)
            checkList[i].SetCheckObjActive(i == chosen);
    }

    protected void Choose(Action<PrefsManager> change)
    {
        if (PrefsManager.instance is { } settings)
            change(settings);
        UpdateCheckList();
        SaveSettings();
    }
}
