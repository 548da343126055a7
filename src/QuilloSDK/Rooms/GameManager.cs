using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>The current online match.</summary>
public sealed class GameManager(IGameManagerImpl impl)
{
    public IGameManagerImpl Impl { get; set; } = impl;

    /// <summary>The match's room, or none when there is no match.</summary>
    public GameRoom? GameRoom => Impl.GameRoom;

    [return: NotNullIfNotNull(nameof(impl))]
    public static GameManager? Create(IGameManagerImpl? impl) => impl is null ? null : new GameManager(impl);

    /// <summary>Leaves the match.</summary>
    public void Cancel() => Impl.Cancel();

    public override string? ToString() => Impl.ToString();
}
