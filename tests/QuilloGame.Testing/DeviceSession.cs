using QuilloSDK;
using QuilloSDK.Internal;

namespace QuilloGame.Testing;

/// <summary>The session of one device, with everything it offers.</summary>
internal sealed class DeviceSession(TestDevice device)
    : IQuilloImpl, IGameManagerImpl, ILeaderboardManagerImpl, IMatchHistoryManagerImpl, IStatisticsManagerImpl, IUserStatisticsImpl
{
#pragma warning disable CS0067 // A match begins with both users logged in, and nobody comes back into it.
    public event EventHandler? ConnectionEvent;
    public event EventHandler? ConnectionFailedEvent;
    public event EventHandler? LoginEvent;
    public event EventHandler<LoginErrorEventArgs>? LoginErrorEvent;
#pragma warning restore CS0067
    public event EventHandler? ConnectionLostEvent;
    public event EventHandler? LogoutEvent;

    public Quillo? Quillo { get; set; }

    public int GameProtocolVersion => 1;

    public bool Connected => device.Online;

    public bool Authenticated => device.Online;

    public User? MySelf => device.Online ? new(new DeviceUser(device, device.User)) : null;

    public GameManager? GameManager => new(this);

    public LeaderboardManager? LeaderboardManager => new(this);

    public MatchHistoryManager? MatchHistoryManager => new(this);

    public StatisticsManager? StatisticsManager => new(this);

    public BuddyManager? BuddyManager => new(new BuddyManagerImplVelmar());

    public GameRoom? GameRoom => device.InRoom ? device.GameRoom : null;

    public int Wins => device.Matches.Count(match => match.Winner);

    public int Losses => device.Matches.Count - Wins - Ties;

    /// <summary>Who didn't win and yet scored.</summary>
    public int Ties => device.Matches.Count(match => !match.Winner && match.Score > 0);

    public void Cancel() => device.Request(() => device.Match.Leave(device));

    public IPendingResult<object> SubmitScore(string leaderboardIdentifier, long score)
    {
        device.Scores.Add((leaderboardIdentifier, score));
        return new DeviceResult<object>(device, () => null);
    }

    public IPendingResult<object> ReportMatch(bool winner, long score)
    {
        device.Matches.Add((winner, score));
        return new DeviceResult<object>(device, () => null);
    }

    public IPendingResult<UserStatistics> GetMyStatistics() => new DeviceResult<UserStatistics>(device, () => new(this));

    public override string ToString() => $"session of {device.User.Name}";

    internal void RaiseConnectionLost() => ConnectionLostEvent?.Invoke(Quillo, EventArgs.Empty);

    internal void RaiseLogout() => LogoutEvent?.Invoke(Quillo, EventArgs.Empty);
}
