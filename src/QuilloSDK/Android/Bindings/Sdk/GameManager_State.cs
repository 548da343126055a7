// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameManager_State(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameManager$State";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticAutomatching = ClassHandle.Handle.GetStaticFieldHandle("AUTOMATCHING", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticFinished = ClassHandle.Handle.GetStaticFieldHandle("FINISHED", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticJoiningLobby = ClassHandle.Handle.GetStaticFieldHandle("JOINING_LOBBY", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticLobby = ClassHandle.Handle.GetStaticFieldHandle("LOBBY", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticNotAuthenticated = ClassHandle.Handle.GetStaticFieldHandle("NOT_AUTHENTICATED", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticNotConnected = ClassHandle.Handle.GetStaticFieldHandle("NOT_CONNECTED", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticPlaying = ClassHandle.Handle.GetStaticFieldHandle("PLAYING", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticReady = ClassHandle.Handle.GetStaticFieldHandle("READY", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticFieldHandle fieldStaticWaitingForPlayersReady = ClassHandle.Handle.GetStaticFieldHandle("WAITING_FOR_PLAYERS_READY", "Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/GameManager$State;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/GameManager$State;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static GameManager_State CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<GameManager_State> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameManager_State> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static GameManager_State Automatching =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticAutomatching));
    public static GameManager_State Finished =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticFinished));
    public static GameManager_State JoiningLobby =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticJoiningLobby));
    public static GameManager_State Lobby =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticLobby));
    public static GameManager_State NotAuthenticated =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotAuthenticated));
    public static GameManager_State NotConnected =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotConnected));
    public static GameManager_State Playing =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticPlaying));
    public static GameManager_State Ready =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticReady));
    public static GameManager_State WaitingForPlayersReady =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticWaitingForPlayersReady));
    public static GameManager_State ValueOf(string? name) =>
        GameManager_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static GameManager_State[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(GameManager_State.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(GameManager_State);
}
