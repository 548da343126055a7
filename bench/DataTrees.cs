using BenchmarkDotNet.Attributes;
using QuilloSDK.Sfs;

/// <summary>The tree of a board-game match, some 70 elements, to bytes and back: what every online move costs.</summary>
[MemoryDiagnoser]
public class DataTrees
{
    private readonly Data match = Match();
    private readonly byte[] bytes = Match().SfsObject.ToBinary();

    [Benchmark]
    public byte[] Write() => match.SfsObject.ToBinary();

    [Benchmark]
    public SFSObject Read() => SFSObject.NewFromBinaryData(bytes);

    private static Data Match()
    {
        var match = new Data();
        match.PutIntArray("board", new int[64]);
        for (var group = 0; group < 9; group++)
        {
            var record = new Data();
            for (var i = 0; i < 5; i++)
                record.PutInt($"number{i}", group * i);
            record.PutBool("flag", true);
            record.PutString("name", "Player");
            match.PutData($"record{group}", record);
        }
        return match;
    }
}
