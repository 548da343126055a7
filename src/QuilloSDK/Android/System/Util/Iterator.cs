namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct Iterator(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "java/util/Iterator";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodHasNext = ClassHandle.Handle.GetMethodHandle("hasNext", "()Z");
    private static readonly MethodHandle methodNext = ClassHandle.Handle.GetMethodHandle("next", "()Ljava/lang/Object;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Iterator CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Iterator> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Iterator> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly bool HasNext => InstanceHandle.CallRetBoolean(methodHasNext, Args.Empty);
    public readonly InstanceHandle Next() => InstanceHandle.CallRetInstanceHandle(methodNext, Args.Empty);
    public readonly T Next<T>(Func<InstanceHandle, T> map) => map(Next());
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
