using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class UIImage(InstanceHandle? handle) : NSObject(handle)
{
    public UIImage(NSString? name, NSBundle? bundle) : this(Named(name, bundle))
    {
    }

    public override string ClassName => "UIImage";

    public static new UIImage? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    /// <summary>Nil when there is none.</summary>
    internal static InstanceHandle? Named(NSString? name, NSBundle? bundle) =>
        ClassHandle.ForClass("UIImage").CallRetHandle("imageNamed:inBundle:compatibleWithTraitCollection:", ToInstanceHandle(name), ToInstanceHandle(bundle), null);
}
