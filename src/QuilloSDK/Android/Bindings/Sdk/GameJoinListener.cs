// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameJoinListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameJoinListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnGameJoin = ClassHandle.Handle.GetMethodHandle("onGameJoin", "(Ljava/lang/Object;ILjava/lang/String;)V");

    public static GameJoinListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameJoinListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameJoinListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnGameJoin(Java.Lang.Object sender, int lobbyRoomId, string? lobbyRoomPassword) =>
        InstanceHandle.CallRetVoid(methodOnGameJoin, Args.Builder.New(3).addInstanceHandle(sender.InstanceHandle).addInt(lobbyRoomId).addString(lobbyRoomPassword).build());
    public override readonly string ToString() => nameof(GameJoinListener);
}
