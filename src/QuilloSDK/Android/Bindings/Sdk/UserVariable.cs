// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserVariable(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserVariable";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lsfs2x/client/entities/variables/UserVariable;)V");
    private static readonly StaticMethodHandle methodStaticCreateBoolVariable = ClassHandle.Handle.GetStaticMethodHandle("CreateBoolVariable", "(Ljava/lang/String;Ljava/lang/Boolean;)Lcom/corvane/quillo/sdk/UserVariable;");
    private static readonly StaticMethodHandle methodStaticCreateIntVariable = ClassHandle.Handle.GetStaticMethodHandle("CreateIntVariable", "(Ljava/lang/String;Ljava/lang/Integer;)Lcom/corvane/quillo/sdk/UserVariable;");
    private static readonly MethodHandle methodGetBoolValue = ClassHandle.Handle.GetMethodHandle("getBoolValue", "()Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetIntValue = ClassHandle.Handle.GetMethodHandle("getIntValue", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetSfsUserVariable = ClassHandle.Handle.GetMethodHandle("getSfsUserVariable", "()Lsfs2x/client/entities/variables/UserVariable;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static UserVariable CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UserVariable> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserVariable> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static UserVariable Create(InstanceHandle userVariable) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(userVariable).build()));
    public static UserVariable CreateBoolVariable(string? name, Java.Lang.Boolean value) =>
        UserVariable.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateBoolVariable, Args.Builder.New(2).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public static UserVariable CreateIntVariable(string? name, Java.Lang.Integer value) =>
        UserVariable.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateIntVariable, Args.Builder.New(2).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public Java.Lang.Boolean GetBoolValue() =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolValue, Args.Empty));
    public Java.Lang.Integer GetIntValue() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntValue, Args.Empty));
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public InstanceHandle GetSfsUserVariable() => InstanceHandle.CallRetInstanceHandle(methodGetSfsUserVariable, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
