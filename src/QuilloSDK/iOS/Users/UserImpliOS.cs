using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UserImpliOS(InstanceHandle handle) : NSObject(handle), IUserImpl
{
    public override string ClassName => "QlUser";

    public int Id => InstanceHandle.CallRetInt("id");

    public string Name => NSString.TextOf(InstanceHandle.CallRetHandle("name"))!;

    public bool IsItMe => InstanceHandle.CallRetBool("isItMe");

    public UserProfile? Profile => UserProfile.Create(UserProfileImpliOS.Create(InstanceHandle.CallRetHandle("profile")));

    public IList<UserVariable> UserVariables =>
        NSArray<UserVariable>.CreateFromHandle(InstanceHandle.CallRetHandle("userVariables"), static it => UserVariable.Create(UserVariableImpliOS.Create(it))!)?.ToList()!;

    public static UserImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public UserVariable? GetUserVariable(string name)
    {
        using var text = new NSString(name);
        return UserVariable.Create(UserVariableImpliOS.Create(InstanceHandle.CallRetHandle("userVariableWithName:", text.InstanceHandle)));
    }

    public void SetUserVariables(ICollection<UserVariable> userVariables)
    {
        using var variables = NSMutableArray.Create(userVariables, static it => ((UserVariableImpliOS)it.Impl).InstanceHandle);
        InstanceHandle.CallRetVoid("setUserVariables:", variables.InstanceHandle);
    }

    public override bool Equals(object? obj) => IsEqual(obj);

    public override int GetHashCode() => HashInt();
}
