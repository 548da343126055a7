using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back with an object.</summary>
public sealed unsafe record DelegateCallbackO(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + nameof(DelegateCallbackO);
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallbackO));
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly MethodHandle methodCtor = ClassHandle.Handle.GetMethodHandle("<init>", "(JJJ)V");

    public DelegateCallbackBase<Action<InstanceHandle>> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallbackO CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallbackO Create(DelegateCallbackData<Action<InstanceHandle>> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, methodCtor, (nint)(delegate* unmanaged<nint, nint, void>)&NotifyDelegate, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr, nint a) =>
        DelegateCallbackMemory.Notify<Action<InstanceHandle>>(logger, delegateDataGCHandlePtr, call => call(new(a)));
}
