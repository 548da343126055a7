// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Corvane.Quillo.Sdk;

public record struct DataArray(Java.Lang.Object ObjectInterface)
{
    public const string Signature = "com/corvane/quillo/sdk/DataArray";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodCtor1 = ClassHandle.Handle.GetMethodHandle("<init>", "(Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly MethodHandle methodAdd = ClassHandle.Handle.GetMethodHandle("add", "(Lcom/corvane/quillo/sdk/DataWrapper;)V");
    private static readonly MethodHandle methodAddBool = ClassHandle.Handle.GetMethodHandle("addBool", "(Ljava/lang/Boolean;)V");
    private static readonly MethodHandle methodAddBoolArray = ClassHandle.Handle.GetMethodHandle("addBoolArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddByte = ClassHandle.Handle.GetMethodHandle("addByte", "(Ljava/lang/Byte;)V");
    private static readonly MethodHandle methodAddByteArray = ClassHandle.Handle.GetMethodHandle("addByteArray", "([B)V");
    private static readonly MethodHandle methodAddData = ClassHandle.Handle.GetMethodHandle("addData", "(Lcom/corvane/quillo/sdk/Data;)V");
    private static readonly MethodHandle methodAddDataArray = ClassHandle.Handle.GetMethodHandle("addDataArray", "(Lcom/corvane/quillo/sdk/DataArray;)V");
    private static readonly MethodHandle methodAddDouble = ClassHandle.Handle.GetMethodHandle("addDouble", "(Ljava/lang/Double;)V");
    private static readonly MethodHandle methodAddDoubleArray = ClassHandle.Handle.GetMethodHandle("addDoubleArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddFloat = ClassHandle.Handle.GetMethodHandle("addFloat", "(Ljava/lang/Float;)V");
    private static readonly MethodHandle methodAddFloatArray = ClassHandle.Handle.GetMethodHandle("addFloatArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddInt = ClassHandle.Handle.GetMethodHandle("addInt", "(Ljava/lang/Integer;)V");
    private static readonly MethodHandle methodAddIntArray = ClassHandle.Handle.GetMethodHandle("addIntArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddLong = ClassHandle.Handle.GetMethodHandle("addLong", "(Ljava/lang/Long;)V");
    private static readonly MethodHandle methodAddLongArray = ClassHandle.Handle.GetMethodHandle("addLongArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddShort = ClassHandle.Handle.GetMethodHandle("addShort", "(Ljava/lang/Short;)V");
    private static readonly MethodHandle methodAddShortArray = ClassHandle.Handle.GetMethodHandle("addShortArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddString = ClassHandle.Handle.GetMethodHandle("addString", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodAddStringArray = ClassHandle.Handle.GetMethodHandle("addStringArray", "(Ljava/util/Collection;)V");
    private static readonly StaticMethodHandle methodStaticCreateFromDataArray = ClassHandle.Handle.GetStaticMethodHandle("createFromDataArray", "(Lcom/corvane/quillo/sdk/DataArray;)Lcom/corvane/quillo/sdk/DataArray;");
    private static readonly MethodHandle methodGet = ClassHandle.Handle.GetMethodHandle("get", "(I)Lcom/corvane/quillo/sdk/DataWrapper;");
    private static readonly MethodHandle methodGetBool = ClassHandle.Handle.GetMethodHandle("getBool", "(I)Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetBoolArray = ClassHandle.Handle.GetMethodHandle("getBoolArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetByte = ClassHandle.Handle.GetMethodHandle("getByte", "(I)Ljava/lang/Byte;");
    private static readonly MethodHandle methodGetByteArray = ClassHandle.Handle.GetMethodHandle("getByteArray", "(I)[B");
    private static readonly MethodHandle methodGetData = ClassHandle.Handle.GetMethodHandle("getData", "(I)Lcom/corvane/quillo/sdk/Data;");
    private static readonly MethodHandle methodGetDataArray = ClassHandle.Handle.GetMethodHandle("getDataArray", "(I)Lcom/corvane/quillo/sdk/DataArray;");
    private static readonly MethodHandle methodGetDouble = ClassHandle.Handle.GetMethodHandle("getDouble", "(I)Ljava/lang/Double;");
    private static readonly MethodHandle methodGetDoubleArray = ClassHandle.Handle.GetMethodHandle("getDoubleArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetDump = ClassHandle.Handle.GetMethodHandle("getDump", "(Z)Ljava/lang/String;");
    private static readonly MethodHandle methodGetElementTypeAt = ClassHandle.Handle.GetMethodHandle("getElementTypeAt", "(I)I");
    private static readonly MethodHandle methodGetFloat = ClassHandle.Handle.GetMethodHandle("getFloat", "(I)Ljava/lang/Float;");
    private static readonly MethodHandle methodGetFloatArray = ClassHandle.Handle.GetMethodHandle("getFloatArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetInt = ClassHandle.Handle.GetMethodHandle("getInt", "(I)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetIntArray = ClassHandle.Handle.GetMethodHandle("getIntArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetLong = ClassHandle.Handle.GetMethodHandle("getLong", "(I)Ljava/lang/Long;");
    private static readonly MethodHandle methodGetLongArray = ClassHandle.Handle.GetMethodHandle("getLongArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetSfsArray = ClassHandle.Handle.GetMethodHandle("getSfsArray", "()Lcom/smartfoxserver/v2/entities/data/ISFSArray;");
    private static readonly MethodHandle methodGetShort = ClassHandle.Handle.GetMethodHandle("getShort", "(I)Ljava/lang/Short;");
    private static readonly MethodHandle methodGetShortArray = ClassHandle.Handle.GetMethodHandle("getShortArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetString = ClassHandle.Handle.GetMethodHandle("getString", "(I)Ljava/lang/String;");
    private static readonly MethodHandle methodGetStringArray = ClassHandle.Handle.GetMethodHandle("getStringArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetUnsignedByte = ClassHandle.Handle.GetMethodHandle("getUnsignedByte", "(I)Ljava/lang/Integer;");
    private static readonly MethodHandle methodRemoveElementAt = ClassHandle.Handle.GetMethodHandle("removeElementAt", "(I)V");
    private static readonly MethodHandle methodSize = ClassHandle.Handle.GetMethodHandle("size", "()I");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static DataArray CreateFromInstanceHandle(InstanceHandle handle) => new(Java.Lang.Object.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<DataArray> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<DataArray> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static DataArray Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public static DataArray Create(Com.Smartfoxserver.V2.Entities.Data.ISFSArray sfsArray) =>
        CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor1, Args.Builder.New(1).addInstanceHandle(sfsArray.InstanceHandle).build()));
    public void Add(DataWrapper value) =>
        InstanceHandle.CallRetVoid(methodAdd, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddBool(Java.Lang.Boolean value) =>
        InstanceHandle.CallRetVoid(methodAddBool, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddBoolArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddBoolArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddByte(Java.Lang.Byte value) =>
        InstanceHandle.CallRetVoid(methodAddByte, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddByteArray(byte[]? value) =>
        InstanceHandle.CallRetVoid(methodAddByteArray, Args.Builder.New(1).addInstanceHandle(InstanceHandle.FromByteArray(value)).build());
    public void AddData(Data value) =>
        InstanceHandle.CallRetVoid(methodAddData, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddDataArray(DataArray value) =>
        InstanceHandle.CallRetVoid(methodAddDataArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddDouble(Java.Lang.Double value) =>
        InstanceHandle.CallRetVoid(methodAddDouble, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddDoubleArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddDoubleArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddFloat(Java.Lang.Float value) =>
        InstanceHandle.CallRetVoid(methodAddFloat, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddFloatArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddFloatArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddInt(Java.Lang.Integer value) =>
        InstanceHandle.CallRetVoid(methodAddInt, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddIntArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddIntArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddLong(Java.Lang.Long value) =>
        InstanceHandle.CallRetVoid(methodAddLong, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddLongArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddLongArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddShort(Java.Lang.Short value) =>
        InstanceHandle.CallRetVoid(methodAddShort, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddShortArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddShortArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddString(string? value) => InstanceHandle.CallRetVoid(methodAddString, Args.Builder.New(1).addString(value).build());
    public void AddStringArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddStringArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public static DataArray CreateFromDataArray(DataArray dataArray) =>
        DataArray.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticCreateFromDataArray, Args.Builder.New(1).addInstanceHandle(dataArray.InstanceHandle).build()));
    public DataWrapper Get(int index) =>
        DataWrapper.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGet, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Boolean GetBool(int index) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBool, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetBoolArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Byte GetByte(int index) =>
        Java.Lang.Byte.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetByte, Args.Builder.New(1).addInt(index).build()));
    public byte[]? GetByteArray(int index) =>
        InstanceHandle.CallRetInstanceHandle(methodGetByteArray, Args.Builder.New(1).addInt(index).build()).ToByteArray();
    public Data GetData(int index) =>
        Data.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetData, Args.Builder.New(1).addInt(index).build()));
    public DataArray GetDataArray(int index) =>
        DataArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDataArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Double GetDouble(int index) =>
        Java.Lang.Double.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDouble, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetDoubleArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDoubleArray, Args.Builder.New(1).addInt(index).build()));
    public string? GetDump(bool format) => InstanceHandle.CallRetString(methodGetDump, Args.Builder.New(1).addBoolean(format).build());
    public int GetElementTypeAt(int index) => InstanceHandle.CallRetInt(methodGetElementTypeAt, Args.Builder.New(1).addInt(index).build());
    public Java.Lang.Float GetFloat(int index) =>
        Java.Lang.Float.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloat, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetFloatArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloatArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Integer GetInt(int index) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInt, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetIntArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Long GetLong(int index) =>
        Java.Lang.Long.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLong, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetLongArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLongArray, Args.Builder.New(1).addInt(index).build()));
    public Com.Smartfoxserver.V2.Entities.Data.ISFSArray GetSfsArray() =>
        Com.Smartfoxserver.V2.Entities.Data.ISFSArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSfsArray, Args.Empty));
    public Java.Lang.Short GetShort(int index) =>
        Java.Lang.Short.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShort, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetShortArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShortArray, Args.Builder.New(1).addInt(index).build()));
    public string? GetString(int index) => InstanceHandle.CallRetString(methodGetString, Args.Builder.New(1).addInt(index).build());
    public Java.Util.Collection GetStringArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetStringArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Integer GetUnsignedByte(int index) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUnsignedByte, Args.Builder.New(1).addInt(index).build()));
    public void RemoveElementAt(int index) => InstanceHandle.CallRetVoid(methodRemoveElementAt, Args.Builder.New(1).addInt(index).build());
    public int Size() => InstanceHandle.CallRetInt(methodSize, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
