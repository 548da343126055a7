namespace Duvanto;

public sealed class ZelDiffSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.Difficulty;

    public void SetDifficulty(int diffId) => Choose(settings => settings.Difficulty = (ZelRulesSet.DifficultyMode)diffId);

    protected override int Chosen(PrefsManager settings) => (int)settings.Difficulty;
}
