// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct LobbyRoom_State(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/LobbyRoom$State";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticAutomatching = ClassHandle.Handle.GetStaticFieldHandle("AUTOMATCHING", "Lcom/corvane/quillo/sdk/LobbyRoom$State;");
    private static readonly StaticFieldHandle fieldStaticInviting = ClassHandle.Handle.GetStaticFieldHandle("INVITING", "Lcom/corvane/quillo/sdk/LobbyRoom$State;");
    private static readonly StaticFieldHandle fieldStaticReady = ClassHandle.Handle.GetStaticFieldHandle("READY", "Lcom/corvane/quillo/sdk/LobbyRoom$State;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/LobbyRoom$State;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/LobbyRoom$State;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static LobbyRoom_State CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<LobbyRoom_State> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<LobbyRoom_State> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static LobbyRoom_State Automatching =>
        LobbyRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticAutomatching));
    public static LobbyRoom_State Inviting =>
        LobbyRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticInviting));
    public static LobbyRoom_State Ready =>
        LobbyRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticReady));
    public static LobbyRoom_State ValueOf(string? name) =>
        LobbyRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static LobbyRoom_State[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(LobbyRoom_State.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(LobbyRoom_State);
}
