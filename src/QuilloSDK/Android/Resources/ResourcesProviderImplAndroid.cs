using QuilloSDK.Internal.Utils;
using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class ResourcesProviderImplAndroid : IResourcesProviderImpl
{
    public GlobalRef<Sdk.ResourcesProvider> Obj { get; } = Sdk.ResourcesProvider.Create(VelmarUtilsAndroid.GetActivity().ContextInterface).CreateGlobalRef();

    public Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) =>
        ResourceOf(Sdk.ResourcesProviderSync.GetAvatarResource(Obj.Handle, JavaOf(userProfile), size.ToJavaObject()));

    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) =>
        ResourceOf(Sdk.ResourcesProviderSync.GetAvatarForOfflineUsageResource(Obj.Handle, size.ToJavaObject()));

    public Resource GetAvatarForAIPlayerResource(ResourceSize size) =>
        ResourceOf(Sdk.ResourcesProviderSync.GetAvatarForAIPlayerResource(Obj.Handle, size.ToJavaObject()));

    public Color GetAvatarDominantColor(UserProfile userProfile) =>
        ColorUtils.color32FromArgb(Sdk.ResourcesProviderSync.GetAvatarDominantColor(Obj.Handle, JavaOf(userProfile)));

    public Color GetAvatarForOfflineUsageDominantColor() =>
        ColorUtils.color32FromArgb(Sdk.ResourcesProviderSync.GetAvatarForOfflineUsageDominantColor(Obj.Handle));

    public Color GetAvatarForAIPlayerDominantColor() =>
        ColorUtils.color32FromArgb(Sdk.ResourcesProviderSync.GetAvatarForAIPlayerDominantColor(Obj.Handle));

    public IList<Color> GetNUniqueAvatarDominantColors(int n) =>
        Sdk.ResourcesProviderSync.GetNUniqueAvatarDominantColors(Obj.Handle, n).CollectionInterface.ToCollection(
            it => ColorUtils.color32FromArgb(Java.Lang.Number.CreateFromInstanceHandle(it).IntValue()))!;

    public Picture? GetAvatarMaskTexture2D(ResourceSize size) =>
        ResourceAndroidImpl.Load(Sdk.ResourcesProviderSync.GetAvatarMaskResId(Obj.Handle, size.ToJavaObject()));

    public Picture? GetAvatarAlphaMaskTexture2D(ResourceSize size) =>
        ResourceAndroidImpl.Load(Sdk.ResourcesProviderSync.GetAvatarAlphaMaskResId(Obj.Handle, size.ToJavaObject()));

    public string GetGenderName(int? gender) => Sdk.ResourcesProviderSync.GetGenderName(Obj.Handle, Java.Lang.Integer.Create(gender))!;

    public string GetCountryName(string? country) => Sdk.ResourcesProviderSync.GetCountryName(Obj.Handle, country)!;

    public Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size) =>
        ResourceAndroidImpl.Load(Sdk.ResourcesProviderSync.GetBuddyStateResId(Obj.Handle, online, state.ToJavaObject(), size.ToJavaObject()));

    public Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size) =>
        ResourceAndroidImpl.Load(Sdk.ResourcesProviderSync.GetBuddyStateAvatarMaskResId(Obj.Handle, size.ToJavaObject()));

    public Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size) =>
        ResourceAndroidImpl.Load(Sdk.ResourcesProviderSync.GetBuddyStateAvatarAlphaMaskResId(Obj.Handle, size.ToJavaObject()));

    public override string? ToString() => Sdk.ResourcesProviderSync.ToString(Obj.Handle);

    private static Resource ResourceOf(Sdk.Resource resource) => Resource.Create(ResourceAndroidImpl.Create(resource))!;

    private static Sdk.UserProfile JavaOf(UserProfile? profile) => profile is null ? default : ((UserProfileImplAndroid)profile.Impl).Obj.Handle;
}
