// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct ResourceSize(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/ResourceSize";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticLarge = ClassHandle.Handle.GetStaticFieldHandle("LARGE", "Lcom/corvane/quillo/sdk/ResourceSize;");
    private static readonly StaticFieldHandle fieldStaticNormal = ClassHandle.Handle.GetStaticFieldHandle("NORMAL", "Lcom/corvane/quillo/sdk/ResourceSize;");
    private static readonly StaticFieldHandle fieldStaticSmall = ClassHandle.Handle.GetStaticFieldHandle("SMALL", "Lcom/corvane/quillo/sdk/ResourceSize;");
    private static readonly MethodHandle methodGetHeightInDip = ClassHandle.Handle.GetMethodHandle("getHeightInDip", "()I");
    private static readonly MethodHandle methodGetHeightInPx = ClassHandle.Handle.GetMethodHandle("getHeightInPx", "()I");
    private static readonly MethodHandle methodGetName = ClassHandle.Handle.GetMethodHandle("getName", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetWidthInDip = ClassHandle.Handle.GetMethodHandle("getWidthInDip", "()I");
    private static readonly MethodHandle methodGetWidthInPx = ClassHandle.Handle.GetMethodHandle("getWidthInPx", "()I");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/ResourceSize;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/corvane/quillo/sdk/ResourceSize;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static ResourceSize CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<ResourceSize> InstanceDispatchTable =>
        new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ResourceSize> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static ResourceSize Large =>
        ResourceSize.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticLarge));
    public static ResourceSize Normal =>
        ResourceSize.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNormal));
    public static ResourceSize Small =>
        ResourceSize.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticSmall));
    public int GetHeightInDip() => InstanceHandle.CallRetInt(methodGetHeightInDip, Args.Empty);
    public int GetHeightInPx() => InstanceHandle.CallRetInt(methodGetHeightInPx, Args.Empty);
    public string? GetName() => InstanceHandle.CallRetString(methodGetName, Args.Empty);
    public int GetWidthInDip() => InstanceHandle.CallRetInt(methodGetWidthInDip, Args.Empty);
    public int GetWidthInPx() => InstanceHandle.CallRetInt(methodGetWidthInPx, Args.Empty);
    public static ResourceSize ValueOf(string? name) =>
        ResourceSize.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static ResourceSize[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(ResourceSize.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(ResourceSize);
}
