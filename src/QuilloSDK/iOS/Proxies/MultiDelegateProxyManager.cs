using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>
/// The handlers of one event of one native object. They are kept by the object's hash, because wrappers are made anew all the time:
/// who subscribed through one can unsubscribe through another.
/// </summary>
/// <param name="className">Names the kind of listener for this event.</param>
/// <param name="listener">What the add and remove messages call it.</param>
/// <param name="method">The event's own method.</param>
/// <param name="others">What else such a listener has to answer.</param>
internal sealed class MultiDelegateProxyManager(NSObject owner, string className, string listener, Method method, params Method[] others)
{
    private static readonly Internal.Utils.Logger logger = new(typeof(MultiDelegateProxyManager));
    private static readonly Dictionary<(int Owner, string ClassName, Delegate Handler), ObjectProxy> proxies = [];

    public void Add(Delegate? handler, Action<Message> callback)
    {
        ArgumentNullException.ThrowIfNull(handler);
        ObjectProxy proxy;
        lock (proxies)
        {
            if (proxies.ContainsKey(Key(handler)))
            {
                logger.Error("Delegate already added. delegate: {0}, delegate.Target: {1}, delegate.Method: {2}", handler, handler.Target, handler.Method);
                return;
            }
            ObjectProxy.DefineClass(className, [method, .. others]);
            proxies[Key(handler)] = proxy = new ObjectProxy(className, method.Selector, callback);
        }
        owner.InstanceHandle.CallRetVoid($"add{listener}:", proxy.InstanceHandle);
    }

    public void Remove(Delegate? handler)
    {
        ArgumentNullException.ThrowIfNull(handler);
        ObjectProxy? proxy;
        lock (proxies)
            proxies.Remove(Key(handler), out proxy);
        if (proxy is null)
        {
            logger.Error("Delegate already removed. delegate: {0}, delegate.Target: {1}, delegate.Method: {2}", handler, handler.Target, handler.Method);
            return;
        }
        proxy.Callback = null;
        owner.InstanceHandle.CallRetVoid($"remove{listener}:", proxy.InstanceHandle);
    }

    private (int, string, Delegate) Key(Delegate handler) => (owner.HashInt(), className, handler);
}
