using System.Runtime.InteropServices;
using QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

namespace QuilloSDK.Internal.PlatformBridge.iOS;

/// <summary>What Objective-C has handed over with a message: objects, nil as none, and perhaps a number.</summary>
public readonly record struct Message(InstanceHandle? First = null, InstanceHandle? Second = null, InstanceHandle? Third = null, int Number = 0);

/// <summary>A method of a listener that Objective-C calls: its name, its arguments, and the function that receives them.</summary>
internal sealed unsafe record Method(string Selector, string Types, nint Implementation)
{
    public static Method Handle(string selector) => new(selector, "v@:@", (nint)(delegate* unmanaged<nint, nint, nint, void>)&Receive);
    public static Method HandleHandle(string selector) => new(selector, "v@:@@", (nint)(delegate* unmanaged<nint, nint, nint, nint, void>)&Receive2);
    public static Method HandleHandleHandle(string selector) => new(selector, "v@:@@@", (nint)(delegate* unmanaged<nint, nint, nint, nint, nint, void>)&Receive3);
    public static Method HandleInt(string selector) => new(selector, "v@:@i", (nint)(delegate* unmanaged<nint, nint, nint, int, void>)&ReceiveInt);
    public static Method HandleIntHandle(string selector) => new(selector, "v@:@i@", (nint)(delegate* unmanaged<nint, nint, nint, int, nint, void>)&ReceiveIntHandle);

    [UnmanagedCallersOnly]
    private static void Receive(nint self, nint selector, nint a) => ObjectProxy.Receive(self, selector, new(InstanceHandle.FromPtr(a)));

    [UnmanagedCallersOnly]
    private static void Receive2(nint self, nint selector, nint a, nint b) => ObjectProxy.Receive(self, selector, new(InstanceHandle.FromPtr(a), InstanceHandle.FromPtr(b)));

    [UnmanagedCallersOnly]
    private static void Receive3(nint self, nint selector, nint a, nint b, nint c) =>
        ObjectProxy.Receive(self, selector, new(InstanceHandle.FromPtr(a), InstanceHandle.FromPtr(b), InstanceHandle.FromPtr(c)));

    [UnmanagedCallersOnly]
    private static void ReceiveInt(nint self, nint selector, nint a, int number) => ObjectProxy.Receive(self, selector, new(InstanceHandle.FromPtr(a), Number: number));

    [UnmanagedCallersOnly]
    private static void ReceiveIntHandle(nint self, nint selector, nint a, int number, nint b) =>
        ObjectProxy.Receive(self, selector, new(InstanceHandle.FromPtr(a), InstanceHandle.FromPtr(b), Number: number));
}
