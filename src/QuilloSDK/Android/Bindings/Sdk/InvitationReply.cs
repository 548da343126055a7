// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationReply(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationReply";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/InvitationReply$Type;Lcom/corvane/quillo/sdk/Data;)V");
    private static readonly MethodHandle methodGetData = ClassHandle.Handle.GetMethodHandle("getData", "()Lcom/corvane/quillo/sdk/Data;");
    private static readonly MethodHandle methodGetType = ClassHandle.Handle.GetMethodHandle("getType", "()Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static InvitationReply CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<InvitationReply> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationReply> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static InvitationReply Create(InvitationReply_Type type, Data data) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(type.InstanceHandle).addInstanceHandle(data.InstanceHandle).build()));
    public Data GetData() => Data.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetData, Args.Empty));
    public new InvitationReply_Type GetType() =>
        InvitationReply_Type.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetType, Args.Empty));
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
