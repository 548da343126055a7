using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back with an object, an object.</summary>
public sealed unsafe record DelegateCallbackOO(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + nameof(DelegateCallbackOO);
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallbackOO));
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly MethodHandle methodCtor = ClassHandle.Handle.GetMethodHandle("<init>", "(JJJ)V");

    public DelegateCallbackBase<Action<InstanceHandle, InstanceHandle>> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallbackOO CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallbackOO Create(DelegateCallbackData<Action<InstanceHandle, InstanceHandle>> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, methodCtor, (nint)(delegate* unmanaged<nint, nint, nint, void>)&NotifyDelegate, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr, nint a, nint b) =>
        DelegateCallbackMemory.Notify<Action<InstanceHandle, InstanceHandle>>(logger, delegateDataGCHandlePtr, call => call(new(a), new(b)));
}
