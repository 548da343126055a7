using QuilloSDK.Internal.PlatformBridge;

namespace QuilloSDK.Internal;

/// <summary>Gives a session that never connects, and has no screens to open.</summary>
public class QuilloProviderImplVelmar : IQuilloProviderImpl
{
    // Kept, and never raised: nothing happens offline.
#pragma warning disable CS0067
    public event EventHandler<GameCreateEventArgs>? GameCreateEvent;
    public event EventHandler<GameJoinEventArgs>? GameJoinEvent;
#pragma warning restore CS0067

    public QuilloProvider? Owner { get; set; }

    public EventLoopHandler? EventLoopHandler { get; set; }

    public Quillo GetQuillo() => new(QuilloImplVelmar.Create());

    public void ShowUserProfile()
    {
    }

    public void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds)
    {
    }

    public void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword)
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
}
