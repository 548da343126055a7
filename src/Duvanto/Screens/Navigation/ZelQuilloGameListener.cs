namespace Duvanto;

/// <summary>Brings the player to the start menu when the multiplayer SDK's own screens ask for a match.</summary>
public sealed class ZelQuilloGameListener : Component
{
    protected override void OnStart()
    {
        if (QuilloProvider.Instance is not { } provider)
            return;
        provider.GameCreateEvent += OnGameCreate;
        provider.GameJoinEvent += OnGameJoin;
        provider.GameStartedEvent += OnGameStart;
    }

    protected override void OnDestroyed()
    {
        if (QuilloProvider.Instance is not { } provider)
            return;
        provider.GameCreateEvent -= OnGameCreate;
        provider.GameJoinEvent -= OnGameJoin;
        provider.GameStartedEvent -= OnGameStart;
    }

    public void OnGameCreate(object? sender, GameCreateEventArgs args)
    {
        Report(AnalyticsHelper.GameStartRequest.QUILLO_CREATE);
        if (GoToStartMenu())
            ZelStartMenuController.FindInstance()?.StartMatchMakingAndCreateAndJoinLobby(args.InviteesIds);
        else
            ZelSceneLoadingHelper.LoadMenuScenesAndCreateAndJoinLobby(args.InviteesIds);
    }

    public void OnGameJoin(object? sender, GameJoinEventArgs args)
    {
        Report(AnalyticsHelper.GameStartRequest.QUILLO_JOIN);
        if (GoToStartMenu())
            ZelStartMenuController.FindInstance()?.StartMatchMakingAndJoinLobby(args.LobbyRoomId, args.LobbyRoomPassword);
        else
            ZelSceneLoadingHelper.LoadMenuScenesAndJoinLobby(args.LobbyRoomId, args.LobbyRoomPassword);
    }

    /// <summary>The start menu opens the match. Who has gone on to something else before one was found leaves it: the opponent would wait for good.</summary>
    private static void OnGameStart(object? sender, GameStartedEventArgs args)
    {
        if (ZelSceneLoader.FindInstance()?.IsSceneLoaded(SceneNames.Start) == false)
            QuilloProvider.Instance?.Quillo.GameManager?.Cancel();
    }

    private static void Report(AnalyticsHelper.GameStartRequest request)
    {
        if (PrefsManager.instance is { } settings)
            AnalyticsHelper.instance?.LogNewGameRequest(settings.GameMode, request);
    }

    /// <summary>Answers false when the menus have to be loaded first.</summary>
    private static bool GoToStartMenu()
    {
        if (ZelSceneLoader.FindInstance() is not { } loader || !loader.IsSceneLoaded(SceneNames.Start))
            return false;
        loader.SwitchToScene(SceneNames.Start);
        return true;
    }
}
