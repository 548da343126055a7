namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>A piece of work that Java can do on its own threads.</summary>
public record struct RunnableDelegate(Java.Lang.Object ObjectInterface)
{
    public const string Signature = DelegateCallbacks.Package + nameof(RunnableDelegate);
    public static readonly GlobalRef<ClassHandle> ClassHandle = DelegateCallbacks.Load(Signature);
    private static readonly MethodHandle methodCtorI = ClassHandle.Handle.GetMethodHandle("<init>", "(I)V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static RunnableDelegate CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<RunnableDelegate> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<RunnableDelegate> CreateGlobalRef() => new(this, InstanceDispatchTable);

    /// <param name="delegatePtr">
    /// The number of the work's record, a <see cref="DelegateCallbackData{CallbackType}"/> of an <see cref="Action"/>: an address wouldn't fit in Java's int.
    /// </param>
    public static RunnableDelegate Create(nint delegatePtr) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorI, Args.Builder.New(1).addInt(checked((int)delegatePtr)).build()));

    public override readonly string? ToString() => InstanceHandle.JavaText;
}
