using QuilloSDK.Sfs;

namespace QuilloSDK.Tests;

public class DataBytesTests
{
    private static readonly byte[] aIsOne = Convert.FromHexString("1200010001610400000001");

    [Fact]
    public void Layout()
    {
        var data = new Data();
        data.PutInt("a", 1);
        Assert.Equal(aIsOne, data.SfsObject.ToBinary());
        Assert.Equal(1, new Data(SFSObject.NewFromBinaryData(aIsOne)).GetInt("a"));
    }

    [Fact]
    public void Every_type_comes_back_in_order()
    {
        var data = EveryType();
        var back = new Data(SFSObject.NewFromBinaryData(data.SfsObject.ToBinary()));

        Assert.Equal(data.GetKeys(), back.GetKeys());
        Assert.Equal(Enumerable.Range(0, 19), back.GetKeys().Select(back.GetElementType));
        Assert.Equal(data.ToString(), back.ToString());

        var list = data.GetDataArray("DataArray")!;
        Assert.Equal(list.GetDump(true), SFSArray.NewFromBinaryData(list.SfsArray.ToBinary()).GetDump(true));
    }

    [Theory]
    [InlineData("")]
    [InlineData("110000")] // an array where an object is due
    [InlineData("12000100")] // ends early
    [InlineData("12FFFF")] // a negative count
    [InlineData("127FFF")] // a count beyond the data
    [InlineData("1200010001610400000001FF")] // more than the object
    [InlineData("12000100016113")] // an unknown type
    [InlineData("1200010001610A7FFFFFFF")] // a byte array of 2 GB
    [InlineData("1200010001610A80000000")] // a byte array of negative length
    [InlineData("1200010001610F7FFF")] // a typed array beyond the data
    [InlineData("120001000161080001FF")] // no UTF-8
    [InlineData("12000200016100" + "00016100")] // a key twice
    public void Damaged_bytes_are_refused(string hex) =>
        Assert.Throws<InvalidDataException>(() => SFSObject.NewFromBinaryData(Convert.FromHexString(hex)));

    [Fact]
    public void What_does_not_fit_is_refused_instead_of_cut()
    {
        Assert.Equal(short.MaxValue, RoundTrip(d => d.PutString("a", new string('x', short.MaxValue))).GetString("a")!.Length);
        Refused(d => d.PutString("a", new string('ä', short.MaxValue / 2 + 1)));
        Refused(d => d.PutString("a", "half a pair: \ud83d"));
        Refused(d => d.PutIntArray("a", new int[short.MaxValue + 1]));
        Refused(d => d.PutStringArray("a", [null!]));
        Assert.Equal(100_000, RoundTrip(d => d.PutByteArray("a", new byte[100_000])).GetByteArray("a")!.Length);

        static void Refused(Action<Data> fill) => Assert.Throws<InvalidOperationException>(() => RoundTrip(fill));

        static Data RoundTrip(Action<Data> fill)
        {
            var data = new Data();
            fill(data);
            return new Data(SFSObject.NewFromBinaryData(data.SfsObject.ToBinary()));
        }
    }

    [Fact]
    public void Depth_is_limited_alike_for_writing_and_reading()
    {
        var deepest = Nested(64).SfsObject.ToBinary();
        SFSObject.NewFromBinaryData(deepest);
        Assert.Throws<InvalidOperationException>(() => Nested(65).SfsObject.ToBinary());

        // One level more, put around the bytes by hand.
        byte[] deeper = [0x12, 0, 1, 0, 0, .. deepest];
        Assert.Throws<InvalidDataException>(() => SFSObject.NewFromBinaryData(deeper));

        static Data Nested(int levels)
        {
            var data = new Data();
            for (var i = 1; i < levels; i++)
            {
                var outer = new Data();
                outer.PutData("", data);
                data = outer;
            }
            return data;
        }
    }

    /// <summary>A short run each time; FUZZ_ROUNDS=5000000 makes a long one.</summary>
    [Fact]
    public void Damaged_inputs_neither_crash_nor_eat_memory()
    {
        var rounds = int.Parse(Environment.GetEnvironmentVariable("FUZZ_ROUNDS") ?? "30000");
        var good = EveryType().SfsObject.ToBinary();
        var random = new Random(1);
        var input = new byte[good.Length];
        var read = 0;
        var most = 0L;
        for (var round = 0; round < rounds; round++)
        {
            good.CopyTo(input, 0);
            for (var damage = random.Next(1, 5); damage > 0; damage--)
                input[random.Next(input.Length)] = (byte)(random.Next(4) == 0 ? random.Next(20) : random.Next(256));
            var length = random.Next(4) == 0 ? random.Next(input.Length) : input.Length;
            var before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                var tree = SFSObject.NewFromBinaryData(input.AsSpan(0, length));
                most = Math.Max(most, GC.GetAllocatedBytesForCurrentThread() - before);
                Assert.Equal(tree.GetDump(false), SFSObject.NewFromBinaryData(tree.ToBinary()).GetDump(false));
                read++;
            }
            catch (InvalidDataException)
            {
                most = Math.Max(most, GC.GetAllocatedBytesForCurrentThread() - before);
            }
        }

        Assert.InRange(read, 1, rounds - 1);
        Assert.InRange(most, 0, 100 * good.Length);
    }

    private static Data EveryType()
    {
        var nested = new Data();
        nested.PutString("text", "Zürich 東京");
        var list = new DataArray();
        list.AddData(nested);
        list.AddBool(true);
        list.AddStringArray(["a", ""]);

        var data = new Data();
        data.PutData("Null", null);
        data.PutBool("Bool", true);
        data.PutByte("Byte", 200);
        data.PutShort("Short", -2);
        data.PutInt("Int", int.MinValue);
        data.PutLong("Long", long.MaxValue - 1);
        data.PutFloat("Float", -0.1f);
        data.PutDouble("Double", 1e300);
        data.PutString("String", "żółć");
        data.PutBoolArray("BoolArray", [true, false]);
        data.PutByteArray("ByteArray", [1, 255]);
        data.PutShortArray("ShortArray", [1, -2]);
        data.PutIntArray("IntArray", [.. Enumerable.Range(-8, 64)]);
        data.PutLongArray("LongArray", [1L << 40]);
        data.PutFloatArray("FloatArray", [1.5f]);
        data.PutDoubleArray("DoubleArray", []);
        data.PutStringArray("StringArray", ["x", "ß"]);
        data.PutDataArray("DataArray", list);
        data.PutData("Data", nested);
        return data;
    }
}
