using System.Collections;
using QuilloSDK;
using QuilloSDK.Sfs;

namespace QuilloGame.Tests;

public class DataDiffTests
{
    [Fact]
    public void Writes_what_was_added_removed_and_changed()
    {
        var (oldData, newData) = (Tree(b: "x", d: 2, e: [5, 6]), Tree(b: "y", d: 3, e: [5]));
        newData.PutBool("f", true);
        newData.PutData("g", new());
        oldData.PutData("g", new());
        oldData.PutString("h", null);

        var diff = DataDiff.CreateDiff(oldData, newData);

        Assert.Equal(["+f", "-h", "~b", "~c", "~e"], diff.GetKeys().Order(StringComparer.Ordinal));
        Assert.True(diff.GetBool("+f"));
        Assert.Equal(Data.ElementTypeNull, diff.GetElementType("-h"));
        Assert.Equal("y", diff.GetString("~b"));
        Assert.Equal(3, diff.GetData("~c")!.GetInt("~d"));
        var arrayDiff = diff.GetData("~e")!;
        Assert.Equal(["$t", "-1"], arrayDiff.GetKeys().Order(StringComparer.Ordinal));
        Assert.Equal((byte?)1, arrayDiff.GetByte("$t"));

        Assert.Equal(Content(newData), Content(DataDiff.ApplyDiff(oldData, diff)));
    }

    /// <summary>Trees of every element type, changed at random: the receiver's patched tree must always equal the sender's.</summary>
    [Fact]
    public void Patches_any_tree_into_any_other()
    {
        var random = new Random(7);
        for (var round = 0; round < 2000; round++)
        {
            var (oldData, newData) = (RandomTree(random, 3), RandomTree(random, 3));
            var (oldContent, newContent) = (Content(oldData), Content(newData));

            var diff = DataDiff.CreateDiff(oldData, newData);
            var received = new Data(SFSObject.NewFromBinaryData(diff.SfsObject.ToBinary()));
            var patched = DataDiff.ApplyDiff(Rebuilt(oldData), received);

            Assert.Equal(newContent, Content(patched));
            Assert.Equal(oldContent, Content(oldData));
            Assert.Equal(newContent, Content(newData));
        }
    }

    [Fact]
    public void Shares_no_tree_that_a_patch_could_change()
    {
        var sent = Tree(b: "x", d: 2, e: [5, 6]);
        var diff = DataDiff.CreateDiff(new Data(), sent);
        var patched = DataDiff.ApplyDiff(new Data(), diff);

        patched.GetData("c")!.PutInt("d", 7);
        patched.GetDataArray("e")!.AddInt(8);

        Assert.Equal(2, sent.GetData("c")!.GetInt("d"));
        Assert.Equal(2, diff.GetData("+c")!.GetInt("d"));
        Assert.Equal(2, diff.GetDataArray("+e")!.Count);
    }

    [Fact]
    public void Sends_typed_arrays_unless_they_are_the_same_object()
    {
        int[] cells = [1, 2];
        var (oldData, same, rebuilt) = (new Data(), new Data(), new Data());
        oldData.PutIntArray("a", cells);
        same.PutIntArray("a", cells);
        rebuilt.PutIntArray("a", [1, 2]);

        Assert.Equal(0, DataDiff.CreateDiff(oldData, same).Count);
        Assert.Equal([1, 2], DataDiff.CreateDiff(oldData, rebuilt).GetIntArray("~a")!);
    }

    [Fact]
    public void Fails_when_the_two_sides_are_out_of_step()
    {
        var diff = DataDiff.CreateDiff(Tree(b: "x", d: 2, e: [5]), Tree(b: "x", d: 3, e: [6]));

        Assert.ThrowsAny<Exception>(() => DataDiff.ApplyDiff(new Data(), diff));
    }

    /// <summary>A peer could hold up this device for minutes.</summary>
    [Fact]
    public void Refuses_a_tree_with_more_entries_than_any_state_has()
    {
        var (inner, flood) = (new Data(), new Data());
        for (var i = 0; i < 5000; i++)
            inner.PutInt($"-{i}", i);
        flood.PutData("~c", inner);

        Assert.Throws<InvalidDataException>(() => DataDiff.ApplyDiff(Tree(b: "x", d: 2, e: [5]), flood));
    }

    private static Data Tree(string b, int d, int[] e)
    {
        var (data, c, array) = (new Data(), new Data(), new DataArray());
        c.PutInt("d", d);
        foreach (var element in e)
            array.AddInt(element);
        data.PutInt("a", 1);
        data.PutString("b", b);
        data.PutData("c", c);
        data.PutDataArray("e", array);
        return data;
    }

    private static Data RandomTree(Random random, int depth)
    {
        var data = new Data();
        foreach (var key in "abcdef")
        {
            if (random.Next(4) > 0)
                data.Put($"{key}", RandomElement(random, depth));
        }
        return data;
    }

    private static DataWrapper RandomElement(Random random, int depth)
    {
        switch (random.Next(depth > 0 ? 9 : 6))
        {
            case 0: return new(Data.ElementTypeNull, null);
            case 1: return new(Data.ElementTypeInt, random.Next(3));
            case 2: return new(Data.ElementTypeLong, (long)random.Next(3));
            case 3: return new(Data.ElementTypeString, $"{random.Next(3)}");
            case 4: return new(Data.ElementTypeByteArray, new byte[random.Next(3)]);
            case 5: return new(Data.ElementTypeStringArray, new[] { $"{random.Next(3)}" });
            case 6:
                var array = new DataArray();
                for (var i = random.Next(4); i > 0; i--)
                    array.Add(RandomElement(random, depth - 1));
                return new(Data.ElementTypeDataArray, array.SfsArray);
            default: return new(Data.ElementTypeData, RandomTree(random, depth - 1).SfsObject);
        }
    }

    private static Data Rebuilt(Data data) => new(SFSObject.NewFromBinaryData(data.SfsObject.ToBinary()));

    /// <summary>The tree's content; the order of its keys doesn't count.</summary>
    private static string Content(Data data) => $"{{{string.Join(",", data.GetKeys().Order().Select(key => key + Text(data.Get(key))))}}}";

    private static string Text(DataWrapper element) => element.Data switch
    {
        ISFSObject tree => Content(new Data(tree)),
        ISFSArray array => $"[{string.Join(",", Enumerable.Range(0, array.Count).Select(i => Text(new DataArray(array).Get(i))))}]",
        IEnumerable list and not string => $":{element.Type}({string.Join(",", list.Cast<object>())})",
        var scalar => $":{element.Type}={scalar}",
    };
}
