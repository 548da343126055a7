using Sdk = QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

namespace QuilloSDK.Internal.PlatformBridge.Android;

public sealed class UserVariableImplAndroid(Sdk.UserVariable obj) : IUserVariableImpl
{
    public GlobalRef<Sdk.UserVariable> Obj { get; } = obj.CreateGlobalRef();

    public string Name => Obj.Handle.GetName()!;

    public bool? BoolValue => Obj.Handle.GetBoolValue().Value;

    public int? IntValue => Obj.Handle.GetIntValue().Value;

    public static UserVariableImplAndroid? Create(Sdk.UserVariable obj) => obj.InstanceHandle.Null ? null : new(obj);

    public static IUserVariableImpl CreateBoolVariable(string name, bool? value) =>
        Create(Sdk.UserVariable.CreateBoolVariable(name, Java.Lang.Boolean.Create(value)))!;

    public static IUserVariableImpl CreateIntVariable(string name, int? value) =>
        Create(Sdk.UserVariable.CreateIntVariable(name, Java.Lang.Integer.Create(value)))!;

    public override string? ToString() => Obj.Handle.ToString();
}
