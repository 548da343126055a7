namespace Duvanto;

/// <summary>Keeps the last known state of each service.</summary>
public sealed class ServicesController : Singleton<ServicesController>, EventsReceiverInterface
{
    private const string LOG_TAG = nameof(ServicesController);

    private readonly List<ServiceUpdate> serviceStatus = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        EventsBus.instance!.RegisterReceiver(AppEvent.ServiceEvent, this);
    }

    protected override void OnDestroyed() => EventsBus.instance?.UnregisterReceiver(this);

    public void EventTriggered(AppEvent appEvent, object? parameter)
    {
        if (appEvent != AppEvent.ServiceEvent)
            return;
        var update = (ServiceUpdate)parameter!;
        Log.Write($"{LOG_TAG}: {update}");
        var known = serviceStatus.FindIndex(entry => entry.service == update.service);
        if (known < 0)
            serviceStatus.Add(update);
        else
            serviceStatus[known] = update;
    }

    /// <summary>A service that has never reported counts as offline.</summary>
    public bool GetServiceStatus(Service service) => serviceStatus.Find(entry => entry.service == service) is { online: true };

    /// <summary>Does nothing.</summary>
    public void HandleServiceUpdate(ServiceUpdate serviceUpdate) { }
}
