// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameRoom(Room RoomInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoom";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticRoomVariableReady = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_READY", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableReadyCounter = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_READY_COUNTER", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableResourcesLoaded = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_RESOURCES_LOADED", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableResourcesLoadedPrefix = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_RESOURCES_LOADED_PREFIX", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableStartingPlayer = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_STARTING_PLAYER", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticRoomVariableState = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_STATE", "Ljava/lang/String;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;Lsfs2x/client/entities/Room;)V");
    private static readonly MethodHandle methodAddCountdownListener = ClassHandle.Handle.GetMethodHandle("addCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)V");
    private static readonly MethodHandle methodAddMessageListener = ClassHandle.Handle.GetMethodHandle("addMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)V");
    private static readonly MethodHandle methodAddStateListener = ClassHandle.Handle.GetMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/GameRoom$StateListener;)V");
    private static readonly MethodHandle methodAddUserResourcesLoadedListener = ClassHandle.Handle.GetMethodHandle("addUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)V");
    private static readonly MethodHandle methodContainsCountdownListener = ClassHandle.Handle.GetMethodHandle("containsCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)Z");
    private static readonly MethodHandle methodContainsMessageListener = ClassHandle.Handle.GetMethodHandle("containsMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)Z");
    private static readonly MethodHandle methodContainsStateListener = ClassHandle.Handle.GetMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/GameRoom$StateListener;)Z");
    private static readonly MethodHandle methodContainsUserResourcesLoadedListener = ClassHandle.Handle.GetMethodHandle("containsUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)Z");
    private static readonly MethodHandle methodGetCountdownValue = ClassHandle.Handle.GetMethodHandle("getCountdownValue", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetStartingPlayer = ClassHandle.Handle.GetMethodHandle("getStartingPlayer", "()Lcom/corvane/quillo/sdk/User;");
    private static readonly MethodHandle methodGetState = ClassHandle.Handle.GetMethodHandle("getState", "()Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly MethodHandle methodIsMeStarts = ClassHandle.Handle.GetMethodHandle("isMeStarts", "()Z");
    private static readonly MethodHandle methodIsUserResourcesLoaded = ClassHandle.Handle.GetMethodHandle("isUserResourcesLoaded", "(Lcom/corvane/quillo/sdk/User;)Z");
    private static readonly MethodHandle methodOnSmartFoxExtensionRequest = ClassHandle.Handle.GetMethodHandle("onSmartFoxExtensionRequest", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodOnSmartFoxRoomVariablesUpdate = ClassHandle.Handle.GetMethodHandle("onSmartFoxRoomVariablesUpdate", "(Lsfs2x/client/core/BaseEvent;)V");
    private static readonly MethodHandle methodRemoveCountdownListener = ClassHandle.Handle.GetMethodHandle("removeCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)V");
    private static readonly MethodHandle methodRemoveMessageListener = ClassHandle.Handle.GetMethodHandle("removeMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)V");
    private static readonly MethodHandle methodRemoveStateListener = ClassHandle.Handle.GetMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/GameRoom$StateListener;)V");
    private static readonly MethodHandle methodRemoveUserResourcesLoadedListener = ClassHandle.Handle.GetMethodHandle("removeUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)V");
    private static readonly MethodHandle methodSendMessage1 = ClassHandle.Handle.GetMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/Data;)V");
    private static readonly MethodHandle methodSendMessage2 = ClassHandle.Handle.GetMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/Data;Lcom/corvane/quillo/sdk/User;)V");
    private static readonly MethodHandle methodSendMessage3 = ClassHandle.Handle.GetMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/Data;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodSendPong = ClassHandle.Handle.GetMethodHandle("sendPong", "()V");
    private static readonly MethodHandle methodSendReady = ClassHandle.Handle.GetMethodHandle("sendReady", "()V");
    private static readonly MethodHandle methodSetMyResourcesLoaded = ClassHandle.Handle.GetMethodHandle("setMyResourcesLoaded", "()V");

    public readonly InstanceHandle InstanceHandle => RoomInterface.InstanceHandle;
    public static GameRoom CreateFromInstanceHandle(InstanceHandle handle) => new(Room.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<GameRoom> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameRoom> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static string? RoomVariableReady => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableReady);
    public static string? RoomVariableReadyCounter => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableReadyCounter);
    public static string? RoomVariableResourcesLoaded => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableResourcesLoaded);
    public static string? RoomVariableResourcesLoadedPrefix =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableResourcesLoadedPrefix);
    public static string? RoomVariableStartingPlayer => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableStartingPlayer);
    public static string? RoomVariableState => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableState);
    public static GameRoom Create(Quillo quillo, InstanceHandle room) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(quillo.InstanceHandle).addInstanceHandle(room).build()));
    public void AddCountdownListener(GameRoom_CountdownListener countdownListener) =>
        InstanceHandle.CallRetVoid(methodAddCountdownListener, Args.Builder.New(1).addInstanceHandle(countdownListener.InstanceHandle).build());
    public void AddMessageListener(GameRoom_MessageListener messageListener) =>
        InstanceHandle.CallRetVoid(methodAddMessageListener, Args.Builder.New(1).addInstanceHandle(messageListener.InstanceHandle).build());
    public void AddStateListener(GameRoom_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodAddStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void AddUserResourcesLoadedListener(GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        InstanceHandle.CallRetVoid(methodAddUserResourcesLoadedListener, Args.Builder.New(1).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public bool ContainsCountdownListener(GameRoom_CountdownListener countdownListener) =>
        InstanceHandle.CallRetBoolean(methodContainsCountdownListener, Args.Builder.New(1).addInstanceHandle(countdownListener.InstanceHandle).build());
    public bool ContainsMessageListener(GameRoom_MessageListener messageListener) =>
        InstanceHandle.CallRetBoolean(methodContainsMessageListener, Args.Builder.New(1).addInstanceHandle(messageListener.InstanceHandle).build());
    public bool ContainsStateListener(GameRoom_StateListener stateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public bool ContainsUserResourcesLoadedListener(GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        InstanceHandle.CallRetBoolean(methodContainsUserResourcesLoadedListener, Args.Builder.New(1).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public Java.Lang.Integer GetCountdownValue() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetCountdownValue, Args.Empty));
    public User GetStartingPlayer() =>
        User.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetStartingPlayer, Args.Empty));
    public GameRoom_State GetState() =>
        GameRoom_State.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetState, Args.Empty));
    public bool IsMeStarts() => InstanceHandle.CallRetBoolean(methodIsMeStarts, Args.Empty);
    public bool IsUserResourcesLoaded(User user) =>
        InstanceHandle.CallRetBoolean(methodIsUserResourcesLoaded, Args.Builder.New(1).addInstanceHandle(user.InstanceHandle).build());
    public void OnSmartFoxExtensionRequest(string? command, Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxExtensionRequest, Args.Builder.New(2).addString(command).addInstanceHandle(parameters.InstanceHandle).build());
    public void OnSmartFoxRoomVariablesUpdate(InstanceHandle baseEvent) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxRoomVariablesUpdate, Args.Builder.New(1).addInstanceHandle(baseEvent).build());
    public void RemoveCountdownListener(GameRoom_CountdownListener countdownListener) =>
        InstanceHandle.CallRetVoid(methodRemoveCountdownListener, Args.Builder.New(1).addInstanceHandle(countdownListener.InstanceHandle).build());
    public void RemoveMessageListener(GameRoom_MessageListener messageListener) =>
        InstanceHandle.CallRetVoid(methodRemoveMessageListener, Args.Builder.New(1).addInstanceHandle(messageListener.InstanceHandle).build());
    public void RemoveStateListener(GameRoom_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void RemoveUserResourcesLoadedListener(GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        InstanceHandle.CallRetVoid(methodRemoveUserResourcesLoadedListener, Args.Builder.New(1).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public void SendMessage1(Data message) =>
        InstanceHandle.CallRetVoid(methodSendMessage1, Args.Builder.New(1).addInstanceHandle(message.InstanceHandle).build());
    public void SendMessage2(Data message, User recipient) =>
        InstanceHandle.CallRetVoid(methodSendMessage2, Args.Builder.New(2).addInstanceHandle(message.InstanceHandle).addInstanceHandle(recipient.InstanceHandle).build());
    public void SendMessage3(Data message, Java.Util.Collection recipients) =>
        InstanceHandle.CallRetVoid(methodSendMessage3, Args.Builder.New(2).addInstanceHandle(message.InstanceHandle).addInstanceHandle(recipients.InstanceHandle).build());
    public void SendPong() => InstanceHandle.CallRetVoid(methodSendPong, Args.Empty);
    public void SendReady() => InstanceHandle.CallRetVoid(methodSendReady, Args.Empty);
    public void SetMyResourcesLoaded() => InstanceHandle.CallRetVoid(methodSetMyResourcesLoaded, Args.Empty);
    public override readonly string ToString() => nameof(GameRoom);
}
