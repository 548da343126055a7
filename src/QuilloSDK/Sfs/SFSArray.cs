/*
 * Keeps typed elements in a list. For the dump and the binary form it wraps itself as an element
 * of type Array, which SFSDump and SFSWriter take as the root. Reading goes through SFSReader,
 * whose check of the root type is what makes the cast in NewFromBinaryData hold.
 */
namespace QuilloSDK.Sfs;

public sealed class SFSArray : ISFSArray
{
    private readonly List<SFSDataWrapper> elements = [];

    public int Count => elements.Count;

    /// <summary>Reads what <see cref="ToBinary"/> wrote. Anything else fails with <see cref="InvalidDataException"/>.</summary>
    public static SFSArray NewFromBinaryData(ReadOnlySpan<byte> data) =>
        (SFSArray)SFSReader.ReadRoot(data, SFSDataType.Array);

    /// <summary>
    /// A negative index gives null too, not an exception.
    /// </summary>
    public SFSDataWrapper? Find(int index) => index >= 0 && index < elements.Count ? elements[index] : null;

    public void Add(SFSDataWrapper element) => elements.Add(element);

    public void RemoveElementAt(int index)
    {
        if (index < elements.Count)
            elements.RemoveAt(index);
    }

    public string GetDump(bool format) => SFSDump.Write(new(SFSDataType.Array, this), format);

    public byte[] ToBinary() => SFSWriter.WriteRoot(new(SFSDataType.Array, this));
}
