using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS.Method.HandleHandleHandle;

public delegate void Callback(InstanceHandle? first, InstanceHandle? second, InstanceHandle? third);

public delegate void CallbackInternal(nint self, nint selector, nint first, nint second, nint third);

public sealed class MethodProxyFactory(string methodName) : Method.MethodProxyFactory(methodName)
{
    public override void ConfigureProxyClass(ClassHandle classHandle) => classHandle.AddMethod(MethodName, MethodProxy.OnCallbackInternal, "v@:@@@");

    public override Method.MethodProxy Create() => new MethodProxy(MethodName, MethodSelectorHandle!);
}

public sealed class MethodProxy(string name, SelectorHandle selectorHandle) : MethodProxy<Callback>(name, selectorHandle)
{
    public static readonly CallbackInternal OnCallbackInternal = (self, selector, first, second, third) =>
        Receive(self, selector, callback => callback(InstanceHandle.FromPtr(first), InstanceHandle.FromPtr(second), InstanceHandle.FromPtr(third)));
}
