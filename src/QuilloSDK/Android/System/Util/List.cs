namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct List(Java.Lang.Object ObjectInterface, Collection CollectionInterface)
{
    public const string Signature = "java/util/List";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodAdd = ClassHandle.Handle.GetMethodHandle("add", "(Ljava/lang/Object;)Z");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static List CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle), Collection.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<List> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<List> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly bool Add(Java.Lang.Object element) => InstanceHandle.CallRetBoolean(methodAdd, Args.Builder.New(1).addInstanceHandle(element.InstanceHandle).build());
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
