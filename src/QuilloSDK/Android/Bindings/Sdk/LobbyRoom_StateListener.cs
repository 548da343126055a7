// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct LobbyRoom_StateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/LobbyRoom$StateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnStateChange = ClassHandle.Handle.GetMethodHandle("onStateChange", "(Lcom/corvane/quillo/sdk/LobbyRoom;)V");

    public static LobbyRoom_StateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<LobbyRoom_StateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<LobbyRoom_StateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnStateChange(LobbyRoom lobbyRoom) =>
        InstanceHandle.CallRetVoid(methodOnStateChange, Args.Builder.New(1).addInstanceHandle(lobbyRoom.InstanceHandle).build());
    public override readonly string ToString() => nameof(LobbyRoom_StateListener);
}
