namespace Duvanto;

public sealed class ZelStoneSetSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.StoneSet;

    public void SetStoneSet(int stoneSetId) => Choose(settings => settings.StoneSet = (PrefsValues.StoneSet)stoneSetId);

    protected override int Chosen(PrefsManager settings) => (int)settings.StoneSet;
}
