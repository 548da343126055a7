namespace Duvanto;

public static class CanvasGroupExtensions
{
    private static readonly Logger logger = new(typeof(CanvasGroupExtensions));

    public static void SetTransparency(this CanvasGroup? canGroupBtn, float p_transparency, bool interactable)
    {
        if (canGroupBtn.OrNone() is not { } group)
        {
            logger.Warning("canvas group is null");
            return;
        }
        group.Interactable = interactable;
        group.Alpha = p_transparency;
    }
}
