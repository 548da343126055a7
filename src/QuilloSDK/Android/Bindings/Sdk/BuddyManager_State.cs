// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct BuddyManager_State(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/BuddyManager$State";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticInitializing = ClassHandle.Handle.GetStaticFieldHandle("INITIALIZING", "Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticFieldHandle fieldStaticNotAuthenticated = ClassHandle.Handle.GetStaticFieldHandle("NOT_AUTHENTICATED", "Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticFieldHandle fieldStaticNotConnected = ClassHandle.Handle.GetStaticFieldHandle("NOT_CONNECTED", "Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticFieldHandle fieldStaticReady = ClassHandle.Handle.GetStaticFieldHandle("READY", "Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/BuddyManager$State;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/BuddyManager$State;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static BuddyManager_State CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<BuddyManager_State> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<BuddyManager_State> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static BuddyManager_State Initializing =>
        BuddyManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticInitializing));
    public static BuddyManager_State NotAuthenticated =>
        BuddyManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotAuthenticated));
    public static BuddyManager_State NotConnected =>
        BuddyManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNotConnected));
    public static BuddyManager_State Ready =>
        BuddyManager_State.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticReady));
    public static BuddyManager_State ValueOf(string? name) =>
        BuddyManager_State.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static BuddyManager_State[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(BuddyManager_State.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(BuddyManager_State);
}
