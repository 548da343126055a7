using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UIColor(InstanceHandle? handle) : NSObject(handle)
{
    public override string ClassName => "UIColor";

    public static new UIColor? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    /// <summary>Whether the colour can be said so.</summary>
    public bool GetRGBA(out double red, out double green, out double blue, out double alpha) =>
        InstanceHandle.CallRetBool("getRed:green:blue:alpha:", out red, out green, out blue, out alpha);
}
