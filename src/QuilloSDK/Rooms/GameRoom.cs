using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>The room of one online match: who has loaded, and the messages between the players.</summary>
public sealed class GameRoom : Room
{
    public GameRoom(IGameRoomImpl impl) : base(impl) => impl.GameRoom = this;

    public event EventHandler? StateChangeEvent
    {
        add => Impl.StateChangeEvent += value;
        remove => Impl.StateChangeEvent -= value;
    }

    /// <summary>A user, the local one included, has loaded its resources.</summary>
    public event EventHandler<UserResourcesLoadedEventArgs>? UserResourcesLoadedEvent
    {
        add => Impl.UserResourcesLoadedEvent += value;
        remove => Impl.UserResourcesLoadedEvent -= value;
    }

    public event EventHandler<GameRoomMessageEventArgs>? MessageEvent
    {
        add => Impl.MessageEvent += value;
        remove => Impl.MessageEvent -= value;
    }

    public new IGameRoomImpl Impl
    {
        get => (IGameRoomImpl)base.Impl;
        set => base.Impl = value;
    }

    public GameRoomState State => Impl.State;

    /// <summary>True on the device of the starting player, which hosts the match.</summary>
    public bool MeStarts => Impl.MeStarts;

    public User? StartingPlayer => Impl.StartingPlayer;

    [return: NotNullIfNotNull(nameof(impl))]
    public static GameRoom? Create(IGameRoomImpl? impl) => impl is null ? null : new GameRoom(impl);

    public bool IsUserResourcesLoaded(User user) => Impl.IsUserResourcesLoaded(user);

    /// <summary>Tells the others that the local user has loaded its resources.</summary>
    public void SetUserResourcesLoaded() => Impl.SetUserResourcesLoaded();

    public void SendMessage(Data message) => Impl.SendMessage(message);

    public void SendMessage(Data message, User recipient) => Impl.SendMessage(message, recipient);

    public void SendMessage(Data message, ICollection<User> recipients) => Impl.SendMessage(message, recipients);
}
