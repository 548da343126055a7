using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;
using QuilloSDK.Internal.PlatformBridge;
using QuilloSDK.Internal.Utils;

namespace QuilloSDK;

/// <summary>
/// The entry to the SDK. <see cref="Initialize()"/> starts it once; then <see cref="Instance"/> gives the session,
/// opens the native SDK's screens and tells when they ask for a match.
/// </summary>
public sealed class QuilloProvider
{
    /// <summary>The native side addresses its engine messages to this scene object.</summary>
    private const string PluginObjectName = "QuilloSDKVelmarPlugin";

    private const string VersionAsset = "QuilloSDK/Version";

    private static readonly Logger logger = new(typeof(QuilloProvider));
    private static readonly PerRun<QuilloProvider> instance = new();

    public QuilloProvider(IQuilloProviderImpl impl)
    {
        logger.Debug("QuilloSDK Velmar Plugin version: {0}", VelmarPluginVersion);

        PluginObject = new SceneObject(PluginObjectName);
        var eventLoop = PluginObject.Add<EventLoop>();
        PluginObject.Add<VelmarEventListener>();
        PluginObject.SurviveSceneLoads();

        Impl = impl;
        impl.Owner = this;
        impl.EventLoopHandler = eventLoop.CreateHandler();
    }

    /// <summary>The native SDK's screens ask for a new match with some users.</summary>
    public event EventHandler<GameCreateEventArgs>? GameCreateEvent
    {
        add => Impl.GameCreateEvent += value;
        remove => Impl.GameCreateEvent -= value;
    }

    /// <summary>The native SDK's screens ask to join a lobby.</summary>
    public event EventHandler<GameJoinEventArgs>? GameJoinEvent
    {
        add => Impl.GameJoinEvent += value;
        remove => Impl.GameJoinEvent -= value;
    }

    public event EventHandler<GameStartedEventArgs>? GameStartedEvent
    {
        add => PluginObject.Get<VelmarEventListener>()!.GameStartedEvent += value;
        remove
        {
            // Screens unsubscribe when they are destroyed, at the end of the game perhaps after this object.
            if (PluginObject.Exists() && PluginObject.Get<VelmarEventListener>() is { } listener)
                listener.GameStartedEvent -= value;
        }
    }

    /// <summary>The one provider, none until <see cref="Initialize()"/> has succeeded.</summary>
    public static QuilloProvider? Instance
    {
        get => instance.Value;
        set => instance.Value = value;
    }

    public static string VelmarPluginVersion =>
        Resources.Text(VersionAsset)?.TrimEnd() ?? throw new InvalidOperationException($"{VersionAsset} resource is missing.");

    /// <summary>Carries the event loop and survives every scene load.</summary>
    public SceneObject PluginObject { get; set; }

    public IQuilloProviderImpl Impl { get; set; }

    /// <summary>A new facade of the session at every read.</summary>
    public Quillo Quillo => Impl.GetQuillo();

    [return: NotNullIfNotNull(nameof(impl))]
    public static QuilloProvider? Create(IQuilloProviderImpl? impl) => impl is null ? null : new QuilloProvider(impl);

    public static void Initialize() => Initialize(Settings.CreateOrLoad("Resources", "QuilloSDK/Settings"));

    public static void Initialize(Settings settings) => Initialize(
        settings.ServerAddress, settings.ServerPort, settings.ZoneName, settings.GameProtocolVersion, settings.AndroidNotificationIconName);

    public static void Initialize(
        string serverAddress, int serverPort, string zoneName, int gameProtocolVersion, string? androidNotificationIconName)
    {
        if (Instance is not null)
        {
            logger.Debug("QuilloSDK Velmar Plugin is already initialized");
            return;
        }
        QuilloProviderImpl.Initialize(serverAddress, serverPort, zoneName, gameProtocolVersion, androidNotificationIconName);
        Instance = Create(QuilloProviderImpl.Instance);
    }

    public void ShowUserProfile() => Impl.ShowUserProfile();

    /// <summary>Opens the match-making screen with a new lobby for these settings and invitees.</summary>
    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds) =>
        Impl.ShowMatchMakingCreateAndJoinLobby(gameSettings, inviteesIds);

    /// <summary>Opens the match-making screen in an existing lobby.</summary>
    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        Impl.ShowMatchMakingJoinLobby(lobbyRoomId, lobbyRoomPassword);

    public void ShowLeaderboard(string leaderboardIdentifier) => Impl.ShowLeaderboard(leaderboardIdentifier);

    public void ShowMatchHistory() => Impl.ShowMatchHistory();

    public void ShowPlayers() => Impl.ShowPlayers();

    public override string? ToString() => Impl.ToString();
}
