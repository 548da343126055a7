using QuilloSDK.Sfs;

namespace QuilloSDK;

/// <summary>One element of a tree with its type, to hand it on without knowing what it holds.</summary>
public sealed class DataWrapper(SFSDataWrapper element)
{
    public DataWrapper(int type, object? data) : this(new SFSDataWrapper((SFSDataType)type, data))
    {
    }

    /// <summary>One of the element types of <see cref="QuilloSDK.Data"/>.</summary>
    public int Type => (int)Element.Type;

    public object? Data => Element.Data;

    internal SFSDataWrapper Element { get; } = element;
}
