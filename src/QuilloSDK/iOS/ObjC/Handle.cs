using System.Runtime.InteropServices;

namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

/// <summary>A native pointer. Never owns what is there.</summary>
public class Handle(nint ptr)
{
    public nint Ptr { get; } = ptr != 0 ? ptr : throw new NullReferenceException("ptr is null.");

    public static Handle? FromPtr(nint ptr) => ptr == 0 ? null : new(ptr);

    public static nint ToPtr(Handle? handle) => handle?.Ptr ?? 0;

    /// <summary>The text at the pointer.</summary>
    public string UnmarshalToString() => Marshal.PtrToStringUTF8(Ptr)!;

    public override bool Equals(object? obj) => obj is Handle other && other.GetType() == GetType() && other.Ptr == Ptr;

    public override int GetHashCode() => (int)Ptr;
}
