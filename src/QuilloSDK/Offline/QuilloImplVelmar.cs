namespace QuilloSDK.Internal;

/// <summary>A session that never connects.</summary>
public sealed class QuilloImplVelmar : IQuilloImpl
{
    public const string Version = "Unknown";
    public const string FullVersion = "Unknown";

    // Kept, and never raised: nothing happens offline.
#pragma warning disable CS0067
    public event EventHandler? ConnectionEvent;
    public event EventHandler? ConnectionFailedEvent;
    public event EventHandler? ConnectionLostEvent;
    public event EventHandler? LoginEvent;
    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent;
    public event EventHandler? LogoutEvent;
#pragma warning restore CS0067

    public Quillo? Quillo { get; set; }

    public int GameProtocolVersion => 0;

    public bool Connected => false;

    public bool Authenticated => false;

    public User? MySelf => null;

    public GameManager? GameManager => null;

    public LeaderboardManager? LeaderboardManager => null;

    public MatchHistoryManager? MatchHistoryManager => null;

    public StatisticsManager? StatisticsManager => new(StatisticsManagerImplVelmar.Create());

    public BuddyManager? BuddyManager => new(new BuddyManagerImplVelmar());

    public static QuilloImplVelmar Create() => new();
}
