// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationReply_Type(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationReply$Type";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticAccept = ClassHandle.Handle.GetStaticFieldHandle("ACCEPT", "Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly StaticFieldHandle fieldStaticExpired = ClassHandle.Handle.GetStaticFieldHandle("EXPIRED", "Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly StaticFieldHandle fieldStaticRefuse = ClassHandle.Handle.GetStaticFieldHandle("REFUSE", "Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly StaticMethodHandle methodStaticFromCode = ClassHandle.Handle.GetStaticMethodHandle("fromCode", "(I)Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly MethodHandle methodGetCode = ClassHandle.Handle.GetMethodHandle("getCode", "()I");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/InvitationReply$Type;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/InvitationReply$Type;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static InvitationReply_Type CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<InvitationReply_Type> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationReply_Type> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static InvitationReply_Type Accept =>
        InvitationReply_Type.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticAccept));
    public static InvitationReply_Type Expired =>
        InvitationReply_Type.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticExpired));
    public static InvitationReply_Type Refuse =>
        InvitationReply_Type.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticRefuse));
    public static InvitationReply_Type FromCode(int code) =>
        InvitationReply_Type.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticFromCode, Args.Builder.New(1).addInt(code).build()));
    public int GetCode() => InstanceHandle.CallRetInt(methodGetCode, Args.Empty);
    public static InvitationReply_Type ValueOf(string? name) =>
        InvitationReply_Type.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static InvitationReply_Type[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(InvitationReply_Type.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(InvitationReply_Type);
}
