using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>An entry of the buddy list. Made anew for every read: compare buddies with <see cref="Equals"/>.</summary>
public sealed class Buddy
{
    public Buddy(IBuddyImpl impl)
    {
        Impl = impl;
        impl.Buddy = this;
    }

    public IBuddyImpl Impl { get; set; }

    public event EventHandler? OnlineStateChangeEvent
    {
        add => Impl.OnlineStateChangeEvent += value;
        remove => Impl.OnlineStateChangeEvent -= value;
    }

    public event EventHandler? BlockStateChangeEvent
    {
        add => Impl.BlockStateChangeEvent += value;
        remove => Impl.BlockStateChangeEvent -= value;
    }

    public event EventHandler? DataUpdateEvent
    {
        add => Impl.DataUpdateEvent += value;
        remove => Impl.DataUpdateEvent -= value;
    }

    public bool Online => Impl.Online;

    public UserState? State
    {
        get => Impl.State;
        set => Impl.State = value;
    }

    [return: NotNullIfNotNull(nameof(impl))]
    public static Buddy? Create(IBuddyImpl? impl) => impl is null ? null : new Buddy(impl);

    public override bool Equals(object? obj) => obj is Buddy other && Impl.Equals(other.Impl);

    public override int GetHashCode() => Impl.GetHashCode();

    public override string? ToString() => Impl.ToString();
}
