// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct BuddyManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddBlockedBuddy = ClassHandle.Handle.GetMethodHandle("addBlockedBuddy", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodAddBuddy = ClassHandle.Handle.GetMethodHandle("addBuddy", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodAddBuddyListener = ClassHandle.Handle.GetMethodHandle("addBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)V");
    private static readonly MethodHandle methodAddStateListener = ClassHandle.Handle.GetMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)V");
    private static readonly MethodHandle methodContainsBuddyListener = ClassHandle.Handle.GetMethodHandle("containsBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)Z");
    private static readonly MethodHandle methodContainsStateListener = ClassHandle.Handle.GetMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)Z");
    private static readonly MethodHandle methodGetBuddyById = ClassHandle.Handle.GetMethodHandle("getBuddyById", "(I)Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly MethodHandle methodGetBuddyByName = ClassHandle.Handle.GetMethodHandle("getBuddyByName", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly MethodHandle methodGetMyBuddies = ClassHandle.Handle.GetMethodHandle("getMyBuddies", "()Ljava/util/Collection;");
    private static readonly MethodHandle methodGetMySelf = ClassHandle.Handle.GetMethodHandle("getMySelf", "()Lcom/corvane/quillo/sdk/Buddy;");
    private static readonly MethodHandle methodGetState = ClassHandle.Handle.GetMethodHandle("getState", "()Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly MethodHandle methodRemoveBuddy = ClassHandle.Handle.GetMethodHandle("removeBuddy", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodRemoveBuddyListener = ClassHandle.Handle.GetMethodHandle("removeBuddyListener", "(Lcom/corvane/quillo/sdk/BuddyManager$BuddyListener;)V");
    private static readonly MethodHandle methodRemoveStateListener = ClassHandle.Handle.GetMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/BuddyManager$StateListener;)V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static BuddyManager CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<BuddyManager> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<BuddyManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static BuddyManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddBlockedBuddy(string? name) =>
        InstanceHandle.CallRetVoid(methodAddBlockedBuddy, Args.Builder.New(1).addString(name).build());
    public void AddBuddy(string? name) => InstanceHandle.CallRetVoid(methodAddBuddy, Args.Builder.New(1).addString(name).build());
    public void AddBuddyListener(BuddyManager_BuddyListener buddyListener) =>
        InstanceHandle.CallRetVoid(methodAddBuddyListener, Args.Builder.New(1).addInstanceHandle(buddyListener.InstanceHandle).build());
    public void AddStateListener(BuddyManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodAddStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public bool ContainsBuddyListener(BuddyManager_BuddyListener buddyListener) =>
        InstanceHandle.CallRetBoolean(methodContainsBuddyListener, Args.Builder.New(1).addInstanceHandle(buddyListener.InstanceHandle).build());
    public bool ContainsStateListener(BuddyManager_StateListener stateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public Buddy GetBuddyById(int id) =>
        Buddy.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBuddyById, Args.Builder.New(1).addInt(id).build()));
    public Buddy GetBuddyByName(string? name) =>
        Buddy.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBuddyByName, Args.Builder.New(1).addString(name).build()));
    public Java.Util.Collection GetMyBuddies() =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMyBuddies, Args.Empty));
    public Buddy GetMySelf() => Buddy.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetMySelf, Args.Empty));
    public BuddyManager_State GetState() =>
        BuddyManager_State.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetState, Args.Empty));
    public void RemoveBuddy(string? name) => InstanceHandle.CallRetVoid(methodRemoveBuddy, Args.Builder.New(1).addString(name).build());
    public void RemoveBuddyListener(BuddyManager_BuddyListener buddyListener) =>
        InstanceHandle.CallRetVoid(methodRemoveBuddyListener, Args.Builder.New(1).addInstanceHandle(buddyListener.InstanceHandle).build());
    public void RemoveStateListener(BuddyManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
