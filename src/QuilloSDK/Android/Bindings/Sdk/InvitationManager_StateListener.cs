// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationManager_StateListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationManager$StateListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnStateEnter = ClassHandle.Handle.GetMethodHandle("onStateEnter", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/InvitationManager$State;)V");
    private static readonly MethodHandle methodOnStateExit = ClassHandle.Handle.GetMethodHandle("onStateExit", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/InvitationManager$State;)V");

    public static InvitationManager_StateListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<InvitationManager_StateListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationManager_StateListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnStateEnter(InvitationManager invitationManager, InvitationManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateEnter, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public void OnStateExit(InvitationManager invitationManager, InvitationManager_State state) =>
        InstanceHandle.CallRetVoid(methodOnStateExit, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(state.InstanceHandle).build());
    public override readonly string ToString() => nameof(InvitationManager_StateListener);
}
