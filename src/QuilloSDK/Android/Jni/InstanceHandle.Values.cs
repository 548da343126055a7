namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Texts and arrays.</summary>
public readonly unsafe partial record struct InstanceHandle
{
    private static readonly Lazy<MethodHandle> getClass = new(() => ClassHandle.FindClass("java/lang/Object").GetMethodHandle("getClass", "()Ljava/lang/Class;"));
    private static readonly Lazy<MethodHandle> toString = new(() => ClassHandle.FindClass("java/lang/Object").GetMethodHandle("toString", "()Ljava/lang/String;"));

    /// <summary>Java's texts are UTF-16 as ours are: nothing is converted, whatever the text holds.</summary>
    public static InstanceHandle FromText(string? text)
    {
        if (text is null)
            return default;
        fixed (char* start = text)
            return Checked(((delegate* unmanaged<nint**, char*, int, nint>)JavaMachine.Function(163))(JavaMachine.Environment, start, text.Length));
    }

    /// <summary>The text of a Java string, whose reference is released.</summary>
    internal string? TakeText()
    {
        if (Null)
            return null;
        var length = ((delegate* unmanaged<nint**, nint, int>)JavaMachine.Function(164))(JavaMachine.Environment, Ptr);
        var text = new string('\0', length);
        fixed (char* start = text)
            ((delegate* unmanaged<nint**, nint, int, int, char*, void>)JavaMachine.Function(220))(JavaMachine.Environment, Ptr, 0, length, start);
        Delete();
        return text;
    }

    public static InstanceHandle FromByteArray(byte[]? arr) => FromArray(arr, 176, 208);
    public static InstanceHandle FromCharArray(char[]? arr) => FromArray(arr, 177, 209);
    public byte[]? ToByteArray() => ToArray<byte>(200);
    public char[]? ToCharArray() => ToArray<char>(201);
    public int[]? ToIntArray() => ToArray<int>(203);

    public InstanceHandle[] ToInstanceHandleArray() => ToInstanceHandleArray(static it => it);

    public T[] ToInstanceHandleArray<T>(Func<InstanceHandle, T> map)
    {
        var elements = new T[Null ? 0 : Length];
        for (var i = 0; i < elements.Length; i++)
            elements[i] = map(new(((delegate* unmanaged<nint**, nint, int, nint>)JavaMachine.Function(173))(JavaMachine.Environment, Ptr, i)));
        return elements;
    }

    public static InstanceHandle FromInstanceHandleArray(InstanceHandle[] arr) => FromInstanceHandleArray(arr, static it => it);

    public static InstanceHandle FromInstanceHandleArray<T>(T[] arr, Func<T, InstanceHandle> map, string elementClass = "java/lang/Object")
    {
        var made = Checked(((delegate* unmanaged<nint**, int, nint, nint, nint>)JavaMachine.Function(172))(
            JavaMachine.Environment, arr.Length, ClassHandle.FindClass(elementClass).InstanceHandle.Ptr, 0));
        for (var i = 0; i < arr.Length; i++)
            ((delegate* unmanaged<nint**, nint, int, nint, void>)JavaMachine.Function(174))(JavaMachine.Environment, made.Ptr, i, map(arr[i]).Ptr);
        return made;
    }

    public override string ToString() => Null
        ? "[InstanceHandle: null]"
        : $"[InstanceHandle: class={ClassHandle.CreateFromInstanceHandle(CallRetInstanceHandle(getClass.Value, Args.Empty)).Name}, ptr=0x{Ptr:x}, toString={JavaText}]";

    /// <summary>What the object's own toString() says.</summary>
    internal string? JavaText => CallRetString(toString.Value, Args.Empty);

    private static InstanceHandle FromArray<T>(T[]? arr, int create, int fill) where T : unmanaged
    {
        if (arr is null)
            return default;
        var made = Checked(((delegate* unmanaged<nint**, int, nint>)JavaMachine.Function(create))(JavaMachine.Environment, arr.Length));
        fixed (T* start = arr)
            ((delegate* unmanaged<nint**, nint, int, int, void*, void>)JavaMachine.Function(fill))(JavaMachine.Environment, made.Ptr, 0, arr.Length, start);
        return made;
    }

    private T[]? ToArray<T>(int read) where T : unmanaged
    {
        if (Null)
            return null;
        var copy = new T[Length];
        fixed (T* start = copy)
            ((delegate* unmanaged<nint**, nint, int, int, void*, void>)JavaMachine.Function(read))(JavaMachine.Environment, Ptr, 0, copy.Length, start);
        return copy;
    }

    private int Length => ((delegate* unmanaged<nint**, nint, int>)JavaMachine.Function(171))(JavaMachine.Environment, Ptr);
}
