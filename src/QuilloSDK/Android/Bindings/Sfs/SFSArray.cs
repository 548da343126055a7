// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;

public record struct SFSArray(Java.Lang.Object ObjectInterface, ISFSArray ISFSArrayInterface)
{
    public const string Signature = "com/smartfoxserver/v2/entities/data/SFSArray";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodCtor0 = ClassHandle.Handle.GetMethodHandle("<init>", "()V");
    private static readonly MethodHandle methodAdd = ClassHandle.Handle.GetMethodHandle("add", "(Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;)V");
    private static readonly MethodHandle methodAddBool = ClassHandle.Handle.GetMethodHandle("addBool", "(Z)V");
    private static readonly MethodHandle methodAddBoolArray = ClassHandle.Handle.GetMethodHandle("addBoolArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddByte = ClassHandle.Handle.GetMethodHandle("addByte", "(B)V");
    private static readonly MethodHandle methodAddByteArray = ClassHandle.Handle.GetMethodHandle("addByteArray", "([B)V");
    private static readonly MethodHandle methodAddClass = ClassHandle.Handle.GetMethodHandle("addClass", "(Ljava/lang/Object;)V");
    private static readonly MethodHandle methodAddDouble = ClassHandle.Handle.GetMethodHandle("addDouble", "(D)V");
    private static readonly MethodHandle methodAddDoubleArray = ClassHandle.Handle.GetMethodHandle("addDoubleArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddFloat = ClassHandle.Handle.GetMethodHandle("addFloat", "(F)V");
    private static readonly MethodHandle methodAddFloatArray = ClassHandle.Handle.GetMethodHandle("addFloatArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddInt = ClassHandle.Handle.GetMethodHandle("addInt", "(I)V");
    private static readonly MethodHandle methodAddIntArray = ClassHandle.Handle.GetMethodHandle("addIntArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddLong = ClassHandle.Handle.GetMethodHandle("addLong", "(J)V");
    private static readonly MethodHandle methodAddLongArray = ClassHandle.Handle.GetMethodHandle("addLongArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddNull = ClassHandle.Handle.GetMethodHandle("addNull", "()V");
    private static readonly MethodHandle methodAddSFSArray = ClassHandle.Handle.GetMethodHandle("addSFSArray", "(Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly MethodHandle methodAddSFSObject = ClassHandle.Handle.GetMethodHandle("addSFSObject", "(Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodAddShort = ClassHandle.Handle.GetMethodHandle("addShort", "(S)V");
    private static readonly MethodHandle methodAddShortArray = ClassHandle.Handle.GetMethodHandle("addShortArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodAddUtfString = ClassHandle.Handle.GetMethodHandle("addUtfString", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodAddUtfStringArray = ClassHandle.Handle.GetMethodHandle("addUtfStringArray", "(Ljava/util/Collection;)V");
    private static readonly MethodHandle methodContains = ClassHandle.Handle.GetMethodHandle("contains", "(Ljava/lang/Object;)Z");
    private static readonly MethodHandle methodGet = ClassHandle.Handle.GetMethodHandle("get", "(I)Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;");
    private static readonly MethodHandle methodGetBool = ClassHandle.Handle.GetMethodHandle("getBool", "(I)Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetBoolArray = ClassHandle.Handle.GetMethodHandle("getBoolArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetByte = ClassHandle.Handle.GetMethodHandle("getByte", "(I)Ljava/lang/Byte;");
    private static readonly MethodHandle methodGetByteArray = ClassHandle.Handle.GetMethodHandle("getByteArray", "(I)[B");
    private static readonly MethodHandle methodGetDouble = ClassHandle.Handle.GetMethodHandle("getDouble", "(I)Ljava/lang/Double;");
    private static readonly MethodHandle methodGetDoubleArray = ClassHandle.Handle.GetMethodHandle("getDoubleArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetDump1 = ClassHandle.Handle.GetMethodHandle("getDump", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetDump2 = ClassHandle.Handle.GetMethodHandle("getDump", "(Z)Ljava/lang/String;");
    private static readonly MethodHandle methodGetElementAt = ClassHandle.Handle.GetMethodHandle("getElementAt", "(I)Ljava/lang/Object;");
    private static readonly MethodHandle methodGetFloat = ClassHandle.Handle.GetMethodHandle("getFloat", "(I)Ljava/lang/Float;");
    private static readonly MethodHandle methodGetFloatArray = ClassHandle.Handle.GetMethodHandle("getFloatArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetHexDump = ClassHandle.Handle.GetMethodHandle("getHexDump", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetInt = ClassHandle.Handle.GetMethodHandle("getInt", "(I)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetIntArray = ClassHandle.Handle.GetMethodHandle("getIntArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetLong = ClassHandle.Handle.GetMethodHandle("getLong", "(I)Ljava/lang/Long;");
    private static readonly MethodHandle methodGetLongArray = ClassHandle.Handle.GetMethodHandle("getLongArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetSFSArray = ClassHandle.Handle.GetMethodHandle("getSFSArray", "(I)Lcom/smartfoxserver/v2/entities/data/ISFSArray;");
    private static readonly MethodHandle methodGetSFSObject = ClassHandle.Handle.GetMethodHandle("getSFSObject", "(I)Lcom/smartfoxserver/v2/entities/data/ISFSObject;");
    private static readonly MethodHandle methodGetShort = ClassHandle.Handle.GetMethodHandle("getShort", "(I)Ljava/lang/Short;");
    private static readonly MethodHandle methodGetShortArray = ClassHandle.Handle.GetMethodHandle("getShortArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetUnsignedByte = ClassHandle.Handle.GetMethodHandle("getUnsignedByte", "(I)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetUnsignedByteArray = ClassHandle.Handle.GetMethodHandle("getUnsignedByteArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetUtfString = ClassHandle.Handle.GetMethodHandle("getUtfString", "(I)Ljava/lang/String;");
    private static readonly MethodHandle methodGetUtfStringArray = ClassHandle.Handle.GetMethodHandle("getUtfStringArray", "(I)Ljava/util/Collection;");
    private static readonly MethodHandle methodIsNull = ClassHandle.Handle.GetMethodHandle("isNull", "(I)Z");
    private static readonly MethodHandle methodIterator = ClassHandle.Handle.GetMethodHandle("iterator", "()Ljava/util/Iterator;");
    private static readonly StaticMethodHandle methodStaticNewFromBinaryData = ClassHandle.Handle.GetStaticMethodHandle("newFromBinaryData", "([B)Lcom/smartfoxserver/v2/entities/data/SFSArray;");
    private static readonly StaticMethodHandle methodStaticNewFromJsonData = ClassHandle.Handle.GetStaticMethodHandle("newFromJsonData", "(Ljava/lang/String;)Lcom/smartfoxserver/v2/entities/data/SFSArray;");
    private static readonly StaticMethodHandle methodStaticNewFromResultSet = ClassHandle.Handle.GetStaticMethodHandle("newFromResultSet", "(Ljava/sql/ResultSet;)Lcom/smartfoxserver/v2/entities/data/SFSArray;");
    private static readonly StaticMethodHandle methodStaticNewInstance = ClassHandle.Handle.GetStaticMethodHandle("newInstance", "()Lcom/smartfoxserver/v2/entities/data/SFSArray;");
    private static readonly MethodHandle methodRemoveElementAt = ClassHandle.Handle.GetMethodHandle("removeElementAt", "(I)V");
    private static readonly MethodHandle methodSize = ClassHandle.Handle.GetMethodHandle("size", "()I");
    private static readonly MethodHandle methodToBinary = ClassHandle.Handle.GetMethodHandle("toBinary", "()[B");
    private static readonly MethodHandle methodToJson = ClassHandle.Handle.GetMethodHandle("toJson", "()Ljava/lang/String;");
    private static readonly MethodHandle methodToString = ClassHandle.Handle.GetMethodHandle("toString", "()Ljava/lang/String;");

    public readonly InstanceHandle InstanceHandle => ObjectInterface.InstanceHandle;
    public static SFSArray CreateFromInstanceHandle(InstanceHandle handle) =>
        new(Java.Lang.Object.CreateFromInstanceHandle(handle), ISFSArray.CreateFromInstanceHandle(handle));
    public static InstanceDispatchTable<SFSArray> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<SFSArray> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public static SFSArray Create() => CreateFromInstanceHandle(ClassHandle.Handle.Create(methodCtor0, Args.Empty));
    public void Add(SFSDataWrapper value) =>
        InstanceHandle.CallRetVoid(methodAdd, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddBool(bool value) => InstanceHandle.CallRetVoid(methodAddBool, Args.Builder.New(1).addBoolean(value).build());
    public void AddBoolArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddBoolArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddByte(sbyte value) => InstanceHandle.CallRetVoid(methodAddByte, Args.Builder.New(1).addByte(value).build());
    public void AddByteArray(byte[]? value) =>
        InstanceHandle.CallRetVoid(methodAddByteArray, Args.Builder.New(1).addInstanceHandle(InstanceHandle.FromByteArray(value)).build());
    public void AddClass(Java.Lang.Object value) =>
        InstanceHandle.CallRetVoid(methodAddClass, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddDouble(double value) => InstanceHandle.CallRetVoid(methodAddDouble, Args.Builder.New(1).addDouble(value).build());
    public void AddDoubleArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddDoubleArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddFloat(float value) => InstanceHandle.CallRetVoid(methodAddFloat, Args.Builder.New(1).addFloat(value).build());
    public void AddFloatArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddFloatArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddInt(int value) => InstanceHandle.CallRetVoid(methodAddInt, Args.Builder.New(1).addInt(value).build());
    public void AddIntArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddIntArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddLong(long value) => InstanceHandle.CallRetVoid(methodAddLong, Args.Builder.New(1).addLong(value).build());
    public void AddLongArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddLongArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddNull() => InstanceHandle.CallRetVoid(methodAddNull, Args.Empty);
    public void AddSFSArray(ISFSArray value) =>
        InstanceHandle.CallRetVoid(methodAddSFSArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddSFSObject(ISFSObject value) =>
        InstanceHandle.CallRetVoid(methodAddSFSObject, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddShort(short value) => InstanceHandle.CallRetVoid(methodAddShort, Args.Builder.New(1).addShort(value).build());
    public void AddShortArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddShortArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public void AddUtfString(string? value) => InstanceHandle.CallRetVoid(methodAddUtfString, Args.Builder.New(1).addString(value).build());
    public void AddUtfStringArray(Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodAddUtfStringArray, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public bool Contains(Java.Lang.Object value) =>
        InstanceHandle.CallRetBoolean(methodContains, Args.Builder.New(1).addInstanceHandle(value.InstanceHandle).build());
    public SFSDataWrapper Get(int index) =>
        SFSDataWrapper.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGet, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Boolean GetBool(int index) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBool, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetBoolArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Byte GetByte(int index) =>
        Java.Lang.Byte.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetByte, Args.Builder.New(1).addInt(index).build()));
    public byte[]? GetByteArray(int index) =>
        InstanceHandle.CallRetInstanceHandle(methodGetByteArray, Args.Builder.New(1).addInt(index).build()).ToByteArray();
    public Java.Lang.Double GetDouble(int index) =>
        Java.Lang.Double.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDouble, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetDoubleArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDoubleArray, Args.Builder.New(1).addInt(index).build()));
    public string? GetDump1() => InstanceHandle.CallRetString(methodGetDump1, Args.Empty);
    public string? GetDump2(bool format) => InstanceHandle.CallRetString(methodGetDump2, Args.Builder.New(1).addBoolean(format).build());
    public Java.Lang.Object GetElementAt(int index) =>
        Java.Lang.Object.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetElementAt, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Float GetFloat(int index) =>
        Java.Lang.Float.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloat, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetFloatArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloatArray, Args.Builder.New(1).addInt(index).build()));
    public string? GetHexDump() => InstanceHandle.CallRetString(methodGetHexDump, Args.Empty);
    public Java.Lang.Integer GetInt(int index) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetInt, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetIntArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetIntArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Long GetLong(int index) =>
        Java.Lang.Long.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLong, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetLongArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetLongArray, Args.Builder.New(1).addInt(index).build()));
    public ISFSArray GetSFSArray(int index) =>
        ISFSArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSFSArray, Args.Builder.New(1).addInt(index).build()));
    public ISFSObject GetSFSObject(int index) =>
        ISFSObject.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSFSObject, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Short GetShort(int index) =>
        Java.Lang.Short.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShort, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetShortArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShortArray, Args.Builder.New(1).addInt(index).build()));
    public Java.Lang.Integer GetUnsignedByte(int index) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUnsignedByte, Args.Builder.New(1).addInt(index).build()));
    public Java.Util.Collection GetUnsignedByteArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUnsignedByteArray, Args.Builder.New(1).addInt(index).build()));
    public string? GetUtfString(int index) => InstanceHandle.CallRetString(methodGetUtfString, Args.Builder.New(1).addInt(index).build());
    public Java.Util.Collection GetUtfStringArray(int index) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUtfStringArray, Args.Builder.New(1).addInt(index).build()));
    public bool IsNull(int index) => InstanceHandle.CallRetBoolean(methodIsNull, Args.Builder.New(1).addInt(index).build());
    public Java.Util.Iterator Iterator() =>
        Java.Util.Iterator.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodIterator, Args.Empty));
    public static SFSArray NewFromBinaryData(byte[]? data) =>
        SFSArray.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticNewFromBinaryData, Args.Builder.New(1).addInstanceHandle(InstanceHandle.FromByteArray(data)).build()));
    public static SFSArray NewFromJsonData(string? json) =>
        SFSArray.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticNewFromJsonData, Args.Builder.New(1).addString(json).build()));
    public static SFSArray NewFromResultSet(InstanceHandle resultSet) =>
        SFSArray.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticNewFromResultSet, Args.Builder.New(1).addInstanceHandle(resultSet).build()));
    public static SFSArray NewInstance() =>
        SFSArray.CreateFromInstanceHandle(ClassHandle.Handle.CallStaticRetInstanceHandle(methodStaticNewInstance, Args.Empty));
    public void RemoveElementAt(int index) => InstanceHandle.CallRetVoid(methodRemoveElementAt, Args.Builder.New(1).addInt(index).build());
    public int Size() => InstanceHandle.CallRetInt(methodSize, Args.Empty);
    public byte[]? ToBinary() => InstanceHandle.CallRetInstanceHandle(methodToBinary, Args.Empty).ToByteArray();
    public string? ToJson() => InstanceHandle.CallRetString(methodToJson, Args.Empty);
    public override string? ToString() => InstanceHandle.CallRetString(methodToString, Args.Empty);
}
