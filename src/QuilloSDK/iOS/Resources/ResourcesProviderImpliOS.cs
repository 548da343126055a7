using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class ResourcesProviderImpliOS : NSObject, IResourcesProviderImpl
{
    public ResourcesProviderImpliOS() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

    public override string ClassName => "QlResourcesProvider";

    public Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) => ResourceOf(
        InstanceHandle.CallRetHandle("avatarResourceForUserProfile:withSize:", ToInstanceHandle((UserProfileImpliOS?)userProfile?.Impl), size.ToiOSEnum()));

    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) => ResourceOf(InstanceHandle.CallRetHandle("avatarForOfflineUsageResourceWithSize:", size.ToiOSEnum()));

    public Resource GetAvatarForAIPlayerResource(ResourceSize size) => ResourceOf(InstanceHandle.CallRetHandle("avatarForAIPlayerResourceWithSize:", size.ToiOSEnum()));

    public Color GetAvatarDominantColor(UserProfile userProfile) =>
        UIColor.CreateFromHandle(InstanceHandle.CallRetHandle("avatarDominantColorForUserProfile:", ((UserProfileImpliOS)userProfile.Impl).InstanceHandle)).ToColor();

    public Color GetAvatarForOfflineUsageDominantColor() => UIColor.CreateFromHandle(InstanceHandle.CallRetHandle("avatarForOfflineUsageDominantColor")).ToColor();

    public Color GetAvatarForAIPlayerDominantColor() => UIColor.CreateFromHandle(InstanceHandle.CallRetHandle("avatarForAIPlayerDominantColor")).ToColor();

    public IList<Color> GetNUniqueAvatarDominantColors(int n)
    {
        using var colors = NSArray<UIColor>.CreateFromHandle(InstanceHandle.CallRetHandle("nUniqueAvatarDominantColors:", n), static it => new(it));
        return colors?.ToList().ConvertAll(NativeLook.ToColor) ?? [];
    }

    public Picture? GetAvatarMaskTexture2D(ResourceSize size) => Image("avatarMaskImageWithSize:", size);

    public Picture? GetAvatarAlphaMaskTexture2D(ResourceSize size) => Image("avatarAlphaMaskImageWithSize:", size);

    public string GetGenderName(int? gender)
    {
        using var number = NSNumber.CreateFromInteger(gender);
        return NSString.TextOf(InstanceHandle.CallRetHandle("genderNameForGender:", ToInstanceHandle(number)))!;
    }

    public string GetCountryName(string? country)
    {
        using var code = NSString.CreateFromString(country);
        return NSString.TextOf(InstanceHandle.CallRetHandle("countryNameForCountry:", ToInstanceHandle(code)))!;
    }

    public Picture? GetBuddyStateTexture2D(bool online, UserState? state, ResourceSize size) =>
        InstanceHandle.CallRetHandle("buddyStateImage:state:size:", online, state.ToiOSEnum(), size.ToiOSEnum()).ToPicture();

    public Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size) => Image("buddyStateAvatarMaskImageWithSize:", size);

    public Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size) => Image("buddyStateAvatarAlphaMaskImageWithSize:", size);

    private static Resource ResourceOf(InstanceHandle? resource) => Resource.Create(ResourceiOSImpl.CreateFromHandle(resource))!;

    private Picture? Image(string selector, ResourceSize size) => InstanceHandle.CallRetHandle(selector, size.ToiOSEnum()).ToPicture();
}
