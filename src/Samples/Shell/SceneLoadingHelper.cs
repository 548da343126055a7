namespace Samples;

/// <summary>Leads from the menus to a match and back, by loading their scenes.</summary>
public static class SceneLoadingHelper<TSample> where TSample : ISample
{
    public static void LoadMenuScenes() => LoadMenuScenesWith(null);

    /// <summary>For an invitation of others to a new match.</summary>
    public static void LoadMenuScenesAndCreateAndJoinLobby(IList<int?> inviteesIds) => LoadMenuScenesWith(settings =>
    {
        settings.Action = MenuSceneAction.GameCreate;
        settings.InviteesIds = inviteesIds;
    });

    /// <summary>For an invitation by others.</summary>
    public static void LoadMenuScenesAndJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) => LoadMenuScenesWith(settings =>
    {
        settings.Action = MenuSceneAction.GameJoin;
        settings.LobbyRoomId = lobbyRoomId;
        settings.LobbyRoomPassword = lobbyRoomPassword;
    });

    public static void LoadGameScenesAndStartSinglePlayer() => LoadGameScenes(GameMode.SinglePlayer);

    public static void LoadGameScenesAndStartHotSeat() => LoadGameScenes(GameMode.HotSeat);

    public static void LoadGameScenesAndStartMultiplayer() => LoadGameScenes(GameMode.MultiPlayer);

    private static void LoadMenuScenesWith(Action<MenuSceneSettings<TSample>>? setUp)
    {
        var settings = setUp is null ? null : new SceneObject(MenuSceneSettings<TSample>.ObjectName).Add(setUp).Object;
        Load(new(SampleScenes<TSample>.Menu, settings), new(SampleScenes<TSample>.Statistics), new(SampleScenes<TSample>.About));
    }

    private static void LoadGameScenes(GameMode mode)
    {
        var settings = new SceneObject(GameSceneSettings<TSample>.ObjectName).Add<GameSceneSettings<TSample>>();
        settings.GameMode = mode;
        Load(new SceneConfig(SampleScenes<TSample>.Game, settings.Object));
    }

    private static void Load(params SceneConfig[] scenes) => SceneLoader.FindInstance()?.LoadScenes([.. scenes]);
}
