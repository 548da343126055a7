// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodFindUser = ClassHandle.Handle.GetMethodHandle("findUser", "(Ljava/lang/String;II)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static UserManager CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UserManager> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static UserManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult FindUser(string? name, int first, int count) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodFindUser, Args.Builder.New(3).addString(name).addInt(first).addInt(count).build()));
    public override readonly string ToString() => nameof(UserManager);
}
