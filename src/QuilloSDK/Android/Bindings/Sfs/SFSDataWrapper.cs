// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;

public record struct SFSDataWrapper(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/smartfoxserver/v2/entities/data/SFSDataWrapper";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/smartfoxserver/v2/entities/data/SFSDataType;Ljava/lang/Object;)V");
    private static readonly MethodHandle methodGetObject = ClassHandle.Handle.GetMethodHandle("getObject", "()Ljava/lang/Object;");
    private static readonly MethodHandle methodGetTypeId = ClassHandle.Handle.GetMethodHandle("getTypeId", "()Lcom/smartfoxserver/v2/entities/data/SFSDataType;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static SFSDataWrapper CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<SFSDataWrapper> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<SFSDataWrapper> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static SFSDataWrapper Create(SFSDataType type, Java.Lang.Object value) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(type.InstanceHandle).addInstanceHandle(value.InstanceHandle).build()));
    public Java.Lang.Object GetObject() =>
        Java.Lang.Object.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetObject, Args.Empty));
    public SFSDataType GetTypeId() =>
        SFSDataType.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetTypeId, Args.Empty));
    public override readonly string ToString() => nameof(SFSDataWrapper);
}
