namespace QuilloSDK.Internal.PlatformBridge;

/// <summary>Runs what the native side posted from its threads on the main thread: one action a frame, in order.</summary>
public sealed class EventLoop : Component
{
    public ConcurrentQueue<Action> EventQueue { get; } = new();

    public EventLoopHandler CreateHandler() => new(EventQueue);

    protected override void OnFrame()
    {
        QuilloPlatform.Current.BeginFrame();
        EventQueue.Poll()?.Invoke();
    }
}
