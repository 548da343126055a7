namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

public sealed class ClassHandle(nint ptr) : InstanceHandle(ptr)
{
    public static new ClassHandle? FromPtr(nint ptr) => ptr == 0 ? null : new(ptr);

    public static ClassHandle ForClass(string name) => new(Bridge.GetClassSafely(name));

    /// <summary>A new class, which needs its methods and then <see cref="RegisterClassPair"/>. None when the name is taken.</summary>
    public static ClassHandle? AllocateClassPair(ClassHandle? superclassHandle, string className) =>
        FromPtr(Bridge.AllocateClassPair((superclassHandle ?? throw new NullReferenceException("superclassHandle is null.")).Ptr, className));

    /// <param name="selectorName">What the method answers.</param>
    /// <param name="callback">Gets the object, the selector and the arguments. Must never be collected.</param>
    /// <param name="types">The runtime's code for result and arguments.</param>
    public bool AddMethod(string selectorName, Delegate callback, string types) => Bridge.AddMethod(Ptr, selectorName, callback, types);

    public void RegisterClassPair() => Bridge.RegisterClassPair(Ptr);
}
