using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS.UIKit;

/// <summary>UIKit's functions.</summary>
public static class Global
{
    /// <summary>None when the image has no data.</summary>
    public static NSData? UIImagePNGRepresentation(UIImage? image) =>
        NSData.CreateFromHandle(InstanceHandle.FromPtr(Bridge.UIImagePNGRepresentationInternal(NSObject.ToPtr(image))));
}
