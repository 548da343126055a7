using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class QuilloProviderImpliOS : NSObject, IQuilloProviderImpl
{
    private readonly QlVelmarSDKHelper sdkHelper = new();
    private readonly QlAppDelegateListener appDelegateListener;
    private readonly MultiDelegateProxyManager gameCreate, gameJoin;

    private QuilloProviderImpliOS(InstanceHandle handle) : base(handle)
    {
        appDelegateListener = new(handle.CallRetHandle("quillo")!);
        appDelegateListener.StartListening();
        gameCreate = new(this, "QlQuilloProviderGameCreateEventDelegateProxy", "GameCreateListener", Method.HandleHandle("onGameCreate:inviteesIds:"));
        gameJoin = new(this, "QlQuilloProviderGameJoinEventDelegateProxy", "GameJoinListener", Method.HandleIntHandle("onGameJoin:lobbyRoomId:lobbyRoomPassword:"));
    }

    public event EventHandler<GameCreateEventArgs>? GameCreateEvent
    {
        add => gameCreate.Add(value, it => value!(Owner, new() { InviteesIds = NSMutableArray.ToList(it.Second, NSNumber.IntegerOf)! }));
        remove => gameCreate.Remove(value);
    }

    public event EventHandler<GameJoinEventArgs>? GameJoinEvent
    {
        add => gameJoin.Add(value, it => value!(Owner, new() { LobbyRoomId = it.Number, LobbyRoomPassword = NSString.TextOf(it.Second) }));
        remove => gameJoin.Remove(value);
    }

    public override string ClassName => "QlQuilloProvider";

    public QuilloProvider? Owner { get; set; }

    public EventLoopHandler? EventLoopHandler { get; set; }

    public static QuilloProviderImpliOS? Start(string serverAddress, int serverPort, string zoneName, int gameProtocolVersion)
    {
        var provider = ClassHandle.ForClass("QlQuilloProvider");
        using NSString address = new(serverAddress), zone = new(zoneName);
        provider.CallRetVoid(
            "initializeWithServerAddress:serverPort:zoneName:gameProtocolVersion:", address.InstanceHandle, serverPort, zone.InstanceHandle, gameProtocolVersion);
        return provider.CallRetHandle("sharedInstance") is { } shared ? new(shared) : null;
    }

    public Quillo GetQuillo() => Quillo.Create(QuilloImpliOS.Create(InstanceHandle.CallRetHandle("quillo")))!;

    public void ShowUserProfile() => sdkHelper.InstanceHandle.CallRetVoid("showUserProfile");

    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds)
    {
        using var ids = NSMutableArray.Create(inviteesIds, id => new NSNumber(id!.Value));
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
