using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A Java object that calls back without arguments.</summary>
public sealed unsafe record DelegateCallback(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + nameof(DelegateCallback);
    private static readonly Internal.Utils.Logger logger = new(typeof(DelegateCallback));
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly MethodHandle methodCtor = ClassHandle.Handle.GetMethodHandle("<init>", "(JJJ)V");

    internal static nint NotifyEntry => (nint)(delegate* unmanaged<nint, void>)&NotifyDelegate;

    public DelegateCallbackBase<Action> DelegateCallbackBaseInterface => new(ObjectInterface);

    public static DelegateCallback CreateFromInstanceHandle(InstanceHandle handle) => new(new Java.Lang.Object(handle));

    public static DelegateCallback Create(DelegateCallbackData<Action> delegateData) =>
        new(DelegateCallbacks.Create(ClassHandle, methodCtor, NotifyEntry, delegateData));

    [UnmanagedCallersOnly]
    private static void NotifyDelegate(nint delegateDataGCHandlePtr) =>
        DelegateCallbackMemory.Notify<Action>(logger, delegateDataGCHandlePtr, call => call());
}
