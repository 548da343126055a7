using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class ResourceiOSImpl(InstanceHandle handle) : NSObject(handle), IResourceImpl
{
    public override string ClassName => "QlResource";

    public ResourceSize Size => ResourceSizeiOSExtensions.FromiOSEnum(InstanceHandle.CallRetInt("size"));

    public string? Url => NSString.TextOf(InstanceHandle.CallRetHandle("url"));

    public Picture? Texture
    {
        get
        {
            using var name = NSString.CreateFromHandle(InstanceHandle.CallRetHandle("imageName"));
            using var bundle = NSBundle.CreateFromHandle(InstanceHandle.CallRetHandle("imageBundle"));
            return UIImage.Named(name, bundle).ToPicture();
        }
    }

    public bool Local => InstanceHandle.CallRetBool("local");

    public static new ResourceiOSImpl? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
