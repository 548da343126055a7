using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS.Method;

/// <summary>A method of one listener.</summary>
public abstract class MethodProxy(string name, SelectorHandle selectorHandle)
{
    public string Name { get; } = name;

    public SelectorHandle SelectorHandle { get; } = selectorHandle;

    /// <summary>Nothing more happens when it is called.</summary>
    public abstract void Clear();
}

public abstract class MethodProxy<TCallback>(string name, SelectorHandle selectorHandle) : MethodProxy(name, selectorHandle) where TCallback : Delegate
{
    /// <summary>None when nobody wants to hear.</summary>
    public TCallback? OnCallback { get; set; }

    /// <summary>What a manager does with a new listener to let this method call that.</summary>
    public static Action<ObjectProxy> On(string methodName, TCallback callback) =>
        proxy => ((MethodProxy<TCallback>)proxy.GetMethodProxyByMethodName(methodName)).OnCallback = callback;

    public override void Clear() => OnCallback = null;

    protected static void Receive(nint self, nint selector, Action<TCallback> call) => Guard.Do("A notice from Objective-C", () =>
    {
        var method = ObjectProxyDB.GetObjectProxyByPtr(self).GetMethodProxyBySelectorHandle(SelectorHandle.FromPtr(selector)!);
        if (((MethodProxy<TCallback>)method).OnCallback is { } callback)
            call(callback);
    });
}
