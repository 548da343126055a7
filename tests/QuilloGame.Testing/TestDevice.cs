using QuilloSDK;
using QuilloSDK.Internal.PlatformBridge;

namespace QuilloGame.Testing;

/// <summary>One device of an <see cref="OnlineMatch"/>: its session, and what the test does to it.</summary>
public sealed class TestDevice
{
    private readonly Queue<Action> notices = new();
    private readonly DeviceSession session;

    internal TestDevice(OnlineMatch match, TestUser user)
    {
        (Match, User) = (match, user);
        session = new(this);
    }

    public TestUser User { get; }

    /// <summary>The session, as a new facade at every read.</summary>
    public Quillo Quillo => new(session);

    /// <summary>The match's room, as a new facade at every read. Stays readable after the user has left it.</summary>
    public GameRoom GameRoom => new(Room);

    /// <summary>Whether the user sits in the room and can be heard there.</summary>
    public bool InRoom => Online && Room.Has(User);

    /// <summary>Whether a match still waits to hear something from its room. A phone keeps it in memory for that.</summary>
    public bool IsListening => Room.HasListeners;

    /// <summary>Every score that was submitted.</summary>
    public List<(string LeaderboardIdentifier, long Score)> Scores { get; } = [];

    /// <summary>Every match that was reported.</summary>
    public List<(bool Winner, long Score)> Matches { get; } = [];

    internal OnlineMatch Match { get; }

    internal bool Online { get; private set; } = true;

    internal DeviceRoom Room { get; private set; } = null!;

    /// <summary>The event loop of the game that runs here, if one does: it then hears the notices.</summary>
    internal EventLoopHandler? EventLoopHandler { get; set; }

    /// <summary>The connection breaks: the other device sees this user leave, and requests that are under way get no answer.</summary>
    public void LoseConnection() => GoOffline(session.RaiseConnectionLost);

    public void Logout() => GoOffline(session.RaiseLogout);

    internal void EnterRoom(TestUser[] users, int room) => Room = new(this, users, room);

    /// <summary>What the SDK tells the game, in its turn.</summary>
    internal void Notify(Action notice)
    {
        if (EventLoopHandler is { } eventLoop)
            eventLoop.PostAction(notice);
        else
            notices.Enqueue(notice);
    }

    internal void HearNotice()
    {
        if (!notices.TryDequeue(out var notice))
            return;

        try
        {
            notice();
        }
        catch (Exception failure)
        {
            // As in a frame of the engine: it is logged, and the next one goes on.
            Log.Failure(failure, $"A notice to {User.Name}");
        }
    }

    /// <summary>Sends a request to the server, which never arrives when the device goes offline before.</summary>
    internal void Request(Action request, int frames = 1) => Match.After(frames, () =>
    {
        if (Online)
            request();
    });

    private void GoOffline(Action notice)
    {
        if (!Online)
            return;
        Online = false;
        Notify(notice);
        Match.After(1, () => Match.Leave(this));
    }
}
