// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct GameManager_StateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/GameManager$StateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnStateEnter = ClassHandle.Handle.GetMethodHandle("onStateEnter", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameManager$State;)V");
    private static readonly MethodHandle methodOnStateExit = ClassHandle.Handle.GetMethodHandle("onStateExit", "(Lcom/corvane/quillo/sdk/GameManager;Lcom/corvane/quillo/sdk/GameManager$State;)V");

    public static GameManager_StateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<GameManager_StateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<GameManager_StateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnStateEnter(GameManager gameManager, GameManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateEnter, Args.Builder.New(2).addInstanceHandle(gameManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public void OnStateExit(GameManager gameManager, GameManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateExit, Args.Builder.New(2).addInstanceHandle(gameManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public override readonly string ToString() => nameof(GameManager_StateListener);
}
