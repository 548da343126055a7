namespace Duvanto;

public sealed class ZelStoneColorSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.StoneColor;

    public void SetStoneColor(int stoneColorId) => Choose(settings => settings.StoneColor = (PrefsValues.StoneColors)stoneColorId);

    protected override int Chosen(PrefsManager settings) => (int)settings.StoneColor;
}
