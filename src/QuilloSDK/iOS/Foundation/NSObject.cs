using System.Collections.Concurrent;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>Holds an Objective-C object, and gives back once what it has retained.</summary>
public class NSObject : IDisposable
{
    // A wrapper can be collected during its last message: what it held is released between two frames.
    private static readonly ConcurrentQueue<InstanceHandle> released = new();
    private static readonly ConcurrentDictionary<string, ClassHandle> classes = new();

    private int retainCount;
    private int autoreleaseCount;
    private bool deinited;

    /// <summary>Wraps an existing object.</summary>
    public NSObject(InstanceHandle? handle)
    {
        if (handle is null)
        {
            GC.SuppressFinalize(this);
            throw new ArgumentNullException(null, "handle is null.");
        }
        InstanceHandle = handle;
        Retain();
        autoreleaseCount = 1;
    }

    /// <summary>Allocates a new one, which the subclass initialises.</summary>
    protected NSObject()
    {
        InstanceHandle = ClassHandle.CallRetHandle("alloc")!;
        (retainCount, autoreleaseCount) = (1, 1);
    }

    ~NSObject() => DeinitInternal(isFinal: true);

    public InstanceHandle InstanceHandle { get; protected set; }

    public virtual string ClassName => "NSObject";

    public virtual ClassHandle ClassHandle => classes.GetOrAdd(ClassName, ClassHandle.ForClass);

    public static InstanceHandle? ToInstanceHandle(NSObject? wrapper) => wrapper?.InstanceHandle;

    public void Retain()
    {
        InstanceHandle.CallRetVoid("retain");
        retainCount++;
    }

    public void Autorelease() => autoreleaseCount++;

    public void Dispose()
    {
        DeinitInternal(isFinal: false);
        GC.SuppressFinalize(this);
    }

    public int HashInt() => (int)InstanceHandle.CallRetUInt("hash");

    public bool IsEqual(object? other) =>
        ReferenceEquals(this, other) || (other is NSObject it && it.GetType() == GetType() && InstanceHandle.CallRetBool("isEqual:", it.InstanceHandle));

    public override string? ToString() => NSString.TextOf(InstanceHandle.CallRetHandle("description"));

    /// <summary>Once a frame, while no message is under way.</summary>
    internal static void ReleaseAll() => released.Drain(static handle => handle.CallRetVoid("release"));

    private void DeinitInternal(bool isFinal)
    {
        if (deinited)
            return;
        if (retainCount == autoreleaseCount)
        {
            for (; retainCount > 0; retainCount--)
                released.Enqueue(InstanceHandle);
        }
        else if (retainCount >= 2)
        {
            var failure = $"Not paired retain/release calls. this: {(isFinal ? ClassName : ToString())}, retainCount: {retainCount}, autoreleaseCount: {autoreleaseCount}";
            if (!isFinal)
                throw new InvalidOperationException(failure);
            // Nobody could catch it here.
            Log.Error(failure);
        }
        deinited = true;
    }
}
