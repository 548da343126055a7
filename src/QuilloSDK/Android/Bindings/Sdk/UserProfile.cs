// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct UserProfile(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/UserProfile";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticVariableGenderFemale = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_GENDER_FEMALE", "I");
    private static readonly StaticFieldHandle fieldStaticVariableGenderMale = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_GENDER_MALE", "I");
    private static readonly StaticFieldHandle fieldStaticVariableGenderOther = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_GENDER_OTHER", "I");
    private static readonly StaticFieldHandle fieldStaticVariableKeyAccess = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_KEY_ACCESS", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableKeyName = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_KEY_NAME", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableKeyValue = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_KEY_VALUE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameAvatar = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_AVATAR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameCity = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_CITY", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameCountryCode = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_COUNTRY_CODE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameDisplayName = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_DISPLAY_NAME", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameEmail = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_EMAIL", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameFacebookId = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_FACEBOOK_ID", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameGender = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_GENDER", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticVariableNameYearOfBirth = ClassHandle.Handle.GetStaticFieldHandle("VARIABLE_NAME_YEAR_OF_BIRTH", "Ljava/lang/String;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/corvane/quillo/sdk/User;Lcom/smartfoxserver/v2/entities/data/ISFSArray;ZLcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodAddUpdateListener = ClassHandle.Handle.GetMethodHandle("addUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)V");
    private static readonly MethodHandle methodContainsUpdateListener = ClassHandle.Handle.GetMethodHandle("containsUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)Z");
    private static readonly MethodHandle methodContainsVariable = ClassHandle.Handle.GetMethodHandle("containsVariable", "(Ljava/lang/String;)Z");
    private static readonly MethodHandle methodGetAvatar = ClassHandle.Handle.GetMethodHandle("getAvatar", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarForAIPlayer = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForAIPlayer", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarForOfflineUsage = ClassHandle.Handle.GetStaticMethodHandle("getAvatarForOfflineUsage", "()Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetAvatarsForPlayers = ClassHandle.Handle.GetStaticMethodHandle("getAvatarsForPlayers", "()Ljava/util/List;");
    private static readonly MethodHandle methodGetBoolVariable = ClassHandle.Handle.GetMethodHandle("getBoolVariable", "(Ljava/lang/String;)Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetCity = ClassHandle.Handle.GetMethodHandle("getCity", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetCountry = ClassHandle.Handle.GetMethodHandle("getCountry", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetDisplayName = ClassHandle.Handle.GetMethodHandle("getDisplayName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetEmail = ClassHandle.Handle.GetMethodHandle("getEmail", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetFacebookId = ClassHandle.Handle.GetMethodHandle("getFacebookId", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetGender = ClassHandle.Handle.GetMethodHandle("getGender", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetIntVariable = ClassHandle.Handle.GetMethodHandle("getIntVariable", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetOwner = ClassHandle.Handle.GetMethodHandle("getOwner", "()Lcom/corvane/quillo/sdk/User;");
    private static readonly MethodHandle methodGetSize = ClassHandle.Handle.GetMethodHandle("getSize", "()I");
    private static readonly MethodHandle methodGetStringVariable = ClassHandle.Handle.GetMethodHandle("getStringVariable", "(Ljava/lang/String;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetYearOfBirth = ClassHandle.Handle.GetMethodHandle("getYearOfBirth", "()Ljava/lang/Integer;");
    private static readonly MethodHandle methodOnProfileUpdate = ClassHandle.Handle.GetMethodHandle("onProfileUpdate", "(Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly MethodHandle methodRemoveUpdateListener = ClassHandle.Handle.GetMethodHandle("removeUpdateListener", "(Lcom/corvane/quillo/sdk/UserProfile$UpdateListener;)V");
    private static readonly MethodHandle methodSetBoolVariable = ClassHandle.Handle.GetMethodHandle("setBoolVariable", "(Ljava/lang/String;Ljava/lang/Boolean;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodSetIntVariable = ClassHandle.Handle.GetMethodHandle("setIntVariable", "(Ljava/lang/String;Ljava/lang/Integer;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodSetStringVariable = ClassHandle.Handle.GetMethodHandle("setStringVariable", "(Ljava/lang/String;Ljava/lang/String;)Lcom/corvane/quillo/sdk/pendingresult/PendingResult;");
    private static readonly MethodHandle methodToDataArray = ClassHandle.Handle.GetMethodHandle("toDataArray", "()Lcom/corvane/quillo/sdk/DataArray;");
    private static readonly MethodHandle methodToSFSProfile = ClassHandle.Handle.GetMethodHandle("toSFSProfile", "()Lcom/smartfoxserver/v2/entities/data/ISFSArray;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static UserProfile CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<UserProfile> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<UserProfile> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static int VariableGenderFemale => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticVariableGenderFemale);
    public static int VariableGenderMale => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticVariableGenderMale);
    public static int VariableGenderOther => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticVariableGenderOther);
    public static string? VariableKeyAccess => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableKeyAccess);
    public static string? VariableKeyName => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableKeyName);
    public static string? VariableKeyValue => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableKeyValue);
    public static string? VariableNameAvatar => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameAvatar);
    public static string? VariableNameCity => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameCity);
    public static string? VariableNameCountryCode => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameCountryCode);
    public static string? VariableNameDisplayName => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameDisplayName);
    public static string? VariableNameEmail => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameEmail);
    public static string? VariableNameFacebookId => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameFacebookId);
    public static string? VariableNameGender => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameGender);
    public static string? VariableNameYearOfBirth => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticVariableNameYearOfBirth);
    public static UserProfile Create(User owner, Com.Smartfoxserver.V2.Entities.Data.ISFSArray sfsProfile, bool mine, Quillo quillo) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(4).addInstanceHandle(owner.InstanceHandle).addInstanceHandle(sfsProfile.InstanceHandle).addBoolean(mine).addInstanceHandle(quillo.InstanceHandle).build()));
    public void AddUpdateListener(UserProfile_UpdateListener updateListener) =>
        InstanceHandle.CallRetVoid(methodAddUpdateListener, Args.Builder.New(1).addInstanceHandle(updateListener.InstanceHandle).build());
    public bool ContainsUpdateListener(UserProfile_UpdateListener updateListener) =>
        InstanceHandle.CallRetBoolean(methodContainsUpdateListener, Args.Builder.New(1).addInstanceHandle(updateListener.InstanceHandle).build());
    public bool ContainsVariable(string? name) =>
        InstanceHandle.CallRetBoolean(methodContainsVariable, Args.Builder.New(1).addString(name).build());
    public string? GetAvatar() => InstanceHandle.CallRetString(methodGetAvatar, Args.Empty);
    public static string? GetAvatarForAIPlayer() => ClassHandle.Handle.CallStaticRetString(methodStaticGetAvatarForAIPlayer, Args.Empty);
    public static string? GetAvatarForOfflineUsage() =>
        ClassHandle.Handle.CallStaticRetString(methodStaticGetAvatarForOfflineUsage, Args.Empty);
    public static Java.Util.List GetAvatarsForPlayers() =>
        Java.Util.List.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticGetAvatarsForPlayers, Args.Empty));
    public Java.Lang.Boolean GetBoolVariable(string? name) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolVariable, Args.Builder.New(1).addString(name).build()));
    public string? GetCity() => InstanceHandle.CallRetString(methodGetCity, Args.Empty);
    public string? GetCountry() => InstanceHandle.CallRetString(methodGetCountry, Args.Empty);
    public string? GetDisplayName() => InstanceHandle.CallRetString(methodGetDisplayName, Args.Empty);
    public string? GetEmail() => InstanceHandle.CallRetString(methodGetEmail, Args.Empty);
    public string? GetFacebookId() => InstanceHandle.CallRetString(methodGetFacebookId, Args.Empty);
    public Java.Lang.Integer GetGender() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetGender, Args.Empty));
    public Java.Lang.Integer GetIntVariable(string? name) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntVariable, Args.Builder.New(1).addString(name).build()));
    public User GetOwner() => User.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetOwner, Args.Empty));
    public int GetSize() => InstanceHandle.CallRetInt(methodGetSize, Args.Empty);
    public string? GetStringVariable(string? name) =>
        InstanceHandle.CallRetString(methodGetStringVariable, Args.Builder.New(1).addString(name).build());
    public Java.Lang.Integer GetYearOfBirth() =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetYearOfBirth, Args.Empty));
    public void OnProfileUpdate(Com.Smartfoxserver.V2.Entities.Data.ISFSArray sfsProfile) =>
        InstanceHandle.CallRetVoid(methodOnProfileUpdate, Args.Builder.New(1).addInstanceHandle(sfsProfile.InstanceHandle).build());
    public void RemoveUpdateListener(UserProfile_UpdateListener updateListener) =>
        InstanceHandle.CallRetVoid(methodRemoveUpdateListener, Args.Builder.New(1).addInstanceHandle(updateListener.InstanceHandle).build());
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetBoolVariable(string? name, Java.Lang.Boolean value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodSetBoolVariable, Args.Builder.New(2).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetIntVariable(string? name, Java.Lang.Integer value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodSetIntVariable, Args.Builder.New(2).addString(name).addInstanceHandle(value.InstanceHandle).build()));
    public Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult SetStringVariable(string? name, string? value) =>
        Com.Corvane.Quillo.Sdk.Pendingresult.PendingResult.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodSetStringVariable, Args.Builder.New(2).addString(name).addString(value).build()));
    public DataArray ToDataArray() =>
        DataArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodToDataArray, Args.Empty));
    public Com.Smartfoxserver.V2.Entities.Data.ISFSArray ToSFSProfile() =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodToSFSProfile, Args.Empty));
    public override readonly string ToString() => nameof(UserProfile);
}
