// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct DataWrapper(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/DataWrapper";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(ILjava/lang/Object;)V");
    private static readonly MethodHandle methodCtor1 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;)V");
    private static readonly MethodHandle methodGetObject = ClassHandle.Handle.GetMethodHandle("getObject", "()Ljava/lang/Object;");
    private static readonly MethodHandle methodGetSfsDataWrapper = ClassHandle.Handle.GetMethodHandle("getSfsDataWrapper", "()Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;");
    private static readonly MethodHandle methodGetType = ClassHandle.Handle.GetMethodHandle("getType", "()I");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static DataWrapper CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<DataWrapper> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<DataWrapper> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static DataWrapper Create(int type, Java.Lang.Object value) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInt(type).addInstanceHandle(value.InstanceHandle).build()));
    public static DataWrapper Create(Com.Smartfoxserver.V2.Entities.Data.SFSDataWrapper sfsDataWrapper) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor1, Args.Builder.New(1).addInstanceHandle(sfsDataWrapper.InstanceHandle).build()));
    public Java.Lang.Object GetObject() =>
        Java.Lang.Object.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetObject, Args.Empty));
    public Com.Smartfoxserver.V2.Entities.Data.SFSDataWrapper GetSfsDataWrapper() =>
        Com.Smartfoxserver.V2.Entities.Data.SFSDataWrapper.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSfsDataWrapper, Args.Empty));
    public new int GetType() => InstanceHandle.CallRetInt(methodGetType, Args.Empty);
    public override readonly string ToString() => nameof(DataWrapper);
}
