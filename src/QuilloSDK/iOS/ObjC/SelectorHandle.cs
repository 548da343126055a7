namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

/// <summary>A message's name.</summary>
public sealed class SelectorHandle : Handle
{
    private SelectorHandle(nint ptr) : base(ptr)
    {
    }

    /// <summary>Compiled code sends selectors with types, whose pointers differ: the name decides which one it is.</summary>
    public static new SelectorHandle? FromPtr(nint ptr) => ptr == 0 ? null : ForMethod(Bridge.GetSelectorName(ptr));

    public static SelectorHandle ForMethod(string name) => new(Bridge.GetSelectorSafely(name));
}
