/*
 * Declares what a platform supplies for the session: connection and log-in events, the current
 * state, and the managers. Quillo forwards to it and enters itself in the Quillo property when
 * constructed, so a second facade over the same object replaces the first there. User and managers
 * may be null and need a check before use.
 */
namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="Quillo"/>.</summary>
public interface IQuilloImpl
{
    event EventHandler? ConnectionEvent;

    event EventHandler? ConnectionFailedEvent;

    event EventHandler? ConnectionLostEvent;

    event EventHandler? LoginEvent;

    event EventHandler<LoginErrorEventArgs>? LoginErrorEvent;

    event EventHandler? LogoutEvent;

    /// <summary>The facade that speaks for it.</summary>
    Quillo? Quillo { get; set; }

    int GameProtocolVersion { get; }

    bool Connected { get; }

    bool Authenticated { get; }

    User? MySelf { get; }

    GameManager? GameManager { get; }

    LeaderboardManager? LeaderboardManager { get; }

    MatchHistoryManager? MatchHistoryManager { get; }

    StatisticsManager? StatisticsManager { get; }

    BuddyManager? BuddyManager { get; }
}
