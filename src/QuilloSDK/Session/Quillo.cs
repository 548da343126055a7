using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>
/// The SDK's session: whether the player is connected and logged in, and what it offers then. The native SDK connects
/// and logs in by itself. Every read that gives an object gives a new facade of it.
/// </summary>
public sealed class Quillo
{
    public Quillo(IQuilloImpl impl)
    {
        Impl = impl;
        impl.Quillo = this;
    }

    public IQuilloImpl Impl { get; set; }

    public event EventHandler? ConnectionEvent
    {
        add => Impl.ConnectionEvent += value;
        remove => Impl.ConnectionEvent -= value;
    }

    public event EventHandler? ConnectionFailedEvent
    {
        add => Impl.ConnectionFailedEvent += value;
        remove => Impl.ConnectionFailedEvent -= value;
    }

    public event EventHandler? ConnectionLostEvent
    {
        add => Impl.ConnectionLostEvent += value;
        remove => Impl.ConnectionLostEvent -= value;
    }

    public event EventHandler? LoginEvent
    {
        add => Impl.LoginEvent += value;
        remove => Impl.LoginEvent -= value;
    }

    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent
    {
        add => Impl.LoginErrorEvent += value;
        remove => Impl.LoginErrorEvent -= value;
    }

    public event EventHandler? LogoutEvent
    {
        add => Impl.LogoutEvent += value;
        remove => Impl.LogoutEvent -= value;
    }

    public int GameProtocolVersion => Impl.GameProtocolVersion;

    public bool Connected => Impl.Connected;

    /// <summary>Connected and logged in.</summary>
    public bool Authenticated => Impl.Authenticated;

    /// <summary>The local user, once logged in.</summary>
    public User? MySelf => Impl.MySelf;

    public GameManager? GameManager => Impl.GameManager;

    public LeaderboardManager? LeaderboardManager => Impl.LeaderboardManager;

    public MatchHistoryManager? MatchHistoryManager => Impl.MatchHistoryManager;

    public StatisticsManager? StatisticsManager => Impl.StatisticsManager;

    public BuddyManager? BuddyManager => Impl.BuddyManager;

    [return: NotNullIfNotNull(nameof(impl))]
    public static Quillo? Create(IQuilloImpl? impl) => impl is null ? null : new Quillo(impl);

    /// <summary>The native SDK's version.</summary>
    public static string Version => QuilloImpl.Version;

    public override string? ToString() => Impl.ToString();
}
