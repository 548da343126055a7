using QuilloSDK.Internal.PlatformBridge.iOS.Method;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>
/// The handlers of one event of one native object. They are kept by the object's hash, because wrappers are made anew all the time:
/// who subscribed through one can unsubscribe through another.
/// </summary>
public sealed class MultiDelegateProxyManager(InstanceHandle? owner, string className, params IReadOnlyList<MethodProxyFactory> factories)
    : DelegateProxyManager(owner, className, factories)
{
    private static readonly Utils.Logger logger = new(typeof(MultiDelegateProxyManager));
    private static readonly Dictionary<((int, string) Event, Delegate Handler), ObjectProxy> proxies = [];

    /// <param name="selectorName">The message that gives the listener to the native object.</param>
    /// <param name="handler">Known again by its target and method.</param>
    /// <param name="setupDelegateProxy">Connects the listener before.</param>
    public void Add(string selectorName, Delegate? handler, Action<ObjectProxy>? setupDelegateProxy)
    {
        ArgumentNullException.ThrowIfNull(handler);
        ObjectProxy proxy;
        lock (proxies)
        {
            if (proxies.ContainsKey((Key, handler)))
            {
                logger.Error("Delegate already added. delegate: {0}, delegate.Target: {1}, delegate.Method: {2}", handler, handler.Target, handler.Method);
                return;
            }
            proxies[(Key, handler)] = proxy = CreateObjectProxy();
        }
        setupDelegateProxy?.Invoke(proxy);
        Call(selectorName, proxy.InstanceHandle);
    }

    /// <param name="selectorName">The message that takes the listener away.</param>
    /// <param name="handler">What was added.</param>
    /// <param name="tearDownDelegateProxy">Disconnects the listener before.</param>
    public void Remove(string selectorName, Delegate? handler, Action<ObjectProxy> tearDownDelegateProxy)
    {
        ArgumentNullException.ThrowIfNull(handler);
        ObjectProxy? proxy;
        lock (proxies)
            proxies.Remove((Key, handler), out proxy);
        if (proxy is null)
        {
            logger.Error("Delegate already removed. delegate: {0}, delegate.Target: {1}, delegate.Method: {2}", handler, handler.Target, handler.Method);
            return;
        }
        tearDownDelegateProxy(proxy);
        Call(selectorName, proxy.InstanceHandle);
    }
}
