// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom_State(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom$State";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticFinished = ClassHandle.Handle.GetStaticFieldHandle("FINISHED", "Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticFieldHandle fieldStaticPlaying = ClassHandle.Handle.GetStaticFieldHandle("PLAYING", "Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticFieldHandle fieldStaticWaitingForPlayersReady = ClassHandle.Handle.GetStaticFieldHandle("WAITING_FOR_PLAYERS_READY", "Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticMethodHandle methodStaticGetSafelyFromId = ClassHandle.Handle.GetStaticMethodHandle("getSafelyFromId", "(Ljava/lang/Integer;)Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/GameRoom$State;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static GameRoom_State CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<GameRoom_State> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom_State> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static GameRoom_State Finished =>
        GameRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticFinished));
    public static GameRoom_State Playing =>
        GameRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticPlaying));
    public static GameRoom_State WaitingForPlayersReady =>
        GameRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticWaitingForPlayersReady));
    public static GameRoom_State GetSafelyFromId(Java.Lang.Integer id) =>
        GameRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticGetSafelyFromId, Args.Builder.New(1).addInstanceHandle(id.InstanceHandle).build()));
    public static GameRoom_State ValueOf(string? name) =>
        GameRoom_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static GameRoom_State[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(GameRoom_State.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(GameRoom_State);
}
