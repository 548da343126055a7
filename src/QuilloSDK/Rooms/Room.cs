using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>A room of the server with its users. Made anew for every read: compare rooms with <see cref="Equals"/>.</summary>
public class Room
{
    public Room(IRoomImpl impl)
    {
        Impl = impl;
        impl.Room = this;
    }

    public event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent
    {
        add => Impl.UserEnterRoomEvent += value;
        remove => Impl.UserEnterRoomEvent -= value;
    }

    public event EventHandler<RoomUserEventArgs>? UserExitRoomEvent
    {
        add => Impl.UserExitRoomEvent += value;
        remove => Impl.UserExitRoomEvent -= value;
    }

    public IRoomImpl Impl { get; set; }

    public int Id => Impl.Id;

    public string Name => Impl.Name;

    public ICollection<User> JoinedUsers => Impl.JoinedUsers;

    public int MaxUsers => Impl.MaxUsers;

    /// <summary>A <see cref="GameRoom"/> when the platform's object is one of a match.</summary>
    [return: NotNullIfNotNull(nameof(impl))]
    public static Room? Create(IRoomImpl? impl) => impl switch
    {
        null => null,
        IGameRoomImpl gameRoom => GameRoom.Create(gameRoom),
        _ => new Room(impl),
    };

    /// <summary>The user, or none when nobody here has this id.</summary>
    public User? GetUserById(int userId) => Impl.GetUserById(userId);

    /// <summary>The same native room, seen through the same kind of facade.</summary>
    public override bool Equals(object? obj) => obj is Room other && GetType() == other.GetType() && Impl.Equals(other.Impl);

    public override int GetHashCode() => Impl.GetHashCode();

    public override string? ToString() => Impl.ToString();
}
