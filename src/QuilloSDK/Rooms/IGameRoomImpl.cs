/*
 * Adds to a room what a match needs: its state, who has loaded, and messages. GameRoom forwards to
 * it and enters itself in the GameRoom property when constructed, so a later facade replaces an
 * earlier one there. Room.Create tests for this interface to choose a GameRoom over a plain Room.
 */
namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="GameRoom"/>.</summary>
public interface IGameRoomImpl : IRoomImpl
{
    event EventHandler? StateChangeEvent;

    event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent;

    event EventHandler<GameRoomMessageEventArgs>? MessageEvent;

    /// <summary>The facade that speaks for it.</summary>
    GameRoom? GameRoom { get; set; }

    GameRoomState State { get; }

    bool MeStarts { get; }

    User? StartingPlayer { get; }

    bool IsUserResourcesLoaded(User user);

    void SetUserResourcesLoaded();

    void SendMessage(Data message);

    void SendMessage(Data message, User recipient);

    void SendMessage(Data message, ICollection<User> recipients);
}
