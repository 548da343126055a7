namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="Buddy"/>. Equal for the same native buddy.</summary>
public interface IBuddyImpl
{
    event EventHandler? OnlineStateChangeEvent;

    event EventHandler? BlockStateChangeEvent;

    event EventHandler? DataUpdateEvent;

    /// <summary>The facade that speaks for it.</summary>
    Buddy? Buddy { get; set; }

    bool Online { get; }

    UserState? State { get; set; }
}
