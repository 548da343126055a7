using System.Collections.Concurrent;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>All listeners. They are kept for ever: a late message may still reach any of them.</summary>
public static class ObjectProxyDB
{
    private static readonly ConcurrentDictionary<nint, ObjectProxy> objectProxyByPtr = new();

    public static void RegisterObjectProxy(ObjectProxy proxy) => objectProxyByPtr[proxy.InstanceHandle.Ptr] = proxy;

    public static void UnregisterObjectProxy(ObjectProxy proxy) => objectProxyByPtr.TryRemove(new(proxy.InstanceHandle.Ptr, proxy));

    public static ObjectProxy GetObjectProxyByPtr(nint ptr) =>
        objectProxyByPtr.TryGetValue(ptr, out var proxy) ? proxy : throw new InvalidOperationException("Unknown delegate proxy ptr.");
}
