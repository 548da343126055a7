using QuilloSDK;
using QuilloSDK.Internal;
using QuilloSDK.Internal.PlatformBridge;

namespace QuilloGame.Testing;

/// <summary>The SDK's entry on one device. Its notices then take the game's own way to the main thread.</summary>
internal sealed class DeviceProvider(TestDevice device) : IQuilloProviderImpl
{
#pragma warning disable CS0067 // Nobody invites or joins from the native SDK's screens.
    public event EventHandler<GameCreateEventArgs>? GameCreateEvent;
    public event EventHandler<GameJoinEventArgs>? GameJoinEvent;
#pragma warning restore CS0067

    public QuilloProvider? Owner { get; set; }

    public EventLoopHandler? EventLoopHandler
    {
        get => device.EventLoopHandler;
        set => device.EventLoopHandler = value;
    }

    public Quillo GetQuillo() => device.Quillo;

    /// <summary>Finds the opponent at once: the match's room is there.</summary>
    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds) => StartMatch();

    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword) => StartMatch();

    public void ShowUserProfile()
    {
    }

    public void ShowLeaderboard(string leaderboardIdentifier)
    {
    }

    public void ShowMatchHistory()
    {
    }

    public void ShowPlayers()
    {
    }

    private void StartMatch() => World.Current.MainThread.Post(Owner!.PluginObject.Name, "GameStarted", $"{device.Room.Id}");
}
