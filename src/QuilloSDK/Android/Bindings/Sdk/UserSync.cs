// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class UserSync
{
    public const string Signature = "com/corvane/quillo/sdk/UserSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/User;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetId = ClassHandle.Handle.GetStaticMethodHandle("getId", "(Lcom/corvane/quillo/sdk/User;)I");
    private static readonly StaticMethodHandle methodStaticGetName = ClassHandle.Handle.GetStaticMethodHandle("getName", "(Lcom/corvane/quillo/sdk/User;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetProfile = ClassHandle.Handle.GetStaticMethodHandle("getProfile", "(Lcom/corvane/quillo/sdk/User;)Lcom/corvane/quillo/sdk/UserProfile;");
    private static readonly StaticMethodHandle methodStaticGetSfsUser = ClassHandle.Handle.GetStaticMethodHandle("getSfsUser", "(Lcom/corvane/quillo/sdk/User;)Lsfs2x/client/entities/User;");
    private static readonly StaticMethodHandle methodStaticGetUserVariable = ClassHandle.Handle.GetStaticMethodHandle("getUserVariable", "(Lcom/corvane/quillo/sdk/User;Ljava/lang/String;)Lcom/corvane/quillo/sdk/UserVariable;");
    private static readonly StaticMethodHandle methodStaticGetUserVariables = ClassHandle.Handle.GetStaticMethodHandle("getUserVariables", "(Lcom/corvane/quillo/sdk/User;)Ljava/util/List;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/User;)I");
    private static readonly StaticMethodHandle methodStaticIsItMe = ClassHandle.Handle.GetStaticMethodHandle("isItMe", "(Lcom/corvane/quillo/sdk/User;)Z");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/User;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/User;)V");
    private static readonly StaticMethodHandle methodStaticSetUserVariables = ClassHandle.Handle.GetStaticMethodHandle("setUserVariables", "(Lcom/corvane/quillo/sdk/User;Ljava/util/Collection;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/User;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(UserSync), nameof(UserSync), ClassHandle.Handle);

    public static bool Equals(User thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static int GetId(User thizz) =>
        mirror.CallRetInt(nameof(GetId), methodStaticGetId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetName(User thizz) =>
        mirror.CallRetString(nameof(GetName), methodStaticGetName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static UserProfile GetProfile(User thizz) =>
        UserProfile.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetProfile), methodStaticGetProfile, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static InstanceHandle GetSfsUser(User thizz) =>
        mirror.CallRetInstanceHandle(nameof(GetSfsUser), methodStaticGetSfsUser, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static UserVariable GetUserVariable(User thizz, string? name) =>
        UserVariable.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetUserVariable), methodStaticGetUserVariable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static Java.Util.List GetUserVariables(User thizz) =>
        Java.Util.List.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetUserVariables), methodStaticGetUserVariables, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(User thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsItMe(User thizz) =>
        mirror.CallRetBoolean(nameof(IsItMe), methodStaticIsItMe, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(User thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(User thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void SetUserVariables(User thizz, Java.Util.Collection userVariables) =>
        mirror.CallRetVoid(nameof(SetUserVariables), methodStaticSetUserVariables, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(userVariables.InstanceHandle).build());
    public static string? ToString(User thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
