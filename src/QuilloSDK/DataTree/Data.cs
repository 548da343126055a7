using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;
using QuilloSDK.Sfs;

namespace QuilloSDK;

/// <summary>
/// A tree of typed values under keys: what players send each other. Nested trees and arrays are held, never copied,
/// so that a change through one facade shows in every tree that holds them.
/// </summary>
public sealed class Data
{
    public const int ElementTypeNull = 0;
    public const int ElementTypeBool = 1;
    public const int ElementTypeByte = 2;
    public const int ElementTypeShort = 3;
    public const int ElementTypeInt = 4;
    public const int ElementTypeLong = 5;
    public const int ElementTypeFloat = 6;
    public const int ElementTypeDouble = 7;
    public const int ElementTypeString = 8;
    public const int ElementTypeBoolArray = 9;
    public const int ElementTypeByteArray = 10;
    public const int ElementTypeShortArray = 11;
    public const int ElementTypeIntArray = 12;
    public const int ElementTypeLongArray = 13;
    public const int ElementTypeFloatArray = 14;
    public const int ElementTypeDoubleArray = 15;
    public const int ElementTypeStringArray = 16;
    public const int ElementTypeDataArray = 17;
    public const int ElementTypeData = 18;

    public Data() : this(new SFSObject())
    {
    }

    public Data(ISFSObject sfsObject)
    {
        SfsObject = sfsObject;
        Impl = DataImplFactory.Create(this);
    }

    public ISFSObject SfsObject { get; }

    public IDataImpl? Impl { get; set; }

    public int Count => SfsObject.Count;

    [return: NotNullIfNotNull(nameof(sfsObject))]
    public static Data? Create(ISFSObject? sfsObject) => sfsObject is null ? null : new Data(sfsObject);

    public string[] GetKeys() => SfsObject.GetKeys();

    /// <summary>Also true for a key that holds an explicit null.</summary>
    public bool ContainsKey(string key) => SfsObject.ContainsKey(key);

    public void RemoveElement(string key) => SfsObject.RemoveElement(key);

    public int GetElementType(string key) => (int)Existing(key).Type;

    /// <summary>The element itself, which must exist.</summary>
    public DataWrapper Get(string key) => new(Existing(key));

    public void Put(string key, DataWrapper element) => SfsObject.Put(key, element.Element);

    public string GetDump(bool format) => SfsObject.GetDump(format);

    public override string ToString() => $"{{{nameof(Data)} content: {GetDump(false)}}}";

    public bool? GetBool(string key) => (bool?)Read(key, SFSDataType.Bool);

    public void PutBool(string key, bool? value) => Put(key, SFSDataType.Bool, value);

    public byte? GetByte(string key) => (byte?)Read(key, SFSDataType.Byte);

    public void PutByte(string key, byte? value) => Put(key, SFSDataType.Byte, value);

    public short? GetShort(string key) => (short?)Read(key, SFSDataType.Short);

    public void PutShort(string key, short? value) => Put(key, SFSDataType.Short, value);

    public int? GetInt(string key) => (int?)Read(key, SFSDataType.Int);

    public void PutInt(string key, int? value) => Put(key, SFSDataType.Int, value);

    public long? GetLong(string key) => (long?)Read(key, SFSDataType.Long);

    public void PutLong(string key, long? value) => Put(key, SFSDataType.Long, value);

    public float? GetFloat(string key) => (float?)Read(key, SFSDataType.Float);

    public void PutFloat(string key, float? value) => Put(key, SFSDataType.Float, value);

    public double? GetDouble(string key) => (double?)Read(key, SFSDataType.Double);

    public void PutDouble(string key, double? value) => Put(key, SFSDataType.Double, value);

    public string? GetString(string key) => (string?)Read(key, SFSDataType.String);

    public void PutString(string key, string? value) => Put(key, SFSDataType.String, value);

    public bool[]? GetBoolArray(string key) => (bool[]?)Read(key, SFSDataType.BoolArray);

    public void PutBoolArray(string key, bool[]? value) => Put(key, SFSDataType.BoolArray, value);

    public byte[]? GetByteArray(string key) => (byte[]?)Read(key, SFSDataType.ByteArray);

    public void PutByteArray(string key, byte[]? value) => Put(key, SFSDataType.ByteArray, value);

    public short[]? GetShortArray(string key) => (short[]?)Read(key, SFSDataType.ShortArray);

    public void PutShortArray(string key, short[]? value) => Put(key, SFSDataType.ShortArray, value);

    public int[]? GetIntArray(string key) => (int[]?)Read(key, SFSDataType.IntArray);

    public void PutIntArray(string key, int[]? value) => Put(key, SFSDataType.IntArray, value);

    public long[]? GetLongArray(string key) => (long[]?)Read(key, SFSDataType.LongArray);

    public void PutLongArray(string key, long[]? value) => Put(key, SFSDataType.LongArray, value);

    public float[]? GetFloatArray(string key) => (float[]?)Read(key, SFSDataType.FloatArray);

    public void PutFloatArray(string key, float[]? value) => Put(key, SFSDataType.FloatArray, value);

    public double[]? GetDoubleArray(string key) => (double[]?)Read(key, SFSDataType.DoubleArray);

    public void PutDoubleArray(string key, double[]? value) => Put(key, SFSDataType.DoubleArray, value);

    public ICollection<string>? GetStringArray(string key) => (string[]?)Read(key, SFSDataType.StringArray);

    public void PutStringArray(string key, string[]? value) => Put(key, SFSDataType.StringArray, value);

    public DataArray? GetDataArray(string key) => DataArray.Create((ISFSArray?)Read(key, SFSDataType.Array));

    public void PutDataArray(string key, DataArray? value) => Put(key, SFSDataType.Array, value?.SfsArray);

    public Data? GetData(string key) => Data.Create((ISFSObject?)Read(key, SFSDataType.Object));

    public void PutData(string key, Data? value) => Put(key, SFSDataType.Object, value?.SfsObject);

    private SFSDataWrapper Existing(string key) =>
        SfsObject.Find(key) ?? throw new KeyNotFoundException($"The key '{key}' is not there.");

    private object? Read(string key, SFSDataType type) => SfsObject.Find(key)?.Read(type);

    private void Put(string key, SFSDataType type, object? value) => SfsObject.Put(key, SFSDataWrapper.Of(type, value));
}
