using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSData : NSObject
{
    public NSData(byte[] bytes) => InstanceHandle = InstanceHandle.CallRetHandle("initWithBytes:length:", bytes, bytes.Length)!;

    public NSData(InstanceHandle? handle) : base(handle)
    {
    }

    public override string ClassName => "NSData";

    public uint Length => InstanceHandle.CallRetUInt("length");

    /// <summary>A copy.</summary>
    public byte[] Bytes
    {
        get
        {
            var bytes = new byte[Length];
            if (bytes.Length > 0)
                Marshal.Copy(InstanceHandle.CallRetHandle("bytes")!.Ptr, bytes, 0, bytes.Length);
            return bytes;
        }
    }

    public static new NSData? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);
}
