// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Invitation(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/Invitation";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticLobbyInvitationParamLobbyRoomId = ClassHandle.Handle.GetStaticFieldHandle("LOBBY_INVITATION_PARAM_LOBBY_ROOM_ID", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticLobbyInvitationParamLobbyRoomPassword = ClassHandle.Handle.GetStaticFieldHandle("LOBBY_INVITATION_PARAM_LOBBY_ROOM_PASSWORD", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticParamInvitationPackageId = ClassHandle.Handle.GetStaticFieldHandle("PARAM_INVITATION_PACKAGE_ID", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticParamProfile = ClassHandle.Handle.GetStaticFieldHandle("PARAM_PROFILE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticParamType = ClassHandle.Handle.GetStaticFieldHandle("PARAM_TYPE", "Ljava/lang/String;");
    private static readonly MethodHandle methodGetData = ClassHandle.Handle.GetMethodHandle("getData", "()Lcom/corvane/quillo/sdk/Data;");
    private static readonly MethodHandle methodGetDate = ClassHandle.Handle.GetMethodHandle("getDate", "()Ljava/util/Date;");
    private static readonly MethodHandle methodGetId = ClassHandle.Handle.GetMethodHandle("getId", "()I");
    private static readonly MethodHandle methodGetInviteeId = ClassHandle.Handle.GetMethodHandle("getInviteeId", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetInviter = ClassHandle.Handle.GetMethodHandle("getInviter", "()Lcom/corvane/quillo/sdk/User;");
    private static readonly MethodHandle methodGetReply = ClassHandle.Handle.GetMethodHandle("getReply", "()Lcom/corvane/quillo/sdk/InvitationReply;");
    private static readonly MethodHandle methodGetSecondsForAnswer = ClassHandle.Handle.GetMethodHandle("getSecondsForAnswer", "()I");
    private static readonly MethodHandle methodHasReply = ClassHandle.Handle.GetMethodHandle("hasReply", "()Z");
    private static readonly MethodHandle methodSetReply = ClassHandle.Handle.GetMethodHandle("setReply", "(Lcom/corvane/quillo/sdk/InvitationReply;)V");

    public static Invitation CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<Invitation> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Invitation> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static string? LobbyInvitationParamLobbyRoomId =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticLobbyInvitationParamLobbyRoomId);
    public static string? LobbyInvitationParamLobbyRoomPassword =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticLobbyInvitationParamLobbyRoomPassword);
    public static string? ParamInvitationPackageId => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticParamInvitationPackageId);
    public static string? ParamProfile => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticParamProfile);
    public static string? ParamType => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticParamType);
    public Data GetData() => Data.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetData, Args.Empty));
    public Java.Util.Date GetDate() =>
        Java.Util.Date.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDate, Args.Empty));
    public int GetId() => InstanceHandle.CallRetInt(methodGetId, Args.Empty);
    public Java.Lang.Integer GetInviteeId() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInviteeId, Args.Empty));
    public User GetInviter() => User.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInviter, Args.Empty));
    public InvitationReply GetReply() =>
        InvitationReply.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetReply, Args.Empty));
    public int GetSecondsForAnswer() => InstanceHandle.CallRetInt(methodGetSecondsForAnswer, Args.Empty);
    public bool HasReply() => InstanceHandle.CallRetBoolean(methodHasReply, Args.Empty);
    public void SetReply(InvitationReply invitationReply) =>
        InstanceHandle.CallRetVoid(methodSetReply, Args.Builder.New(1).addInstanceHandle(invitationReply.InstanceHandle).build());
    public override readonly string ToString() => nameof(Invitation);
}
