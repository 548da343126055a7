// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Room(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Room";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticRoomVariableCloseWhenOwnerLeave = ClassHandle.Handle.GetStaticFieldHandle("ROOM_VARIABLE_CLOSE_WHEN_OWNER_LEAVE", "Ljava/lang/String;");
    private static readonly FieldHandle fieldQuillo = ClassHandle.Handle.GetFieldHandle("quillo", "Lcom/corvane/quillo/sdk/Quillo;");
    private static readonly FieldHandle fieldUserlisteners = ClassHandle.Handle.GetFieldHandle("userListeners", "Lcom/corvane/quillo/sdk/internal/utils/Listeners;");
    private static readonly FieldHandle fieldUserprofileupdatelistener = ClassHandle.Handle.GetFieldHandle("userProfileUpdateListener", "Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;Lsfs2x/client/entities/Room;)V");
    private static readonly MethodHandle methodAddUserListener = ClassHandle.Handle.GetMethodHandle("addUserListener", "(Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly MethodHandle methodContainsUserListener = ClassHandle.Handle.GetMethodHandle("containsUserListener", "(Lcom/corvane/quillo/sdk/Room$UserListener;)Z");
    private static readonly MethodHandle methodCreateUserProfileUpdateListener = ClassHandle.Handle.GetMethodHandle("createUserProfileUpdateListener", "()Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;");
    private static readonly MethodHandle methodEquals = ClassHandle.Handle.GetMethodHandle("equals", "(Ljava/lang/Object;)Z");
    private static readonly MethodHandle methodGetId = ClassHandle.Handle.GetMethodHandle("getId", "()I");
    private static readonly MethodHandle methodGetJoinedUsers = ClassHandle.Handle.GetMethodHandle("getJoinedUsers", "()Ljava/util/Collection;");
    private static readonly MethodHandle methodGetMaxUsers = ClassHandle.Handle.GetMethodHandle("getMaxUsers", "()I");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetSfsRoom = ClassHandle.Handle.GetMethodHandle("getSfsRoom", "()Lsfs2x/client/entities/Room;");
    private static readonly MethodHandle methodGetUserById = ClassHandle.Handle.GetMethodHandle("getUserById", "(I)Lcom/corvane/quillo/sdk/User;");
    private static readonly MethodHandle methodHashCode = ClassHandle.Handle.GetMethodHandle("hashCode", "()I");
    private static readonly MethodHandle methodOnSmartFoxExtensionRequest = ClassHandle.Handle.GetMethodHandle("onSmartFoxExtensionRequest", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodOnSmartFoxRoomVariablesUpdate = ClassHandle.Handle.GetMethodHandle("onSmartFoxRoomVariablesUpdate", "(Lsfs2x/client/core/BaseEvent;)V");
    private static readonly MethodHandle methodOnSmartFoxUserEnterRoom = ClassHandle.Handle.GetMethodHandle("onSmartFoxUserEnterRoom", "(Lsfs2x/client/entities/User;)V");
    private static readonly MethodHandle methodOnSmartFoxUserExitRoom = ClassHandle.Handle.GetMethodHandle("onSmartFoxUserExitRoom", "(Lsfs2x/client/entities/User;)V");
    private static readonly MethodHandle methodRemoveUserListener = ClassHandle.Handle.GetMethodHandle("removeUserListener", "(Lcom/corvane/quillo/sdk/Room$UserListener;)V");
    private static readonly MethodHandle methodToSFSUsersIds = ClassHandle.Handle.GetMethodHandle("toSFSUsersIds", "(Ljava/util/Collection;)Ljava/util/Collection;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Room CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Room> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Room> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static string? RoomVariableCloseWhenOwnerLeave =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticRoomVariableCloseWhenOwnerLeave);
    public Quillo Quillo => Quillo.CreateFromInstanceHandle(InstanceHandle.GetFieldRetInstanceHandle(fieldQuillo));
    public InstanceHandle Userlisteners => InstanceHandle.GetFieldRetInstanceHandle(fieldUserlisteners);
    public UserProfile_UpdateListener Userprofileupdatelistener =>
        UserProfile_UpdateListener.CreateFromInstanceHandle(InstanceHandle.GetFieldRetInstanceHandle(fieldUserprofileupdatelistener));
    public static Room Create(Quillo quillo, InstanceHandle room) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(quillo.InstanceHandle).addInstanceHandle(room).build()));
    public void AddUserListener(Room_UserListener userListener) =>
        InstanceHandle.CallRetVoid(methodAddUserListener, Args.Builder.New(1).addInstanceHandle(userListener.InstanceHandle).build());
    public bool ContainsUserListener(Room_UserListener userListener) =>
        InstanceHandle.CallRetBoolean(methodContainsUserListener, Args.Builder.New(1).addInstanceHandle(userListener.InstanceHandle).build());
    public UserProfile_UpdateListener CreateUserProfileUpdateListener() =>
        UserProfile_UpdateListener.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodCreateUserProfileUpdateListener, Args.Empty));
    public bool Equals(Java.Lang.Object other) =>
        InstanceHandle.CallRetBoolean(methodEquals, Args.Builder.New(1).addInstanceHandle(other.InstanceHandle).build());
    public int GetId() => InstanceHandle.CallRetInt(methodGetId, Args.Empty);
    public Java.Util.Collection GetJoinedUsers() =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetJoinedUsers, Args.Empty));
    public int GetMaxUsers() => InstanceHandle.CallRetInt(methodGetMaxUsers, Args.Empty);
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public InstanceHandle GetSfsRoom() => InstanceHandle.CallRetInstanceHandle(methodGetSfsRoom, Args.Empty);
    public User GetUserById(int id) =>
        User.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUserById, Args.Builder.New(1).addInt(id).build()));
    public int HashCode() => InstanceHandle.CallRetInt(methodHashCode, Args.Empty);
    public void OnSmartFoxExtensionRequest(string? command, Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxExtensionRequest, Args.Builder.New(2).addString(command).addInstanceHandle(parameters.InstanceHandle).build());
    public void OnSmartFoxRoomVariablesUpdate(InstanceHandle baseEvent) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxRoomVariablesUpdate, Args.Builder.New(1).addInstanceHandle(baseEvent).build());
    public void OnSmartFoxUserEnterRoom(InstanceHandle user) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxUserEnterRoom, Args.Builder.New(1).addInstanceHandle(user).build());
    public void OnSmartFoxUserExitRoom(InstanceHandle user) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxUserExitRoom, Args.Builder.New(1).addInstanceHandle(user).build());
    public void RemoveUserListener(Room_UserListener userListener) =>
        InstanceHandle.CallRetVoid(methodRemoveUserListener, Args.Builder.New(1).addInstanceHandle(userListener.InstanceHandle).build());
    public Java.Util.Collection ToSFSUsersIds(Java.Util.Collection users) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodToSFSUsersIds, Args.Builder.New(1).addInstanceHandle(users.InstanceHandle).build()));
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
