namespace Duvanto;

public sealed class ZelFirstMoveSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.FirstMove;

    /// <summary>From then on the rules are the player's own.</summary>
    public void SetFirstMove(int firstMoveId) => Choose(settings =>
    {
        settings.FirstMove = (ZelRulesSet.FirstMoveMode)firstMoveId;
        settings.StandardRules = PrefsValues.YesNoValue.NO;
    });

    protected override int Chosen(PrefsManager settings) => (int)settings.FirstMove;
}
