namespace Duvanto;

public sealed class ZelStartingFormationSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.StartingFormation;

    public void SetStartingFormation(int startFormationId) => Choose(settings => settings.StartFormation = (ZelRulesSet.StartPos)startFormationId);

    protected override int Chosen(PrefsManager settings) => (int)settings.StartFormation;
}
