using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class UserImplAndroid(Sdk.User obj, EventLoopHandler eventLoopHandler) : IUserImpl
{
    public GlobalRef<Sdk.User> Obj { get; } = obj.CreateGlobalRef();

    public int Id => Sdk.UserSync.GetId(Obj.Handle);

    public string Name => Sdk.UserSync.GetName(Obj.Handle)!;

    public bool IsItMe => Sdk.UserSync.IsItMe(Obj.Handle);

    public UserProfile? Profile => UserProfile.Create(UserProfileImplAndroid.Create(Sdk.UserSync.GetProfile(Obj.Handle), eventLoopHandler));

    public IList<UserVariable> UserVariables => Sdk.UserSync.GetUserVariables(Obj.Handle).CollectionInterface.ToCollection(
        it => UserVariable.Create(UserVariableImplAndroid.Create(Sdk.UserVariable.CreateFromInstanceHandle(it)))!)!;

    public static UserImplAndroid? Create(Sdk.User obj, EventLoopHandler eventLoopHandler) => obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public UserVariable? GetUserVariable(string name) => UserVariable.Create(UserVariableImplAndroid.Create(Sdk.UserSync.GetUserVariable(Obj.Handle, name)));

    public void SetUserVariables(ICollection<UserVariable> userVariables) => Sdk.UserSync.SetUserVariables(
        Obj.Handle,
        Java.Util.ArrayList.Create(userVariables, it => ((UserVariableImplAndroid)it.Impl).Obj.Handle.ObjectInterface).ListInterface.CollectionInterface);

    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || (obj is UserImplAndroid other && Sdk.UserSync.Equals(Obj.Handle, other.Obj.Handle.ObjectInterface));

    public override int GetHashCode() => Sdk.UserSync.HashCode(Obj.Handle);

    public override string? ToString() => Sdk.UserSync.ToString(Obj.Handle);
}
