using QuilloSDK.Internal.PlatformBridge.iOS.Method;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>A listener in Objective-C that stands for one handler. It answers all methods of its kind; most do nothing.</summary>
public sealed class ObjectProxy : NSObject
{
    private readonly string className;
    private readonly ClassHandle classHandle;
    private readonly List<MethodProxy> methodsProxies;
    private readonly Dictionary<string, MethodProxy> methodProxyByMethodName;
    private readonly Dictionary<SelectorHandle, MethodProxy> methodProxyBySelectorHandle;

    public ObjectProxy(string className, ClassHandle classHandle, List<MethodProxy> methodsProxies) : base(false)
    {
        (this.className, this.classHandle, this.methodsProxies) = (className, classHandle, methodsProxies);
        methodProxyByMethodName = methodsProxies.ToDictionary(it => it.Name);
        methodProxyBySelectorHandle = methodsProxies.ToDictionary(it => it.SelectorHandle);
        Alloc();
        Autorelease();
        InstanceHandle = InstanceHandle.CallRetHandle("init")!;
        ObjectProxyDB.RegisterObjectProxy(this);
    }

    public override string ClassName => className;

    public override ClassHandle ClassHandle => classHandle;

    public MethodProxy GetMethodProxyByMethodName(string methodName) => methodProxyByMethodName[methodName];

    public MethodProxy GetMethodProxyBySelectorHandle(SelectorHandle selectorHandle) => methodProxyBySelectorHandle[selectorHandle];

    /// <summary>Nobody hears it any more: it lets go of the handlers, and of all that they hold.</summary>
    public void Clear() => methodsProxies.ForEach(it => it.Clear());

    protected override void Deinit() => ObjectProxyDB.UnregisterObjectProxy(this);
}
