// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationManager_InvitationReceivingListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationManager$InvitationReceivingListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnReceiveInvitation = ClassHandle.Handle.GetMethodHandle("onReceiveInvitation", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/Invitation;)V");
    private static readonly MethodHandle methodOnReceivedInvitationExpirationTick = ClassHandle.Handle.GetMethodHandle("onReceivedInvitationExpirationTick", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/Invitation;)V");
    private static readonly MethodHandle methodOnReceivedInvitationReply = ClassHandle.Handle.GetMethodHandle("onReceivedInvitationReply", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/Invitation;)V");

    public static InvitationManager_InvitationReceivingListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<InvitationManager_InvitationReceivingListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationManager_InvitationReceivingListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnReceiveInvitation(InvitationManager invitationManager, Invitation invitation) =>
        InstanceHandle.CallRetVoid(methodOnReceiveInvitation, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(invitation.InstanceHandle).build());
    public void OnReceivedInvitationExpirationTick(InvitationManager invitationManager, Invitation invitation) =>
        InstanceHandle.CallRetVoid(methodOnReceivedInvitationExpirationTick, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(invitation.InstanceHandle).build());
    public void OnReceivedInvitationReply(InvitationManager invitationManager, Invitation invitation) =>
        InstanceHandle.CallRetVoid(methodOnReceivedInvitationReply, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(invitation.InstanceHandle).build());
    public override readonly string ToString() => nameof(InvitationManager_InvitationReceivingListener);
}
