namespace Duvanto;

/// <summary>Tells services' news to who registered for them, at once and on the sender's thread, the newest receiver first.</summary>
public sealed class EventsBus : Singleton<EventsBus>
{
    private readonly List<Event> receivers = [];

    public void RegisterReceiver(AppEvent appEvent, EventsReceiverInterface receiver)
    {
        if (!receivers.Exists(entry => entry.appEvent == appEvent && ReferenceEquals(entry.eventsReceiverInterface, receiver)))
            receivers.Add(new Event(receiver, appEvent));
    }

    public void UnregisterReceiver(EventsReceiverInterface receiver) =>
        receivers.RemoveAll(entry => ReferenceEquals(entry.eventsReceiverInterface, receiver));

    public void SendEvent(AppEvent appEvent) => SendEvent(appEvent, null);

    public void SendEvent(AppEvent appEvent, object? parameter)
    {
        for (var i = receivers.Count - 1; i >= 0; i--)
        {
            // Receivers may leave while they are called.
            if (i < receivers.Count && receivers[i] is var entry && entry.appEvent == appEvent)
                entry.eventsReceiverInterface.EventTriggered(appEvent, parameter);
        }
    }

    private readonly record struct Event(EventsReceiverInterface eventsReceiverInterface, AppEvent appEvent);
}
