using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class ResourcesProviderImpliOS : NSObject, IResourcesProviderImpl
{
    public ResourcesProviderImpliOS() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

    public override string ClassName => "QlResourcesProvider";

    public Resource GetAvatarResource(UserProfile? userProfile, ResourceSize size) => ResourceOf(
        InstanceHandle.CallRetHandle("avatarResourceForUserProfile:withSize:", ToInstanceHandle((UserProfileImpliOS?)userProfile?.Impl), (int)size));

    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) => ResourceOf(InstanceHandle.CallRetHandle("avatarForOfflineUsageResourceWithSize:", (int)size));

    public Resource GetAvatarForAIPlayerResource(ResourceSize size) => ResourceOf(InstanceHandle.CallRetHandle("avatarForAIPlayerResourceWithSize:", (int)size));

    public Color GetAvatarDominantColor(UserProfile userProfile) =>
        UIKit.ColorOf(InstanceHandle.CallRetHandle("avatarDominantColorForUserProfile:", ((UserProfileImpliOS)userProfile.Impl).InstanceHandle));

    public Color GetAvatarForOfflineUsageDominantColor() => UIKit.ColorOf(InstanceHandle.CallRetHandle("avatarForOfflineUsageDominantColor"));

    public Color GetAvatarForAIPlayerDominantColor() => UIKit.ColorOf(InstanceHandle.CallRetHandle("avatarForAIPlayerDominantColor"));

    public IList<Color> GetNUniqueAvatarDominantColors(int n) => NSMutableArray.ToList(InstanceHandle.CallRetHandle("nUniqueAvatarDominantColors:", n), UIKit.ColorOf)!;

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
        UIKit.PictureOf(InstanceHandle.CallRetHandle("buddyStateImage:state:size:", online, state.ToiOSEnum(), (int)size));

    public Picture? GetBuddyStateAvatarMaskTexture2D(ResourceSize size) => Image("buddyStateAvatarMaskImageWithSize:", size);

    public Picture? GetBuddyStateAvatarAlphaMaskTexture2D(ResourceSize size) => Image("buddyStateAvatarAlphaMaskImageWithSize:", size);

    private static Resource ResourceOf(InstanceHandle? resource) => Resource.Create(ResourceiOSImpl.CreateFromHandle(resource))!;

    private Picture? Image(string selector, ResourceSize size) => UIKit.PictureOf(InstanceHandle.CallRetHandle(selector, (int)size));
}
