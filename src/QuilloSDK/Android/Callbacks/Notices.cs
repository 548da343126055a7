namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>
/// Makes of a handler what Java calls. What Java hands over is read at once, on its own thread, where it is valid;
/// the handler hears of it on the main thread.
/// </summary>
internal readonly record struct Notices(EventLoopHandler EventLoop, Internal.Utils.Logger Logger)
{
    public DelegateCallback Of<T>(string name, EventHandler<T> handler, Func<(object? Sender, T Args)> read)
    {
        var notices = this;
        DelegateCallbackData<Action> data = null!;
        data = new(() => notices.Post(data, name, handler, read()), handler);
        return DelegateCallback.Create(data);
    }

    public DelegateCallbackO Of<T>(string name, EventHandler<T> handler, Func<InstanceHandle, (object? Sender, T Args)> read)
    {
        var notices = this;
        DelegateCallbackData<Action<InstanceHandle>> data = null!;
        data = new(a => notices.Post(data, name, handler, read(a)), handler);
        return DelegateCallbackO.Create(data);
    }

    public DelegateCallbackOO Of<T>(string name, EventHandler<T> handler, Func<InstanceHandle, InstanceHandle, (object? Sender, T Args)> read)
    {
        var notices = this;
        DelegateCallbackData<Action<InstanceHandle, InstanceHandle>> data = null!;
        data = new((a, b) => notices.Post(data, name, handler, read(a, b)), handler);
        return DelegateCallbackOO.Create(data);
    }

    public DelegateCallbackOOO Of<T>(string name, EventHandler<T> handler, Func<InstanceHandle, InstanceHandle, InstanceHandle, (object? Sender, T Args)> read)
    {
        var notices = this;
        DelegateCallbackData<Action<InstanceHandle, InstanceHandle, InstanceHandle>> data = null!;
        data = new((a, b, c) => notices.Post(data, name, handler, read(a, b, c)), handler);
        return DelegateCallbackOOO.Create(data);
    }

    public DelegateCallbackOIO Of<T>(string name, EventHandler<T> handler, Func<InstanceHandle, int, InstanceHandle, (object? Sender, T Args)> read)
    {
        var notices = this;
        DelegateCallbackData<Action<InstanceHandle, int, InstanceHandle>> data = null!;
        data = new((a, b, c) => notices.Post(data, name, handler, read(a, b, c)), handler);
        return DelegateCallbackOIO.Create(data);
    }

    private void Post<T>(ISubscription subscription, string name, EventHandler<T> handler, (object? Sender, T Args) heard)
    {
        var logger = Logger;
        EventLoop.PostAction(() =>
        {
            if (subscription.IsOver)
                return;
            logger.Debug(name);
            handler(heard.Sender, heard.Args);
        });
    }
}
