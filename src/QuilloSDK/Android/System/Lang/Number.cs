namespace QuilloSDK.Internal.PlatformBridge.Android.Java.Lang;

public record struct Number(Object ObjectInterface)
{
    public const string Signature = "java/lang/Number";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodByteValue = ClassHandle.Handle.GetMethodHandle("byteValue", "()B");
    private static readonly MethodHandle methodShortValue = ClassHandle.Handle.GetMethodHandle("shortValue", "()S");
    private static readonly MethodHandle methodIntValue = ClassHandle.Handle.GetMethodHandle("intValue", "()I");
    private static readonly MethodHandle methodLongValue = ClassHandle.Handle.GetMethodHandle("longValue", "()J");
    private static readonly MethodHandle methodFloatValue = ClassHandle.Handle.GetMethodHandle("floatValue", "()F");
    private static readonly MethodHandle methodDoubleValue = ClassHandle.Handle.GetMethodHandle("doubleValue", "()D");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Number CreateFromInstanceHandle(InstanceHandle handle) => new(Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Number> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Number> CreateGlobalRef() => new(this, InstanceDispatchTable);
    public readonly byte ByteValue() => InstanceHandle.CallRetByte(methodByteValue, Args.Empty);
    public readonly short ShortValue() => InstanceHandle.CallRetShort(methodShortValue, Args.Empty);
    public readonly int IntValue() => InstanceHandle.CallRetInt(methodIntValue, Args.Empty);
    public readonly long LongValue() => InstanceHandle.CallRetLong(methodLongValue, Args.Empty);
    public readonly float FloatValue() => InstanceHandle.CallRetFloat(methodFloatValue, Args.Empty);
    public readonly double DoubleValue() => InstanceHandle.CallRetDouble(methodDoubleValue, Args.Empty);
    public override readonly string? ToString() => InstanceHandle.JavaText;
}
