namespace QuilloZel.Utils;

/// <summary>Raises <see cref="ZelEventManager.GameEvents.TEST_EVENT"/> at every press.</summary>
public class ZelEventTriggerTest : Component
{
    private static readonly Logger logger = new(typeof(ZelEventTriggerTest));

    protected override void OnFrame()
    {
        if (!Pointer.WentDown)
            return;
        logger.Debug("click");
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.TEST_EVENT);
    }
}
