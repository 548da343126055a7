using System.Buffers;
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace QuilloSDK.Sfs;

/// <summary>
/// Writes a tree as bytes: big-endian, each element one type byte and its value. What does not fit its length field
/// fails with <see cref="InvalidOperationException"/>; nothing is ever cut short.
/// </summary>
internal sealed class SFSWriter
{
    private readonly ArrayBufferWriter<byte> buffer = new(1024);
    private int depth;

    public static byte[] WriteRoot(SFSDataWrapper root)
    {
        var writer = new SFSWriter();
        writer.WriteElement(root);
        return writer.buffer.WrittenSpan.ToArray();
    }

    private void WriteElement(SFSDataWrapper element)
    {
        WriteByte((byte)element.Type);
        var data = element.Data!;
        switch (element.Type)
        {
            case SFSDataType.Null: break;
            case SFSDataType.Bool: WriteByte((bool)data ? (byte)1 : (byte)0); break;
            case SFSDataType.Byte: WriteByte((byte)data); break;
            case SFSDataType.Short: BinaryPrimitives.WriteInt16BigEndian(Reserve(sizeof(short)), (short)data); break;
            case SFSDataType.Int: BinaryPrimitives.WriteInt32BigEndian(Reserve(sizeof(int)), (int)data); break;
            case SFSDataType.Long: BinaryPrimitives.WriteInt64BigEndian(Reserve(sizeof(long)), (long)data); break;
            case SFSDataType.Float: BinaryPrimitives.WriteSingleBigEndian(Reserve(sizeof(float)), (float)data); break;
            case SFSDataType.Double: BinaryPrimitives.WriteDoubleBigEndian(Reserve(sizeof(double)), (double)data); break;
            case SFSDataType.String: WriteText((string)data); break;
            case SFSDataType.BoolArray: WriteNumbers((bool[])data); break;
            case SFSDataType.ByteArray: WriteBytes((byte[])data); break;
            case SFSDataType.ShortArray: WriteNumbers((short[])data); break;
            case SFSDataType.IntArray: WriteNumbers((int[])data); break;
            case SFSDataType.LongArray: WriteNumbers((long[])data); break;
            case SFSDataType.FloatArray: WriteNumbers((float[])data); break;
            case SFSDataType.DoubleArray: WriteNumbers((double[])data); break;
            case SFSDataType.StringArray: WriteTexts((string[])data); break;
            case SFSDataType.Array: WriteArray((ISFSArray)data); break;
            case SFSDataType.Object: WriteObject((ISFSObject)data); break;
            default: throw new InvalidOperationException($"Unknown element type {(int)element.Type}.");
        }
    }

    private void WriteArray(ISFSArray array)
    {
        Enter();
        WriteLength(array.Count);
        for (var i = 0; i < array.Count; i++)
            WriteElement(array.Find(i)!);
        depth--;
    }

    private void WriteObject(ISFSObject tree)
    {
        Enter();
        WriteLength(tree.Count);
        for (var i = 0; i < tree.Count; i++)
        {
            var (key, element) = tree.GetAt(i);
            WriteText(key);
            WriteElement(element);
        }
        depth--;
    }

    // Also ends the endless writing of a tree that was put into itself.
    private void Enter()
    {
        if (++depth > SFSFormat.MaxDepth)
            throw new InvalidOperationException($"The tree is nested deeper than {SFSFormat.MaxDepth} levels.");
    }

    private void WriteNumbers<T>(T[] values) where T : unmanaged
    {
        WriteLength(values.Length);
        var bytes = MemoryMarshal.AsBytes(values.AsSpan());
        var target = Reserve(bytes.Length);
        bytes.CopyTo(target);
        SFSFormat.SwapToOrFromBigEndian(target, Unsafe.SizeOf<T>());
    }

    private void WriteBytes(byte[] values)
    {
        BinaryPrimitives.WriteInt32BigEndian(Reserve(sizeof(int)), values.Length);
        buffer.Write(values);
    }

    private void WriteTexts(string[] texts)
    {
        WriteLength(texts.Length);
        foreach (var text in texts)
            WriteText(text ?? throw new InvalidOperationException("An array of texts holds none in place of a text."));
    }

    private void WriteText(string text)
    {
        int length;
        try
        {
            length = SFSFormat.Utf8.GetByteCount(text);
        }
        catch (EncoderFallbackException failure)
        {
            throw new InvalidOperationException("A text is not valid Unicode.", failure);
        }
        WriteLength(length);
        SFSFormat.Utf8.GetBytes(text, Reserve(length));
    }

    private void WriteLength(int length)
    {
        if (length > SFSFormat.MaxLength)
            throw new InvalidOperationException($"A length of {length} is more than the {SFSFormat.MaxLength} that can be written.");
        BinaryPrimitives.WriteInt16BigEndian(Reserve(sizeof(short)), (short)length);
    }

    private void WriteByte(byte value) => Reserve(1)[0] = value;

    private Span<byte> Reserve(int length)
    {
        var span = buffer.GetSpan(length)[..length];
        buffer.Advance(length);
        return span;
    }
}
