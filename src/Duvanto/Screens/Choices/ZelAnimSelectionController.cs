namespace Duvanto;

public sealed class ZelAnimSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.Animation;

    public void SetAnimation(int animId) => Choose(settings => settings.AnimationSpeed = (PrefsValues.Animation)animId);

    protected override int Chosen(PrefsManager settings) => (int)settings.AnimationSpeed;
}
