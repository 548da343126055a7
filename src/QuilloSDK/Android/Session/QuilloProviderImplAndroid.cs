using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class QuilloProviderImplAndroid : IQuilloProviderImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(QuilloProviderImplAndroid));

    private QuilloProviderImplAndroid(Sdk.QuilloVelmarProvider obj) => Obj = obj.CreateGlobalRef();

    public event EventHandler<GameCreateEventArgs>? GameCreateEvent
    {
        add => Sdk.QuilloVelmarProviderSync.AddGameCreateListener(Obj.Handle, CreateGameCreateListenerOnGameCreateVelmar(value!));
        remove => Sdk.QuilloVelmarProviderSync.RemoveGameCreateListener(Obj.Handle, CreateGameCreateListenerOnGameCreateVelmar(value!));
    }

    public event EventHandler<GameJoinEventArgs>? GameJoinEvent
    {
        add => Sdk.QuilloVelmarProviderSync.AddGameJoinListener(Obj.Handle, CreateGameJoinListenerOnGameJoinVelmar(value!));
        remove => Sdk.QuilloVelmarProviderSync.RemoveGameJoinListener(Obj.Handle, CreateGameJoinListenerOnGameJoinVelmar(value!));
    }

    public GlobalRef<Sdk.QuilloVelmarProvider> Obj { get; }

    public QuilloProvider? Owner { get; set; }

    public EventLoopHandler? EventLoopHandler { get; set; }

    private Notices Notices => new(EventLoopHandler!, logger);

    public static QuilloProviderImplAndroid? Create(Sdk.QuilloVelmarProvider obj) => obj.InstanceHandle.Null ? null : new(obj);

    public Quillo GetQuillo() => Quillo.Create(QuilloImplAndroid.Create(Sdk.QuilloVelmarProviderSync.GetQuillo(Obj.Handle), EventLoopHandler!))!;

    public void ShowUserProfile() => Sdk.QuilloVelmarProviderSync.ShowUserProfile(Obj.Handle);

    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds) =>
        Sdk.QuilloVelmarProviderSync.ShowMatchMakingCreateAndJoinLobby(
            Obj.Handle,
            ((GameSettingsImplAndroid)gameSettings.Impl).Obj.Handle,
            Java.Util.ArrayList.Create(inviteesIds, id => new Java.Lang.Object(Java.Lang.Integer.Create(id).InstanceHandle)).ListInterface);

    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) =>
        Sdk.QuilloVelmarProviderSync.ShowMatchMakingJoinLobby(Obj.Handle, lobbyRoomId, lobbyRoomPassword);

    public void ShowLeaderboard(string leaderboardIdentifier) => Sdk.QuilloVelmarProviderSync.ShowLeaderboard(Obj.Handle, leaderboardIdentifier);

    public void ShowMatchHistory() => Sdk.QuilloVelmarProviderSync.ShowMatchHistory(Obj.Handle);

    public void ShowPlayers() => Sdk.QuilloVelmarProviderSync.ShowPlayers(Obj.Handle);

    private Sdk.GameCreateListener CreateGameCreateListenerOnGameCreateVelmar(EventHandler<GameCreateEventArgs> handler) =>
        Sdk.GameCreateListenerOnGameCreateVelmar.Create(
            HandlerHash.Of(handler),
            Notices.Of("GameCreateListener.onGameCreate", handler, (InstanceHandle _, InstanceHandle invitees) =>
            {
                var ids = Java.Util.Collection.CreateFromInstanceHandle(invitees).ToCollection(id => Java.Lang.Integer.CreateFromInstanceHandle(id).Value);
                VelmarUtilsAndroid.CloseAllActivities();
                return (Owner, new GameCreateEventArgs { InviteesIds = ids! });
            })).GameCreateListenerInterface;

    private Sdk.GameJoinListener CreateGameJoinListenerOnGameJoinVelmar(EventHandler<GameJoinEventArgs> handler) => Sdk.GameJoinListenerOnGameJoinVelmar.Create(
        HandlerHash.Of(handler),
        Notices.Of("GameJoinListener.onGameJoin", handler, (InstanceHandle _, int lobby, InstanceHandle password) =>
        {
            VelmarUtilsAndroid.CloseAllActivities();
            return (Owner, new GameJoinEventArgs { LobbyRoomId = lobby, LobbyRoomPassword = password.TakeText() });
        })).GameJoinListenerInterface;
}
