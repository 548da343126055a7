// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct LobbyRoom(Room RoomInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/LobbyRoom";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticGroupLobbies = ClassHandle.Handle.GetStaticFieldHandle("GROUP_LOBBIES", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableLobby = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_LOBBY", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableOwner = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_OWNER", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableState = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_STATE", "Ljava/lang/String;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;Lsfs2x/client/entities/Room;)V");
    private static readonly MethodHandle methodAddStateListener = ClassHandle.Handle.GetMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/LobbyRoom$StateListener;)V");
    private static readonly MethodHandle methodCancel = ClassHandle.Handle.GetMethodHandle("cancel", "()V");
    private static readonly MethodHandle methodContainsStateListener = ClassHandle.Handle.GetMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/LobbyRoom$StateListener;)Z");
    private static readonly StaticMethodHandle methodStaticCreateRoomSettings = ClassHandle.Handle.GetStaticMethodHandle("createRoomSettings", "(Ljava/lang/String;Ljava/lang/String;Lcom/corvane/quillo/sdk/GameSettings;I)Lsfs2x/client/requests/RoomSettings;");
    private static readonly MethodHandle methodGetState = ClassHandle.Handle.GetMethodHandle("getState", "()Lcom/corvane/quillo/sdk/LobbyRoom$State;");
    private static readonly MethodHandle methodIAmHost = ClassHandle.Handle.GetMethodHandle("iAmHost", "()Z");
    private static readonly MethodHandle methodOnSmartFoxRoomVariablesUpdate = ClassHandle.Handle.GetMethodHandle("onSmartFoxRoomVariablesUpdate", "(Lsfs2x/client/core/BaseEvent;)V");
    private static readonly MethodHandle methodPlay = ClassHandle.Handle.GetMethodHandle("play", "()V");
    private static readonly MethodHandle methodRemoveStateListener = ClassHandle.Handle.GetMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/LobbyRoom$StateListener;)V");
    private static readonly MethodHandle methodRestart = ClassHandle.Handle.GetMethodHandle("restart", "()V");

    public readonly InstanceHandle InstanceHandle => RoomInterface.InstanceHandle;
    public static LobbyRoom CreateFromInstanceHandle(InstanceHandle handle) => new(Room.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<LobbyRoom> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<LobbyRoom> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static string? GroupLobbies => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticGroupLobbies);
    public static string? RoomVariableLobby => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableLobby);
    public static string? RoomVariableOwner => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableOwner);
    public static string? RoomVariableState => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableState);
    public static LobbyRoom Create(Quillo quillo, InstanceHandle room) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(quillo.InstanceHandle).addInstanceHandle(room).build()));
    public void AddStateListener(LobbyRoom_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodAddStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void Cancel() => InstanceHandle.CallRetVoid(methodCancel, Args.Empty);
    public bool ContainsStateListener(LobbyRoom_StateListener stateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public static InstanceHandle CreateRoomSettings(string? name, string? password, GameSettings gameSettings, int ownerId) =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateRoomSettings, Args.Builder.New(4).addString(name).addString(password).addInstanceHandle(gameSettings.InstanceHandle).addInt(ownerId).build());
    public LobbyRoom_State GetState() =>
        LobbyRoom_State.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetState, Args.Empty));
    public bool IAmHost() => InstanceHandle.CallRetBoolean(methodIAmHost, Args.Empty);
    public void OnSmartFoxRoomVariablesUpdate(InstanceHandle baseEvent) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxRoomVariablesUpdate, Args.Builder.New(1).addInstanceHandle(baseEvent).build());
    public void Play() => InstanceHandle.CallRetVoid(methodPlay, Args.Empty);
    public void RemoveStateListener(LobbyRoom_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void Restart() => InstanceHandle.CallRetVoid(methodRestart, Args.Empty);
    public override readonly string ToString() => nameof(LobbyRoom);
}
