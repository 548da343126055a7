/*
 * Decodes big-endian bytes by recursive descent: ReadRoot checks the root's type, ReadValue picks
 * the method for each type, and ReadArray and ReadObject call ReadElement for their children. All
 * reading goes through Take, which cuts bytes off the front of the shared span, so the order of
 * the calls is the wire format. ReadCount limits what is allocated, and Enter limits the nesting.
 */
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace QuilloSDK.Sfs;

/// <summary>
/// Reads a tree from bytes that another player sent. They may hold anything: every length is held against the bytes
/// that are left before memory is taken for it, and whatever is wrong fails with <see cref="InvalidDataException"/>.
/// </summary>
internal ref struct SFSReader
{
    // A type byte and nothing more; for an entry also the length of its key.
    private const int SmallestElement = 1;
    /// <summary>
    /// Two bytes for the key's length and one for the type make 3, the size of an entry with an
    /// empty key and a null value.
    /// </summary>
    private const int SmallestEntry = sizeof(short) + SmallestElement;

    /// <summary>
    /// The bytes not yet read. The reader is a struct, so a copy of it would move on separately;
    /// the methods must work on the same instance.
    /// </summary>
    private ReadOnlySpan<byte> left;
    /// <summary>
    /// Arrays and objects open at the moment, the root counted.
    /// </summary>
    private int depth;

    private SFSReader(ReadOnlySpan<byte> data) => left = data;

    public static object ReadRoot(ReadOnlySpan<byte> data, SFSDataType expected)
    {
        var reader = new SFSReader(data);
        var type = (SFSDataType)reader.ReadByte();
        if (type != expected)
            throw new InvalidDataException($"The data holds an element of type {type}, not {expected}.");
        // Only the type Null gives null, and the callers ask for Array or Object.
        var root = reader.ReadValue(type)!;
        // The root must use up all the data; even one byte left over is refused.
        return reader.left.IsEmpty ? root : throw new InvalidDataException($"{reader.left.Length} bytes follow the data.");
    }

    private SFSDataWrapper ReadElement()
    {
        var type = (SFSDataType)ReadByte();
        return SFSDataWrapper.Of(type, ReadValue(type));
    }

    /// <summary>
    /// Each case must take exactly the bytes of its type, or everything after it is read from the
    /// wrong place. A byte array has a 32-bit length, while the other arrays, the texts and the
    /// trees use 16 bits.
    /// </summary>
    private object? ReadValue(SFSDataType type) => type switch
    {
        SFSDataType.Null => null,
        SFSDataType.Bool => ReadByte() != 0,
        SFSDataType.Byte => ReadByte(),
        SFSDataType.Short => ReadShort(),
        SFSDataType.Int => BinaryPrimitives.ReadInt32BigEndian(Take(sizeof(int))),
        SFSDataType.Long => BinaryPrimitives.ReadInt64BigEndian(Take(sizeof(long))),
        SFSDataType.Float => BinaryPrimitives.ReadSingleBigEndian(Take(sizeof(float))),
        SFSDataType.Double => BinaryPrimitives.ReadDoubleBigEndian(Take(sizeof(double))),
        SFSDataType.String => ReadText(),
        SFSDataType.BoolArray => ReadBools(),
        SFSDataType.ByteArray => Take(BinaryPrimitives.ReadInt32BigEndian(Take(sizeof(int)))).ToArray(),
        SFSDataType.ShortArray => ReadNumbers<short>(),
        SFSDataType.IntArray => ReadNumbers<int>(),
        SFSDataType.LongArray => ReadNumbers<long>(),
        SFSDataType.FloatArray => ReadNumbers<float>(),
        SFSDataType.DoubleArray => ReadNumbers<double>(),
        SFSDataType.StringArray => ReadTexts(),
        SFSDataType.Array => ReadArray(),
        SFSDataType.Object => ReadObject(),
        _ => throw new InvalidDataException($"Unknown element type {(int)type}."),
    };

    private SFSArray ReadArray()
    {
        Enter();
        var array = new SFSArray();
        // The count is read once, before the first element.
        for (var count = ReadCount(SmallestElement); count > 0; count--)
            array.Add(ReadElement());
        // Leaves the level again, so that siblings do not add up: only real nesting counts towards
        // the limit.
        depth--;
        return array;
    }

    private SFSObject ReadObject()
    {
        Enter();
        var tree = new SFSObject();
        for (var count = ReadCount(SmallestEntry); count > 0; count--)
        {
            var key = ReadText();
            // The element is read in full before its key is tested. Repeated keys are refused, so
            // each entry read is also one kept.
            if (!tree.TryAdd(key, ReadElement()))
                throw new InvalidDataException("A key comes twice.");
        }
        depth--;
        return tree;
    }

    private void Enter()
    {
        // Bounds the recursion, since deep nesting costs a sender few bytes but could overflow the
        // stack, which cannot be caught. Level 64 passes, 65 fails.
        if (++depth > SFSFormat.MaxDepth)
            throw new InvalidDataException($"The data is nested deeper than {SFSFormat.MaxDepth} levels.");
    }

    private bool[] ReadBools()
    {
        var values = new bool[ReadCount(sizeof(bool))];
        var bytes = Take(values.Length);
        // Converts byte by byte because any value but 0 means true; a raw copy could leave bools
        // that hold neither 0 nor 1.
        for (var i = 0; i < values.Length; i++)
            values[i] = bytes[i] != 0;
        return values;
    }

    private T[] ReadNumbers<T>() where T : unmanaged
    {
        var values = new T[ReadCount(Unsafe.SizeOf<T>())];
        // A view of the array's own memory, so what is copied and swapped below lands in values.
        var bytes = MemoryMarshal.AsBytes(values.AsSpan());
        Take(bytes.Length).CopyTo(bytes);
        // On a little-endian machine the wire bytes 00 01 would read as the short 256; swapped,
        // they give 1.
        SFSFormat.SwapToOrFromBigEndian(bytes, Unsafe.SizeOf<T>());
        return values;
    }

    private string[] ReadTexts()
    {
        // Two bytes is the least a text takes: its length, when it is empty.
        var texts = new string[ReadCount(sizeof(short))];
        for (var i = 0; i < texts.Length; i++)
            texts[i] = ReadText();
        return texts;
    }

    private string ReadText()
    {
        // The length counts bytes, not characters. A negative one is refused by Take.
        var bytes = Take(ReadShort());
        try
        {
            return SFSFormat.Utf8.GetString(bytes);
        }
        catch (DecoderFallbackException failure)
        {
            // Keeps the promise that bad data shows as one type of exception.
            throw new InvalidDataException("A text is not valid UTF-8.", failure);
        }
    }

    /// <summary>A number of things to come, each of which takes at least this many bytes.</summary>
    private int ReadCount(int smallest)
    {
        var count = ReadShort();
        // With 14 bytes left, 5 entries of at least 3 bytes need 15 and fail before anything is
        // allocated. The product cannot overflow: 32767 times 8 is far within an int.
        if (count < 0 || count * smallest > left.Length)
            throw new InvalidDataException($"{count} elements are announced, {left.Length} bytes are left.");
        return count;
    }

    private short ReadShort() => BinaryPrimitives.ReadInt16BigEndian(Take(sizeof(short)));

    private byte ReadByte() => Take(1)[0];

    private ReadOnlySpan<byte> Take(int length)
    {
        // Negative lengths are caught here too, as the signed numbers on the wire allow them.
        if (length < 0 || length > left.Length)
            throw new InvalidDataException($"{length} bytes are announced, {left.Length} are left.");
        // A slice of the input, not a copy; whatever outlives the reading must be copied, as
        // ToArray does for byte arrays.
        var taken = left[..length];
        left = left[length..];
        return taken;
    }
}
