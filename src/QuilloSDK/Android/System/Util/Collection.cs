namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct Collection(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "java/util/Collection";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodIterator = ClassHandle.Handle.GetMethodHandle("iterator", "()Ljava/util/Iterator;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Collection CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Collection> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Collection> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly Iterator Iterator() => Java.Util.Iterator.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodIterator, Args.Empty));

    public readonly List<T>? ToCollection<T>(Func<InstanceHandle, T> map)
    {
        if (InstanceHandle.Null)
            return null;
        var made = new List<T>();
        for (var iterator = Iterator(); iterator.HasNext;)
            made.Add(iterator.Next(map));
        return made;
    }

    public override readonly string? ToString() => InstanceHandle.JavaText;
}
