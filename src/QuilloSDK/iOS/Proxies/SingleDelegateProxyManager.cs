using QuilloSDK.Internal.PlatformBridge.iOS.Method;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>The one handler of an event. It goes along with its owner's only wrapper.</summary>
public sealed class SingleDelegateProxyManager(InstanceHandle? owner, string className, params IReadOnlyList<MethodProxyFactory> factories)
    : DelegateProxyManager(owner, className, factories)
{
    private Delegate? handler;
    private ObjectProxy? proxy;

    /// <param name="selectorName">The message that gives the native object the new listener, or nil.</param>
    /// <param name="handler">Takes the place of the one before.</param>
    /// <param name="setupDelegateProxy">Connects the listener before.</param>
    public void Set(string selectorName, Delegate? handler, Action<ObjectProxy>? setupDelegateProxy)
    {
        Finish();
        this.handler = handler;
        if (handler is not null)
        {
            proxy = CreateObjectProxy();
            setupDelegateProxy?.Invoke(proxy);
        }
        Call(selectorName, NSObject.ToInstanceHandle(proxy));
    }

    public Delegate? Get(string selectorName) => handler;

    /// <summary>The native object has nothing more to tell.</summary>
    public void Finish()
    {
        proxy?.Clear();
        proxy = null;
    }
}
