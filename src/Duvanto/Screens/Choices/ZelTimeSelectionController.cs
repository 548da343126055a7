namespace Duvanto;

public sealed class ZelTimeSelectionController : SelectionPageScript
{
    public const string sceneName = SceneNames.Time;

    /// <summary>From then on the rules are the player's own.</summary>
    public void SetTime(int timeId) => Choose(settings =>
    {
        settings.Timer = (ZelRulesSet.TimerValue)timeId;
        settings.UpdateTimerMode();
        settings.StandardRules = PrefsValues.YesNoValue.NO;
    });

    protected override int Chosen(PrefsManager settings) => (int)settings.Timer;
}
