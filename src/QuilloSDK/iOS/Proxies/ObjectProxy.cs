using System.Collections.Concurrent;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>A listener in Objective-C that stands for one handler. It answers all methods of its kind, and acts on one.</summary>
internal sealed class ObjectProxy : NSObject
{
    // Kept for ever: a late message may still reach any of them.
    private static readonly ConcurrentDictionary<nint, ObjectProxy> all = new();

    private readonly string method;

    /// <param name="className">A class that <see cref="DefineClass"/> has made.</param>
    /// <param name="method">The one to act on.</param>
    /// <param name="callback">What to do then.</param>
    public ObjectProxy(string className, string method, Action<Message> callback) : base(ClassHandle.ForClass(className).CallRetHandle("new"))
    {
        (this.method, Callback) = (method, callback);
        all[InstanceHandle.Ptr] = this;
    }

    /// <summary>None when nobody wants to hear any more.</summary>
    public Action<Message>? Callback { get; set; }

    /// <summary>Makes the class at its first use.</summary>
    public static void DefineClass(string name, ReadOnlySpan<Method> methods)
    {
        var made = Bridge.AllocateClassPair(Bridge.GetClassSafely("NSObject"), name);
        if (made == 0)
            return;
        foreach (var method in methods)
            Bridge.AddMethod(made, method.Selector, method.Implementation, method.Types);
        Bridge.RegisterClassPair(made);
    }

    /// <summary>No failure may reach Objective-C: it would end the process.</summary>
    public static void Receive(nint self, nint selector, Message message)
    {
        try
        {
            if (!all.TryGetValue(self, out var proxy))
                throw new InvalidOperationException("Unknown delegate proxy ptr.");
            // Compiled code sends selectors whose pointers differ from ours.
            if (proxy.Callback is { } callback && Bridge.SelectorName(selector) == proxy.method)
                callback(message);
        }
        catch (Exception failure)
        {
            Log.Failure(failure, "A notice from Objective-C");
        }
    }
}
