// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class ResourcesProviderSync
{
    public const string Signature = "com/corvane/quillo/sdk/ResourcesProviderSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetAvatarAlphaMaskDrawable = ClassHandle.Handle.GetStaticMethodHandle("getAvatarAlphaMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly StaticMethodHandle methodStaticGetAvatarAlphaMaskResId = ClassHandle.Handle.GetStaticMethodHandle("getAvatarAlphaMaskResId", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly StaticMethodHandle methodStaticGetAvatarDominantColor = ClassHandle.Handle.GetStaticMethodHandle("getAvatarDominantColor", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/UserProfile;)I");
    private static readonly StaticMethodHandle methodStaticGetAvatarForAIPlayerDominantColor = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForAIPlayerDominantColor", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)I");
    private static readonly StaticMethodHandle methodStaticGetAvatarForAIPlayerResource = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForAIPlayerResource", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly StaticMethodHandle methodStaticGetAvatarForOfflineUsageDominantColor = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForOfflineUsageDominantColor", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)I");
    private static readonly StaticMethodHandle methodStaticGetAvatarForOfflineUsageResource = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForOfflineUsageResource", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly StaticMethodHandle methodStaticGetAvatarMaskDrawable = ClassHandle.Handle.GetStaticMethodHandle("getAvatarMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly StaticMethodHandle methodStaticGetAvatarMaskResId = ClassHandle.Handle.GetStaticMethodHandle("getAvatarMaskResId", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly StaticMethodHandle methodStaticGetAvatarResource = ClassHandle.Handle.GetStaticMethodHandle("getAvatarResource", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/UserProfile;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateAvatarAlphaMaskDrawable = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateAvatarAlphaMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateAvatarAlphaMaskResId = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateAvatarAlphaMaskResId", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateAvatarMaskDrawable = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateAvatarMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateAvatarMaskResId = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateAvatarMaskResId", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateDrawable = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateDrawable", "(Lcom/corvane/quillo/sdk/ResourcesProvider;ZLcom/corvane/quillo/sdk/UserState;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateName = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateName", "(Lcom/corvane/quillo/sdk/ResourcesProvider;ZLcom/corvane/quillo/sdk/UserState;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetBuddyStateResId = ClassHandle.Handle.GetStaticMethodHandle("getBuddyStateResId", "(Lcom/corvane/quillo/sdk/ResourcesProvider;ZLcom/corvane/quillo/sdk/UserState;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly StaticMethodHandle methodStaticGetCountriesNames = ClassHandle.Handle.GetStaticMethodHandle("getCountriesNames", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)Ljava/util/List;");
    private static readonly StaticMethodHandle methodStaticGetCountryCodeByIdx = ClassHandle.Handle.GetStaticMethodHandle("getCountryCodeByIdx", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/Integer;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetCountryIdxByCountryCode = ClassHandle.Handle.GetStaticMethodHandle("getCountryIdxByCountryCode", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticGetCountryName = ClassHandle.Handle.GetStaticMethodHandle("getCountryName", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/String;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetGenderName = ClassHandle.Handle.GetStaticMethodHandle("getGenderName", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/Integer;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetLocalAvatarResource = ClassHandle.Handle.GetStaticMethodHandle("getLocalAvatarResource", "(Lcom/corvane/quillo/sdk/ResourcesProvider;Ljava/lang/String;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly StaticMethodHandle methodStaticGetNUniqueAvatarDominantColors = ClassHandle.Handle.GetStaticMethodHandle("getNUniqueAvatarDominantColors", "(Lcom/corvane/quillo/sdk/ResourcesProvider;I)Ljava/util/List;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/ResourcesProvider;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(ResourcesProviderSync), nameof(ResourcesProviderSync), ClassHandle.Handle);

    public static bool Equals(ResourcesProvider thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static InstanceHandle GetAvatarAlphaMaskDrawable(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInstanceHandle(nameof(GetAvatarAlphaMaskDrawable), methodStaticGetAvatarAlphaMaskDrawable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static int GetAvatarAlphaMaskResId(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInt(nameof(GetAvatarAlphaMaskResId), methodStaticGetAvatarAlphaMaskResId, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static int GetAvatarDominantColor(ResourcesProvider thizz, UserProfile profile) =>
        mirror.CallRetInt(nameof(GetAvatarDominantColor), methodStaticGetAvatarDominantColor, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(profile.InstanceHandle).build());
    public static int GetAvatarForAIPlayerDominantColor(ResourcesProvider thizz) =>
        mirror.CallRetInt(nameof(GetAvatarForAIPlayerDominantColor), methodStaticGetAvatarForAIPlayerDominantColor, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Resource GetAvatarForAIPlayerResource(ResourcesProvider thizz, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAvatarForAIPlayerResource), methodStaticGetAvatarForAIPlayerResource, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build()));
    public static int GetAvatarForOfflineUsageDominantColor(ResourcesProvider thizz) =>
        mirror.CallRetInt(nameof(GetAvatarForOfflineUsageDominantColor), methodStaticGetAvatarForOfflineUsageDominantColor, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Resource GetAvatarForOfflineUsageResource(ResourcesProvider thizz, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAvatarForOfflineUsageResource), methodStaticGetAvatarForOfflineUsageResource, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build()));
    public static InstanceHandle GetAvatarMaskDrawable(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInstanceHandle(nameof(GetAvatarMaskDrawable), methodStaticGetAvatarMaskDrawable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static int GetAvatarMaskResId(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInt(nameof(GetAvatarMaskResId), methodStaticGetAvatarMaskResId, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static Resource GetAvatarResource(ResourcesProvider thizz, UserProfile profile, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAvatarResource), methodStaticGetAvatarResource, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(profile.InstanceHandle).addInstanceHandle(size.InstanceHandle).build()));
    public static InstanceHandle GetBuddyStateAvatarAlphaMaskDrawable(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInstanceHandle(nameof(GetBuddyStateAvatarAlphaMaskDrawable), methodStaticGetBuddyStateAvatarAlphaMaskDrawable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static int GetBuddyStateAvatarAlphaMaskResId(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInt(nameof(GetBuddyStateAvatarAlphaMaskResId), methodStaticGetBuddyStateAvatarAlphaMaskResId, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static InstanceHandle GetBuddyStateAvatarMaskDrawable(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInstanceHandle(nameof(GetBuddyStateAvatarMaskDrawable), methodStaticGetBuddyStateAvatarMaskDrawable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static int GetBuddyStateAvatarMaskResId(ResourcesProvider thizz, ResourceSize size) =>
        mirror.CallRetInt(nameof(GetBuddyStateAvatarMaskResId), methodStaticGetBuddyStateAvatarMaskResId, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static InstanceHandle GetBuddyStateDrawable(ResourcesProvider thizz, bool online, UserState state, ResourceSize size) =>
        mirror.CallRetInstanceHandle(nameof(GetBuddyStateDrawable), methodStaticGetBuddyStateDrawable, Args.Builder.New(4).addInstanceHandle(thizz.InstanceHandle).addBoolean(online).addInstanceHandle(state.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static string? GetBuddyStateName(ResourcesProvider thizz, bool online, UserState state) =>
        mirror.CallRetString(nameof(GetBuddyStateName), methodStaticGetBuddyStateName, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addBoolean(online).addInstanceHandle(state.InstanceHandle).build());
    public static int GetBuddyStateResId(ResourcesProvider thizz, bool online, UserState state, ResourceSize size) =>
        mirror.CallRetInt(nameof(GetBuddyStateResId), methodStaticGetBuddyStateResId, Args.Builder.New(4).addInstanceHandle(thizz.InstanceHandle).addBoolean(online).addInstanceHandle(state.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public static Java.Util.List GetCountriesNames(ResourcesProvider thizz) =>
        Java.Util.List.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetCountriesNames), methodStaticGetCountriesNames, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static string? GetCountryCodeByIdx(ResourcesProvider thizz, Java.Lang.Integer idx) =>
        mirror.CallRetString(nameof(GetCountryCodeByIdx), methodStaticGetCountryCodeByIdx, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(idx.InstanceHandle).build());
    public static Java.Lang.Integer GetCountryIdxByCountryCode(ResourcesProvider thizz, string? countryCode) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetCountryIdxByCountryCode), methodStaticGetCountryIdxByCountryCode, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(countryCode).build()));
    public static string? GetCountryName(ResourcesProvider thizz, string? countryCode) =>
        mirror.CallRetString(nameof(GetCountryName), methodStaticGetCountryName, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(countryCode).build());
    public static string? GetGenderName(ResourcesProvider thizz, Java.Lang.Integer gender) =>
        mirror.CallRetString(nameof(GetGenderName), methodStaticGetGenderName, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(gender.InstanceHandle).build());
    public static Resource GetLocalAvatarResource(ResourcesProvider thizz, string? avatar, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetLocalAvatarResource), methodStaticGetLocalAvatarResource, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(avatar).addInstanceHandle(size.InstanceHandle).build()));
    public static Java.Util.List GetNUniqueAvatarDominantColors(ResourcesProvider thizz, int n) =>
        Java.Util.List.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetNUniqueAvatarDominantColors), methodStaticGetNUniqueAvatarDominantColors, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInt(n).build()));
    public static int HashCode(ResourcesProvider thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(ResourcesProvider thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(ResourcesProvider thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(ResourcesProvider thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
