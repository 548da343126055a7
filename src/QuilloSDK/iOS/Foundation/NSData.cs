using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSData : NSObject
{
    public NSData(byte[] bytes) => InstanceHandle = InstanceHandle.CallRetHandle("initWithBytes:length:", bytes, bytes.Length)!;

    public override string ClassName => "NSData";

    public static byte[]? BytesOf(InstanceHandle? data)
    {
        if (data is null)
            return null;
        var bytes = new byte[data.CallRetUInt("length")];
        if (bytes.Length > 0)
            Marshal.Copy(data.CallRetHandle("bytes")!.Ptr, bytes, 0, bytes.Length);
        return bytes;
    }
}
