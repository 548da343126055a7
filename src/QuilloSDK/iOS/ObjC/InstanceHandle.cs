namespace QuilloSDK.Internal.PlatformBridge.iOS.ObjC;

/// <summary>An Objective-C object, or a class. None stands for nil.</summary>
public unsafe class InstanceHandle(nint ptr) : Handle(ptr)
{
    public static new InstanceHandle? FromPtr(nint ptr) => ptr == 0 ? null : new(ptr);

    public ClassHandle? GetClass() => ClassHandle.FromPtr(Bridge.GetObjectClass(Ptr));

    public string GetClassName() => Bridge.GetObjectClassName(Ptr);

    public void CallRetVoid(string name) => ((delegate* unmanaged<nint, nint, void>)Find(name, out var it))(Ptr, it);
    public void CallRetVoid(string name, int a) => ((delegate* unmanaged<nint, nint, nint, void>)Find(name, out var it))(Ptr, it, a);
    public void CallRetVoid(string name, int a, InstanceHandle? b) => ((delegate* unmanaged<nint, nint, nint, nint, void>)Find(name, out var it))(Ptr, it, a, ToPtr(b));
    public void CallRetVoid(string name, InstanceHandle? a) => ((delegate* unmanaged<nint, nint, nint, void>)Find(name, out var it))(Ptr, it, ToPtr(a));
    public void CallRetVoid(string name, InstanceHandle? a, InstanceHandle? b) => ((delegate* unmanaged<nint, nint, nint, nint, void>)Find(name, out var it))(Ptr, it, ToPtr(a), ToPtr(b));
    public void CallRetVoid(string name, InstanceHandle? a, int b, InstanceHandle? c) =>
        ((delegate* unmanaged<nint, nint, nint, nint, nint, void>)Find(name, out var it))(Ptr, it, ToPtr(a), b, ToPtr(c));
    public void CallRetVoid(string name, InstanceHandle? a, int b, InstanceHandle? c, int d) =>
        ((delegate* unmanaged<nint, nint, nint, nint, nint, nint, void>)Find(name, out var it))(Ptr, it, ToPtr(a), b, ToPtr(c), d);

    // BOOL is one byte: what lies above it in the register means nothing.
    public bool CallRetBool(string name) => ((delegate* unmanaged<nint, nint, byte>)Find(name, out var it))(Ptr, it) != 0;
    public bool CallRetBool(string name, InstanceHandle? a) => ((delegate* unmanaged<nint, nint, nint, byte>)Find(name, out var it))(Ptr, it, ToPtr(a)) != 0;

    public bool CallRetBool(string name, out double a, out double b, out double c, out double d)
    {
        fixed (double* first = &a, second = &b, third = &c, fourth = &d)
            return ((delegate* unmanaged<nint, nint, double*, double*, double*, double*, byte>)Find(name, out var it))(Ptr, it, first, second, third, fourth) != 0;
    }

    public int CallRetInt(string name) => ((delegate* unmanaged<nint, nint, int>)Find(name, out var it))(Ptr, it);
    public uint CallRetUInt(string name) => ((delegate* unmanaged<nint, nint, uint>)Find(name, out var it))(Ptr, it);

    public InstanceHandle? CallRetHandle(string name) => FromPtr(((delegate* unmanaged<nint, nint, nint>)Find(name, out var it))(Ptr, it));
    public InstanceHandle? CallRetHandle(string name, int a) => FromPtr(((delegate* unmanaged<nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, a));
    public InstanceHandle? CallRetHandle(string name, uint a) => FromPtr(((delegate* unmanaged<nint, nint, nuint, nint>)Find(name, out var it))(Ptr, it, a));
    public InstanceHandle? CallRetHandle(string name, bool a) => FromPtr(((delegate* unmanaged<nint, nint, byte, nint>)Find(name, out var it))(Ptr, it, Byte(a)));
    public InstanceHandle? CallRetHandle(string name, bool a, int b, int c) => FromPtr(((delegate* unmanaged<nint, nint, byte, nint, nint, nint>)Find(name, out var it))(Ptr, it, Byte(a), b, c));
    public InstanceHandle? CallRetHandle(string name, bool a, long b) => FromPtr(((delegate* unmanaged<nint, nint, byte, long, nint>)Find(name, out var it))(Ptr, it, Byte(a), b));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a) => FromPtr(((delegate* unmanaged<nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, ToPtr(a)));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a, int b) => FromPtr(((delegate* unmanaged<nint, nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, ToPtr(a), b));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a, long b) => FromPtr(((delegate* unmanaged<nint, nint, nint, long, nint>)Find(name, out var it))(Ptr, it, ToPtr(a), b));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a, int b, InstanceHandle? c) =>
        FromPtr(((delegate* unmanaged<nint, nint, nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, ToPtr(a), b, ToPtr(c)));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a, InstanceHandle? b) =>
        FromPtr(((delegate* unmanaged<nint, nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, ToPtr(a), ToPtr(b)));
    public InstanceHandle? CallRetHandle(string name, InstanceHandle? a, InstanceHandle? b, InstanceHandle? c) =>
        FromPtr(((delegate* unmanaged<nint, nint, nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, ToPtr(a), ToPtr(b), ToPtr(c)));

    public InstanceHandle? CallRetHandle(string name, string? text) =>
        FromPtr(Bridge.With(text, utf8 => ((delegate* unmanaged<nint, nint, nint, nint>)Find(name, out var it))(Ptr, it, utf8)));

    public InstanceHandle? CallRetHandle(string name, byte[] bytes, int length)
    {
        fixed (byte* first = bytes)
            return FromPtr(((delegate* unmanaged<nint, nint, byte*, nint, nint>)Find(name, out var it))(Ptr, it, first, length));
    }

    private static byte Byte(bool value) => value ? (byte)1 : (byte)0;

    private nint Find(string name, out nint selector) => Bridge.LookUp(Ptr, selector = Bridge.GetSelectorSafely(name));
}
