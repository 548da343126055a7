namespace QuilloSDK.Sfs;

/// <summary>One element: its type and its value. Never changes, so that several trees can hold the same one.</summary>
public sealed class SFSDataWrapper(SFSDataType type, object? data)
{
    public static readonly SFSDataWrapper Null = new(SFSDataType.Null, null);

    public SFSDataType Type { get; } = type;

    /// <summary>A boxed scalar, a text, an array, an <see cref="ISFSObject"/> or an <see cref="ISFSArray"/>.</summary>
    public object? Data { get; } = data;

    /// <summary>An element of this type, or an explicit null when there is no value.</summary>
    public static SFSDataWrapper Of(SFSDataType type, object? value) => value is null ? Null : new(type, value);

    /// <summary>The value, which must be of this very type: nothing is converted.</summary>
    public object? Read(SFSDataType expected)
    {
        if (Type == SFSDataType.Null)
            return null;
        return Type == expected ? Data : throw new InvalidCastException($"The element is of type {Type}, not {expected}.");
    }
}
