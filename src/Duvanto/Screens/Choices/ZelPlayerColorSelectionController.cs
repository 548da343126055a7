namespace Duvanto;

public sealed class ZelPlayerColorSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.PlayerColor;

    public void SetPlayerColor(int colorId) => Choose(settings => settings.PlayerColor = (PrefsValues.PlayerColor)colorId);

    protected override int Chosen(PrefsManager settings) => (int)settings.PlayerColor;
}
