using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class ResourceiOSImpl(InstanceHandle handle) : NSObject(handle), IResourceImpl
{
    public override string ClassName => "QlResource";

    public ResourceSize Size => (ResourceSize)InstanceHandle.CallRetInt("size");

    public string? Url => NSString.TextOf(InstanceHandle.CallRetHandle("url"));

    public Picture? Texture => UIKit.PictureOf(ClassHandle.ForClass("UIImage").CallRetHandle(
        "imageNamed:inBundle:compatibleWithTraitCollection:", InstanceHandle.CallRetHandle("imageName"), InstanceHandle.CallRetHandle("imageBundle"), null));

    public bool Local => InstanceHandle.CallRetBool("local");

    public static ResourceiOSImpl? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
