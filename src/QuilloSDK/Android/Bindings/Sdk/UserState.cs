// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserState(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserState";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticAvailable = ClassHandle.Handle.GetStaticFieldHandle("AVAILABLE", "Lcom/corvane/quillo/sdk/UserState;");
    private static readonly StaticFieldHandle fieldStaticInvisible = ClassHandle.Handle.GetStaticFieldHandle("INVISIBLE", "Lcom/corvane/quillo/sdk/UserState;");
    private static readonly StaticMethodHandle methodStaticFromSfsState = ClassHandle.Handle.GetStaticMethodHandle("fromSfsState", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/UserState;");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/UserState;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/UserState;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static UserState CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UserState> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserState> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static UserState Available =>
        UserState.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticAvailable));
    public static UserState Invisible =>
        UserState.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticInvisible));
    public static UserState FromSfsState(string? sfsState) =>
        UserState.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticFromSfsState, Args.Builder.New(1).addString(sfsState).build()));
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public static UserState ValueOf(string? name) =>
        UserState.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static UserState[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(UserState.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(UserState);
}
