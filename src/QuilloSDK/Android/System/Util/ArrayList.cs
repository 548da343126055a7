namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Util;

public record struct ArrayList(Java.Lang.Object ObjectInterface, List ListInterface)
{
    public const string Signature = "java/util/ArrayList";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodCtorI = ClassHandle.Handle.GetMethodHandle("<init>", "(I)V");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static ArrayList CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle), List.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<ArrayList> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ArrayList> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public static ArrayList Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor, Args.Empty));
    public static ArrayList Create(int initialCapacity) => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtorI, Args.Builder.New(1).addInt(initialCapacity).build()));

    public static ArrayList Create<T>(ICollection<T>? collection, Func<T, Java.Lang.Object> map)
    {
        if (collection is null)
            return default;
        var made = Create(collection.Count);
        foreach (var element in collection)
            made.ListInterface.Add(map(element));
        return made;
    }

    public override readonly string? ToString() => InstanceHandle.JavaText;
}
