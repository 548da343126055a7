/*
 * Keeps typed elements under keys in an ordered dictionary, so that lookups go by key while
 * GetKeys and GetAt follow the order of insertion. For the dump and the binary form it wraps
 * itself as an element of type Object. SFSReader fills a new instance through TryAdd, where other
 * code uses Put.
 */
namespace QuilloSDK.Sfs;

public sealed class SFSObject : ISFSObject
{
    private readonly OrderedDictionary<string, SFSDataWrapper> elements = [];

    public int Count => elements.Count;

    /// <summary>Reads what <see cref="ToBinary"/> wrote. Anything else fails with <see cref="InvalidDataException"/>.</summary>
    public static SFSObject NewFromBinaryData(ReadOnlySpan<byte> data) =>
        (SFSObject)SFSReader.ReadRoot(data, SFSDataType.Object);

    /// <summary>
    /// A copy, so the tree may be changed while a caller goes through the keys.
    /// </summary>
    public string[] GetKeys() => [.. elements.Keys];

    public bool ContainsKey(string key) => elements.ContainsKey(key);

    public SFSDataWrapper? Find(string key) => elements.GetValueOrDefault(key);

    public KeyValuePair<string, SFSDataWrapper> GetAt(int index) => elements.GetAt(index);

    /// <summary>
    /// Replacing a value keeps the key's place: putting a, b and then a again leaves the order a,
    /// b.
    /// </summary>
    public void Put(string key, SFSDataWrapper element) => elements[key] = element;

    public void RemoveElement(string key) => elements.Remove(key);

    public string GetDump(bool format) => SFSDump.Write(new(SFSDataType.Object, this), format);

    public byte[] ToBinary() => SFSWriter.WriteRoot(new(SFSDataType.Object, this));

    /// <summary>
    /// Returns false and keeps the first element when the key exists. SFSReader needs that to
    /// notice repeated keys, which Put would overwrite without a word.
    /// </summary>
    internal bool TryAdd(string key, SFSDataWrapper element) => elements.TryAdd(key, element);
}
