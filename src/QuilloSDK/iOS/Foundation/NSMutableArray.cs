using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSMutableArray : NSArray
{
    public NSMutableArray()
    {
    }

    public NSMutableArray(InstanceHandle? handle) : base(handle)
    {
    }

    public override string ClassName => "NSMutableArray";

    public static new NSMutableArray? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static NSMutableArray Create<T>(IEnumerable<T> collection, Func<T, InstanceHandle> marshalFn)
    {
        var made = new NSMutableArray();
        foreach (var element in collection)
            made.AddObject(element, marshalFn);
        return made;
    }

    public void AddObject<T>(T element, Func<T, InstanceHandle> marshalFn) => InstanceHandle.CallRetVoid("addObject:", marshalFn(element));
}

public sealed class NSMutableArray<T> : NSArray<T>
{
    private readonly Func<T, InstanceHandle> marshalFn;

    public NSMutableArray(Func<InstanceHandle, T> unmarshalFn, Func<T, InstanceHandle> marshalFn) : base(unmarshalFn) => this.marshalFn = marshalFn;

    public NSMutableArray(InstanceHandle? handle, Func<InstanceHandle, T> unmarshalFn, Func<T, InstanceHandle> marshalFn) : base(handle, unmarshalFn) =>
        this.marshalFn = marshalFn;

    public override string ClassName => "NSMutableArray";

    public static NSMutableArray<T>? CreateFromHandle(InstanceHandle? handle, Func<InstanceHandle, T> unmarshalFn, Func<T, InstanceHandle> marshalFn) =>
        handle is null ? null : new(handle, unmarshalFn, marshalFn);

    public static NSMutableArray<T> Create(IEnumerable<T> collection, Func<InstanceHandle, T> unmarshalFn, Func<T, InstanceHandle> marshalFn)
    {
        var made = new NSMutableArray<T>(unmarshalFn, marshalFn);
        foreach (var element in collection)
            made.AddObject(element);
        return made;
    }

    public void AddObject(T element) => InstanceHandle.CallRetVoid("addObject:", marshalFn(element));
}
