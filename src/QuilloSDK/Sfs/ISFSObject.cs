namespace QuilloSDK.Sfs;

/// <summary>Typed elements under keys, in the order in which the keys were first put.</summary>
public interface ISFSObject
{
    int Count { get; }

    string[] GetKeys();

    bool ContainsKey(string key);

    /// <summary>The element, or none when the key is absent.</summary>
    SFSDataWrapper? Find(string key);

    /// <summary>The entry at a place in the order of the keys.</summary>
    KeyValuePair<string, SFSDataWrapper> GetAt(int index);

    void Put(string key, SFSDataWrapper element);

    void RemoveElement(string key);

    string GetDump(bool format);

    byte[] ToBinary();
}
