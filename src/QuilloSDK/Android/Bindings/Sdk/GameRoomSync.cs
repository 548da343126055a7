// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class GameRoomSync
{
    public const string Signature = "com/corvane/quillo/sdk/GameRoomSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddCountdownListener = ClassHandle.Handle.GetStaticMethodHandle("addCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)V");
    private static readonly StaticMethodHandle methodStaticAddMessageListener = ClassHandle.Handle.GetStaticMethodHandle("addMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)V");
    private static readonly StaticMethodHandle methodStaticAddStateListener = ClassHandle.Handle.GetStaticMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticAddUserListener = ClassHandle.Handle.GetStaticMethodHandle("addUserListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly StaticMethodHandle methodStaticAddUserResourcesLoadedListener = ClassHandle.Handle.GetStaticMethodHandle("addUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsCountdownListener = ClassHandle.Handle.GetStaticMethodHandle("containsCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsMessageListener = ClassHandle.Handle.GetStaticMethodHandle("containsMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsStateListener = ClassHandle.Handle.GetStaticMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$StateListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsUserListener = ClassHandle.Handle.GetStaticMethodHandle("containsUserListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Room$UserListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsUserResourcesLoadedListener = ClassHandle.Handle.GetStaticMethodHandle("containsUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)Z");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/GameRoom;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetCountdownValue = ClassHandle.Handle.GetStaticMethodHandle("getCountdownValue", "(Lcom/corvane/quillo/sdk/GameRoom;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticGetId = ClassHandle.Handle.GetStaticMethodHandle("getId", "(Lcom/corvane/quillo/sdk/GameRoom;)I");
    private static readonly StaticMethodHandle methodStaticGetJoinedUsers = ClassHandle.Handle.GetStaticMethodHandle("getJoinedUsers", "(Lcom/corvane/quillo/sdk/GameRoom;)Ljava/util/Collection;");
    private static readonly StaticMethodHandle methodStaticGetMaxUsers = ClassHandle.Handle.GetStaticMethodHandle("getMaxUsers", "(Lcom/corvane/quillo/sdk/GameRoom;)I");
    private static readonly StaticMethodHandle methodStaticGetName = ClassHandle.Handle.GetStaticMethodHandle("getName", "(Lcom/corvane/quillo/sdk/GameRoom;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetStartingPlayer = ClassHandle.Handle.GetStaticMethodHandle("getStartingPlayer", "(Lcom/corvane/quillo/sdk/GameRoom;)Lcom/corvane/quillo/sdk/User;");
    private static readonly StaticMethodHandle methodStaticGetState = ClassHandle.Handle.GetStaticMethodHandle("getState", "(Lcom/corvane/quillo/sdk/GameRoom;)Lcom/corvane/quillo/sdk/GameRoom$State;");
    private static readonly StaticMethodHandle methodStaticGetUserById = ClassHandle.Handle.GetStaticMethodHandle("getUserById", "(Lcom/corvane/quillo/sdk/GameRoom;I)Lcom/corvane/quillo/sdk/User;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/GameRoom;)I");
    private static readonly StaticMethodHandle methodStaticIsMeStarts = ClassHandle.Handle.GetStaticMethodHandle("isMeStarts", "(Lcom/corvane/quillo/sdk/GameRoom;)Z");
    private static readonly StaticMethodHandle methodStaticIsUserResourcesLoaded = ClassHandle.Handle.GetStaticMethodHandle("isUserResourcesLoaded", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/User;)Z");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/GameRoom;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/GameRoom;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxExtensionRequest = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxExtensionRequest", "(Lcom/corvane/quillo/sdk/GameRoom;Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxRoomVariablesUpdate = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxRoomVariablesUpdate", "(Lcom/corvane/quillo/sdk/GameRoom;Lsfs2x/client/core/BaseEvent;)V");
    private static readonly StaticMethodHandle methodStaticRemoveCountdownListener = ClassHandle.Handle.GetStaticMethodHandle("removeCountdownListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$CountdownListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveMessageListener = ClassHandle.Handle.GetStaticMethodHandle("removeMessageListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$MessageListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveStateListener = ClassHandle.Handle.GetStaticMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveUserListener = ClassHandle.Handle.GetStaticMethodHandle("removeUserListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveUserResourcesLoadedListener = ClassHandle.Handle.GetStaticMethodHandle("removeUserResourcesLoadedListener", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/GameRoom$UserResourcesLoadedListener;)V");
    private static readonly StaticMethodHandle methodStaticSendMessage1 = ClassHandle.Handle.GetStaticMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Data;)V");
    private static readonly StaticMethodHandle methodStaticSendMessage2 = ClassHandle.Handle.GetStaticMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Data;Lcom/corvane/quillo/sdk/User;)V");
    private static readonly StaticMethodHandle methodStaticSendMessage3 = ClassHandle.Handle.GetStaticMethodHandle("sendMessage", "(Lcom/corvane/quillo/sdk/GameRoom;Lcom/corvane/quillo/sdk/Data;Ljava/util/Collection;)V");
    private static readonly StaticMethodHandle methodStaticSendPong = ClassHandle.Handle.GetStaticMethodHandle("sendPong", "(Lcom/corvane/quillo/sdk/GameRoom;)V");
    private static readonly StaticMethodHandle methodStaticSendReady = ClassHandle.Handle.GetStaticMethodHandle("sendReady", "(Lcom/corvane/quillo/sdk/GameRoom;)V");
    private static readonly StaticMethodHandle methodStaticSetMyResourcesLoaded = ClassHandle.Handle.GetStaticMethodHandle("setMyResourcesLoaded", "(Lcom/corvane/quillo/sdk/GameRoom;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/GameRoom;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(GameRoomSync), nameof(GameRoomSync), ClassHandle.Handle);

    public static void AddCountdownListener(GameRoom thizz, GameRoom_CountdownListener countdownListener) =>
        mirror.CallRetVoid(nameof(AddCountdownListener), methodStaticAddCountdownListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(countdownListener.InstanceHandle).build());
    public static void AddMessageListener(GameRoom thizz, GameRoom_MessageListener messageListener) =>
        mirror.CallRetVoid(nameof(AddMessageListener), methodStaticAddMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(messageListener.InstanceHandle).build());
    public static void AddStateListener(GameRoom thizz, GameRoom_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(AddStateListener), methodStaticAddStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static void AddUserListener(GameRoom thizz, Room_UserListener userListener) =>
        mirror.CallRetVoid(nameof(AddUserListener), methodStaticAddUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static void AddUserResourcesLoadedListener(GameRoom thizz, GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        mirror.CallRetVoid(nameof(AddUserResourcesLoadedListener), methodStaticAddUserResourcesLoadedListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public static bool ContainsCountdownListener(GameRoom thizz, GameRoom_CountdownListener countdownListener) =>
        mirror.CallRetBoolean(nameof(ContainsCountdownListener), methodStaticContainsCountdownListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(countdownListener.InstanceHandle).build());
    public static bool ContainsMessageListener(GameRoom thizz, GameRoom_MessageListener messageListener) =>
        mirror.CallRetBoolean(nameof(ContainsMessageListener), methodStaticContainsMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(messageListener.InstanceHandle).build());
    public static bool ContainsStateListener(GameRoom thizz, GameRoom_StateListener stateListener) =>
        mirror.CallRetBoolean(nameof(ContainsStateListener), methodStaticContainsStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static bool ContainsUserListener(GameRoom thizz, Room_UserListener userListener) =>
        mirror.CallRetBoolean(nameof(ContainsUserListener), methodStaticContainsUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static bool ContainsUserResourcesLoadedListener(GameRoom thizz, GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        mirror.CallRetBoolean(nameof(ContainsUserResourcesLoadedListener), methodStaticContainsUserResourcesLoadedListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public static bool Equals(GameRoom thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Java.Lang.Integer GetCountdownValue(GameRoom thizz) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetCountdownValue), methodStaticGetCountdownValue, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int GetId(GameRoom thizz) =>
        mirror.CallRetInt(nameof(GetId), methodStaticGetId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Java.Util.Collection GetJoinedUsers(GameRoom thizz) =>
        Java.Util.Collection.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetJoinedUsers), methodStaticGetJoinedUsers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int GetMaxUsers(GameRoom thizz) =>
        mirror.CallRetInt(nameof(GetMaxUsers), methodStaticGetMaxUsers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetName(GameRoom thizz) =>
        mirror.CallRetString(nameof(GetName), methodStaticGetName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static User GetStartingPlayer(GameRoom thizz) =>
        User.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetStartingPlayer), methodStaticGetStartingPlayer, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static GameRoom_State GetState(GameRoom thizz) =>
        GameRoom_State.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetState), methodStaticGetState, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static User GetUserById(GameRoom thizz, int id) =>
        User.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetUserById), methodStaticGetUserById, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInt(id).build()));
    public static int HashCode(GameRoom thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsMeStarts(GameRoom thizz) =>
        mirror.CallRetBoolean(nameof(IsMeStarts), methodStaticIsMeStarts, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsUserResourcesLoaded(GameRoom thizz, User user) =>
        mirror.CallRetBoolean(nameof(IsUserResourcesLoaded), methodStaticIsUserResourcesLoaded, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(user.InstanceHandle).build());
    public static void Notify(GameRoom thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(GameRoom thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnSmartFoxExtensionRequest(GameRoom thizz, string? command, Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters) =>
        mirror.CallRetVoid(nameof(OnSmartFoxExtensionRequest), methodStaticOnSmartFoxExtensionRequest, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(command).addInstanceHandle(parameters.InstanceHandle).build());
    public static void OnSmartFoxRoomVariablesUpdate(GameRoom thizz, InstanceHandle baseEvent) =>
        mirror.CallRetVoid(nameof(OnSmartFoxRoomVariablesUpdate), methodStaticOnSmartFoxRoomVariablesUpdate, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(baseEvent).build());
    public static void RemoveCountdownListener(GameRoom thizz, GameRoom_CountdownListener countdownListener) =>
        mirror.CallRetVoid(nameof(RemoveCountdownListener), methodStaticRemoveCountdownListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(countdownListener.InstanceHandle).build());
    public static void RemoveMessageListener(GameRoom thizz, GameRoom_MessageListener messageListener) =>
        mirror.CallRetVoid(nameof(RemoveMessageListener), methodStaticRemoveMessageListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(messageListener.InstanceHandle).build());
    public static void RemoveStateListener(GameRoom thizz, GameRoom_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(RemoveStateListener), methodStaticRemoveStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static void RemoveUserListener(GameRoom thizz, Room_UserListener userListener) =>
        mirror.CallRetVoid(nameof(RemoveUserListener), methodStaticRemoveUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static void RemoveUserResourcesLoadedListener(GameRoom thizz, GameRoom_UserResourcesLoadedListener userResourcesLoadedListener) =>
        mirror.CallRetVoid(nameof(RemoveUserResourcesLoadedListener), methodStaticRemoveUserResourcesLoadedListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userResourcesLoadedListener.InstanceHandle).build());
    public static void SendMessage1(GameRoom thizz, Data message) =>
        mirror.CallRetVoid(nameof(SendMessage1), methodStaticSendMessage1, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(message.InstanceHandle).build());
    public static void SendMessage2(GameRoom thizz, Data message, User recipient) =>
        mirror.CallRetVoid(nameof(SendMessage2), methodStaticSendMessage2, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(message.InstanceHandle).addInstanceHandle(recipient.InstanceHandle).build());
    public static void SendMessage3(GameRoom thizz, Data message, Java.Util.Collection recipients) =>
        mirror.CallRetVoid(nameof(SendMessage3), methodStaticSendMessage3, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(message.InstanceHandle).addInstanceHandle(recipients.InstanceHandle).build());
    public static void SendPong(GameRoom thizz) =>
        mirror.CallRetVoid(nameof(SendPong), methodStaticSendPong, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void SendReady(GameRoom thizz) =>
        mirror.CallRetVoid(nameof(SendReady), methodStaticSendReady, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void SetMyResourcesLoaded(GameRoom thizz) =>
        mirror.CallRetVoid(nameof(SetMyResourcesLoaded), methodStaticSetMyResourcesLoaded, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(GameRoom thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
