namespace QuilloSDK.Sfs;

/// <summary>Typed elements in order.</summary>
public interface ISFSArray
{
    int Count { get; }

    /// <summary>The element, or none when the index is outside.</summary>
    SFSDataWrapper? Find(int index);

    void Add(SFSDataWrapper element);

    /// <summary>Removes the element; an index past the end does nothing.</summary>
    void RemoveElementAt(int index);

    string GetDump(bool format);

    byte[] ToBinary();
}
