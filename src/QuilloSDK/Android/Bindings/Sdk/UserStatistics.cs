// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserStatistics(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserStatistics";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly StaticMethodHandle methodStaticCreateFromSFSObject = ClassHandle.Handle.GetStaticMethodHandle("createFromSFSObject", "(Lcom/smartfoxserver/v2/entities/data/ISFSObject;Lcom/corvane/quillo/sdk/Quillo;)Lcom/corvane/quillo/sdk/UserStatistics;");
    private static readonly MethodHandle methodGetLosses = ClassHandle.Handle.GetMethodHandle("getLosses", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetTies = ClassHandle.Handle.GetMethodHandle("getTies", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetWins = ClassHandle.Handle.GetMethodHandle("getWins", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static UserStatistics CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UserStatistics> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserStatistics> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static UserStatistics Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public static UserStatistics CreateFromSFSObject(Com.Smartfoxserver.V2.Entities.Data.ISFSObject sfsObject, Quillo quillo) =>
        UserStatistics.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateFromSFSObject, Args.Builder.New(2).addInstanceHandle(sfsObject.InstanceHandle).addInstanceHandle(quillo.InstanceHandle).build()));
    public Java.Lang.Integer GetLosses() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLosses, Args.Empty));
    public Java.Lang.Integer GetTies() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetTies, Args.Empty));
    public Java.Lang.Integer GetWins() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetWins, Args.Empty));
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
