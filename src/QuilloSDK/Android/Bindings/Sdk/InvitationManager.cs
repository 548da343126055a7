// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct InvitationManager(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/InvitationManager";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddInvitationReceivingListener = ClassHandle.Handle.GetMethodHandle("addInvitationReceivingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationReceivingListener;)V");
    private static readonly MethodHandle methodAddInvitationSendingListener = ClassHandle.Handle.GetMethodHandle("addInvitationSendingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationSendingListener;)V");
    private static readonly MethodHandle methodAddStateListener = ClassHandle.Handle.GetMethodHandle("addStateListener", "(Lcom/corvane/quillo/sdk/InvitationManager$StateListener;)V");
    private static readonly MethodHandle methodContainsInvitationReceivingListener = ClassHandle.Handle.GetMethodHandle("containsInvitationReceivingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationReceivingListener;)Z");
    private static readonly MethodHandle methodContainsInvitationSendingListener = ClassHandle.Handle.GetMethodHandle("containsInvitationSendingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationSendingListener;)Z");
    private static readonly MethodHandle methodContainsStateListener = ClassHandle.Handle.GetMethodHandle("containsStateListener", "(Lcom/corvane/quillo/sdk/InvitationManager$StateListener;)Z");
    private static readonly MethodHandle methodGetReceivedInvitation = ClassHandle.Handle.GetMethodHandle("getReceivedInvitation", "(I)Lcom/corvane/quillo/sdk/Invitation;");
    private static readonly MethodHandle methodGetReceivedInvitations = ClassHandle.Handle.GetMethodHandle("getReceivedInvitations", "()Ljava/util/List;");
    private static readonly MethodHandle methodGetSentInvitations = ClassHandle.Handle.GetMethodHandle("getSentInvitations", "()Ljava/util/List;");
    private static readonly MethodHandle methodRemoveInvitationReceivingListener = ClassHandle.Handle.GetMethodHandle("removeInvitationReceivingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationReceivingListener;)V");
    private static readonly MethodHandle methodRemoveInvitationSendingListener = ClassHandle.Handle.GetMethodHandle("removeInvitationSendingListener", "(Lcom/corvane/quillo/sdk/InvitationManager$InvitationSendingListener;)V");
    private static readonly MethodHandle methodRemoveStateListener = ClassHandle.Handle.GetMethodHandle("removeStateListener", "(Lcom/corvane/quillo/sdk/InvitationManager$StateListener;)V");
    private static readonly MethodHandle methodSendInvitation = ClassHandle.Handle.GetMethodHandle("sendInvitation", "(Ljava/util/List;ILcom/corvane/quillo/sdk/Data;)V");
    private static readonly MethodHandle methodSendInvitationReply = ClassHandle.Handle.GetMethodHandle("sendInvitationReply", "(Lcom/corvane/quillo/sdk/Invitation;Lcom/corvane/quillo/sdk/InvitationReply;)V");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static InvitationManager CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<InvitationManager> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<InvitationManager> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static InvitationManager Create(Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddInvitationReceivingListener(InvitationManager_InvitationReceivingListener invitationReceivingListener) =>
        InstanceHandle.CallRetVoid(methodAddInvitationReceivingListener, Args.Builder.New(1).addInstanceHandle(invitationReceivingListener.InstanceHandle).build());
    public void AddInvitationSendingListener(InvitationManager_InvitationSendingListener invitationSendingListener) =>
        InstanceHandle.CallRetVoid(methodAddInvitationSendingListener, Args.Builder.New(1).addInstanceHandle(invitationSendingListener.InstanceHandle).build());
    public void AddStateListener(InvitationManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodAddStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public bool ContainsInvitationReceivingListener(InvitationManager_InvitationReceivingListener invitationReceivingListener) =>
        InstanceHandle.CallRetBoolean(methodContainsInvitationReceivingListener, Args.Builder.New(1).addInstanceHandle(invitationReceivingListener.InstanceHandle).build());
    public bool ContainsInvitationSendingListener(InvitationManager_InvitationSendingListener invitationSendingListener) =>
        InstanceHandle.CallRetBoolean(methodContainsInvitationSendingListener, Args.Builder.New(1).addInstanceHandle(invitationSendingListener.InstanceHandle).build());
    public bool ContainsStateListener(InvitationManager_StateListener stateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public Invitation GetReceivedInvitation(int id) =>
        Invitation.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetReceivedInvitation, Args.Builder.New(1).addInt(id).build()));
    public Java.Util.List GetReceivedInvitations() =>
        Java.Util.List.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetReceivedInvitations, Args.Empty));
    public Java.Util.List GetSentInvitations() =>
        Java.Util.List.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSentInvitations, Args.Empty));
    public void RemoveInvitationReceivingListener(InvitationManager_InvitationReceivingListener invitationReceivingListener) =>
        InstanceHandle.CallRetVoid(methodRemoveInvitationReceivingListener, Args.Builder.New(1).addInstanceHandle(invitationReceivingListener.InstanceHandle).build());
    public void RemoveInvitationSendingListener(InvitationManager_InvitationSendingListener invitationSendingListener) =>
        InstanceHandle.CallRetVoid(methodRemoveInvitationSendingListener, Args.Builder.New(1).addInstanceHandle(invitationSendingListener.InstanceHandle).build());
    public void RemoveStateListener(InvitationManager_StateListener stateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveStateListener, Args.Builder.New(1).addInstanceHandle(stateListener.InstanceHandle).build());
    public void SendInvitation(Java.Util.List inviteesIds, int secondsForAnswer, Data data) =>
        InstanceHandle.CallRetVoid(methodSendInvitation, Args.Builder.New(3).addInstanceHandle(inviteesIds.InstanceHandle).addInt(secondsForAnswer).addInstanceHandle(data.InstanceHandle).build());
    public void SendInvitationReply(Invitation invitation, InvitationReply invitationReply) =>
        InstanceHandle.CallRetVoid(methodSendInvitationReply, Args.Builder.New(2).addInstanceHandle(invitation.InstanceHandle).addInstanceHandle(invitationReply.InstanceHandle).build());
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
