using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UserVariableImpliOS(InstanceHandle handle) : NSObject(handle), IUserVariableImpl
{
    public override string ClassName => "QlUserVariable";

    public string Name => NSString.TextOf(InstanceHandle.CallRetHandle("name"))!;

    public bool? BoolValue => NSNumber.CreateFromHandle(InstanceHandle.CallRetHandle("boolValue"))?.BoolValue;

    public int? IntValue => NSNumber.CreateFromHandle(InstanceHandle.CallRetHandle("intValue"))?.IntegerValue;

    public static UserVariableImpliOS? Create(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static UserVariableImpliOS CreateBoolVariable(string name, bool? value)
    {
        using var number = new NSNumber(value!.Value);
        return Make("userVariableWithName:boolValue:", name, number);
    }

    public static UserVariableImpliOS CreateIntVariable(string name, int? value)
    {
        using var number = new NSNumber(value!.Value);
        return Make("userVariableWithName:intValue:", name, number);
    }

    private static UserVariableImpliOS Make(string selector, string name, NSNumber value)
    {
        using var text = new NSString(name);
        return Create(ClassHandle.ForClass("QlUserVariable").CallRetHandle(selector, text.InstanceHandle, value.InstanceHandle))!;
    }
}
