namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Any Java callback object, seen as the record behind it.</summary>
public record struct DelegateCallbackBase<CallbackType>(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + "DelegateCallbackBase";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodGetDelegateDataGCHandlePtr = ClassHandle.Handle.GetMethodHandle("getDelegateDataGCHandlePtr", "()J");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static DelegateCallbackBase<CallbackType> CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<DelegateCallbackBase<CallbackType>> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<DelegateCallbackBase<CallbackType>> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public readonly DelegateCallbackData<CallbackType>? DelegateData =>
        (DelegateCallbackData<CallbackType>?)DelegateCallbackMemory.Find((nint)InstanceHandle.CallRetLong(methodGetDelegateDataGCHandlePtr, Args.Empty));

    public override readonly string? ToString() => InstanceHandle.JavaText;
}

internal static class DelegateCallbacks
{
    public const string Package = "com/corvane/quillo/sdk/internal/platformbridge/android/sdk/";

    static DelegateCallbacks() => NativeCalls.Register();

    /// <summary>A class of that package, once Java can call the program.</summary>
    public static GlobalRef<ClassHandle> Load(string signature) => JavaClass.Load(signature);

    /// <summary>A Java object of that kind: it calls the entry with the number of the record, and at its end the free entry.</summary>
    public static Java.Lang.Object Create(GlobalRef<ClassHandle> kind, MethodHandle methodCtor, nint notifyEntry, object delegateData) => new(kind.Handle.Create(
        methodCtor,
        Args.Builder.New(3).addLong(notifyEntry).addLong(DelegateCallbackMemory.AllocDelegateDataGCHandle(delegateData)).addLong(DelegateCallbackMemory.FreeEntry).build()));
}
