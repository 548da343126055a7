// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public static class ErrorSync
{
    public const string Signature = "com/corvane/quillo/sdk/ErrorSync";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticMethodHandle methodStaticCreateAuthenticationError1 = ClassHandle.Handle.GetStaticMethodHandle("createAuthenticationError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateAuthenticationError2 = ClassHandle.Handle.GetStaticMethodHandle("createAuthenticationError", "(S)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateConnectionError = ClassHandle.Handle.GetStaticMethodHandle("createConnectionError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateInternalError = ClassHandle.Handle.GetStaticMethodHandle("createInternalError", "()Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateSmartFoxError = ClassHandle.Handle.GetStaticMethodHandle("createSmartFoxError", "(Ljava/lang/Short;Ljava/lang/String;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticCreateValueTooShortError = ClassHandle.Handle.GetStaticMethodHandle("createValueTooShortError", "(ILjava/lang/String;)Lcom/corvane/quillo/sdk/Error;");
    private static readonly StaticMethodHandle methodStaticEquals = ClassHandle.Handle.GetStaticMethodHandle("equals", "(Lcom/corvane/quillo/sdk/Error;Ljava/lang/Object;)Z");
    private static readonly StaticMethodHandle methodStaticGetDump = ClassHandle.Handle.GetStaticMethodHandle("getDump", "(Lcom/corvane/quillo/sdk/Error;Z)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetFieldName = ClassHandle.Handle.GetStaticMethodHandle("getFieldName", "(Lcom/corvane/quillo/sdk/Error;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetId = ClassHandle.Handle.GetStaticMethodHandle("getId", "(Lcom/corvane/quillo/sdk/Error;)Ljava/lang/String;");
    private static readonly StaticMethodHandle methodStaticGetIntParam = ClassHandle.Handle.GetStaticMethodHandle("getIntParam", "(Lcom/corvane/quillo/sdk/Error;Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly StaticMethodHandle methodStaticGetParams = ClassHandle.Handle.GetStaticMethodHandle("getParams", "(Lcom/corvane/quillo/sdk/Error;)Lcom/smartfoxserver/v2/entities/data/ISFSObject;");
    private static readonly StaticMethodHandle methodStaticGetShortParam = ClassHandle.Handle.GetStaticMethodHandle("getShortParam", "(Lcom/corvane/quillo/sdk/Error;Ljava/lang/String;)Ljava/lang/Short;");
    private static readonly StaticMethodHandle methodStaticHashCode = ClassHandle.Handle.GetStaticMethodHandle("hashCode", "(Lcom/corvane/quillo/sdk/Error;)I");
    private static readonly StaticMethodHandle methodStaticIsValid = ClassHandle.Handle.GetStaticMethodHandle("isValid", "(Lcom/corvane/quillo/sdk/Error;)Z");
    private static readonly StaticMethodHandle methodStaticNotify = ClassHandle.Handle.GetStaticMethodHandle("notify", "(Lcom/corvane/quillo/sdk/Error;)V");
    private static readonly StaticMethodHandle methodStaticNotifyAll = ClassHandle.Handle.GetStaticMethodHandle("notifyAll", "(Lcom/corvane/quillo/sdk/Error;)V");
    private static readonly StaticMethodHandle methodStaticToString = ClassHandle.Handle.GetStaticMethodHandle("toString", "(Lcom/corvane/quillo/sdk/Error;)Ljava/lang/String;");
    private static readonly Mirror mirror = new(typeof(ErrorSync), nameof(ErrorSync), ClassHandle.Handle);

    public static Error CreateAuthenticationError1() =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateAuthenticationError1), methodStaticCreateAuthenticationError1, Args.Empty));
    public static Error CreateAuthenticationError2(short errorCode) =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateAuthenticationError2), methodStaticCreateAuthenticationError2, Args.Builder.New(1).addShort(errorCode).build()));
    public static Error CreateConnectionError() =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateConnectionError), methodStaticCreateConnectionError, Args.Empty));
    public static Error CreateInternalError() =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateInternalError), methodStaticCreateInternalError, Args.Empty));
    public static Error CreateSmartFoxError(Java.Lang.Short errorCode, string? errorMsg) =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateSmartFoxError), methodStaticCreateSmartFoxError, Args.Builder.New(2).addInstanceHandle(errorCode.InstanceHandle).addString(errorMsg).build()));
    public static Error CreateValueTooShortError(int minLength, string? fieldName) =>
        Error.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(CreateValueTooShortError), methodStaticCreateValueTooShortError, Args.Builder.New(2).addInt(minLength).addString(fieldName).build()));
    public static bool Equals(Error thizz, Java.Lang.Object other) =>
        mirror.CallRetBoolean(nameof(Equals), methodStaticEquals, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addInstanceHandle(other.InstanceHandle).build());
    public static string? GetDump(Error thizz, bool format) =>
        mirror.CallRetString(nameof(GetDump), methodStaticGetDump, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addBoolean(format).build());
    public static string? GetFieldName(Error thizz) =>
        mirror.CallRetString(nameof(GetFieldName), methodStaticGetFieldName, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? GetId(Error thizz) =>
        mirror.CallRetString(nameof(GetId), methodStaticGetId, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static Java.Lang.Integer GetIntParam(Error thizz, string? name) =>
        Java.Lang.Integer.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetIntParam), methodStaticGetIntParam, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static Com.Smartfoxserver.V2.Entities.Data.ISFSObject GetParams(Error thizz) =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSObject.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetParams), methodStaticGetParams, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build()));
    public static Java.Lang.Short GetShortParam(Error thizz, string? name) =>
        Java.Lang.Short.CreateFromInstanceHandle(mirror.CallRetInstanceHandle(nameof(GetShortParam), methodStaticGetShortParam, Args.Builder.New(2).addInstanceHandle(thizz.InstanceHandle).addString(name).build()));
    public static int HashCode(Error thizz) =>
        mirror.CallRetInt(nameof(HashCode), methodStaticHashCode, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static bool IsValid(Error thizz) =>
        mirror.CallRetBoolean(nameof(IsValid), methodStaticIsValid, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void Notify(Error thizz) =>
        mirror.CallRetVoid(nameof(Notify), methodStaticNotify, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static void NotifyAll(Error thizz) =>
        mirror.CallRetVoid(nameof(NotifyAll), methodStaticNotifyAll, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
    public static string? ToString(Error thizz) =>
        mirror.CallRetString(nameof(ToString), methodStaticToString, Args.Builder.New(1).addInstanceHandle(thizz.InstanceHandle).build());
}
