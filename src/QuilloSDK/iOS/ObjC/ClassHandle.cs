namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

public sealed class ClassHandle(nint ptr) : InstanceHandle(ptr)
{
    public static ClassHandle ForClass(string name) => new(Bridge.GetClassSafely(name));
}
