// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Buddy(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Buddy";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lsfs2x/client/entities/Buddy;Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddBlockStateListener = ClassHandle.Handle.GetMethodHandle("addBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)V");
    private static readonly MethodHandle methodAddDataUpdateListener = ClassHandle.Handle.GetMethodHandle("addDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)V");
    private static readonly MethodHandle methodAddOnlineStateListener = ClassHandle.Handle.GetMethodHandle("addOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)V");
    private static readonly MethodHandle methodContainsBlockStateListener = ClassHandle.Handle.GetMethodHandle("containsBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)Z");
    private static readonly MethodHandle methodContainsDataUpdateListener = ClassHandle.Handle.GetMethodHandle("containsDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)Z");
    private static readonly MethodHandle methodContainsOnlineStateListener = ClassHandle.Handle.GetMethodHandle("containsOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)Z");
    private static readonly MethodHandle methodEquals = ClassHandle.Handle.GetMethodHandle("equals", "(Ljava/lang/Object;)Z");
    private static readonly MethodHandle methodGetId = ClassHandle.Handle.GetMethodHandle("getId", "()I");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetProfile = ClassHandle.Handle.GetMethodHandle("getProfile", "()Lcom/corvane/quillo/sdk/UserProfile;");
    private static readonly MethodHandle methodGetSfsBuddy = ClassHandle.Handle.GetMethodHandle("getSfsBuddy", "()Lsfs2x/client/entities/Buddy;");
    private static readonly MethodHandle methodGetState = ClassHandle.Handle.GetMethodHandle("getState", "()Lcom/corvane/quillo/sdk/UserState;");
    private static readonly MethodHandle methodHashCode = ClassHandle.Handle.GetMethodHandle("hashCode", "()I");
    private static readonly MethodHandle methodIsBlocked = ClassHandle.Handle.GetMethodHandle("isBlocked", "()Z");
    private static readonly MethodHandle methodIsItMe = ClassHandle.Handle.GetMethodHandle("isItMe", "()Z");
    private static readonly MethodHandle methodIsOnline = ClassHandle.Handle.GetMethodHandle("isOnline", "()Z");
    private static readonly MethodHandle methodOnSmartFoxBuddyBlock = ClassHandle.Handle.GetMethodHandle("onSmartFoxBuddyBlock", "()V");
    private static readonly MethodHandle methodOnSmartFoxBuddyOnlineStateChange = ClassHandle.Handle.GetMethodHandle("onSmartFoxBuddyOnlineStateChange", "()V");
    private static readonly MethodHandle methodOnSmartFoxBuddyVariablesUpdate = ClassHandle.Handle.GetMethodHandle("onSmartFoxBuddyVariablesUpdate", "(Ljava/util/List;)V");
    private static readonly MethodHandle methodRemoveBlockStateListener = ClassHandle.Handle.GetMethodHandle("removeBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)V");
    private static readonly MethodHandle methodRemoveDataUpdateListener = ClassHandle.Handle.GetMethodHandle("removeDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)V");
    private static readonly MethodHandle methodRemoveOnlineStateListener = ClassHandle.Handle.GetMethodHandle("removeOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)V");
    private static readonly MethodHandle methodSetBlocked = ClassHandle.Handle.GetMethodHandle("setBlocked", "(Z)V");
    private static readonly MethodHandle methodSetOnline = ClassHandle.Handle.GetMethodHandle("setOnline", "(Z)V");
    private static readonly MethodHandle methodSetState = ClassHandle.Handle.GetMethodHandle("setState", "(Lcom/corvane/quillo/sdk/UserState;)V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Buddy CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Buddy> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Buddy> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static Buddy Create(InstanceHandle buddy, Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(2).addInstanceHandle(buddy).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddBlockStateListener(Buddy_BlockStateListener blockStateListener) =>
        InstanceHandle.CallRetVoid(methodAddBlockStateListener, Args.Builder.New(1).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public void AddDataUpdateListener(Buddy_DataUpdateListener dataUpdateListener) =>
        InstanceHandle.CallRetVoid(methodAddDataUpdateListener, Args.Builder.New(1).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public void AddOnlineStateListener(Buddy_OnlineStateListener onlineStateListener) =>
        InstanceHandle.CallRetVoid(methodAddOnlineStateListener, Args.Builder.New(1).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public bool ContainsBlockStateListener(Buddy_BlockStateListener blockStateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsBlockStateListener, Args.Builder.New(1).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public bool ContainsDataUpdateListener(Buddy_DataUpdateListener dataUpdateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsDataUpdateListener, Args.Builder.New(1).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public bool ContainsOnlineStateListener(Buddy_OnlineStateListener onlineStateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsOnlineStateListener, Args.Builder.New(1).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public bool Equals(Java.Lang.Object other) =>
        InstanceHandle.CallRetBoolean(methodEquals, Args.Builder.New(1).addInstanceHandle(other.InstanceHandle).build());
    public int GetId() => InstanceHandle.CallRetInt(methodGetId, Args.Empty);
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public UserProfile GetProfile() =>
        UserProfile.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetProfile, Args.Empty));
    public InstanceHandle GetSfsBuddy() => InstanceHandle.CallRetInstanceHandle(methodGetSfsBuddy, Args.Empty);
    public UserState GetState() => UserState.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetState, Args.Empty));
    public int HashCode() => InstanceHandle.CallRetInt(methodHashCode, Args.Empty);
    public bool IsBlocked() => InstanceHandle.CallRetBoolean(methodIsBlocked, Args.Empty);
    public bool IsItMe() => InstanceHandle.CallRetBoolean(methodIsItMe, Args.Empty);
    public bool IsOnline() => InstanceHandle.CallRetBoolean(methodIsOnline, Args.Empty);
    public void OnSmartFoxBuddyBlock() => InstanceHandle.CallRetVoid(methodOnSmartFoxBuddyBlock, Args.Empty);
    public void OnSmartFoxBuddyOnlineStateChange() => InstanceHandle.CallRetVoid(methodOnSmartFoxBuddyOnlineStateChange, Args.Empty);
    public void OnSmartFoxBuddyVariablesUpdate(Java.Util.List variables) =>
        InstanceHandle.CallRetVoid(methodOnSmartFoxBuddyVariablesUpdate, Args.Builder.New(1).addInstanceHandle(variables.InstanceHandle).build());
    public void RemoveBlockStateListener(Buddy_BlockStateListener blockStateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveBlockStateListener, Args.Builder.New(1).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public void RemoveDataUpdateListener(Buddy_DataUpdateListener dataUpdateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveDataUpdateListener, Args.Builder.New(1).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public void RemoveOnlineStateListener(Buddy_OnlineStateListener onlineStateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveOnlineStateListener, Args.Builder.New(1).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public void SetBlocked(bool blocked) => InstanceHandle.CallRetVoid(methodSetBlocked, Args.Builder.New(1).addBoolean(blocked).build());
    public void SetOnline(bool online) => InstanceHandle.CallRetVoid(methodSetOnline, Args.Builder.New(1).addBoolean(online).build());
    public void SetState(UserState userState) =>
        InstanceHandle.CallRetVoid(methodSetState, Args.Builder.New(1).addInstanceHandle(userState.InstanceHandle).build());
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
