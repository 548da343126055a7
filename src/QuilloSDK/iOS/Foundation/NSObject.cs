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
        Autorelease();
    }

    /// <summary>Allocates a new one, which the subclass initialises.</summary>
    protected NSObject() : this(true)
    {
    }

    /// <param name="alloc">Without, the subclass brings the object itself.</param>
    protected NSObject(bool alloc)
    {
        InstanceHandle = null!;
        if (!alloc)
            return;
        Alloc();
        Autorelease();
    }

    ~NSObject() => DeinitInternal(isFinal: true);

    /// <summary>A subclass replaces it with what its initialiser answers, which may be another object.</summary>
    public InstanceHandle InstanceHandle { get; set; }

    public virtual string ClassName => "NSObject";

    public virtual ClassHandle ClassHandle => classes.GetOrAdd(ClassName, ClassHandle.ForClass);

    public virtual NSString? Description => NSString.CreateFromHandle(InstanceHandle.CallRetHandle("description"));

    public static NSObject? CreateFromHandle(InstanceHandle? handle) => handle is null ? null : new(handle);

    public static nint ToPtr(NSObject? wrapper) => wrapper?.InstanceHandle.Ptr ?? 0;

    public static InstanceHandle? ToInstanceHandle(NSObject? wrapper) => wrapper?.InstanceHandle;

    public void Alloc()
    {
        InstanceHandle = ClassHandle.CallRetHandle("alloc")!;
        retainCount++;
    }

    public void Retain()
    {
        InstanceHandle.CallRetVoid("retain");
        retainCount++;
    }

    public void Release()
    {
        InstanceHandle.CallRetVoid("release");
        retainCount--;
    }

    /// <summary>One more release when the wrapper goes.</summary>
    public void Autorelease() => autoreleaseCount++;

    public void Dispose()
    {
        DeinitInternal(isFinal: false);
        GC.SuppressFinalize(this);
    }

    public uint Hash() => InstanceHandle.CallRetUInt("hash");

    public int HashInt() => (int)Hash();

    public bool IsEqual(object? other) =>
        ReferenceEquals(this, other) || (other is NSObject it && it.GetType() == GetType() && InstanceHandle.CallRetBool("isEqual:", it.InstanceHandle));

    /// <summary>By exact class.</summary>
    public bool IsMemberOfClass(ClassHandle classHandle) => InstanceHandle.CallRetBool("isMemberOfClass:", classHandle);

    public bool IsKindOfClass(ClassHandle classHandle) => InstanceHandle.CallRetBool("isKindOfClass:", classHandle);

    public override string? ToString() => Description?.ToString();

    /// <summary>Once a frame, while no message is under way.</summary>
    internal static void ReleaseAll() => released.Drain(static handle => handle.CallRetVoid("release"));

    /// <summary>Before the object is given back.</summary>
    protected virtual void Deinit()
    {
    }

    private void DeinitInternal(bool isFinal)
    {
        if (deinited)
            return;
        Deinit();
        if (retainCount == autoreleaseCount)
        {
            for (; autoreleaseCount > 0; autoreleaseCount--)
            {
                if (isFinal)
                    released.Enqueue(InstanceHandle);
                else
                    Release();
            }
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
