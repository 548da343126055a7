// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct AuthenticationListener(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/corvane/quillo/sdk/AuthenticationListener";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodOnLogin = ClassHandle.Handle.GetMethodHandle("onLogin", "(Lcom/corvane/quillo/sdk/Quillo;)V");
    private static readonly MethodHandle methodOnLoginError = ClassHandle.Handle.GetMethodHandle("onLoginError", "(Lcom/corvane/quillo/sdk/Quillo;Lcom/corvane/quillo/sdk/Error;)V");
    private static readonly MethodHandle methodOnLogout = ClassHandle.Handle.GetMethodHandle("onLogout", "(Lcom/corvane/quillo/sdk/Quillo;)V");

    public static AuthenticationListener CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<AuthenticationListener> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<AuthenticationListener> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public void OnLogin(Quillo quillo) =>
        InstanceHandle.CallRetVoid(methodOnLogin, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build());
    public void OnLoginError(Quillo quillo, Error error) =>
        InstanceHandle.CallRetVoid(methodOnLoginError, Args.Builder.New(2).addInstanceHandle(quillo.InstanceHandle).addInstanceHandle(error.InstanceHandle).build());
    public void OnLogout(Quillo quillo) =>
        InstanceHandle.CallRetVoid(methodOnLogout, Args.Builder.New(1).addInstanceHandle(quillo.InstanceHandle).build());
    public override readonly string ToString() => nameof(AuthenticationListener);
}
