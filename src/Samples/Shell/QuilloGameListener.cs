namespace Samples;

/// <summary>Brings the player to the menu when the multiplayer SDK's own screens ask for a match.</summary>
public sealed class QuilloGameListener<TSample> : Component where TSample : ISample
{
    private static readonly QuilloSDK.Internal.Logger.Logger logger = new(TSample.LogTag, typeof(QuilloGameListener<TSample>));

    protected override void OnStart()
    {
        QuilloProvider.Instance!.GameCreateEvent += OnGameCreate;
        QuilloProvider.Instance.GameJoinEvent += OnGameJoin;
        QuilloProvider.Instance.GameStartedEvent += OnGameStart;
    }

    protected override void OnDestroyed()
    {
        if (QuilloProvider.Instance is not { } provider)
            return;
        provider.GameCreateEvent -= OnGameCreate;
        provider.GameJoinEvent -= OnGameJoin;
        provider.GameStartedEvent -= OnGameStart;
    }

    private void OnGameCreate(object? sender, GameCreateEventArgs e)
    {
        logger.Debug("OnGameCreate. quillo: {0}", QuilloProvider.Instance?.Quillo);
        if (GoToMenu() is { } menu)
            menu.StartMatchMakingAndCreateAndJoinLobby(e.InviteesIds);
        else
            SceneLoadingHelper<TSample>.LoadMenuScenesAndCreateAndJoinLobby(e.InviteesIds);
    }

    private void OnGameJoin(object? sender, GameJoinEventArgs e)
    {
        if (GoToMenu() is { } menu)
            menu.StartMatchMakingAndJoinLobby(e.LobbyRoomId, e.LobbyRoomPassword);
        else
            SceneLoadingHelper<TSample>.LoadMenuScenesAndJoinLobby(e.LobbyRoomId, e.LobbyRoomPassword);
    }

    /// <summary>The menu opens the match. Who has gone on to something else before one was found leaves it: the others would wait for good.</summary>
    private static void OnGameStart(object? sender, GameStartedEventArgs e)
    {
        if (SceneLoader.FindInstance()?.IsSceneLoaded(SampleScenes<TSample>.Menu) == false)
            QuilloProvider.Instance?.Quillo.GameManager?.Cancel();
    }

    /// <summary>None when the menus have to be loaded first.</summary>
    private static MenuSceneController<TSample>? GoToMenu()
    {
        if (SceneLoader.FindInstance() is not { } loader || !loader.IsSceneLoaded(SampleScenes<TSample>.Menu))
            return null;
        loader.SwitchToScene(SampleScenes<TSample>.Menu);
        return MenuSceneController<TSample>.FindInstance();
    }
}
