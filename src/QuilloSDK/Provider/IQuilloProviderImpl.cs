using QuilloSDK.Internal.PlatformBridge;

namespace QuilloSDK.Internal;

/// <summary>A platform's side of the <see cref="QuilloProvider"/>.</summary>
public interface IQuilloProviderImpl
{
    event EventHandler<GameCreateEventArgs>? GameCreateEvent;

    event EventHandler<GameJoinEventArgs>? GameJoinEvent;

    /// <summary>The facade that speaks for it.</summary>
    QuilloProvider? Owner { get; set; }

    /// <summary>The way to the main thread for everything that the native side reports.</summary>
    EventLoopHandler? EventLoopHandler { get; set; }

    Quillo GetQuillo();

    void ShowUserProfile();

    void ShowMatchMakingCreateAndJoinLobby(GameSettings gameSettings, IList<int?> inviteesIds);

    void ShowMatchMakingJoinLobby(int lobbyRoomId, string? lobbyRoomPassword);

    void ShowLeaderboard(string leaderboardIdentifier);

    void ShowMatchHistory();

    void ShowPlayers();
}
