// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class GameSettingsSync
{
    public const string Signature = "com/corvane/quillo/sdk/GameSettingsSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/GameSettings;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetNumOfPlayers = ClassHandle.Handle.GetStaticMethodHandle("getNumOfPlayers", "(Lcom/corvane/quillo/sdk/GameSettings;)I");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/GameSettings;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/GameSettings;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/GameSettings;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/GameSettings;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(GameSettingsSync), nameof(GameSettingsSync), ClassHandle.Handle);

    public static bool Equals(GameSettings thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static int GetNumOfPlayers(GameSettings thizz) =>
        mirror.CallRetInt(nameof(GetNumOfPlayers), methodStaticGetNumOfPlayers, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static int HashCode(GameSettings thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(GameSettings thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(GameSettings thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(GameSettings thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
