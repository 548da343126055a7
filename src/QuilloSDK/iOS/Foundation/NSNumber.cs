using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSNumber : NSObject
{
    public NSNumber(int value) => InstanceHandle = InstanceHandle.CallRetHandle("initWithInteger:", value)!;

    public NSNumber(bool value) => InstanceHandle = InstanceHandle.CallRetHandle("initWithBool:", value)!;

    public NSNumber(InstanceHandle? handle) : base(handle)
    {
    }

    public override string ClassName => "NSNumber";

    public int IntegerValue => InstanceHandle.CallRetInt("integerValue");

    public bool BoolValue => InstanceHandle.CallRetBool("boolValue");

    public static new NSNumber? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static NSNumber? CreateFromInteger(int? value) => value is null ? null : new(value.Value);

    public static NSNumber? CreateFromBool(bool? value) => value is null ? null : new(value.Value);
}
