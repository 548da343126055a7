namespace Duvanto;

/// <summary>Quietens the undo button while there is nothing to take back.</summary>
public sealed class UndoLook : Component
{
    private const float QuietAlpha = 0.45f;
    private const float FadeSeconds = 0.2f;

    public ZelGameSceneController Screen = null!;
    public CanvasGroup Group = null!;

    protected override void OnFrame()
    {
        var target = Screen.qgmGameState?.historyFieldsManager?.GetHistoryTurnNumber() > 0 ? 1 : QuietAlpha;
        var step = Time.Delta / FadeSeconds;
        if (Group.Alpha != target)
            Group.Alpha += Math.Clamp(target - Group.Alpha, -step, step);
    }
}
