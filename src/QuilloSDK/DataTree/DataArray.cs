using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;
using QuilloSDK.Sfs;

namespace QuilloSDK;

/// <summary>A list of typed values. Nested trees and arrays are held, never copied, as in <see cref="Data"/>.</summary>
public sealed class DataArray
{
    public DataArray() : this(null)
    {
    }

    public DataArray(ISFSArray? sfsArray)
    {
        SfsArray = sfsArray ?? new SFSArray();
        Impl = DataArrayImplFactory.Create(this);
    }

    public ISFSArray SfsArray { get; }

    public IDataArrayImpl? Impl { get; set; }

    public int Count => SfsArray.Count;

    [return: NotNullIfNotNull(nameof(sfsArray))]
    public static DataArray? Create(ISFSArray? sfsArray) => sfsArray is null ? null : new DataArray(sfsArray);

    public bool ContainsIndex(int idx) => idx >= 0 && idx < Count;

    /// <summary>Removes an element; an index past the end does nothing.</summary>
    public void RemoveElementAt(int idx) => SfsArray.RemoveElementAt(idx);

    public int GetElementTypeAt(int idx) => (int)Existing(idx).Type;

    /// <summary>The element itself, which must exist.</summary>
    public DataWrapper Get(int idx) => new(Existing(idx));

    public void Add(DataWrapper element) => SfsArray.Add(element.Element);

    public string GetDump(bool format) => SfsArray.GetDump(format);

    public override string ToString() => $"{{{nameof(DataArray)} content: {GetDump(false)}}}";

    public bool? GetBool(int idx) => (bool?)Read(idx, SFSDataType.Bool);

    public void AddBool(bool? value) => Add(SFSDataType.Bool, value);

    public byte? GetByte(int idx) => (byte?)Read(idx, SFSDataType.Byte);

    public void AddByte(byte? value) => Add(SFSDataType.Byte, value);

    public short? GetShort(int idx) => (short?)Read(idx, SFSDataType.Short);

    public void AddShort(short? value) => Add(SFSDataType.Short, value);

    public int? GetInt(int idx) => (int?)Read(idx, SFSDataType.Int);

    public void AddInt(int? value) => Add(SFSDataType.Int, value);

    public long? GetLong(int idx) => (long?)Read(idx, SFSDataType.Long);

    public void AddLong(long? value) => Add(SFSDataType.Long, value);

    public float? GetFloat(int idx) => (float?)Read(idx, SFSDataType.Float);

    public void AddFloat(float? value) => Add(SFSDataType.Float, value);

    public double? GetDouble(int idx) => (double?)Read(idx, SFSDataType.Double);

    public void AddDouble(double? value) => Add(SFSDataType.Double, value);

    public string? GetString(int idx) => (string?)Read(idx, SFSDataType.String);

    public void AddString(string? value) => Add(SFSDataType.String, value);

    public bool[]? GetBoolArray(int idx) => (bool[]?)Read(idx, SFSDataType.BoolArray);

    public void AddBoolArray(bool[]? value) => Add(SFSDataType.BoolArray, value);

    public byte[]? GetByteArray(int idx) => (byte[]?)Read(idx, SFSDataType.ByteArray);

    public void AddByteArray(byte[]? value) => Add(SFSDataType.ByteArray, value);

    public short[]? GetShortArray(int idx) => (short[]?)Read(idx, SFSDataType.ShortArray);

    public void AddShortArray(short[]? value) => Add(SFSDataType.ShortArray, value);

    public int[]? GetIntArray(int idx) => (int[]?)Read(idx, SFSDataType.IntArray);

    public void AddIntArray(int[]? value) => Add(SFSDataType.IntArray, value);

    public long[]? GetLongArray(int idx) => (long[]?)Read(idx, SFSDataType.LongArray);

    public void AddLongArray(long[]? value) => Add(SFSDataType.LongArray, value);

    public float[]? GetFloatArray(int idx) => (float[]?)Read(idx, SFSDataType.FloatArray);

    public void AddFloatArray(float[]? value) => Add(SFSDataType.FloatArray, value);

    public double[]? GetDoubleArray(int idx) => (double[]?)Read(idx, SFSDataType.DoubleArray);

    public void AddDoubleArray(double[]? value) => Add(SFSDataType.DoubleArray, value);

    public string[]? GetStringArray(int idx) => (string[]?)Read(idx, SFSDataType.StringArray);

    public void AddStringArray(string[]? value) => Add(SFSDataType.StringArray, value);

    public DataArray? GetDataArray(int idx) => DataArray.Create((ISFSArray?)Read(idx, SFSDataType.Array));

    public void AddDataArray(DataArray? value) => Add(SFSDataType.Array, value?.SfsArray);

    public Data? GetData(int idx) => Data.Create((ISFSObject?)Read(idx, SFSDataType.Object));

    public void AddData(Data? value) => Add(SFSDataType.Object, value?.SfsObject);

    private SFSDataWrapper Existing(int idx) =>
        SfsArray.Find(idx) ?? throw new ArgumentOutOfRangeException(nameof(idx), idx, "There is no element at this index.");

    private object? Read(int idx, SFSDataType type) => SfsArray.Find(idx)?.Read(type);

    private void Add(SFSDataType type, object? value) => SfsArray.Add(SFSDataWrapper.Of(type, value));
}
