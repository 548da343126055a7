using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSNumber : NSObject
{
    public NSNumber(int value) => InstanceHandle = InstanceHandle.CallRetHandle("initWithInteger:", value)!;

    public NSNumber(bool value) => InstanceHandle = InstanceHandle.CallRetHandle("initWithBool:", value)!;

    public override string ClassName => "NSNumber";

    public static NSNumber? CreateFromInteger(int? value) => value is null ? null : new(value.Value);

    public static int? IntegerOf(InstanceHandle? number) => number?.CallRetInt("integerValue");

    public static bool? BoolOf(InstanceHandle? number) => number?.CallRetBool("boolValue");
}
