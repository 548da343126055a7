using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back without arguments.</summary>
public sealed unsafe record DelegateCallback(Java.Lang.Object ObjectInterface)
{
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallback));
    private static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(DelegateCallbacks.Package + nameof(DelegateCallback));

    public DelegateCallbackBase<Action> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallback CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallback Create(DelegateCallbackData<Action> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, (nint)(delegate* unmanaged<nint, void>)&NotifyDelegate, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr) =>
        DelegateCallbackMemory.Notify<Action>(logger, delegateDataGCHandlePtr, call => call());
}
