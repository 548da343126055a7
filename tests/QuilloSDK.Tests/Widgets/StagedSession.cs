using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

/// <summary>A session that a test connects, logs in and out by hand. It gives a new user and buddy manager at every read.</summary>
internal sealed class StagedSession : IQuilloImpl
{
    public event EventHandler? ConnectionEvent;
    public event EventHandler? ConnectionFailedEvent { add { } remove { } }
    public event EventHandler? ConnectionLostEvent;
    public event EventHandler? LoginEvent;
    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent { add { } remove { } }
    public event EventHandler? LogoutEvent;

    private bool isAuthenticated;
    private EventHandler? toTell;

    public StagedProfile Profile { get; } = new();

    public StagedBuddies Buddies { get; } = new();

    public Quillo? Quillo { get; set; }

    public int GameProtocolVersion => 1;

    public bool Connected { get; private set; }

    public bool Authenticated
    {
        get
        {
            var answer = isAuthenticated;
            if (LogsInMeanwhile)
                (LogsInMeanwhile, isAuthenticated, toTell) = (false, true, LoginEvent);
            return answer;
        }
        private set => isAuthenticated = value;
    }

    /// <summary>A thread of its own logs it in as soon as it has answered that it isn't. Who listened by then hears of it with <see cref="Tell"/>.</summary>
    public bool LogsInMeanwhile { get; set; }

    public User? MySelf => Authenticated ? new User(new StagedUser(Profile)) : null;

    public GameManager? GameManager => null;

    public LeaderboardManager? LeaderboardManager => null;

    public MatchHistoryManager? MatchHistoryManager => null;

    public StatisticsManager? StatisticsManager => null;

    public BuddyManager? BuddyManager => new(Buddies);

    public void Connect()
    {
        Connected = true;
        ConnectionEvent?.Invoke(Quillo, EventArgs.Empty);
    }

    public void LogIn()
    {
        Authenticated = true;
        LoginEvent?.Invoke(Quillo, EventArgs.Empty);
    }

    public void Tell() => toTell?.Invoke(Quillo, EventArgs.Empty);

    public void LogOut()
    {
        Authenticated = false;
        LogoutEvent?.Invoke(Quillo, EventArgs.Empty);
    }

    public void Lose()
    {
        Connected = Authenticated = false;
        ConnectionLostEvent?.Invoke(Quillo, EventArgs.Empty);
    }
}
