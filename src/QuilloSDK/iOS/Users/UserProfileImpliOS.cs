using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UserProfileImpliOS : NSObject, IUserProfileImpl
{
    private readonly MultiDelegateProxyManager update;

    private UserProfileImpliOS(InstanceHandle handle) : base(handle) =>
        update = new(this, "QlUserProfileUpdateEventDelegateProxy", "UpdateListener", Method.Handle("userProfileDidUpdate:"));

    public event EventHandler? UpdateEvent { add => update.Add(value, _ => value!(UserProfile, EventArgs.Empty)); remove => update.Remove(value); }

    public override string ClassName => "QlUserProfile";

    public UserProfile? UserProfile { get; set; }

    public string? DisplayName => Text("displayName");

    public string? Avatar => Text("avatar");

    public int? Gender => NSNumber.IntegerOf(InstanceHandle.CallRetHandle("gender"));

    public int? YearOfBirth => NSNumber.IntegerOf(InstanceHandle.CallRetHandle("yearOfBirth"));

    public string? City => Text("city");

    public string? Country => Text("country");

    public string? Email => Text("email");

    public static UserProfileImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    private string? Text(string name) => NSString.TextOf(InstanceHandle.CallRetHandle(name));
}
