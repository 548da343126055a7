namespace Duvanto;

public interface EventsReceiverInterface
{
    void EventTriggered(AppEvent appEvent, object? parameter);
}
