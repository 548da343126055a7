// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Error(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Error";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticAuthenticationError = ClassHandle.Handle.GetStaticFieldHandle("AUTHENTICATION_ERROR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticAuthenticationErrorApiVersionObsolete = ClassHandle.Handle.GetStaticFieldHandle("AUTHENTICATION_ERROR_API_VERSION_OBSOLETE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticAuthenticationErrorUserNameNotRecognized = ClassHandle.Handle.GetStaticFieldHandle("AUTHENTICATION_ERROR_USER_NAME_NOT_RECOGNIZED", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticAuthenticationErrorWrongPasswordForUser = ClassHandle.Handle.GetStaticFieldHandle("AUTHENTICATION_ERROR_WRONG_PASSWORD_FOR_USER", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticConnectionError = ClassHandle.Handle.GetStaticFieldHandle("CONNECTION_ERROR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticFacebookAccountAlreadyConnected = ClassHandle.Handle.GetStaticFieldHandle("FACEBOOK_ACCOUNT_ALREADY_CONNECTED", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticInternalError = ClassHandle.Handle.GetStaticFieldHandle("INTERNAL_ERROR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticInvalidRequestData = ClassHandle.Handle.GetStaticFieldHandle("INVALID_REQUEST_DATA", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticLeaderboardUnknown = ClassHandle.Handle.GetStaticFieldHandle("LEADERBOARD_UNKNOWN", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticServerError = ClassHandle.Handle.GetStaticFieldHandle("SERVER_ERROR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticSmartfoxError = ClassHandle.Handle.GetStaticFieldHandle("SMARTFOX_ERROR", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticSmartfoxErrorParamErrorCode = ClassHandle.Handle.GetStaticFieldHandle("SMARTFOX_ERROR_PARAM_ERROR_CODE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticSmartfoxErrorParamErrorMsg = ClassHandle.Handle.GetStaticFieldHandle("SMARTFOX_ERROR_PARAM_ERROR_MSG", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserEmailAlreadyInUse = ClassHandle.Handle.GetStaticFieldHandle("USER_EMAIL_ALREADY_IN_USE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserNameAlreadyTaken = ClassHandle.Handle.GetStaticFieldHandle("USER_NAME_ALREADY_TAKEN", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserNameWrongFormat = ClassHandle.Handle.GetStaticFieldHandle("USER_NAME_WRONG_FORMAT", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserOldPasswordIsInvalid = ClassHandle.Handle.GetStaticFieldHandle("USER_OLD_PASSWORD_IS_INVALID", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserProfileVariableUnknown = ClassHandle.Handle.GetStaticFieldHandle("USER_PROFILE_VARIABLE_UNKNOWN", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticUserProfileVariableWrongValueType = ClassHandle.Handle.GetStaticFieldHandle("USER_PROFILE_VARIABLE_WRONG_VALUE_TYPE", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticValidationErrorEmptyValueNotAllowed = ClassHandle.Handle.GetStaticFieldHandle("VALIDATION_ERROR_EMPTY_VALUE_NOT_ALLOWED", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticValidationErrorInvalidEmailFormat = ClassHandle.Handle.GetStaticFieldHandle("VALIDATION_ERROR_INVALID_EMAIL_FORMAT", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticValidationErrorValueOutOfSet = ClassHandle.Handle.GetStaticFieldHandle("VALIDATION_ERROR_VALUE_OUT_OF_SET", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticValidationErrorValueTooShort = ClassHandle.Handle.GetStaticFieldHandle("VALIDATION_ERROR_VALUE_TOO_SHORT", "Ljava/lang/String;");
    private static readonly StaticFieldHandle fieldStaticValidationErrorValueWrongLength = ClassHandle.Handle.GetStaticFieldHandle("VALIDATION_ERROR_VALUE_WRONG_LENGTH", "Ljava/lang/String;");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodCtor1 = ClassHandle.Handle.GetMethodHandle("<init>", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;Ljava/lang/String;)V");
    private static readonly StaticMethodHandle methodStaticCreateAuthenticationError1 = ClassHandle.Handle.GetStaticMethodHandle("createAuthenticationError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateAuthenticationError2 = ClassHandle.Handle.GetStaticMethodHandle("createAuthenticationError", "(S)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateConnectionError = ClassHandle.Handle.GetStaticMethodHandle("createConnectionError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateInternalError = ClassHandle.Handle.GetStaticMethodHandle("createInternalError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateSmartFoxError = ClassHandle.Handle.GetStaticMethodHandle("createSmartFoxError", "(Ljava/lang/Short;Ljava/lang/String;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateValueTooShortError = ClassHandle.Handle.GetStaticMethodHandle("createValueTooShortError", "(ILjava/lang/String;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly MethodHandle methodGetDump = ClassHandle.Handle.GetMethodHandle("getDump", "(Z)Ljava/lang/String;");
    private static readonly MethodHandle methodGetFieldName = ClassHandle.Handle.GetMethodHandle("getFieldName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetId = ClassHandle.Handle.GetMethodHandle("getId", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetIntParam = ClassHandle.Handle.GetMethodHandle("getIntParam", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetParams = ClassHandle.Handle.GetMethodHandle("getParams", "()Lcom/smartfoxserver/v2/entities/data/ISFSObject;");
    private static readonly MethodHandle methodGetShortParam = ClassHandle.Handle.GetMethodHandle("getShortParam", "(Ljava/lang/String;)Ljava/lang/Short;");
    private static readonly MethodHandle methodIsValid = ClassHandle.Handle.GetMethodHandle("isValid", "()Z");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Error CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Error> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Error> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static string? AuthenticationError => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticAuthenticationError);
    public static string? AuthenticationErrorApiVersionObsolete =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticAuthenticationErrorApiVersionObsolete);
    public static string? AuthenticationErrorUserNameNotRecognized =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticAuthenticationErrorUserNameNotRecognized);
    public static string? AuthenticationErrorWrongPasswordForUser =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticAuthenticationErrorWrongPasswordForUser);
    public static string? ConnectionError => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticConnectionError);
    public static string? FacebookAccountAlreadyConnected =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticFacebookAccountAlreadyConnected);
    public static string? InternalError => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticInternalError);
    public static string? InvalidRequestData => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticInvalidRequestData);
    public static string? LeaderboardUnknown => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticLeaderboardUnknown);
    public static string? ServerError => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticServerError);
    public static string? SmartfoxError => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticSmartfoxError);
    public static string? SmartfoxErrorParamErrorCode => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticSmartfoxErrorParamErrorCode);
    public static string? SmartfoxErrorParamErrorMsg => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticSmartfoxErrorParamErrorMsg);
    public static string? UserEmailAlreadyInUse => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserEmailAlreadyInUse);
    public static string? UserNameAlreadyTaken => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserNameAlreadyTaken);
    public static string? UserNameWrongFormat => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserNameWrongFormat);
    public static string? UserOldPasswordIsInvalid => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserOldPasswordIsInvalid);
    public static string? UserProfileVariableUnknown => ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserProfileVariableUnknown);
    public static string? UserProfileVariableWrongValueType =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticUserProfileVariableWrongValueType);
    public static string? ValidationErrorEmptyValueNotAllowed =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticValidationErrorEmptyValueNotAllowed);
    public static string? ValidationErrorInvalidEmailFormat =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticValidationErrorInvalidEmailFormat);
    public static string? ValidationErrorValueOutOfSet =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticValidationErrorValueOutOfSet);
    public static string? ValidationErrorValueTooShort =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticValidationErrorValueTooShort);
    public static string? ValidationErrorValueWrongLength =>
        ClassHandle.Handle.GetStaticFieldRetString(fieldStaticValidationErrorValueWrongLength);
    public static Error Create(Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Builder.New(1).addInstanceHandle(parameters.InstanceHandle).build()));
    public static Error Create(string? id, Com.Smartfoxserver.V2.Entities.Data.ISFSObject parameters, string? fieldName) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor1, Args.Builder.New(3).addString(id).addInstanceHandle(parameters.InstanceHandle).addString(fieldName).build()));
    public static Error CreateAuthenticationError1() =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateAuthenticationError1, Args.Empty));
    public static Error CreateAuthenticationError2(short errorCode) =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateAuthenticationError2, Args.Builder.New(1).addShort(errorCode).build()));
    public static Error CreateConnectionError() =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateConnectionError, Args.Empty));
    public static Error CreateInternalError() =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateInternalError, Args.Empty));
    public static Error CreateSmartFoxError(Java.Lang.Short errorCode, string? errorMsg) =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateSmartFoxError, Args.Builder.New(2).addInstanceHandle(errorCode.InstanceHandle).addString(errorMsg).build()));
    public static Error CreateValueTooShortError(int minLength, string? fieldName) =>
        Error.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateValueTooShortError, Args.Builder.New(2).addInt(minLength).addString(fieldName).build()));
    public string? GetDump(bool format) => InstanceHandle.CallRetString(methodGetDump, Args.Builder.New(1).addBoolean(format).build());
    public string? GetFieldName() => InstanceHandle.CallRetString(methodGetFieldName, Args.Empty);
    public string? GetId() => InstanceHandle.CallRetString(methodGetId, Args.Empty);
    public Java.Lang.Integer GetIntParam(string? name) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntParam, Args.Builder.New(1).addString(name).build()));
    public Com.Smartfoxserver.V2.Entities.Data.ISFSObject GetParams() =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSObject.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetParams, Args.Empty));
    public Java.Lang.Short GetShortParam(string? name) =>
        Java.Lang.Short.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShortParam, Args.Builder.New(1).addString(name).build()));
    public bool IsValid() => InstanceHandle.CallRetBoolean(methodIsValid, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
