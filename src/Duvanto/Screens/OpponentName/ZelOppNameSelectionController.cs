namespace Duvanto;

public sealed class ZelOppNameSelectionController : SettingPageScript
{
    public const string sceneName = SceneNames.OpponentName;

    public TextInput opponentInputField = null!;

    /// <summary>Of the computer, and of a person.</summary>
    public SceneObject[] portraits = [];

    protected override void OnCreated() => opponentInputField.EditEnded.Add(SetOpponentName);

    protected override void OnEnabled() => UpdateSceneContent();

    public void UpdateSceneContent()
    {
        if (PrefsManager.instance is not { } settings)
            return;
        opponentInputField.ShowOpponentName(settings);
        for (var i = 0; i < portraits.Length; i++)
            portraits[i].SetActive(i == (int)settings.HumanOpponent);
    }

    public void SetOpponentName(string newValue)
    {
        PrefsManager.instance?.RenameOpponent(newValue);
        UpdateSceneContent();
        SaveSettings();
    }
}
