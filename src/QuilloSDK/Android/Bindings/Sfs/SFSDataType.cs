// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;

public record struct SFSDataType(Java.Lang.Enum EnumInterface)
{
    public const string Signature = "com/smartfoxserver/v2/entities/data/SFSDataType";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticBool = ClassHandle.Handle.GetStaticFieldHandle("BOOL", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticBoolArray = ClassHandle.Handle.GetStaticFieldHandle("BOOL_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticByte = ClassHandle.Handle.GetStaticFieldHandle("BYTE", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticByteArray = ClassHandle.Handle.GetStaticFieldHandle("BYTE_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticClass = ClassHandle.Handle.GetStaticFieldHandle("CLASS", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticDouble = ClassHandle.Handle.GetStaticFieldHandle("DOUBLE", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticDoubleArray = ClassHandle.Handle.GetStaticFieldHandle("DOUBLE_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticFloat = ClassHandle.Handle.GetStaticFieldHandle("FLOAT", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticFloatArray = ClassHandle.Handle.GetStaticFieldHandle("FLOAT_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticInt = ClassHandle.Handle.GetStaticFieldHandle("INT", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticIntArray = ClassHandle.Handle.GetStaticFieldHandle("INT_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticLong = ClassHandle.Handle.GetStaticFieldHandle("LONG", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticLongArray = ClassHandle.Handle.GetStaticFieldHandle("LONG_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticNull = ClassHandle.Handle.GetStaticFieldHandle("NULL", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticSfsArray = ClassHandle.Handle.GetStaticFieldHandle("SFS_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticSfsObject = ClassHandle.Handle.GetStaticFieldHandle("SFS_OBJECT", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticShort = ClassHandle.Handle.GetStaticFieldHandle("SHORT", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticShortArray = ClassHandle.Handle.GetStaticFieldHandle("SHORT_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticUtfString = ClassHandle.Handle.GetStaticFieldHandle("UTF_STRING", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticFieldHandle fieldStaticUtfStringArray = ClassHandle.Handle.GetStaticFieldHandle("UTF_STRING_ARRAY", "Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticMethodHandle methodStaticFromClass = ClassHandle.Handle.GetStaticMethodHandle("fromClass", "(Ljava/lang/Class;)Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticMethodHandle methodStaticFromTypeId = ClassHandle.Handle.GetStaticMethodHandle("fromTypeId", "(I)Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly MethodHandle methodGetTypeID = ClassHandle.Handle.GetMethodHandle("getTypeID", "()I");
    private static readonly StaticMethodHandle methodStaticValueOf = ClassHandle.Handle.GetStaticMethodHandle("valueOf", "(Ljava/lang/String;)Lcom/smartfoxserver/v2/entities/data/SFSDataType;");
    private static readonly StaticMethodHandle methodStaticValues = ClassHandle.Handle.GetStaticMethodHandle("values", "()[Lcom/smartfoxserver/v2/entities/data/SFSDataType;");

    public readonly InstanceHandle InstanceHandle => EnumInterface.InstanceHandle;
    public static SFSDataType CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Enum.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<SFSDataType> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<SFSDataType> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static SFSDataType Bool =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticBool));
    public static SFSDataType BoolArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticBoolArray));
    public static SFSDataType Byte =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticByte));
    public static SFSDataType ByteArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticByteArray));
    public static SFSDataType Class =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticClass));
    public static SFSDataType Double =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticDouble));
    public static SFSDataType DoubleArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticDoubleArray));
    public static SFSDataType Float =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticFloat));
    public static SFSDataType FloatArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticFloatArray));
    public static SFSDataType Int =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticInt));
    public static SFSDataType IntArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticIntArray));
    public static SFSDataType Long =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticLong));
    public static SFSDataType LongArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticLongArray));
    public static SFSDataType Null =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticNull));
    public static SFSDataType SfsArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticSfsArray));
    public static SFSDataType SfsObject =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticSfsObject));
    public static SFSDataType Short =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticShort));
    public static SFSDataType ShortArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticShortArray));
    public static SFSDataType UtfString =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticUtfString));
    public static SFSDataType UtfStringArray =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.GetStaticFieldRetInstanceHandle(fieldStaticUtfStringArray));
    public static SFSDataType FromClass(Java.Lang.Class type) =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticFromClass, Args.Builder.New(1).addInstanceHandle(type.InstanceHandle).build()));
    public static SFSDataType FromTypeId(int typeId) =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticFromTypeId, Args.Builder.New(1).addInt(typeId).build()));
    public int GetTypeID() => InstanceHandle.CallRetInt(methodGetTypeID, Args.Empty);
    public static SFSDataType ValueOf(string? name) =>
        SFSDataType.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValueOf, Args.Builder.New(1).addString(name).build()));
    public static SFSDataType[] Values() =>
        ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticValues, Args.Empty).ToInstanceHandleArray(SFSDataType.CreateFromInstanceHandle);
    public override readonly string ToString() => nameof(SFSDataType);
}
