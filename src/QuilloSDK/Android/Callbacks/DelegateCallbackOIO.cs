using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back with an object, a number, an object.</summary>
public sealed unsafe record DelegateCallbackOIO(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + nameof(DelegateCallbackOIO);
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallbackOIO));
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly MethodHandle methodCtor = ClassHandle.Handle.GetMethodHandle("<init>", "(JJJ)V");

    public DelegateCallbackBase<Action<InstanceHandle, int, InstanceHandle>> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallbackOIO CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallbackOIO Create(DelegateCallbackData<Action<InstanceHandle, int, InstanceHandle>> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, methodCtor, (nint)(delegate* unmanaged<nint, nint, int, nint, void>)&NotifyDelegate, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr, nint a, int b, nint c) =>
        DelegateCallbackMemory.Notify<Action<InstanceHandle, int, InstanceHandle>>(logger, delegateDataGCHandlePtr, call => call(new(a), b, new(c)));
}
