namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Any Java callback object, seen as the record behind it.</summary>
public record struct DelegateCallbackBase<CallbackType>(Java.Lang.Object ObjectInterface)
{
    private static readonly Lazy<MethodHandle> getHandle = new(() =>
        JavaClass.Load(DelegateCallbacks.Package + "DelegateCallbackBase").Handle.GetMethodHandle("getDelegateDataGCHandlePtr", "()J"));

    public readonly DelegateCallbackData<CallbackType>? DelegateData =>
        (DelegateCallbackData<CallbackType>?)DelegateCallbackMemory.Find((nint)ObjectInterface.InstanceHandle.CallRetLong(getHandle.Value, Args.Empty));
}

internal static class DelegateCallbacks
{
    public const string Package = "com/corvane/quillo/sdk/internal/platformbridge/android/sdk/";

    static DelegateCallbacks() => NativeCalls.Register();

    /// <summary>A Java object of that kind: it calls the entry with the number of the record, and at its end the free entry.</summary>
    public static Java.Lang.Object Create(GlobalRef<ClassHandle> kind, nint notifyEntry, object delegateData) => new(kind.Handle.Create(
        kind.Handle.GetMethodHandle("<init>", "(JJJ)V"),
        Args.Builder.New(3).addLong(notifyEntry).addLong(DelegateCallbackMemory.AllocDelegateDataGCHandle(delegateData)).addLong(DelegateCallbackMemory.FreeEntry).build()));
}
