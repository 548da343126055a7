using System.Numerics;

namespace Engine.Tests.Platform;

public class JsonTests
{
    private enum Kind { None, Some = 5 }

    private const string Blank =
        """{"Kind":0,"Name":"","Numbers":[],"Speed":0.5,"Place":{"x":1,"y":2,"z":0},"Tint":{"r":1,"g":1,"b":1,"a":1},"Inner":{"Flag":true},"Inners":[],"Flat":[0,0,7,0]}""";

    [Fact]
    public void Writes_public_fields_in_order_and_never_null() => Assert.Equal(Blank, Json.Write(new Record()));

    [Fact]
    public void Reads_back_what_it_wrote()
    {
        var written = new Record { Kind = Kind.Some, Name = "Ünal \"7\"\n", Numbers = [1, 2], Inner = new() { Flag = false }, Inners = [new() { Flag = false }], Tint = Color.Black };
        written.Grid[0, 1] = 9;
        var read = Json.Read<Record>(Json.Write(written));
        Assert.Equal((Kind.Some, written.Name, written.Place, written.Tint), (read.Kind, read.Name, read.Place, read.Tint));
        Assert.Equal([1, 2], read.Numbers!);
        Assert.False(read.Inner!.Flag || Assert.Single(read.Inners!).Flag);
        Assert.Equal(9, read.Grid[0, 1]);
        Assert.Null(read.Flat);
    }

    [Fact]
    public void Reads_only_what_is_present_and_fits()
    {
        var read = Json.Read<Record>(
            """{"Speed":"fast","Kind":5.0,"Place":{"y":8},"Inner":{"Flag":false},"Numbers":[3,null,"x"],"Unknown":[{}],"Tint":null}""");
        Assert.Equal((0.5f, Kind.Some, new Vector3(1, 8, 0), Color.White), (read.Speed, read.Kind, read.Place, read.Tint));
        Assert.False(read.Inner!.Flag);
        Assert.Equal([3, 0, 0], read.Numbers!);
    }

    [Fact]
    public void A_tree_reads_what_is_missing_as_nothing()
    {
        var tree = JsonTree.Parse("""{"a":{"n":2.5,"t":"12","b":true,"list":[1,{"k":"v"}]},"no":null}""");
        Assert.Equal((2.5f, 2, "2.5", 12, true), (tree["a"]["n"].Float, tree["a"]["n"].Int, tree["a"]["n"].Text, tree["a"]["t"].Int, tree["a"]["b"].Bool));
        Assert.Equal("v", tree["a"]["list"][1]["k"].Text);
        Assert.Equal(["n", "t", "b", "list"], tree["a"].Children.Select(child => child.Name));
        var missing = tree["x"][3]["y"];
        Assert.Equal((false, "", 0, false, 0, 0), (missing.IsPresent, missing.Text, missing.Int, missing.Bool, missing.Count, missing.Children.Count()));
        Assert.False(tree["no"].IsPresent);
    }

    private class Record : IJsonForm
    {
        public Kind Kind;
        public string? Name;
        public List<int>? Numbers;
        public float Speed = 0.5f;
        public Vector3 Place = new(1, 2, 0);
        public Color Tint = Color.White;
        public Inner? Inner;
        public Inner[]? Inners;
        public int[,] Grid = { { 0, 0 }, { 7, 0 } };
        public int[]? Flat;
        public Action? Told = () => { };
        public Dictionary<string, int>? Map = [];
        [NonSerialized] public Inner? Unsaved = new();
        private readonly int hidden = 1;

        public int Hidden => hidden;

        public void BeforeWriting() => Flat = [.. Grid.Cast<int>()];

        public void AfterReading()
        {
            for (var i = 0; i < Flat?.Length; i++)
                Grid[i / 2, i % 2] = Flat[i];
            Flat = null;
        }
    }

    private class Inner
    {
        public bool Flag = true;
    }
}
