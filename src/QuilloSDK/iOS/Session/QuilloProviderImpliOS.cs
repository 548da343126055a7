using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class QuilloProviderImpliOS : NSObject, IQuilloProviderImpl
{
    private readonly QlVelmarSDKHelper sdkHelper;
    private readonly QlAppDelegateListener appDelegateListener;
    private readonly MultiDelegateProxyManager gameCreateEventDelegateProxyManager, gameJoinEventDelegateProxyManager;

    private QuilloProviderImpliOS(InstanceHandle handle) : base(handle)
    {
        sdkHelper = new();
        appDelegateListener = new(((QuilloImpliOS)GetQuillo().Impl).InstanceHandle);
        appDelegateListener.StartListening();
        gameCreateEventDelegateProxyManager = new(
            handle, "QlQuilloProviderGameCreateEventDelegateProxy", new Method.HandleHandle.MethodProxyFactory("onGameCreate:inviteesIds:"));
        gameJoinEventDelegateProxyManager = new(
            handle, "QlQuilloProviderGameJoinEventDelegateProxy", new Method.HandleIntHandle.MethodProxyFactory("onGameJoin:lobbyRoomId:lobbyRoomPassword:"));
    }

    public event EventHandler<GameCreateEventArgs>? GameCreateEvent
    {
        add => gameCreateEventDelegateProxyManager.Add(
            "addGameCreateListener:", value, Method.HandleHandle.MethodProxy.On(
                "onGameCreate:inviteesIds:", (_, ids) => value!(Owner, new() { InviteesIds = NumbersOf(ids)! })));
        remove => gameCreateEventDelegateProxyManager.Remove("removeGameCreateListener:", value, it => it.Clear());
    }

    public event EventHandler<GameJoinEventArgs>? GameJoinEvent
    {
        add => gameJoinEventDelegateProxyManager.Add(
            "addGameJoinListener:", value, Method.HandleIntHandle.MethodProxy.On(
                "onGameJoin:lobbyRoomId:lobbyRoomPassword:", (_, lobby, password) => value!(Owner, new() { LobbyRoomId = lobby, LobbyRoomPassword = NSString.TextOf(password) })));
        remove => gameJoinEventDelegateProxyManager.Remove("removeGameJoinListener:", value, it => it.Clear());
    }

    public QuilloProvider? Owner { get; set; }

    public EventLoopHandler? EventLoopHandler { get; set; }

    public static QuilloProviderImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static QuilloProviderImpliOS? Initialize(string serverAddress, int serverPort, string zoneName, int gameProtocolVersion)
    {
        var provider = ClassHandle.ForClass("QlQuilloProvider");
        using NSString address = new(serverAddress), zone = new(zoneName);
        provider.CallRetVoid(
            "initializeWithServerAddress:serverPort:zoneName:gameProtocolVersion:", address.InstanceHandle, serverPort, zone.InstanceHandle, gameProtocolVersion);
        return Create(provider.CallRetHandle("sharedInstance"));
    }

    public Quillo GetQuillo() => Quillo.Create(QuilloImpliOS.Create(InstanceHandle.CallRetHandle("quillo")))!;

    public void ShowUserProfile() => sdkHelper.InstanceHandle.CallRetVoid("showUserProfile");

    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds)
    {
        using var ids = inviteesIds is null ? null : NSMutableArray<NSNumber>.Create(
            inviteesIds.Select(id => new NSNumber(id!.Value)), static it => new(it), static it => it.InstanceHandle);
        sdkHelper.InstanceHandle.CallRetVoid(
            "showMatchMakingForCreateAndJoinLobbyWithGameSettings:inviteesIds:", ((GameSettingsImpliOS)gameSettings.Impl).InstanceHandle, ToInstanceHandle(ids));
    }

    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword)
    {
        using var password = NSString.CreateFromString(lobbyRoomPassword);
        sdkHelper.InstanceHandle.CallRetVoid("showMatchMakingForJoinLobbyWithLobbyRoomId:lobbyRoomPassword:", lobbyRoomId, ToInstanceHandle(password));
    }

    public void ShowLeaderboard(string leaderboardIdentifier)
    {
        using var identifier = NSString.CreateFromString(leaderboardIdentifier);
        sdkHelper.InstanceHandle.CallRetVoid("showLeaderboardWithIdentifier:", ToInstanceHandle(identifier));
    }

    public void ShowMatchHistory() => sdkHelper.InstanceHandle.CallRetVoid("showMatchHistory");

    public void ShowPlayers() => sdkHelper.InstanceHandle.CallRetVoid("showPlayers");

    private static List<int?>? NumbersOf(InstanceHandle? ids) =>
        NSArray<NSNumber>.CreateFromHandle(ids, static it => new(it))?.ToList().ConvertAll(it => (int?)it.IntegerValue);

    /// <summary>Opens the native SDK's own screens.</summary>
    private sealed class QlVelmarSDKHelper : NSObject
    {
        public QlVelmarSDKHelper() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

        public override string ClassName => nameof(QlVelmarSDKHelper);
    }

    private sealed class QlAppDelegateListener : NSObject
    {
        public QlAppDelegateListener(InstanceHandle quillo) => InstanceHandle = InstanceHandle.CallRetHandle("initWithQuillo:", quillo)!;

        public override string ClassName => nameof(QlAppDelegateListener);

        public void StartListening() => InstanceHandle.CallRetVoid("startListening");
    }
}
