namespace Duvanto;

/// <summary>Announces whether the SDK's session is connected and logged in.</summary>
public sealed class QuilloStatusController : Component
{
    private static readonly SingleInstance<QuilloStatusController> registered = new();

    private bool connected;
    private bool auth;

    /// <summary>Made when there is none.</summary>
    public static QuilloStatusController Instance => registered.Demand(nameof(QuilloStatusController));

    private static Quillo? Session => QuilloProvider.Instance?.Quillo;

    protected override void OnCreated() => registered.Take(this);

    protected override void OnEnabled()
    {
        if (Session is not { } session)
            return;
        session.ConnectionEvent += OnStatus;
        session.ConnectionFailedEvent += OnStatus;
        session.ConnectionLostEvent += OnStatus;
        session.LoginEvent += OnStatus;
        session.LoginErrorEvent += OnStatus;
        session.LogoutEvent += OnStatus;
    }

    protected override void OnDisabled()
    {
        if (Session is not { } session)
            return;
        session.ConnectionEvent -= OnStatus;
        session.ConnectionFailedEvent -= OnStatus;
        session.ConnectionLostEvent -= OnStatus;
        session.LoginEvent -= OnStatus;
        session.LoginErrorEvent -= OnStatus;
        session.LogoutEvent -= OnStatus;
    }

    private void OnStatus(object? sender, EventArgs args)
    {
        connected = Session!.Connected;
        auth = Session.Authenticated;
        EventsBus.instance!.SendEvent(
            AppEvent.ServiceEvent, new ServiceUpdate { service = Service.ServiceQuillo, online = connected && auth });
    }
}
