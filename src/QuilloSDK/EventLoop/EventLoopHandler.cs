namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>The native side's end of an event loop: posts actions to the main thread from any other.</summary>
public sealed class EventLoopHandler(ConcurrentQueue<Action> eventQueue)
{
    public ConcurrentQueue<Action> EventQueue { get; set; } = eventQueue;

    /// <summary>The action must hold everything it needs, ready to use.</summary>
    public void PostAction(Action action) => EventQueue.Enqueue(action);
}
