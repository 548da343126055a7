using QuilloSDK;
using QuilloSDK.Internal;
using QuilloSDK.Sfs;

namespace QuilloGame.Testing;

/// <summary>
/// The game room as one device's SDK knows it. What the server tells shows here at once, the notice about it follows;
/// a device that is offline goes on seeing everyone. Notices come without a sender, as they may on a phone.
/// </summary>
internal sealed class DeviceRoom(TestDevice device, TestUser[] users, int id) : IGameRoomImpl
{
    private readonly List<TestUser> joined = [.. users];
    private readonly HashSet<TestUser> loaded = [];
    private EventHandler<GameRoomMessageEventArgs>? messageListeners;

#pragma warning disable CS0067 // Nobody enters a match that runs, and its state isn't played through.
    public event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent;
    public event EventHandler? StateChangeEvent;
#pragma warning restore CS0067
    public event EventHandler<RoomUserEventArgs>? UserExitRoomEvent;
    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent;

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => messageListeners += value;
        remove
        {
            // So does the SDK on Objective-C.
            if (messageListeners?.GetInvocationList().Contains(value) != true)
                Log.Error("A listener was removed twice.");
            messageListeners -= value;
        }
    }

    public Room? Room { get; set; }

    public GameRoom? GameRoom { get; set; }

    public int Id => id;

    public string Name => "match";

    public int MaxUsers => users.Length;

    public GameRoomState State => GameRoomState.Playing;

    public bool MeStarts => device == device.Match.Host;

    public User? StartingPlayer => Facade(device.Match.Host.User);

    public ICollection<User> JoinedUsers => [.. joined.Select(Facade)];

    public User? GetUserById(int userId) => joined.Find(user => user.Id == userId) is { } user ? Facade(user) : null;

    public bool IsUserResourcesLoaded(User user) => loaded.Any(known => known.Id == user.Id);

    public void SetUserResourcesLoaded() => device.Request(() =>
    {
        foreach (var other in device.Match.Devices.Where(other => other.InRoom))
            other.Room.Loaded(device.User);
    });

    public void SendMessage(Data message) => SendMessage(message, JoinedUsers);

    public void SendMessage(Data message, User recipient) => SendMessage(message, [recipient]);

    public void SendMessage(Data message, ICollection<User> recipients)
    {
        // A peer can send nothing at all.
        var bytes = message?.SfsObject.ToBinary();
        device.Request(() =>
        {
            if (!device.InRoom)
                return;
            foreach (var other in device.Match.Devices.Where(other => other.InRoom && recipients.Any(user => user.Id == other.User.Id)))
                other.Room.Receive(bytes, device.User);
        });
    }

    public override bool Equals(object? obj) => obj is DeviceRoom other && other.Id == Id;

    public override int GetHashCode() => Id;

    public override string ToString() => Name;

    internal bool HasListeners => UserExitRoomEvent is not null || UserResourcesLoadedEvent is not null || messageListeners is not null;

    internal bool Has(TestUser user) => joined.Contains(user);

    internal void Leave(TestUser user)
    {
        if (!device.Online)
            return;
        joined.Remove(user);
        device.Notify(() => UserExitRoomEvent?.Invoke(null, new() { User = Facade(user) }));
    }

    private void Loaded(TestUser user)
    {
        loaded.Add(user);
        device.Notify(() => UserResourcesLoadedEvent?.Invoke(null, new() { User = Facade(user) }));
    }

    private void Receive(byte[]? bytes, TestUser sender)
    {
        var message = bytes is null ? null : new Data(SFSObject.NewFromBinaryData(bytes));
        device.Notify(() => messageListeners?.Invoke(null, new() { Message = message, User = Facade(sender) }));
    }

    private User Facade(TestUser user) => new(new DeviceUser(device, user));
}
