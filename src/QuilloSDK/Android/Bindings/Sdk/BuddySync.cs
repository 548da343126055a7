// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class BuddySync
{
    public const string Signature = "com/corvane/quillo/sdk/BuddySync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddBlockStateListener = ClassHandle.Handle.GetStaticMethodHandle("addBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)V");
    private static readonly StaticMethodHandle methodStaticAddDataUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("addDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)V");
    private static readonly StaticMethodHandle methodStaticAddOnlineStateListener = ClassHandle.Handle.GetStaticMethodHandle("addOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsBlockStateListener = ClassHandle.Handle.GetStaticMethodHandle("containsBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsDataUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("containsDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsOnlineStateListener = ClassHandle.Handle.GetStaticMethodHandle("containsOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)Z");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/Buddy;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetId = ClassHandle.Handle.GetStaticMethodHandle("getId", "(Lcom/corvane/quillo/sdk/Buddy;)I");
    private static readonly StaticMethodHandle methodStaticGetName = ClassHandle.Handle.GetStaticMethodHandle("getName", "(Lcom/corvane/quillo/sdk/Buddy;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetProfile = ClassHandle.Handle.GetStaticMethodHandle("getProfile", "(Lcom/corvane/quillo/sdk/Buddy;)Lcom/corvane/quillo/sdk/UserProfile;");
    private static readonly StaticMethodHandle methodStaticGetSfsBuddy = ClassHandle.Handle.GetStaticMethodHandle("getSfsBuddy", "(Lcom/corvane/quillo/sdk/Buddy;)Lsfs2x/client/entities/Buddy;");
    private static readonly StaticMethodHandle methodStaticGetState = ClassHandle.Handle.GetStaticMethodHandle("getState", "(Lcom/corvane/quillo/sdk/Buddy;)Lcom/corvane/quillo/sdk/UserState;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/Buddy;)I");
    private static readonly StaticMethodHandle methodStaticIsBlocked = ClassHandle.Handle.GetStaticMethodHandle("isBlocked", "(Lcom/corvane/quillo/sdk/Buddy;)Z");
    private static readonly StaticMethodHandle methodStaticIsItMe = ClassHandle.Handle.GetStaticMethodHandle("isItMe", "(Lcom/corvane/quillo/sdk/Buddy;)Z");
    private static readonly StaticMethodHandle methodStaticIsOnline = ClassHandle.Handle.GetStaticMethodHandle("isOnline", "(Lcom/corvane/quillo/sdk/Buddy;)Z");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/Buddy;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/Buddy;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxBuddyBlock = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxBuddyBlock", "(Lcom/corvane/quillo/sdk/Buddy;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxBuddyOnlineStateChange = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxBuddyOnlineStateChange", "(Lcom/corvane/quillo/sdk/Buddy;)V");
    private static readonly StaticMethodHandle methodStaticOnSmartFoxBuddyVariablesUpdate = ClassHandle.Handle.GetStaticMethodHandle("onSmartFoxBuddyVariablesUpdate", "(Lcom/corvane/quillo/sdk/Buddy;Ljava/util/List;)V");
    private static readonly StaticMethodHandle methodStaticRemoveBlockStateListener = ClassHandle.Handle.GetStaticMethodHandle("removeBlockStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$BlockStateListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveDataUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("removeDataUpdateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$DataUpdateListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveOnlineStateListener = ClassHandle.Handle.GetStaticMethodHandle("removeOnlineStateListener", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/Buddy$OnlineStateListener;)V");
    private static readonly StaticMethodHandle methodStaticSetBlocked = ClassHandle.Handle.GetStaticMethodHandle("setBlocked", "(Lcom/corvane/quillo/sdk/Buddy;Z)V");
    private static readonly StaticMethodHandle methodStaticSetOnline = ClassHandle.Handle.GetStaticMethodHandle("setOnline", "(Lcom/corvane/quillo/sdk/Buddy;Z)V");
    private static readonly StaticMethodHandle methodStaticSetState = ClassHandle.Handle.GetStaticMethodHandle("setState", "(Lcom/corvane/quillo/sdk/Buddy;Lcom/corvane/quillo/sdk/UserState;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/Buddy;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(BuddySync), nameof(BuddySync), ClassHandle.Handle);

    public static void AddBlockStateListener(Buddy thizz, Buddy_BlockStateListener blockStateListener) =>
        mirror.CallRetVoid(nameof(AddBlockStateListener), methodStaticAddBlockStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public static void AddDataUpdateListener(Buddy thizz, Buddy_DataUpdateListener dataUpdateListener) =>
        mirror.CallRetVoid(nameof(AddDataUpdateListener), methodStaticAddDataUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public static void AddOnlineStateListener(Buddy thizz, Buddy_OnlineStateListener onlineStateListener) =>
        mirror.CallRetVoid(nameof(AddOnlineStateListener), methodStaticAddOnlineStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public static bool ContainsBlockStateListener(Buddy thizz, Buddy_BlockStateListener blockStateListener) =>
        mirror.CallRetBoolean(nameof(ContainsBlockStateListener), methodStaticContainsBlockStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public static bool ContainsDataUpdateListener(Buddy thizz, Buddy_DataUpdateListener dataUpdateListener) =>
        mirror.CallRetBoolean(nameof(ContainsDataUpdateListener), methodStaticContainsDataUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public static bool ContainsOnlineStateListener(Buddy thizz, Buddy_OnlineStateListener onlineStateListener) =>
        mirror.CallRetBoolean(nameof(ContainsOnlineStateListener), methodStaticContainsOnlineStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public static bool Equals(Buddy thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static int GetId(Buddy thizz) =>
        mirror.CallRetInt(nameof(GetId), methodStaticGetId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetName(Buddy thizz) =>
        mirror.CallRetString(nameof(GetName), methodStaticGetName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static UserProfile GetProfile(Buddy thizz) =>
        UserProfile.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetProfile), methodStaticGetProfile, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static InstanceHandle GetSfsBuddy(Buddy thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetSfsBuddy), methodStaticGetSfsBuddy, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static UserState GetState(Buddy thizz) =>
        UserState.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetState), methodStaticGetState, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(Buddy thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsBlocked(Buddy thizz) =>
        mirror.CallRetBoolean(nameof(IsBlocked), methodStaticIsBlocked, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsItMe(Buddy thizz) =>
        mirror.CallRetBoolean(nameof(IsItMe), methodStaticIsItMe, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsOnline(Buddy thizz) =>
        mirror.CallRetBoolean(nameof(IsOnline), methodStaticIsOnline, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(Buddy thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(Buddy thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnSmartFoxBuddyBlock(Buddy thizz) =>
        mirror.CallRetVoid(nameof(OnSmartFoxBuddyBlock), methodStaticOnSmartFoxBuddyBlock, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnSmartFoxBuddyOnlineStateChange(Buddy thizz) =>
        mirror.CallRetVoid(nameof(OnSmartFoxBuddyOnlineStateChange), methodStaticOnSmartFoxBuddyOnlineStateChange, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnSmartFoxBuddyVariablesUpdate(Buddy thizz, Java.Util.List variables) =>
        mirror.CallRetVoid(nameof(OnSmartFoxBuddyVariablesUpdate), methodStaticOnSmartFoxBuddyVariablesUpdate, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(variables.InstanceHandle).build());
    public static void RemoveBlockStateListener(Buddy thizz, Buddy_BlockStateListener blockStateListener) =>
        mirror.CallRetVoid(nameof(RemoveBlockStateListener), methodStaticRemoveBlockStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(blockStateListener.InstanceHandle).build());
    public static void RemoveDataUpdateListener(Buddy thizz, Buddy_DataUpdateListener dataUpdateListener) =>
        mirror.CallRetVoid(nameof(RemoveDataUpdateListener), methodStaticRemoveDataUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(dataUpdateListener.InstanceHandle).build());
    public static void RemoveOnlineStateListener(Buddy thizz, Buddy_OnlineStateListener onlineStateListener) =>
        mirror.CallRetVoid(nameof(RemoveOnlineStateListener), methodStaticRemoveOnlineStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(onlineStateListener.InstanceHandle).build());
    public static void SetBlocked(Buddy thizz, bool blocked) =>
        mirror.CallRetVoid(nameof(SetBlocked), methodStaticSetBlocked, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addBoolean(blocked).build());
    public static void SetOnline(Buddy thizz, bool online) =>
        mirror.CallRetVoid(nameof(SetOnline), methodStaticSetOnline, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addBoolean(online).build());
    public static void SetState(Buddy thizz, UserState userState) =>
        mirror.CallRetVoid(nameof(SetState), methodStaticSetState, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userState.InstanceHandle).build());
    public static string? ToString(Buddy thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
