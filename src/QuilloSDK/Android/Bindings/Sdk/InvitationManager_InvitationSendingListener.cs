// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationManager_InvitationSendingListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationManager$InvitationSendingListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnInvitationReceivedReply = ClassHandle.Handle.GetMethodHandle("onInvitationReceivedReply", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/Invitation;)V");
    private static readonly MethodHandle methodOnInvitationSend = ClassHandle.Handle.GetMethodHandle("onInvitationSend", "(Lcom/corvane/quillo/sdk/InvitationManager;Lcom/corvane/quillo/sdk/Invitation;)V");

    public static InvitationManager_InvitationSendingListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<InvitationManager_InvitationSendingListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationManager_InvitationSendingListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnInvitationReceivedReply(InvitationManager invitationManager, Invitation invitation) =>
        InstanceHandle.CallRetVoid(methodOnInvitationReceivedReply, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(invitation.InstanceHandle).build());
    public void OnInvitationSend(InvitationManager invitationManager, Invitation invitation) =>
        InstanceHandle.CallRetVoid(methodOnInvitationSend, Args.Builder.New(2).addInstanceHandle(invitationManager.InstanceHandle).addInstanceHandle(invitation.InstanceHandle).build());
    public override readonly string ToString() => nameof(InvitationManager_InvitationSendingListener);
}
