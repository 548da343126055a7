// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct Data(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/Data";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly StaticFieldHandle fieldStaticElementTypeNull = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_NULL", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeBool = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_BOOL", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeByte = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_BYTE", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeShort = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_SHORT", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeInt = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_INT", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeLong = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_LONG", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeFloat = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_FLOAT", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeDouble = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_DOUBLE", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeString = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_STRING", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeBoolArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_BOOL_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeByteArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_BYTE_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeShortArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_SHORT_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeIntArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_INT_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeLongArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_LONG_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeFloatArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_FLOAT_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeDoubleArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_DOUBLE_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeStringArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_STRING_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeDataArray = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_DATA_ARRAY", "I");
    private static readonly StaticFieldHandle fieldStaticElementTypeData = ClassHandle.Handle.GetStaticFieldHandle("ELEMENT_TYPE_DATA", "I");
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodCtor1 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodContainsKey = ClassHandle.Handle.GetMethodHandle("containsKey", "(Ljava/lang/String;)Z");
    private static readonly StaticMethodHandle methodStaticCreateFromData = ClassHandle.Handle.GetStaticMethodHandle("createFromData", "(Lcom/corvane/quillo/sdk/Data;)Lcom/corvane/quillo/sdk/Data;");
    private static readonly MethodHandle methodGet = ClassHandle.Handle.GetMethodHandle("get", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/DataWrapper;");
    private static readonly MethodHandle methodGetBool = ClassHandle.Handle.GetMethodHandle("getBool", "(Ljava/lang/String;)Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetBoolArray = ClassHandle.Handle.GetMethodHandle("getBoolArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetByte = ClassHandle.Handle.GetMethodHandle("getByte", "(Ljava/lang/String;)Ljava/lang/Byte;");
    private static readonly MethodHandle methodGetByteArray = ClassHandle.Handle.GetMethodHandle("getByteArray", "(Ljava/lang/String;)[B");
    private static readonly MethodHandle methodGetData = ClassHandle.Handle.GetMethodHandle("getData", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/Data;");
    private static readonly MethodHandle methodGetDataArray = ClassHandle.Handle.GetMethodHandle("getDataArray", "(Ljava/lang/String;)Lcom/corvane/quillo/sdk/DataArray;");
    private static readonly MethodHandle methodGetDouble = ClassHandle.Handle.GetMethodHandle("getDouble", "(Ljava/lang/String;)Ljava/lang/Double;");
    private static readonly MethodHandle methodGetDoubleArray = ClassHandle.Handle.GetMethodHandle("getDoubleArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetDump = ClassHandle.Handle.GetMethodHandle("getDump", "(Z)Ljava/lang/String;");
    private static readonly MethodHandle methodGetElementType = ClassHandle.Handle.GetMethodHandle("getElementType", "(Ljava/lang/String;)I");
    private static readonly MethodHandle methodGetFloat = ClassHandle.Handle.GetMethodHandle("getFloat", "(Ljava/lang/String;)Ljava/lang/Float;");
    private static readonly MethodHandle methodGetFloatArray = ClassHandle.Handle.GetMethodHandle("getFloatArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetInt = ClassHandle.Handle.GetMethodHandle("getInt", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetIntArray = ClassHandle.Handle.GetMethodHandle("getIntArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetKeys = ClassHandle.Handle.GetMethodHandle("getKeys", "()Ljava/util/Set;");
    private static readonly MethodHandle methodGetLong = ClassHandle.Handle.GetMethodHandle("getLong", "(Ljava/lang/String;)Ljava/lang/Long;");
    private static readonly MethodHandle methodGetLongArray = ClassHandle.Handle.GetMethodHandle("getLongArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetSfsObject = ClassHandle.Handle.GetMethodHandle("getSfsObject", "()Lcom/smartfoxserver/v2/entities/data/ISFSObject;");
    private static readonly MethodHandle methodGetShort = ClassHandle.Handle.GetMethodHandle("getShort", "(Ljava/lang/String;)Ljava/lang/Short;");
    private static readonly MethodHandle methodGetShortArray = ClassHandle.Handle.GetMethodHandle("getShortArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetString = ClassHandle.Handle.GetMethodHandle("getString", "(Ljava/lang/String;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetStringArray = ClassHandle.Handle.GetMethodHandle("getStringArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodPut = ClassHandle.Handle.GetMethodHandle("put", "(Ljava/lang/String;Lcom/corvane/quillo/sdk/DataWrapper;)V");
    private static readonly MethodHandle methodPutBool = ClassHandle.Handle.GetMethodHandle("putBool", "(Ljava/lang/String;Ljava/lang/Boolean;)V");
    private static readonly MethodHandle methodPutBoolArray = ClassHandle.Handle.GetMethodHandle("putBoolArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutByte = ClassHandle.Handle.GetMethodHandle("putByte", "(Ljava/lang/String;Ljava/lang/Byte;)V");
    private static readonly MethodHandle methodPutByteArray = ClassHandle.Handle.GetMethodHandle("putByteArray", "(Ljava/lang/String;[B)V");
    private static readonly MethodHandle methodPutData = ClassHandle.Handle.GetMethodHandle("putData", "(Ljava/lang/String;Lcom/corvane/quillo/sdk/Data;)V");
    private static readonly MethodHandle methodPutDataArray = ClassHandle.Handle.GetMethodHandle("putDataArray", "(Ljava/lang/String;Lcom/corvane/quillo/sdk/DataArray;)V");
    private static readonly MethodHandle methodPutDouble = ClassHandle.Handle.GetMethodHandle("putDouble", "(Ljava/lang/String;Ljava/lang/Double;)V");
    private static readonly MethodHandle methodPutDoubleArray = ClassHandle.Handle.GetMethodHandle("putDoubleArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutFloat = ClassHandle.Handle.GetMethodHandle("putFloat", "(Ljava/lang/String;Ljava/lang/Float;)V");
    private static readonly MethodHandle methodPutFloatArray = ClassHandle.Handle.GetMethodHandle("putFloatArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutInt = ClassHandle.Handle.GetMethodHandle("putInt", "(Ljava/lang/String;Ljava/lang/Integer;)V");
    private static readonly MethodHandle methodPutIntArray = ClassHandle.Handle.GetMethodHandle("putIntArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutLong = ClassHandle.Handle.GetMethodHandle("putLong", "(Ljava/lang/String;Ljava/lang/Long;)V");
    private static readonly MethodHandle methodPutLongArray = ClassHandle.Handle.GetMethodHandle("putLongArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutShort = ClassHandle.Handle.GetMethodHandle("putShort", "(Ljava/lang/String;Ljava/lang/Short;)V");
    private static readonly MethodHandle methodPutShortArray = ClassHandle.Handle.GetMethodHandle("putShortArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutString = ClassHandle.Handle.GetMethodHandle("putString", "(Ljava/lang/String;Ljava/lang/String;)V");
    private static readonly MethodHandle methodPutStringArray = ClassHandle.Handle.GetMethodHandle("putStringArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodRemoveElement = ClassHandle.Handle.GetMethodHandle("removeElement", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodSize = ClassHandle.Handle.GetMethodHandle("size", "()I");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static Data CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<Data> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<Data> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static int ElementTypeNull => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeNull);
    public static int ElementTypeBool => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeBool);
    public static int ElementTypeByte => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeByte);
    public static int ElementTypeShort => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeShort);
    public static int ElementTypeInt => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeInt);
    public static int ElementTypeLong => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeLong);
    public static int ElementTypeFloat => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeFloat);
    public static int ElementTypeDouble => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeDouble);
    public static int ElementTypeString => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeString);
    public static int ElementTypeBoolArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeBoolArray);
    public static int ElementTypeByteArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeByteArray);
    public static int ElementTypeShortArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeShortArray);
    public static int ElementTypeIntArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeIntArray);
    public static int ElementTypeLongArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeLongArray);
    public static int ElementTypeFloatArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeFloatArray);
    public static int ElementTypeDoubleArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeDoubleArray);
    public static int ElementTypeStringArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeStringArray);
    public static int ElementTypeDataArray => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeDataArray);
    public static int ElementTypeData => ClassHandle.Handle.GetStaticFieldRetInt(fieldStaticElementTypeData);
    public static Data Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public static Data Create(Com.Smartfoxserver.V2.Entities.Data.ISFSObject sfsObject) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor1, Args.Builder.New(1).addInstanceHandle(sfsObject.InstanceHandle).build()));
    public bool ContainsKey(string? key) => InstanceHandle.CallRetBoolean(methodContainsKey, Args.Builder.New(1).addString(key).build());
    public static Data CreateFromData(Data data) =>
        Data.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateFromData, Args.Builder.New(1).addInstanceHandle(data.InstanceHandle).build()));
    public DataWrapper Get(string? key) =>
        DataWrapper.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGet, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Boolean GetBool(string? key) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBool, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetBoolArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolArray, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Byte GetByte(string? key) =>
        Java.Lang.Byte.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetByte, Args.Builder.New(1).addString(key).build()));
    public byte[]? GetByteArray(string? key) =>
        InstanceHandle.CallRetInstanceHandle(methodGetByteArray, Args.Builder.New(1).addString(key).build()).ToByteArray();
    public Data GetData(string? key) =>
        Data.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetData, Args.Builder.New(1).addString(key).build()));
    public DataArray GetDataArray(string? key) =>
        DataArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDataArray, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Double GetDouble(string? key) =>
        Java.Lang.Double.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDouble, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetDoubleArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDoubleArray, Args.Builder.New(1).addString(key).build()));
    public string? GetDump(bool format) => InstanceHandle.CallRetString(methodGetDump, Args.Builder.New(1).addBoolean(format).build());
    public int GetElementType(string? key) => InstanceHandle.CallRetInt(methodGetElementType, Args.Builder.New(1).addString(key).build());
    public Java.Lang.Float GetFloat(string? key) =>
        Java.Lang.Float.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloat, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetFloatArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloatArray, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Integer GetInt(string? key) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInt, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetIntArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntArray, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Set GetKeys() =>
        Java.Util.Set.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetKeys, Args.Empty));
    public Java.Lang.Long GetLong(string? key) =>
        Java.Lang.Long.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLong, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetLongArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLongArray, Args.Builder.New(1).addString(key).build()));
    public Com.Smartfoxserver.V2.Entities.Data.ISFSObject GetSfsObject() =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSObject.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSfsObject, Args.Empty));
    public Java.Lang.Short GetShort(string? key) =>
        Java.Lang.Short.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShort, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetShortArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShortArray, Args.Builder.New(1).addString(key).build()));
    public string? GetString(string? key) => InstanceHandle.CallRetString(methodGetString, Args.Builder.New(1).addString(key).build());
    public Java.Util.Collection GetStringArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetStringArray, Args.Builder.New(1).addString(key).build()));
    public void Put(string? key, DataWrapper value) =>
        InstanceHandle.CallRetVoid(methodPut, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutBool(string? key, Java.Lang.Boolean value) =>
        InstanceHandle.CallRetVoid(methodPutBool, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutBoolArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutBoolArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutByte(string? key, Java.Lang.Byte value) =>
        InstanceHandle.CallRetVoid(methodPutByte, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutByteArray(string? key, byte[]? value) =>
        InstanceHandle.CallRetVoid(methodPutByteArray, Args.Builder.New(2).addString(key).addInstanceHandle(InstanceHandle.FromByteArray(value)).build());
    public void PutData(string? key, Data value) =>
        InstanceHandle.CallRetVoid(methodPutData, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutDataArray(string? key, DataArray value) =>
        InstanceHandle.CallRetVoid(methodPutDataArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutDouble(string? key, Java.Lang.Double value) =>
        InstanceHandle.CallRetVoid(methodPutDouble, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutDoubleArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutDoubleArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutFloat(string? key, Java.Lang.Float value) =>
        InstanceHandle.CallRetVoid(methodPutFloat, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutFloatArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutFloatArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutInt(string? key, Java.Lang.Integer value) =>
        InstanceHandle.CallRetVoid(methodPutInt, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutIntArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutIntArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutLong(string? key, Java.Lang.Long value) =>
        InstanceHandle.CallRetVoid(methodPutLong, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutLongArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutLongArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutShort(string? key, Java.Lang.Short value) =>
        InstanceHandle.CallRetVoid(methodPutShort, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutShortArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutShortArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutString(string? key, string? value) =>
        InstanceHandle.CallRetVoid(methodPutString, Args.Builder.New(2).addString(key).addString(value).build());
    public void PutStringArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutStringArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void RemoveElement(string? key) => InstanceHandle.CallRetVoid(methodRemoveElement, Args.Builder.New(1).addString(key).build());
    public int Size() => InstanceHandle.CallRetInt(methodSize, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
