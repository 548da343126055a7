using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace QuilloSDK.Sfs;

/// <summary>What the reader and the writer of the binary form have in common.</summary>
internal static class SFSFormat
{
    /// <summary>How deep trees may be nested, the root counted.</summary>
    public const int MaxDepth = 64;

    /// <summary>Peers read 16-bit lengths as signed numbers.</summary>
    public const int MaxLength = short.MaxValue;

    /// <summary>Fails on texts that are no valid Unicode, where the usual encoding would quietly change them.</summary>
    public static readonly UTF8Encoding Utf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    /// <summary>Turns numbers of this size between the machine's order of bytes and the wire's, in place.</summary>
    public static void SwapToOrFromBigEndian(Span<byte> bytes, int size)
    {
        if (!BitConverter.IsLittleEndian)
            return;
        switch (size)
        {
            case sizeof(short):
                var shorts = MemoryMarshal.Cast<byte, short>(bytes);
                BinaryPrimitives.ReverseEndianness(shorts, shorts);
                break;
            case sizeof(int):
                var ints = MemoryMarshal.Cast<byte, int>(bytes);
                BinaryPrimitives.ReverseEndianness(ints, ints);
                break;
            case sizeof(long):
                var longs = MemoryMarshal.Cast<byte, long>(bytes);
                BinaryPrimitives.ReverseEndianness(longs, longs);
                break;
        }
    }
}
