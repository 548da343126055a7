using QuilloGame.Testing;
using static Corvane.Utils.KzEventManager;

namespace Duvanto.Tests.App;

public sealed class EventBusTests : WorldTest
{
    private readonly List<string> told = [];

    [Fact]
    public void App_events_reach_each_receiver_once_the_newest_first()
    {
        var bus = new SceneObject("Bus").Add<EventsBus>();
        var (a, b, c) = (new Receiver("a", told), new Receiver("b", told), new Receiver("c", told));
        foreach (var receiver in new[] { a, b, c, a })
            bus.RegisterReceiver(AppEvent.ServiceEvent, receiver);
        bus.RegisterReceiver(AppEvent.RegisterPush, b);
        bus.SendEvent(AppEvent.ServiceEvent, 1);
        bus.SendEvent(AppEvent.PushTokenReceived);
        Assert.Equal(["c: ServiceEvent 1", "b: ServiceEvent 1", "a: ServiceEvent 1"], told);

        told.Clear();
        bus.UnregisterReceiver(b);
        bus.SendEvent(AppEvent.RegisterPush, true);
        Assert.Empty(told);
    }

    [Fact]
    public void The_last_report_of_a_service_counts()
    {
        var bus = new SceneObject("Bus").Add<EventsBus>();
        var services = new SceneObject("Services").Add<ServicesController>();
        foreach (var online in new[] { true, false })
            bus.SendEvent(AppEvent.ServiceEvent, new ServiceUpdate { service = Service.ServiceFacebook, online = online });
        bus.SendEvent(AppEvent.ServiceEvent, new ServiceUpdate { service = Service.ServiceQuillo, online = true });
        Assert.Equal(
            [false, true, false],
            new[] { Service.ServiceFacebook, Service.ServiceQuillo, Service.ServicePhoton }.Select(services.GetServiceStatus));
    }

    [Fact]
    public void The_sdk_reports_when_its_session_goes_offline()
    {
        var device = new OnlineMatch().Host;
        using var platform = new TestPlatform(device);
        QuilloProvider.Initialize();
        var bus = new SceneObject("Bus").Add<EventsBus>();
        bus.RegisterReceiver(AppEvent.ServiceEvent, new Receiver("game", told));
        var status = QuilloStatusController.Instance;
        device.LoseConnection();
        Test.Step(2);
        Assert.Equal(["game: ServiceEvent ServiceUpdate: ServiceQuillo, online: False"], told);

        status.Object.SetActive(false);
        device.Logout();
        Test.Step(2);
        Assert.Single(told);
    }

    [Fact]
    public void Interface_events_reach_the_oldest_listener_first_and_one_removal_takes_every_copy()
    {
        Action first = () => told.Add("first"), second = () => told.Add("second");
        StopListening(GameEvents.APPLY_TRANSLATIONS, first);
        Assert.Null(World.FindFirst<KzEventManager>());

        foreach (var listener in new[] { first, second, first })
            StartListening(GameEvents.APPLY_TRANSLATIONS, listener);
        StartListening(GameEvents.TEST_EVENT, second);
        TriggerEvent(GameEvents.APPLY_TRANSLATIONS);
        Assert.Equal(["first", "second", "first"], told);

        told.Clear();
        StopListening(GameEvents.APPLY_TRANSLATIONS, first);
        TriggerEvent(GameEvents.APPLY_TRANSLATIONS);
        StopListeningAll(GameEvents.APPLY_TRANSLATIONS);
        TriggerEvent(GameEvents.APPLY_TRANSLATIONS);
        TriggerEvent(GameEvents.TEST_EVENT);
        Assert.Equal(["second", "second"], told);
    }

    private sealed class Receiver(string name, List<string> told) : EventsReceiverInterface
    {
        public void EventTriggered(AppEvent appEvent, object? parameter) => told.Add($"{name}: {appEvent} {parameter}");
    }
}
