using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS.Method;

/// <summary>A method that listeners of a kind answer. Each family of arguments has a namespace with its own.</summary>
public abstract class MethodProxyFactory(string methodName)
{
    public string MethodName { get; } = methodName;

    public SelectorHandle? MethodSelectorHandle { get; private set; }

    /// <summary>Adds the method to the listeners' class.</summary>
    public abstract void ConfigureProxyClass(ClassHandle classHandle);

    /// <summary>The method of one listener.</summary>
    public abstract MethodProxy Create();

    public void OnProxyClassConfigurationFinished() => MethodSelectorHandle ??= SelectorHandle.ForMethod(MethodName);
}
