// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct ResourcesProvider(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/ResourcesProvider";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Landroid/content/Context;)V");
    private static readonly MethodHandle methodGetAvatarAlphaMaskDrawable = ClassHandle.Handle.GetMethodHandle("getAvatarAlphaMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly MethodHandle methodGetAvatarAlphaMaskResId = ClassHandle.Handle.GetMethodHandle("getAvatarAlphaMaskResId", "(Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly MethodHandle methodGetAvatarDominantColor = ClassHandle.Handle.GetMethodHandle("getAvatarDominantColor", "(Lcom/corvane/quillo/sdk/UserProfile;)I");
    private static readonly MethodHandle methodGetAvatarForAIPlayerDominantColor = ClassHandle.Handle.GetMethodHandle("getAvatarForAIPlayerDominantColor", "()I");
    private static readonly MethodHandle methodGetAvatarForAIPlayerResource = ClassHandle.Handle.GetMethodHandle("getAvatarForAIPlayerResource", "(Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly MethodHandle methodGetAvatarForOfflineUsageDominantColor = ClassHandle.Handle.GetMethodHandle("getAvatarForOfflineUsageDominantColor", "()I");
    private static readonly MethodHandle methodGetAvatarForOfflineUsageResource = ClassHandle.Handle.GetMethodHandle("getAvatarForOfflineUsageResource", "(Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly MethodHandle methodGetAvatarMaskDrawable = ClassHandle.Handle.GetMethodHandle("getAvatarMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly MethodHandle methodGetAvatarMaskResId = ClassHandle.Handle.GetMethodHandle("getAvatarMaskResId", "(Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly MethodHandle methodGetAvatarResource = ClassHandle.Handle.GetMethodHandle("getAvatarResource", "(Lcom/corvane/quillo/sdk/UserProfile;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly MethodHandle methodGetBuddyStateAvatarAlphaMaskDrawable = ClassHandle.Handle.GetMethodHandle("getBuddyStateAvatarAlphaMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly MethodHandle methodGetBuddyStateAvatarAlphaMaskResId = ClassHandle.Handle.GetMethodHandle("getBuddyStateAvatarAlphaMaskResId", "(Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly MethodHandle methodGetBuddyStateAvatarMaskDrawable = ClassHandle.Handle.GetMethodHandle("getBuddyStateAvatarMaskDrawable", "(Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly MethodHandle methodGetBuddyStateAvatarMaskResId = ClassHandle.Handle.GetMethodHandle("getBuddyStateAvatarMaskResId", "(Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly MethodHandle methodGetBuddyStateDrawable = ClassHandle.Handle.GetMethodHandle("getBuddyStateDrawable", "(ZLcom/corvane/quillo/sdk/UserState;Lcom/corvane/quillo/sdk/ResourceSize;)Landroid/graphics/drawable/Drawable;");
    private static readonly MethodHandle methodGetBuddyStateName = ClassHandle.Handle.GetMethodHandle("getBuddyStateName", "(ZLcom/corvane/quillo/sdk/UserState;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetBuddyStateResId = ClassHandle.Handle.GetMethodHandle("getBuddyStateResId", "(ZLcom/corvane/quillo/sdk/UserState;Lcom/corvane/quillo/sdk/ResourceSize;)I");
    private static readonly MethodHandle methodGetCountriesNames = ClassHandle.Handle.GetMethodHandle("getCountriesNames", "()Ljava/util/List;");
    private static readonly MethodHandle methodGetCountryCodeByIdx = ClassHandle.Handle.GetMethodHandle("getCountryCodeByIdx", "(Ljava/lang/Integer;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetCountryIdxByCountryCode = ClassHandle.Handle.GetMethodHandle("getCountryIdxByCountryCode", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetCountryName = ClassHandle.Handle.GetMethodHandle("getCountryName", "(Ljava/lang/String;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetGenderName = ClassHandle.Handle.GetMethodHandle("getGenderName", "(Ljava/lang/Integer;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetLocalAvatarResource = ClassHandle.Handle.GetMethodHandle("getLocalAvatarResource", "(Ljava/lang/String;Lcom/corvane/quillo/sdk/ResourceSize;)Lcom/corvane/quillo/sdk/Resource;");
    private static readonly MethodHandle methodGetNUniqueAvatarDominantColors = ClassHandle.Handle.GetMethodHandle("getNUniqueAvatarDominantColors", "(I)Ljava/util/List;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static ResourcesProvider CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<ResourcesProvider> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ResourcesProvider> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static ResourcesProvider Create(Android.Content.Context context) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(context.InstanceHandle).build()));
    public InstanceHandle GetAvatarAlphaMaskDrawable(ResourceSize size) =>
        InstanceHandle.CallRetInstanceHandle(methodGetAvatarAlphaMaskDrawable, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public int GetAvatarAlphaMaskResId(ResourceSize size) =>
        InstanceHandle.CallRetInt(methodGetAvatarAlphaMaskResId, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public int GetAvatarDominantColor(UserProfile profile) =>
        InstanceHandle.CallRetInt(methodGetAvatarDominantColor, Args.Builder.New(1).addInstanceHandle(profile.InstanceHandle).build());
    public int GetAvatarForAIPlayerDominantColor() => InstanceHandle.CallRetInt(methodGetAvatarForAIPlayerDominantColor, Args.Empty);
    public Resource GetAvatarForAIPlayerResource(ResourceSize size) =>
        Resource.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAvatarForAIPlayerResource, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build()));
    public int GetAvatarForOfflineUsageDominantColor() =>
        InstanceHandle.CallRetInt(methodGetAvatarForOfflineUsageDominantColor, Args.Empty);
    public Resource GetAvatarForOfflineUsageResource(ResourceSize size) =>
        Resource.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAvatarForOfflineUsageResource, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build()));
    public InstanceHandle GetAvatarMaskDrawable(ResourceSize size) =>
        InstanceHandle.CallRetInstanceHandle(methodGetAvatarMaskDrawable, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public int GetAvatarMaskResId(ResourceSize size) =>
        InstanceHandle.CallRetInt(methodGetAvatarMaskResId, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public Resource GetAvatarResource(UserProfile profile, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetAvatarResource, Args.Builder.New(2).addInstanceHandle(profile.InstanceHandle).addInstanceHandle(size.InstanceHandle).build()));
    public InstanceHandle GetBuddyStateAvatarAlphaMaskDrawable(ResourceSize size) =>
        InstanceHandle.CallRetInstanceHandle(methodGetBuddyStateAvatarAlphaMaskDrawable, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public int GetBuddyStateAvatarAlphaMaskResId(ResourceSize size) =>
        InstanceHandle.CallRetInt(methodGetBuddyStateAvatarAlphaMaskResId, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public InstanceHandle GetBuddyStateAvatarMaskDrawable(ResourceSize size) =>
        InstanceHandle.CallRetInstanceHandle(methodGetBuddyStateAvatarMaskDrawable, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public int GetBuddyStateAvatarMaskResId(ResourceSize size) =>
        InstanceHandle.CallRetInt(methodGetBuddyStateAvatarMaskResId, Args.Builder.New(1).addInstanceHandle(size.InstanceHandle).build());
    public InstanceHandle GetBuddyStateDrawable(bool online, UserState state, ResourceSize size) =>
        InstanceHandle.CallRetInstanceHandle(methodGetBuddyStateDrawable, Args.Builder.New(3).addBoolean(online).addInstanceHandle(state.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public string? GetBuddyStateName(bool online, UserState state) =>
        InstanceHandle.CallRetString(methodGetBuddyStateName, Args.Builder.New(2).addBoolean(online).addInstanceHandle(state.InstanceHandle).build());
    public int GetBuddyStateResId(bool online, UserState state, ResourceSize size) =>
        InstanceHandle.CallRetInt(methodGetBuddyStateResId, Args.Builder.New(3).addBoolean(online).addInstanceHandle(state.InstanceHandle).addInstanceHandle(size.InstanceHandle).build());
    public Java.Util.List GetCountriesNames() =>
        Java.Util.List.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetCountriesNames, Args.Empty));
    public string? GetCountryCodeByIdx(Java.Lang.Integer idx) =>
        InstanceHandle.CallRetString(methodGetCountryCodeByIdx, Args.Builder.New(1).addInstanceHandle(idx.InstanceHandle).build());
    public Java.Lang.Integer GetCountryIdxByCountryCode(string? countryCode) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetCountryIdxByCountryCode, Args.Builder.New(1).addString(countryCode).build()));
    public string? GetCountryName(string? countryCode) =>
        InstanceHandle.CallRetString(methodGetCountryName, Args.Builder.New(1).addString(countryCode).build());
    public string? GetGenderName(Java.Lang.Integer gender) =>
        InstanceHandle.CallRetString(methodGetGenderName, Args.Builder.New(1).addInstanceHandle(gender.InstanceHandle).build());
    public Resource GetLocalAvatarResource(string? avatar, ResourceSize size) =>
        Resource.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLocalAvatarResource, Args.Builder.New(2).addString(avatar).addInstanceHandle(size.InstanceHandle).build()));
    public Java.Util.List GetNUniqueAvatarDominantColors(int n) =>
        Java.Util.List.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetNUniqueAvatarDominantColors, Args.Builder.New(1).addInt(n).build()));
    public override readonly string ToString() => nameof(ResourcesProvider);
}
