using System.Security.Cryptography;

namespace Phone;

/// <summary>The analytics platform: it writes events into the event file, and gives this device a token for push messages that never come.</summary>
internal sealed class PhoneAnalytics : IAnalytics
{
    private readonly EventFile events;
    private readonly KeptFile<Push> push = new("push.json", isPrivate: true);
    private bool isTokenTold;

    public PhoneAnalytics(DesktopPhone phone, EventFile events)
    {
        this.events = events;
        phone.BeforeEnd(push.Finish);
    }

    public event EventHandler<string>? TokenReceived;

    /// <summary>Comes back finished: in the next frame the game begins its session and needs the answer.</summary>
    public Task<DependencyStatus> CheckAndFixDependenciesAsync()
    {
        if (!isTokenTold)
            MainThread.Post(() => TokenReceived?.Invoke(this, Token()));
        isTokenTold = true;
        return Task.FromResult(DependencyStatus.Available);
    }

    public void LogEvent(string name, IReadOnlyList<PlatformParameter> parameters) =>
        events.Write("analytics", name, parameters.Select(it => KeyValuePair.Create(it.Name, it.Value)));

    private string Token()
    {
        if (push.Value.Token.Length == 0)
        {
            push.Value.Token = RandomNumberGenerator.GetHexString(64, lowercase: true);
            push.Save();
        }
        return push.Value.Token;
    }

    private sealed class Push
    {
        public string Token { get; set; } = "";
    }
}
