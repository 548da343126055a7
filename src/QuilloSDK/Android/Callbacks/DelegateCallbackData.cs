namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>What a Java callback object stands for.</summary>
/// <param name="Callback">Runs at each notice, on the Java thread that gives it.</param>
/// <param name="UserData">What the creator wants back later.</param>
public sealed record DelegateCallbackData<CallbackType>(CallbackType Callback, object? UserData) : ISubscription
{
    public bool IsOver { get; set; }

    public override string ToString() => $"[DelegateData: Callback={Text(Callback)}, UserData={Text(UserData)}]";

    /// <summary>A handler's own text is its type; this names the operation behind it.</summary>
    private static string? Text(object? value)
    {
        while (value is Delegate { Target: Delegate inner })
            value = inner;
        return value is Delegate handler ? $"{handler.Method.DeclaringType}.{handler.Method.Name}" : value?.ToString();
    }
}

/// <summary>Somebody who listens to Java.</summary>
internal interface ISubscription
{
    /// <summary>Has unsubscribed: what still waits in the event loop comes too late.</summary>
    bool IsOver { get; set; }
}
