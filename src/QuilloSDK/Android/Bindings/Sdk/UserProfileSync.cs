// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class UserProfileSync
{
    public const string Signature = "com/corvane/quillo/sdk/UserProfileSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticAddUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("addUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile;Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)V");
    private static readonly StaticMethodHandle methodStaticContainsUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("containsUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile;Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)Z");
    private static readonly StaticMethodHandle methodStaticContainsVariable = ClassHandle.Handle.GetStaticMethodHandle("containsVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;)Z");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetAvatar = ClassHandle.Handle.GetStaticMethodHandle("getAvatar", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarForAIPlayer = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForAIPlayer", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarForOfflineUsage = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForOfflineUsage", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarsForPlayers = ClassHandle.Handle.GetStaticMethodHandle("getAvatarsForPlayers", "()Ljava/util/List;");
    private static readonly StaticMethodHandle methodStaticGetBoolVariable = ClassHandle.Handle.GetStaticMethodHandle("getBoolVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;)Ljava/lang/Boolean;");
    private static readonly StaticMethodHandle methodStaticGetCity = ClassHandle.Handle.GetStaticMethodHandle("getCity", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetCountry = ClassHandle.Handle.GetStaticMethodHandle("getCountry", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetDisplayName = ClassHandle.Handle.GetStaticMethodHandle("getDisplayName", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetEmail = ClassHandle.Handle.GetStaticMethodHandle("getEmail", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetFacebookId = ClassHandle.Handle.GetStaticMethodHandle("getFacebookId", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetGender = ClassHandle.Handle.GetStaticMethodHandle("getGender", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticGetIntVariable = ClassHandle.Handle.GetStaticMethodHandle("getIntVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticGetOwner = ClassHandle.Handle.GetStaticMethodHandle("getOwner", "(Lcom/corvane/quillo/sdk/UserProfile;)Lcom/corvane/quillo/sdk/User;");
    private static readonly StaticMethodHandle methodStaticGetSize = ClassHandle.Handle.GetStaticMethodHandle("getSize", "(Lcom/corvane/quillo/sdk/UserProfile;)I");
    private static readonly StaticMethodHandle methodStaticGetStringVariable = ClassHandle.Handle.GetStaticMethodHandle("getStringVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetYearOfBirth = ClassHandle.Handle.GetStaticMethodHandle("getYearOfBirth", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/UserProfile;)I");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/UserProfile;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/UserProfile;)V");
    private static readonly StaticMethodHandle methodStaticOnProfileUpdate = ClassHandle.Handle.GetStaticMethodHandle("onProfileUpdate", "(Lcom/corvane/quillo/sdk/UserProfile;Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly StaticMethodHandle methodStaticRemoveUpdateListener = ClassHandle.Handle.GetStaticMethodHandle("removeUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile;Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)V");
    private static readonly StaticMethodHandle methodStaticSetBoolVariable = ClassHandle.Handle.GetStaticMethodHandle("setBoolVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;Ljava/lang/Boolean;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticSetIntVariable = ClassHandle.Handle.GetStaticMethodHandle("setIntVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;Ljava/lang/Integer;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticSetStringVariable = ClassHandle.Handle.GetStaticMethodHandle("setStringVariable", "(Lcom/corvane/quillo/sdk/UserProfile;Ljava/lang/String;Ljava/lang/String;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly StaticMethodHandle methodStaticToDataArray = ClassHandle.Handle.GetStaticMethodHandle("toDataArray", "(Lcom/corvane/quillo/sdk/UserProfile;)Lcom/corvane/quillo/sdk/DataArray;");
    private static readonly StaticMethodHandle methodStaticToSFSProfile = ClassHandle.Handle.GetStaticMethodHandle("toSFSProfile", "(Lcom/corvane/quillo/sdk/UserProfile;)Lcom/smartfoxserver/v2/entities/data/ISFSArray;");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/UserProfile;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(UserProfileSync), nameof(UserProfileSync), ClassHandle.Handle);

    public static void AddUpdateListener(UserProfile thizz, UserProfile_UpdateListener updateListener) =>
        mirror.CallRetVoid(nameof(AddUpdateListener), methodStaticAddUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(updateListener.InstanceHandle).build());
    public static bool ContainsUpdateListener(UserProfile thizz, UserProfile_UpdateListener updateListener) =>
        mirror.CallRetBoolean(nameof(ContainsUpdateListener), methodStaticContainsUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(updateListener.InstanceHandle).build());
    public static bool ContainsVariable(UserProfile thizz, string? name) =>
        mirror.CallRetBoolean(nameof(ContainsVariable), methodStaticContainsVariable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build());
    public static bool Equals(UserProfile thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static string? GetAvatar(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetAvatar), methodStaticGetAvatar, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetAvatarForAIPlayer() =>
        mirror.CallRetString(nameof(GetAvatarForAIPlayer), methodStaticGetAvatarForAIPlayer, Args.Empty);
    public static string? GetAvatarForOfflineUsage() =>
        mirror.CallRetString(nameof(GetAvatarForOfflineUsage), methodStaticGetAvatarForOfflineUsage, Args.Empty);
    public static Java.Util.List GetAvatarsForPlayers() =>
        Java.Util.List.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetAvatarsForPlayers), methodStaticGetAvatarsForPlayers, Args.Empty));
    public static Java.Lang.Boolean GetBoolVariable(UserProfile thizz, string? name) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetBoolVariable), methodStaticGetBoolVariable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static string? GetCity(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetCity), methodStaticGetCity, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetCountry(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetCountry), methodStaticGetCountry, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetDisplayName(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetDisplayName), methodStaticGetDisplayName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetEmail(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetEmail), methodStaticGetEmail, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetFacebookId(UserProfile thizz) =>
        mirror.CallRetString(nameof(GetFacebookId), methodStaticGetFacebookId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Java.Lang.Integer GetGender(UserProfile thizz) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetGender), methodStaticGetGender, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Java.Lang.Integer GetIntVariable(UserProfile thizz, string? name) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetIntVariable), methodStaticGetIntVariable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static User GetOwner(UserProfile thizz) =>
        User.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetOwner), methodStaticGetOwner, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int GetSize(UserProfile thizz) =>
        mirror.CallRetInt(nameof(GetSize), methodStaticGetSize, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetStringVariable(UserProfile thizz, string? name) =>
        mirror.CallRetString(nameof(GetStringVariable), methodStaticGetStringVariable, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build());
    public static Java.Lang.Integer GetYearOfBirth(UserProfile thizz) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetYearOfBirth), methodStaticGetYearOfBirth, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static int HashCode(UserProfile thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(UserProfile thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(UserProfile thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void OnProfileUpdate(UserProfile thizz, Com.Smartfoxserver.V2.Entities.Data.ISFSArray sfsProfile) =>
        mirror.CallRetVoid(nameof(OnProfileUpdate), methodStaticOnProfileUpdate, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(sfsProfile.InstanceHandle).build());
    public static void RemoveUpdateListener(UserProfile thizz, UserProfile_UpdateListener updateListener) =>
        mirror.CallRetVoid(nameof(RemoveUpdateListener), methodStaticRemoveUpdateListener, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(updateListener.InstanceHandle).build());
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetBoolVariable(UserProfile thizz, string? name, Java.Lang.Boolean value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(SetBoolVariable), methodStaticSetBoolVariable, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetIntVariable(UserProfile thizz, string? name, Java.Lang.Integer value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(SetIntVariable), methodStaticSetIntVariable, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public static Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetStringVariable(UserProfile thizz, string? name, string? value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(SetStringVariable), methodStaticSetStringVariable, Args.Builder.New(3).addInstanceHandle(thizz.InstanceHandle).addString(name).addString(value).build()));
    public static DataArray ToDataArray(UserProfile thizz) =>
        DataArray.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(ToDataArray), methodStaticToDataArray, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Com.Smartfoxserver.V2.Entities.Data.ISFSArray ToSFSProfile(UserProfile thizz) =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSArray.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(ToSFSProfile), methodStaticToSFSProfile, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static string? ToString(UserProfile thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
