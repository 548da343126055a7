namespace QuilloGame.Testing;

/// <summary>
/// Two devices or more in one process, joined by a game room as a server would keep it. Trees travel as bytes, a request reaches the server
/// in the next frame, and a device hears at most one notice a frame, although its SDK may long know what the notice tells.
/// </summary>
public sealed class OnlineMatch
{
    private readonly PriorityQueue<Action, (int Frame, int Order)> due = new();
    private int frame;
    private int order;
    private int rooms;

    public OnlineMatch(string host = "Anna", string guest = "Ben", params string[] moreGuests)
    {
        Devices = [.. new[] { host, guest }.Concat(moreGuests).Select((name, i) => new TestDevice(this, new(101 * (i + 1), name)))];
        EnterNextRoom();
    }

    public TestDevice[] Devices { get; }

    /// <summary>The device of the starting player, where the game is held.</summary>
    public TestDevice Host => Devices[0];

    public TestDevice Guest => Devices[1];

    /// <summary>The device whose program stands still. It hears its notices afterwards.</summary>
    public TestDevice? Still { get; set; }

    /// <summary>How many frames the server takes for a score or a match report.</summary>
    public int ResultDelay { get; set; } = 5;

    /// <summary>
    /// One frame: the server works, then each device hears its oldest notice. On the device of a <see cref="TestPlatform"/>
    /// the game hears it in its own next frame: step the match and the world in turn.
    /// </summary>
    public void Step()
    {
        frame++;
        while (due.TryPeek(out var action, out var when) && when.Frame <= frame)
        {
            due.Dequeue();
            action();
        }

        foreach (var device in Devices.Where(it => it != Still))
            device.HearNotice();
    }

    /// <summary>All sit in the room of another match, whatever became of the last one.</summary>
    public void EnterNextRoom()
    {
        rooms++;
        foreach (var device in Devices)
            device.EnterRoom([.. Devices.Select(it => it.User)], rooms);
    }

    internal void After(int frames, Action action) => due.Enqueue(action, (frame + frames, order++));

    /// <summary>The server takes the user out of the room and tells everyone who was in it, the user too when it can still hear.</summary>
    internal void Leave(TestDevice leaver)
    {
        foreach (var device in Devices)
        {
            if (device.Room.Has(leaver.User) && device.Room.Has(device.User))
                device.Room.Leave(leaver.User);
        }
    }
}
