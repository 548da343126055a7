using static QuilloSDK.Internal.PlatformBridge.Android.JavaMachine;

namespace QuilloSDK.Internal.PlatformBridge.Android;

/// <summary>Texts and arrays.</summary>
public readonly unsafe partial record struct InstanceHandle
{
    /// <summary>What the object's own toString() says.</summary>
    internal string? JavaText => Java.Lang.Object.CreateFromInstanceHandle(this).ToString();

    private int Length => ((delegate* unmanaged<nint**, nint, int>)Function(JniFunction.GetArrayLength))(Env, Ptr);

    /// <summary>Java's texts are UTF-16 as ours are: nothing is converted, whatever the text holds.</summary>
    public static InstanceHandle FromText(string? text)
    {
        if (text is null)
            return default;
        fixed (char* start = text)
            return JavaCalls.Checked(((delegate* unmanaged<nint**, char*, int, nint>)Function(JniFunction.NewString))(Env, start, text.Length));
    }

    /// <summary>The text of a Java string, whose reference is released.</summary>
    internal string? TakeText()
    {
        if (Null)
            return null;
        var length = ((delegate* unmanaged<nint**, nint, int>)Function(JniFunction.GetStringLength))(Env, Ptr);
        var text = new string('\0', length);
        fixed (char* start = text)
            ((delegate* unmanaged<nint**, nint, int, int, char*, void>)Function(JniFunction.GetStringRegion))(Env, Ptr, 0, length, start);
        Delete();
        return text;
    }

    public static InstanceHandle FromByteArray(byte[]? arr) => FromArray(arr, JniFunction.NewByteArray, JniFunction.SetByteArrayRegion);
    public static InstanceHandle FromCharArray(char[]? arr) => FromArray(arr, JniFunction.NewCharArray, JniFunction.SetCharArrayRegion);
    public byte[]? ToByteArray() => ToArray<byte>(JniFunction.GetByteArrayRegion);
    public char[]? ToCharArray() => ToArray<char>(JniFunction.GetCharArrayRegion);
    public int[]? ToIntArray() => ToArray<int>(JniFunction.GetIntArrayRegion);

    public InstanceHandle[] ToInstanceHandleArray() => ToInstanceHandleArray(static it => it);

    public T[] ToInstanceHandleArray<T>(Func<InstanceHandle, T> map)
    {
        var elements = new T[Null ? 0 : Length];
        for (var i = 0; i < elements.Length; i++)
            elements[i] = map(new(((delegate* unmanaged<nint**, nint, int, nint>)Function(JniFunction.GetObjectArrayElement))(Env, Ptr, i)));
        return elements;
    }

    public static InstanceHandle FromInstanceHandleArray(InstanceHandle[] arr) => FromInstanceHandleArray(arr, static it => it);

    public static InstanceHandle FromInstanceHandleArray<T>(T[] arr, Func<T, InstanceHandle> map, string elementClass = "java/lang/Object")
    {
        var element = ClassHandle.FindClass(elementClass).InstanceHandle.Ptr;
        var made = JavaCalls.Checked(((delegate* unmanaged<nint**, int, nint, nint, nint>)Function(JniFunction.NewObjectArray))(Env, arr.Length, element, 0));
        for (var i = 0; i < arr.Length; i++)
            ((delegate* unmanaged<nint**, nint, int, nint, void>)Function(JniFunction.SetObjectArrayElement))(Env, made.Ptr, i, map(arr[i]).Ptr);
        return made;
    }

    public override string ToString() =>
        Null ? "[InstanceHandle: null]" : $"[InstanceHandle: class={Java.Lang.Object.CreateFromInstanceHandle(this).Class.Name}, ptr=0x{Ptr:x}, toString={JavaText}]";

    private static InstanceHandle FromArray<T>(T[]? arr, JniFunction create, JniFunction fill) where T : unmanaged
    {
        if (arr is null)
            return default;
        var made = JavaCalls.Checked(((delegate* unmanaged<nint**, int, nint>)Function(create))(Env, arr.Length));
        fixed (T* start = arr)
            ((delegate* unmanaged<nint**, nint, int, int, void*, void>)Function(fill))(Env, made.Ptr, 0, arr.Length, start);
        return made;
    }

    private T[]? ToArray<T>(JniFunction read) where T : unmanaged
    {
        if (Null)
            return null;
        var copy = new T[Length];
        fixed (T* start = copy)
            ((delegate* unmanaged<nint**, nint, int, int, void*, void>)Function(read))(Env, Ptr, 0, copy.Length, start);
        return copy;
    }
}
