// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameCreateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameCreateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnGameCreate = ClassHandle.Handle.GetMethodHandle("onGameCreate", "(Ljava/lang/Object;Ljava/util/List;)V");

    public static GameCreateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameCreateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameCreateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnGameCreate(Java.Lang.Object sender, Java.Util.List inviteesIds) =>
        InstanceHandle.CallRetVoid(methodOnGameCreate, Args.Builder.New(2).addInstanceHandle(sender.InstanceHandle).addInstanceHandle(inviteesIds.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameCreateListener);
}
