namespace Duvanto;

/// <summary>Knows the menus' and the game's scenes, and starts matches and returns to the menus by loading them.</summary>
public sealed class ZelSceneLoadingHelper : Component
{
    private static readonly SingleInstance<ZelSceneLoadingHelper> registered = new();

    public static ZelSceneLoadingHelper? Instance => registered.Value;

    protected override void OnCreated() => registered.Take(this);

    public static List<SceneConfig> GetPreloadedMainScenes(SceneObject? mainMenuSceneParams) =>
        Set(SceneNames.MenuSet, mainMenuSceneParams);

    public static List<SceneConfig> GetPreloadedGameScenes(SceneObject? gameSceneParams) => Set(SceneNames.GameSet, gameSceneParams);

    public static void LoadMenuScenes() => Load(GetPreloadedMainScenes(null));

    /// <summary>For an invitation of others to a new match.</summary>
    public static void LoadMenuScenesAndCreateAndJoinLobby(IList<int?> inviteesIds) => LoadMenuScenesWith(settings =>
    {
        settings.Action = ZelStartMenuSceneAction.GameCreate;
        settings.InviteesIds = inviteesIds;
    });

    /// <summary>For an invitation by others.</summary>
    public static void LoadMenuScenesAndJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) => LoadMenuScenesWith(settings =>
    {
        settings.Action = ZelStartMenuSceneAction.GameJoin;
        settings.LobbyRoomId = lobbyRoomId;
        settings.LobbyRoomPassword = lobbyRoomPassword;
    });

    /// <summary>Once the start menu is there, it starts a match in the mode played last.</summary>
    public static void LoadMenuScenesAndCreateNewGame() =>
        Load(GetPreloadedMainScenes(null), () => ZelStartMenuController.FindInstance()?.LoadGameScene());

    public static void LoadGameScenes(GameMode gameMode, bool isLocalGameToLoad)
    {
        var settings = new SceneObject(ZelGameSceneSettings.ObjectName).Add<ZelGameSceneSettings>();
        settings.GameMode = gameMode;
        settings.IsLocalGameToLoad = isLocalGameToLoad;
        Load(GetPreloadedGameScenes(settings.Object));
    }

    public static void LoadGameScenesAndStartSinglePlayer(bool isLocalGameToLoad) =>
        LoadGameScenes(GameMode.SINGLE_PLAYER, isLocalGameToLoad);

    public static void LoadGameScenesAndStartHotSeat(bool isLocalGameToLoad) => LoadGameScenes(GameMode.HOT_SEAT, isLocalGameToLoad);

    public static void LoadGameScenesAndStartMultiplayer() => LoadGameScenes(GameMode.MULTI_PLAYER, isLocalGameToLoad: false);

    /// <summary>The first scene of a set gets the object.</summary>
    private static List<SceneConfig> Set(IReadOnlyList<string> names, SceneObject? param) =>
        [.. names.Select((name, place) => new SceneConfig(name, place == 0 ? param : null))];

    private static void LoadMenuScenesWith(Action<ZelStartMenuSceneSettings> setUp) =>
        Load(GetPreloadedMainScenes(new SceneObject(ZelStartMenuSceneSettings.ObjectName).Add(setUp).Object));

    private static void Load(List<SceneConfig> scenes, Action? completionHandler = null) =>
        ZelSceneLoader.FindInstance()?.LoadScenes(scenes, completionHandler);
}
