namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="Room"/>. Equal for the same native room.</summary>
public interface IRoomImpl
{
    event EventHandler<RoomUserEventArgs>? UserEnterRoomEvent;

    event EventHandler<RoomUserEventArgs>? UserExitRoomEvent;

    /// <summary>The facade that speaks for it.</summary>
    Room? Room { get; set; }

    int Id { get; }

    string Name { get; }

    ICollection<User> JoinedUsers { get; }

    int MaxUsers { get; }

    /// <summary>The user, or none when nobody here has this id.</summary>
    User? GetUserById(int userId);
}
