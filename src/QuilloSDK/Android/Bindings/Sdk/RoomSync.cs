// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class RoomSync
{
    public const string Signature = "com/corvane/quillo/sdk/RoomSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddUserListener = ClassHandle.Handle.GetStaticMethodHandle("addUserListener", "(Lcom/corvane/quillo/sdk/Room;Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsUserListener = ClassHandle.Handle.GetStaticMethodHandle("containsUserListener", "(Lcom/corvane/quillo/sdk/Room;Lcom/corvane/quillo/sdk/Room$UserListener;)Z");
    private static readonly StaticMethodHandle methodStaticCreateUserProfileUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("createUserProfileUpdateListener", "(Lcom/corvane/quillo/sdk/Room;)Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/Room;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetId = ClassHandle.Handle.GetStaticMethodHandle("getId", "(Lcom/corvane/quillo/sdk/Room;)I");
    private static readonly StaticMethodHandle methodStaticGetJoinedUsers = ClassHandle.Handle.GetStaticMethodHandle("getJoinedUsers", "(Lcom/corvane/quillo/sdk/Room;)Ljava/util/Collection;");
    private static readonly StaticMethodHandle methodStaticGetMaxUsers = ClassHandle.Handle.GetStaticMethodHandle("getMaxUsers", "(Lcom/corvane/quillo/sdk/Room;)I");
    private static readonly StaticMethodHandle methodStaticGetName = ClassHandle.Handle.GetStaticMethodHandle("getName", "(Lcom/corvane/quillo/sdk/Room;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetSfsRoom = ClassHandle.Handle.GetStaticMethodHandle("getSfsRoom", "(Lcom/corvane/quillo/sdk/Room;)Lsfs2x/client/entities/Room;");
    private static readonly StaticMethodHandle methodStaticGetUserById = ClassHandle.Handle.GetStaticMethodHandle("getUserById", "(Lcom/corvane/quillo/sdk/Room;I)Lcom/corvane/quillo/sdk/User;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/Room;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/Room;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/Room;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxExtensionRequest = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxExtensionRequest", "(Lcom/corvane/quillo/sdk/Room;Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxRoomVariablesUpdate = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxRoomVariablesUpdate", "(Lcom/corvane/quillo/sdk/Room;Lsfs2x/client/core/BaseEvent;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxUserEnterRoom = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxUserEnterRoom", "(Lcom/corvane/quillo/sdk/Room;Lsfs2x/client/entities/User;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxUserExitRoom = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxUserExitRoom", "(Lcom/corvane/quillo/sdk/Room;Lsfs2x/client/entities/User;)V");
    private static readonly StaticMethodHandle methodStaticRemoveUserListener = ClassHandle.Handle.GetStaticMethodHandle("removeUserListener", "(Lcom/corvane/quillo/sdk/Room;Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly StaticMethodHandle methodStaticToSFSUsersIds = ClassHandle.Handle.GetStaticMethodHandle("toSFSUsersIds", "(Lcom/corvane/quillo/sdk/Room;Ljava/util/Collection;)Ljava/util/Collection;");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/Room;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(RoomSync), nameof(RoomSync), ClassHandle.Handle);

    public static void AddUserListener(Room thizz, Room_UserListener userListener) =>
        mirror.CallRetVoid(nameof(AddUserListener), methodStaticAddUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static bool ContainsUserListener(Room thizz, Room_UserListener userListener) =>
        mirror.CallRetBoolean(nameof(ContainsUserListener), methodStaticContainsUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static UserProfile_UpdateListener CreateUserProfileUpdateListener(Room thizz) =>
        UserProfile_UpdateListener.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateUserProfileUpdateListener), methodStaticCreateUserProfileUpdateListener, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static bool Equals(Room thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static int GetId(Room thizz) =>
        mirror.CallRetInt(nameof(GetId), methodStaticGetId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Java.Util.Collection GetJoinedUsers(Room thizz) =>
        Java.Util.Collection.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetJoinedUsers), methodStaticGetJoinedUsers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int GetMaxUsers(Room thizz) =>
        mirror.CallRetInt(nameof(GetMaxUsers), methodStaticGetMaxUsers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetName(Room thizz) =>
        mirror.CallRetString(nameof(GetName), methodStaticGetName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static InstanceHandle GetSfsRoom(Room thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetSfsRoom), methodStaticGetSfsRoom, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static User GetUserById(Room thizz, int id) =>
        User.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetUserById), methodStaticGetUserById, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInt(id).build()));
    public static int HashCode(Room thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(Room thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(Room thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnSmartFoxExtensionRequest(Room thizz, string? command, Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters) =>
        mirror.CallRetVoid(nameof(OnSmartFoxExtensionRequest), methodStaticOnSmartFoxExtensionRequest, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(command).addInstanceHandle(parameters.InstanceHandle).build());
    public static void OnSmartFoxRoomVariablesUpdate(Room thizz, InstanceHandle baseEvent) =>
        mirror.CallRetVoid(nameof(OnSmartFoxRoomVariablesUpdate), methodStaticOnSmartFoxRoomVariablesUpdate, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(baseEvent).build());
    public static void OnSmartFoxUserEnterRoom(Room thizz, InstanceHandle user) =>
        mirror.CallRetVoid(nameof(OnSmartFoxUserEnterRoom), methodStaticOnSmartFoxUserEnterRoom, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(user).build());
    public static void OnSmartFoxUserExitRoom(Room thizz, InstanceHandle user) =>
        mirror.CallRetVoid(nameof(OnSmartFoxUserExitRoom), methodStaticOnSmartFoxUserExitRoom, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(user).build());
    public static void RemoveUserListener(Room thizz, Room_UserListener userListener) =>
        mirror.CallRetVoid(nameof(RemoveUserListener), methodStaticRemoveUserListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userListener.InstanceHandle).build());
    public static Java.Util.Collection ToSFSUsersIds(Room thizz, Java.Util.Collection users) =>
        Java.Util.Collection.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(ToSFSUsersIds), methodStaticToSFSUsersIds, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(users.InstanceHandle).build()));
    public static string? ToString(Room thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
