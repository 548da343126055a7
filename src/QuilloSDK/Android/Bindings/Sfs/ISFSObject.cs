// Written by tools/bindings/csharp.py.
namespace QuilloSDK.Internal.PlatformBridge.Android.Com.Smartfoxserver.V2.Entities.Data;

public record struct ISFSObject(InstanceHandle InstanceHandle)
{
    public const string Signature = "com/smartfoxserver/v2/entities/data/ISFSObject";
    public static readonly GlobalRef<ClassHandle> ClassHandle = JavaClass.Load(Signature);
    private static readonly MethodHandle methodContainsKey = ClassHandle.Handle.GetMethodHandle("containsKey", "(Ljava/lang/String;)Z");
    private static readonly MethodHandle methodGet = ClassHandle.Handle.GetMethodHandle("get", "(Ljava/lang/String;)Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;");
    private static readonly MethodHandle methodGetBool = ClassHandle.Handle.GetMethodHandle("getBool", "(Ljava/lang/String;)Ljava/lang/Boolean;");
    private static readonly MethodHandle methodGetBoolArray = ClassHandle.Handle.GetMethodHandle("getBoolArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetByte = ClassHandle.Handle.GetMethodHandle("getByte", "(Ljava/lang/String;)Ljava/lang/Byte;");
    private static readonly MethodHandle methodGetByteArray = ClassHandle.Handle.GetMethodHandle("getByteArray", "(Ljava/lang/String;)[B");
    private static readonly MethodHandle methodGetDouble = ClassHandle.Handle.GetMethodHandle("getDouble", "(Ljava/lang/String;)Ljava/lang/Double;");
    private static readonly MethodHandle methodGetDoubleArray = ClassHandle.Handle.GetMethodHandle("getDoubleArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetDump1 = ClassHandle.Handle.GetMethodHandle("getDump", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetDump2 = ClassHandle.Handle.GetMethodHandle("getDump", "(Z)Ljava/lang/String;");
    private static readonly MethodHandle methodGetFloat = ClassHandle.Handle.GetMethodHandle("getFloat", "(Ljava/lang/String;)Ljava/lang/Float;");
    private static readonly MethodHandle methodGetFloatArray = ClassHandle.Handle.GetMethodHandle("getFloatArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetHexDump = ClassHandle.Handle.GetMethodHandle("getHexDump", "()Ljava/lang/String;");
    private static readonly MethodHandle methodGetInt = ClassHandle.Handle.GetMethodHandle("getInt", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetIntArray = ClassHandle.Handle.GetMethodHandle("getIntArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetKeys = ClassHandle.Handle.GetMethodHandle("getKeys", "()Ljava/util/Set;");
    private static readonly MethodHandle methodGetLong = ClassHandle.Handle.GetMethodHandle("getLong", "(Ljava/lang/String;)Ljava/lang/Long;");
    private static readonly MethodHandle methodGetLongArray = ClassHandle.Handle.GetMethodHandle("getLongArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetSFSArray = ClassHandle.Handle.GetMethodHandle("getSFSArray", "(Ljava/lang/String;)Lcom/smartfoxserver/v2/entities/data/ISFSArray;");
    private static readonly MethodHandle methodGetSFSObject = ClassHandle.Handle.GetMethodHandle("getSFSObject", "(Ljava/lang/String;)Lcom/smartfoxserver/v2/entities/data/ISFSObject;");
    private static readonly MethodHandle methodGetShort = ClassHandle.Handle.GetMethodHandle("getShort", "(Ljava/lang/String;)Ljava/lang/Short;");
    private static readonly MethodHandle methodGetShortArray = ClassHandle.Handle.GetMethodHandle("getShortArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetUnsignedByte = ClassHandle.Handle.GetMethodHandle("getUnsignedByte", "(Ljava/lang/String;)Ljava/lang/Integer;");
    private static readonly MethodHandle methodGetUnsignedByteArray = ClassHandle.Handle.GetMethodHandle("getUnsignedByteArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodGetUtfString = ClassHandle.Handle.GetMethodHandle("getUtfString", "(Ljava/lang/String;)Ljava/lang/String;");
    private static readonly MethodHandle methodGetUtfStringArray = ClassHandle.Handle.GetMethodHandle("getUtfStringArray", "(Ljava/lang/String;)Ljava/util/Collection;");
    private static readonly MethodHandle methodIsNull = ClassHandle.Handle.GetMethodHandle("isNull", "(Ljava/lang/String;)Z");
    private static readonly MethodHandle methodIterator = ClassHandle.Handle.GetMethodHandle("iterator", "()Ljava/util/Iterator;");
    private static readonly MethodHandle methodPut = ClassHandle.Handle.GetMethodHandle("put", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/SFSDataWrapper;)V");
    private static readonly MethodHandle methodPutBool = ClassHandle.Handle.GetMethodHandle("putBool", "(Ljava/lang/String;Z)V");
    private static readonly MethodHandle methodPutBoolArray = ClassHandle.Handle.GetMethodHandle("putBoolArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutByte = ClassHandle.Handle.GetMethodHandle("putByte", "(Ljava/lang/String;B)V");
    private static readonly MethodHandle methodPutByteArray = ClassHandle.Handle.GetMethodHandle("putByteArray", "(Ljava/lang/String;[B)V");
    private static readonly MethodHandle methodPutClass = ClassHandle.Handle.GetMethodHandle("putClass", "(Ljava/lang/String;Ljava/lang/Object;)V");
    private static readonly MethodHandle methodPutDouble = ClassHandle.Handle.GetMethodHandle("putDouble", "(Ljava/lang/String;D)V");
    private static readonly MethodHandle methodPutDoubleArray = ClassHandle.Handle.GetMethodHandle("putDoubleArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutFloat = ClassHandle.Handle.GetMethodHandle("putFloat", "(Ljava/lang/String;F)V");
    private static readonly MethodHandle methodPutFloatArray = ClassHandle.Handle.GetMethodHandle("putFloatArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutInt = ClassHandle.Handle.GetMethodHandle("putInt", "(Ljava/lang/String;I)V");
    private static readonly MethodHandle methodPutIntArray = ClassHandle.Handle.GetMethodHandle("putIntArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutLong = ClassHandle.Handle.GetMethodHandle("putLong", "(Ljava/lang/String;J)V");
    private static readonly MethodHandle methodPutLongArray = ClassHandle.Handle.GetMethodHandle("putLongArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutNull = ClassHandle.Handle.GetMethodHandle("putNull", "(Ljava/lang/String;)V");
    private static readonly MethodHandle methodPutSFSArray = ClassHandle.Handle.GetMethodHandle("putSFSArray", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSArray;)V");
    private static readonly MethodHandle methodPutSFSObject = ClassHandle.Handle.GetMethodHandle("putSFSObject", "(Ljava/lang/String;Lcom/smartfoxserver/v2/entities/data/ISFSObject;)V");
    private static readonly MethodHandle methodPutShort = ClassHandle.Handle.GetMethodHandle("putShort", "(Ljava/lang/String;S)V");
    private static readonly MethodHandle methodPutShortArray = ClassHandle.Handle.GetMethodHandle("putShortArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodPutUtfString = ClassHandle.Handle.GetMethodHandle("putUtfString", "(Ljava/lang/String;Ljava/lang/String;)V");
    private static readonly MethodHandle methodPutUtfStringArray = ClassHandle.Handle.GetMethodHandle("putUtfStringArray", "(Ljava/lang/String;Ljava/util/Collection;)V");
    private static readonly MethodHandle methodRemoveElement = ClassHandle.Handle.GetMethodHandle("removeElement", "(Ljava/lang/String;)Z");
    private static readonly MethodHandle methodSize = ClassHandle.Handle.GetMethodHandle("size", "()I");
    private static readonly MethodHandle methodToBinary = ClassHandle.Handle.GetMethodHandle("toBinary", "()[B");
    private static readonly MethodHandle methodToJson = ClassHandle.Handle.GetMethodHandle("toJson", "()Ljava/lang/String;");

    public static ISFSObject CreateFromInstanceHandle(InstanceHandle handle) => new(handle);
    public static InstanceDispatchTable<ISFSObject> InstanceDispatchTable => new(CreateFromInstanceHandle, static it => it.InstanceHandle);
    public GlobalRef<ISFSObject> CreateGlobalRef() => new(this, InstanceDispatchTable);

    public bool ContainsKey(string? key) => InstanceHandle.CallRetBoolean(methodContainsKey, Args.Builder.New(1).addString(key).build());
    public SFSDataWrapper Get(string? key) =>
        SFSDataWrapper.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGet, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Boolean GetBool(string? key) =>
        Java.Lang.Boolean.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBool, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetBoolArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetBoolArray, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Byte GetByte(string? key) =>
        Java.Lang.Byte.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetByte, Args.Builder.New(1).addString(key).build()));
    public byte[]? GetByteArray(string? key) =>
        InstanceHandle.CallRetInstanceHandle(methodGetByteArray, Args.Builder.New(1).addString(key).build()).ToByteArray();
    public Java.Lang.Double GetDouble(string? key) =>
        Java.Lang.Double.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDouble, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetDoubleArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetDoubleArray, Args.Builder.New(1).addString(key).build()));
    public string? GetDump1() => InstanceHandle.CallRetString(methodGetDump1, Args.Empty);
    public string? GetDump2(bool format) => InstanceHandle.CallRetString(methodGetDump2, Args.Builder.New(1).addBoolean(format).build());
    public Java.Lang.Float GetFloat(string? key) =>
        Java.Lang.Float.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloat, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetFloatArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetFloatArray, Args.Builder.New(1).addString(key).build()));
    public string? GetHexDump() => InstanceHandle.CallRetString(methodGetHexDump, Args.Empty);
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
    public ISFSArray GetSFSArray(string? key) =>
        ISFSArray.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSFSArray, Args.Builder.New(1).addString(key).build()));
    public ISFSObject GetSFSObject(string? key) =>
        ISFSObject.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetSFSObject, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Short GetShort(string? key) =>
        Java.Lang.Short.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShort, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetShortArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetShortArray, Args.Builder.New(1).addString(key).build()));
    public Java.Lang.Integer GetUnsignedByte(string? key) =>
        Java.Lang.Integer.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUnsignedByte, Args.Builder.New(1).addString(key).build()));
    public Java.Util.Collection GetUnsignedByteArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUnsignedByteArray, Args.Builder.New(1).addString(key).build()));
    public string? GetUtfString(string? key) =>
        InstanceHandle.CallRetString(methodGetUtfString, Args.Builder.New(1).addString(key).build());
    public Java.Util.Collection GetUtfStringArray(string? key) =>
        Java.Util.Collection.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodGetUtfStringArray, Args.Builder.New(1).addString(key).build()));
    public bool IsNull(string? key) => InstanceHandle.CallRetBoolean(methodIsNull, Args.Builder.New(1).addString(key).build());
    public Java.Util.Iterator Iterator() =>
        Java.Util.Iterator.CreateFromInstanceHandle(InstanceHandle.CallRetInstanceHandle(methodIterator, Args.Empty));
    public void Put(string? key, SFSDataWrapper value) =>
        InstanceHandle.CallRetVoid(methodPut, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutBool(string? key, bool value) =>
        InstanceHandle.CallRetVoid(methodPutBool, Args.Builder.New(2).addString(key).addBoolean(value).build());
    public void PutBoolArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutBoolArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutByte(string? key, sbyte value) =>
        InstanceHandle.CallRetVoid(methodPutByte, Args.Builder.New(2).addString(key).addByte(value).build());
    public void PutByteArray(string? key, byte[]? value) =>
        InstanceHandle.CallRetVoid(methodPutByteArray, Args.Builder.New(2).addString(key).addInstanceHandle(InstanceHandle.FromByteArray(value)).build());
    public void PutClass(string? key, Java.Lang.Object value) =>
        InstanceHandle.CallRetVoid(methodPutClass, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutDouble(string? key, double value) =>
        InstanceHandle.CallRetVoid(methodPutDouble, Args.Builder.New(2).addString(key).addDouble(value).build());
    public void PutDoubleArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutDoubleArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutFloat(string? key, float value) =>
        InstanceHandle.CallRetVoid(methodPutFloat, Args.Builder.New(2).addString(key).addFloat(value).build());
    public void PutFloatArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutFloatArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutInt(string? key, int value) =>
        InstanceHandle.CallRetVoid(methodPutInt, Args.Builder.New(2).addString(key).addInt(value).build());
    public void PutIntArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutIntArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutLong(string? key, long value) =>
        InstanceHandle.CallRetVoid(methodPutLong, Args.Builder.New(2).addString(key).addLong(value).build());
    public void PutLongArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutLongArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutNull(string? key) => InstanceHandle.CallRetVoid(methodPutNull, Args.Builder.New(1).addString(key).build());
    public void PutSFSArray(string? key, ISFSArray value) =>
        InstanceHandle.CallRetVoid(methodPutSFSArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutSFSObject(string? key, ISFSObject value) =>
        InstanceHandle.CallRetVoid(methodPutSFSObject, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutShort(string? key, short value) =>
        InstanceHandle.CallRetVoid(methodPutShort, Args.Builder.New(2).addString(key).addShort(value).build());
    public void PutShortArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutShortArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public void PutUtfString(string? key, string? value) =>
        InstanceHandle.CallRetVoid(methodPutUtfString, Args.Builder.New(2).addString(key).addString(value).build());
    public void PutUtfStringArray(string? key, Java.Util.Collection value) =>
        InstanceHandle.CallRetVoid(methodPutUtfStringArray, Args.Builder.New(2).addString(key).addInstanceHandle(value.InstanceHandle).build());
    public bool RemoveElement(string? key) =>
        InstanceHandle.CallRetBoolean(methodRemoveElement, Args.Builder.New(1).addString(key).build());
    public int Size() => InstanceHandle.CallRetInt(methodSize, Args.Empty);
    public byte[]? ToBinary() => InstanceHandle.CallRetInstanceHandle(methodToBinary, Args.Empty).ToByteArray();
    public string? ToJson() => InstanceHandle.CallRetString(methodToJson, Args.Empty);
    public override readonly string ToString() => nameof(ISFSObject);
}
