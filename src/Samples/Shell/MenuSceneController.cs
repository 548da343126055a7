namespace Samples;

/// <summary>Does what the menu's buttons say, and starts the match that the multiplayer service has brought together.</summary>
public sealed class MenuSceneController<TSample> : Component where TSample : ISample
{
    private static readonly PerRun<string> objectName = new();

    /// <summary>None while the menu isn't shown.</summary>
    public static MenuSceneController<TSample>? FindInstance() =>
        objectName.Value is { } name ? World.Current.Find(name)?.Get<MenuSceneController<TSample>>() : null;

    public static GameSettings CreateGameSettings() => new(TSample.PlayersCount);

    protected override void OnCreated() => objectName.Value = Object.Name;

    protected override void OnStart()
    {
        QuilloProvider.Instance!.GameStartedEvent += OnGameStart;
        var settings = World.Current.Find(MenuSceneSettings<TSample>.ObjectName)?.Get<MenuSceneSettings<TSample>>();
        if (settings is { Action: MenuSceneAction.GameCreate })
            StartMatchMakingAndCreateAndJoinLobby(settings.InviteesIds);
        else if (settings is { Action: MenuSceneAction.GameJoin })
            StartMatchMakingAndJoinLobby(settings.LobbyRoomId, settings.LobbyRoomPassword);
    }

    protected override void OnDestroyed()
    {
        if (QuilloProvider.Instance is { } provider)
            provider.GameStartedEvent -= OnGameStart;
    }

    public void StartSinglePlayer() => SceneLoadingHelper<TSample>.LoadGameScenesAndStartSinglePlayer();

    public void StartHotSeat() => SceneLoadingHelper<TSample>.LoadGameScenesAndStartHotSeat();

    public void StartMultiplayer() => StartMatchMakingAndCreateAndJoinLobby([]);

    public void ShowUserProfile() => QuilloProvider.Instance!.ShowUserProfile();

    public void ShowMatchHistory() => QuilloProvider.Instance!.ShowMatchHistory();

    public void ShowPlayers() => QuilloProvider.Instance!.ShowPlayers();

    public void ShowLeaderboard() => QuilloProvider.Instance!.ShowLeaderboard(TSample.LeaderboardIdentifier);

    public void ShowStatistics() => StatisticsSceneController<TSample>.Load();

    public void ShowAbout() => AboutSceneController<TSample>.Load();

    public void StartMatchMakingAndCreateAndJoinLobby(IList<int?> inviteesIds) =>
        QuilloProvider.Instance!.ShowMatchMakingCreateAndJoinLobby(CreateGameSettings(), inviteesIds);

    public void StartMatchMakingAndJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        QuilloProvider.Instance!.ShowMatchMakingJoinLobby(lobbyRoomId, lobbyRoomPassword);

    private void OnGameStart(object? sender, GameStartedEventArgs e) => SceneLoadingHelper<TSample>.LoadGameScenesAndStartMultiplayer();
}
