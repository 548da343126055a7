namespace QuilloSDK.Internal.PlatformBridge.Android;

public readonly record struct MethodHandle(nint Id)
{
    public static MethodHandle CreateFromMethodId(nint id) => new(id);
}

public readonly record struct StaticMethodHandle(nint Id)
{
    public static StaticMethodHandle CreateFromMethodId(nint id) => new(id);
}

public readonly record struct FieldHandle(nint Id)
{
    public static FieldHandle CreateFromFieldId(nint id) => new(id);
}

public readonly record struct StaticFieldHandle(nint Id)
{
    public static StaticFieldHandle CreateFromFieldId(nint id) => new(id);
}
