using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public class NSArray : NSObject
{
    public NSArray() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

    public NSArray(InstanceHandle? handle) : base(handle)
    {
    }

    public override string ClassName => "NSArray";

    public uint Count => InstanceHandle.CallRetUInt("count");

    public static new NSArray? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public InstanceHandle? ObjectAtIndex(uint index) => InstanceHandle.CallRetHandle("objectAtIndex:", index);

    public List<T> ToList<T>(Func<InstanceHandle?, T> unmarshalFn)
    {
        var made = new List<T>((int)Count);
        for (var i = 0u; i < made.Capacity; i++)
            made.Add(unmarshalFn(ObjectAtIndex(i)));
        return made;
    }
}

/// <summary>An array whose elements are made of its objects.</summary>
public class NSArray<T> : NSObject
{
    private readonly Func<InstanceHandle, T> unmarshalFn;

    public NSArray(Func<InstanceHandle, T> unmarshalFn)
    {
        this.unmarshalFn = unmarshalFn;
        InstanceHandle = InstanceHandle.CallRetHandle("init")!;
    }

    public NSArray(InstanceHandle? handle, Func<InstanceHandle, T> unmarshalFn) : base(handle) => this.unmarshalFn = unmarshalFn;

    public override string ClassName => "NSArray";

    public uint Count => InstanceHandle.CallRetUInt("count");

    public static NSArray<T>? CreateFromHandle(InstanceHandle? handle, Func<InstanceHandle, T> unmarshalFn) => handle is null ? null : new(handle, unmarshalFn);

    /// <summary>The standard value for nil.</summary>
    public T? ObjectAtIndex(uint index) => InstanceHandle.CallRetHandle("objectAtIndex:", index) is { } element ? unmarshalFn(element) : default;

    public List<T> ToList()
    {
        var made = new List<T>((int)Count);
        for (var i = 0u; i < made.Capacity; i++)
            made.Add(ObjectAtIndex(i)!);
        return made;
    }
}
