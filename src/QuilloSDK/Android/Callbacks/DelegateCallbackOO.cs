using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back with an object, an object.</summary>
public sealed unsafe record DelegateCallbackOO(Java.Lang.Object ObjectInterface)
{
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallbackOO));
    private static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(DelegateCallbacks.Package + nameof(DelegateCallbackOO));

    public DelegateCallbackBase<Action<InstanceHandle, InstanceHandle>> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallbackOO CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallbackOO Create(DelegateCallbackData<Action<InstanceHandle, InstanceHandle>> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, (nint)(delegate* unmanaged<nint, nint, nint, void>)&NotifyDelegate, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr, nint a, nint b) =>
        DelegateCallbackMemory.Notify<Action<InstanceHandle, InstanceHandle>>(logger, delegateDataGCHandlePtr, call => call(new(a), new(b)));
}
