using QuilloSDK.Internal.PlatformBridge.iOS.Method;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Makes the listeners for one event of a native object.</summary>
public abstract class DelegateProxyManager
{
    private static readonly Dictionary<string, ClassHandle> classes = [];

    private readonly InstanceHandle? owner;
    private readonly string className;
    private readonly ClassHandle classHandle;
    private readonly IReadOnlyList<MethodProxyFactory> methodProxiesFactories;

    /// <param name="owner">The object that takes the listeners.</param>
    /// <param name="className">Names this event's kind of listener, which always has the same methods.</param>
    /// <param name="methodProxiesFactories">All methods that such a listener has to answer.</param>
    protected DelegateProxyManager(InstanceHandle? owner, string className, IReadOnlyList<MethodProxyFactory> methodProxiesFactories)
    {
        (this.owner, this.className, this.methodProxiesFactories) = (owner, className, methodProxiesFactories);
        Key = ((int)(owner?.CallRetUInt("hash") ?? 0), className);
        classHandle = CreateDelegateProxyClass(className, methodProxiesFactories);
    }

    /// <summary>The same for all wrappers of one native object.</summary>
    protected (int OwnerHash, string ClassName) Key { get; }

    protected ObjectProxy CreateObjectProxy() => new(className, classHandle, [.. methodProxiesFactories.Select(it => it.Create())]);

    protected void Call(string selectorName, InstanceHandle? argument) => owner!.CallRetVoid(selectorName, argument);

    private static ClassHandle CreateDelegateProxyClass(string className, IReadOnlyList<MethodProxyFactory> factories)
    {
        lock (classes)
        {
            if (!classes.TryGetValue(className, out var made))
            {
                made = ClassHandle.AllocateClassPair(ClassHandle.ForClass("NSObject"), className)!;
                foreach (var factory in factories)
                    factory.ConfigureProxyClass(made);
                made.RegisterClassPair();
                classes[className] = made;
            }
            foreach (var factory in factories)
                factory.OnProxyClassConfigurationFinished();
            return made;
        }
    }
}
