using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

public sealed class NSMutableArray : NSObject
{
    public NSMutableArray() => InstanceHandle = InstanceHandle.CallRetHandle("init")!;

    public override string ClassName => "NSMutableArray";

    /// <summary>An array of the elements' objects, none when there is no collection.</summary>
    public static NSMutableArray? Create<T>(IEnumerable<T>? collection, Func<T, NSObject> marshal)
    {
        if (collection is null)
            return null;
        var made = new NSMutableArray();
        foreach (var element in collection)
        {
            var wrapper = marshal(element);
            made.InstanceHandle.CallRetVoid("addObject:", wrapper.InstanceHandle);
            GC.KeepAlive(wrapper);
        }
        return made;
    }

    public static List<T>? ToList<T>(InstanceHandle? array, Func<InstanceHandle, T> unmarshal)
    {
        if (array is null)
            return null;
        var made = new List<T>((int)array.CallRetUInt("count"));
        for (var i = 0; i < made.Capacity; i++)
            made.Add(unmarshal(array.CallRetHandle("objectAtIndex:", i)!));
        return made;
    }
}
