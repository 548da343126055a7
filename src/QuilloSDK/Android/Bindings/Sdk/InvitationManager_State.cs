// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationManager_State(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationManager$State";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticNotAuthenticated = ClassHandle.Handle.GetStaticFieldHandle("NOT_AUTHENTICATED", "Lcom/corvane/quillo/sdk/InvitationManager$State;");
    private static readonly StaticFieldHandle fieldStaticNotConnected = ClassHandle.Handle.GetStaticFieldHandle("NOT_CONNECTED", "Lcom/corvane/quillo/sdk/InvitationManager$State;");
    private static readonly StaticFieldHandle fieldStaticReady = ClassHandle.Handle.GetStaticFieldHandle("READY", "Lcom/corvane/quillo/sdk/InvitationManager$State;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/InvitationManager$State;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/InvitationManager$State;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static InvitationManager_State CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<InvitationManager_State> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationManager_State> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static InvitationManager_State NotAuthenticated =>
        InvitationManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotAuthenticated));
    public static InvitationManager_State NotConnected =>
        InvitationManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotConnected));
    public static InvitationManager_State Ready =>
        InvitationManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticReady));
    public static InvitationManager_State ValueOf(string? name) =>
        InvitationManager_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static InvitationManager_State[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(InvitationManager_State.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(InvitationManager_State);
}
