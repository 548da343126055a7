using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UserProfileImpliOS : NSObject, IUserProfileImpl
{
    private readonly MultiDelegateProxyManager updateEventDelegateProxyManager;

    private UserProfileImpliOS(InstanceHandle handle) : base(handle) =>
        updateEventDelegateProxyManager = new(handle, "QlUserProfileUpdateEventDelegateProxy", new Method.Handle.MethodProxyFactory("userProfileDidUpdate:"));

    public event EventHandler? UpdateEvent
    {
        add => updateEventDelegateProxyManager.Add(
            "addUpdateListener:", value, Method.Handle.MethodProxy.On("userProfileDidUpdate:", _ => value!(UserProfile, EventArgs.Empty)));
        remove => updateEventDelegateProxyManager.Remove("removeUpdateListener:", value, it => it.Clear());
    }

    public override string ClassName => "QlUserProfile";

    public UserProfile? UserProfile { get; set; }

    public string? DisplayName => Text("displayName");

    public string? Avatar => Text("avatar");

    public int? Gender => NSNumber.CreateFromHandle(InstanceHandle.CallRetHandle("gender"))?.IntegerValue;

    public int? YearOfBirth => NSNumber.CreateFromHandle(InstanceHandle.CallRetHandle("yearOfBirth"))?.IntegerValue;

    public string? City => Text("city");

    public string? Country => Text("country");

    public string? Email => Text("email");

    public static UserProfileImpliOS? Create(InstanceHandle? handle) => CreateFromHandle(handle);

    public static new UserProfileImpliOS? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    private string? Text(string name) => NSString.TextOf(InstanceHandle.CallRetHandle(name));
}
