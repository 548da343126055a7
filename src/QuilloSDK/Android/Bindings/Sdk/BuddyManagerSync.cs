// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class BuddyManagerSync
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManagerSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddBlockedBuddy = ClassHandle.Handle.GetStaticMethodHandle("addBlockedBuddy", "(Lcom/corvane/quillo/sdk/BuddyManager;Ljava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticAddBuddy = ClassHandle.Handle.GetStaticMethodHandle("addBuddy", "(Lcom/corvane/quillo/sdk/BuddyManager;Ljava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticAddBuddyListener = ClassHandle.Handle.GetStaticMethodHandle("addBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)V");
    private static readonly StaticMethodHandle methodStaticAddStateListener = ClassHandle.Handle.GetStaticMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsBuddyListener = ClassHandle.Handle.GetStaticMethodHandle("containsBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsStateListener = ClassHandle.Handle.GetStaticMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)Z");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/BuddyManager;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetBuddyById = ClassHandle.Handle.GetStaticMethodHandle("getBuddyById", "(Lcom/corvane/quillo/sdk/BuddyManager;I)Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly StaticMethodHandle methodStaticGetBuddyByName = ClassHandle.Handle.GetStaticMethodHandle("getBuddyByName", "(Lcom/corvane/quillo/sdk/BuddyManager;Ljava/lang/String;)Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly StaticMethodHandle methodStaticGetMyBuddies = ClassHandle.Handle.GetStaticMethodHandle("getMyBuddies", "(Lcom/corvane/quillo/sdk/BuddyManager;)Ljava/util/Collection;");
    private static readonly StaticMethodHandle methodStaticGetMySelf = ClassHandle.Handle.GetStaticMethodHandle("getMySelf", "(Lcom/corvane/quillo/sdk/BuddyManager;)Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly StaticMethodHandle methodStaticGetState = ClassHandle.Handle.GetStaticMethodHandle("getState", "(Lcom/corvane/quillo/sdk/BuddyManager;)Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/BuddyManager;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/BuddyManager;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/BuddyManager;)V");
    private static readonly StaticMethodHandle methodStaticRemoveBuddy = ClassHandle.Handle.GetStaticMethodHandle("removeBuddy", "(Lcom/corvane/quillo/sdk/BuddyManager;Ljava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticRemoveBuddyListener = ClassHandle.Handle.GetStaticMethodHandle("removeBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)V");
    private static readonly StaticMethodHandle methodStaticRemoveStateListener = ClassHandle.Handle.GetStaticMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager;Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/BuddyManager;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(BuddyManagerSync), nameof(BuddyManagerSync), ClassHandle.Handle);

    public static void AddBlockedBuddy(BuddyManager thizz, string? name) =>
        mirror.CallRetVoid(nameof(AddBlockedBuddy), methodStaticAddBlockedBuddy, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build());
    public static void AddBuddy(BuddyManager thizz, string? name) =>
        mirror.CallRetVoid(nameof(AddBuddy), methodStaticAddBuddy, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build());
    public static void AddBuddyListener(BuddyManager thizz, BuddyManager_BuddyListener buddyListener) =>
        mirror.CallRetVoid(nameof(AddBuddyListener), methodStaticAddBuddyListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(buddyListener.InstanceHandle).build());
    public static void AddStateListener(BuddyManager thizz, BuddyManager_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(AddStateListener), methodStaticAddStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static bool ContainsBuddyListener(BuddyManager thizz, BuddyManager_BuddyListener buddyListener) =>
        mirror.CallRetBoolean(nameof(ContainsBuddyListener), methodStaticContainsBuddyListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(buddyListener.InstanceHandle).build());
    public static bool ContainsStateListener(BuddyManager thizz, BuddyManager_StateListener stateListener) =>
        mirror.CallRetBoolean(nameof(ContainsStateListener), methodStaticContainsStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static bool Equals(BuddyManager thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static Buddy GetBuddyById(BuddyManager thizz, int id) =>
        Buddy.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetBuddyById), methodStaticGetBuddyById, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInt(id).build()));
    public static Buddy GetBuddyByName(BuddyManager thizz, string? name) =>
        Buddy.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetBuddyByName), methodStaticGetBuddyByName, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static Java.Util.Collection GetMyBuddies(BuddyManager thizz) =>
        Java.Util.Collection.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMyBuddies), methodStaticGetMyBuddies, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Buddy GetMySelf(BuddyManager thizz) =>
        Buddy.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetMySelf), methodStaticGetMySelf, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static BuddyManager_State GetState(BuddyManager thizz) =>
        BuddyManager_State.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetState), methodStaticGetState, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(BuddyManager thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(BuddyManager thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(BuddyManager thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void RemoveBuddy(BuddyManager thizz, string? name) =>
        mirror.CallRetVoid(nameof(RemoveBuddy), methodStaticRemoveBuddy, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build());
    public static void RemoveBuddyListener(BuddyManager thizz, BuddyManager_BuddyListener buddyListener) =>
        mirror.CallRetVoid(nameof(RemoveBuddyListener), methodStaticRemoveBuddyListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(buddyListener.InstanceHandle).build());
    public static void RemoveStateListener(BuddyManager thizz, BuddyManager_StateListener stateListener) =>
        mirror.CallRetVoid(nameof(RemoveStateListener), methodStaticRemoveStateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(stateListener.InstanceHandle).build());
    public static string? ToString(BuddyManager thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
