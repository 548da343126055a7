// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct User(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/User";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;Lsfs2x/client/entities/User;Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly MethodHandle methodEquals = ClassHandle.Handle.GetMethodHandle("equals", "(Ljava/lang/Object;)Z");
    private static readonly MethodHandle methodGetId = ClassHandle.Handle.GetMethodHandle("getId", "()I");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetProfile = ClassHandle.Handle.GetMethodHandle("getProfile", "()Lcom/corvane/quillo/sdk/UserProfile;");
    private static readonly MethodHandle methodGetSfsUser = ClassHandle.Handle.GetMethodHandle("getSfsUser", "()Lsfs2x/client/entities/User;");
    private static readonly MethodHandle methodGetUserVariable = ClassHandle.Handle.GetMethodHandle("getUserVariable", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/UserVariable;");
    private static readonly MethodHandle methodGetUserVariables = ClassHandle.Handle.GetMethodHandle("getUserVariables", "()Ljava/util/List;");
    private static readonly MethodHandle methodHashCode = ClassHandle.Handle.GetMethodHandle("hashCode", "()I");
    private static readonly MethodHandle methodIsItMe = ClassHandle.Handle.GetMethodHandle("isItMe", "()Z");
    private static readonly MethodHandle methodSetUserVariables = ClassHandle.Handle.GetMethodHandle("setUserVariables", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static User CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<User> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<User> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static User Create(Quillo quillo, InstanceHandle sfsUser, Com.Smartfoxserver.V2.Entities.Data.ISFSArray sfsProfile) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(3).addInstanceHandle(quillo.InstanceHandle).addInstanceHandle(sfsUser).addInstanceHandle(sfsProfile.InstanceHandle).build()));
    public bool Equals(Java.Lang.Object other) =>
        InstanceHandle.CallRetBoolean(methodEquals, Args.Builder.New(1).addInstanceHandle(other.InstanceHandle).build());
    public int GetId() => InstanceHandle.CallRetInt(methodGetId, Args.Empty);
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public UserProfile GetProfile() =>
        UserProfile.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetProfile, Args.Empty));
    public InstanceHandle GetSfsUser() => InstanceHandle.CallRetInstanceHandle(methodGetSfsUser, Args.Empty);
    public UserVariable GetUserVariable(string? name) =>
        UserVariable.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUserVariable, Args.Builder.New(1).addString(name).build()));
    public Java.Util.List GetUserVariables() =>
        Java.Util.List.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUserVariables, Args.Empty));
    public int HashCode() => InstanceHandle.CallRetInt(methodHashCode, Args.Empty);
    public bool IsItMe() => InstanceHandle.CallRetBoolean(methodIsItMe, Args.Empty);
    public void SetUserVariables(Java.Util.Collection userVariables) =>
        InstanceHandle.CallRetVoid(methodSetUserVariables, Args.Builder.New(1).addInstanceHandle(userVariables.InstanceHandle).build());
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
