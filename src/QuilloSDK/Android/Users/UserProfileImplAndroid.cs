using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class UserProfileImplAndroid(Sdk.UserProfile obj, EventLoopHandler eventLoopHandler) : IUserProfileImpl
{
    private static readonly Internal.Utils.Logger logger = new(typeof(UserProfileImplAndroid));

    public event EventHandler? UpdateEvent
    {
        add => Sdk.UserProfileSync.AddUpdateListener(Obj.Handle, CreateUserProfileUpdateListenerOnUpdateVelmar(value!));
        remove => Sdk.UserProfileSync.RemoveUpdateListener(Obj.Handle, CreateUserProfileUpdateListenerOnUpdateVelmar(value!));
    }

    public GlobalRef<Sdk.UserProfile> Obj { get; } = obj.CreateGlobalRef();

    public UserProfile? UserProfile { get; set; }

    public string? DisplayName => Sdk.UserProfileSync.GetDisplayName(Obj.Handle);

    public string? Avatar => Sdk.UserProfileSync.GetAvatar(Obj.Handle);

    public int? Gender => Sdk.UserProfileSync.GetGender(Obj.Handle).Value;

    public int? YearOfBirth => Sdk.UserProfileSync.GetYearOfBirth(Obj.Handle).Value;

    public string? City => Sdk.UserProfileSync.GetCity(Obj.Handle);

    public string? Country => Sdk.UserProfileSync.GetCountry(Obj.Handle);

    public string? Email => Sdk.UserProfileSync.GetEmail(Obj.Handle);

    public static UserProfileImplAndroid? Create(Sdk.UserProfile obj, EventLoopHandler eventLoopHandler) =>
        obj.InstanceHandle.Null ? null : new(obj, eventLoopHandler);

    public override string? ToString() => Sdk.UserProfileSync.ToString(Obj.Handle);

    private Sdk.UserProfile_UpdateListener CreateUserProfileUpdateListenerOnUpdateVelmar(EventHandler handler) =>
        Sdk.UserProfileUpdateListenerOnUpdateVelmar.Create(
            HandlerHash.Of(handler),
            new Notices(eventLoopHandler, logger).Of("UserProfile.UpdateListener.onUpdate", handler.Invoke, (InstanceHandle profile) =>
                (UserProfile.Create(Create(Sdk.UserProfile.CreateFromInstanceHandle(profile), eventLoopHandler)), EventArgs.Empty))).UpdateListenerInterface;
}
