namespace QuilloZel.Utils;

/// <summary>Answers <see cref="ZelEventManager.GameEvents.TEST_EVENT"/> in the log.</summary>
public class ZelEventTest : Component
{
    private static readonly Logger logger = new(typeof(ZelEventTest));

    private Action? listener;

    protected override void OnCreated() => listener = () => logger.Debug("Some Function was called!");

    protected override void OnEnabled() => ZelEventManager.StartListening(ZelEventManager.GameEvents.TEST_EVENT, listener);

    protected override void OnDisabled() => ZelEventManager.StopListening(ZelEventManager.GameEvents.TEST_EVENT, listener);
}
