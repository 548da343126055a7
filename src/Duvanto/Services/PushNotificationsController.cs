namespace Duvanto;

/// <summary>Registers the device for messages from the maker. There is none until they come.</summary>
public abstract class PushNotificationsController : Component
{
    private static readonly PerRun<PushNotificationsController> registered = new();

    public static PushNotificationsController? Instance { get => registered.Value; protected set => registered.Value = value; }

    public bool notificationsRegisteredSuccesfully;

    public abstract void WaitAndRegisterPushNotificationIfNeeded();
}
