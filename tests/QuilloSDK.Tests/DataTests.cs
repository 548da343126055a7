namespace QuilloSDK.Tests;

public class DataTests
{
    [Fact]
    public void An_element_keeps_its_type_and_none_is_an_explicit_null()
    {
        var data = new Data();
        data.PutInt("a", 5);
        data.PutString("a", "five");
        data.PutInt("none", null);
        data.PutShort("short", 7);

        Assert.Equal(["a", "none", "short"], data.GetKeys());
        Assert.Equal(Data.ElementTypeString, data.GetElementType("a"));
        Assert.True(data.ContainsKey("none"));
        Assert.Equal(Data.ElementTypeNull, data.GetElementType("none"));
        Assert.Null(data.GetInt("none"));
        Assert.Null(data.GetInt("absent"));
        Assert.Equal((short)7, data.GetShort("short"));
        Assert.Throws<InvalidCastException>(() => data.GetInt("short"));
        Assert.Throws<KeyNotFoundException>(() => data.Get("absent"));
        Assert.Throws<KeyNotFoundException>(() => data.GetElementType("absent"));
    }

    [Fact]
    public void A_list_answers_outside_its_range()
    {
        var list = new DataArray();
        list.AddInt(1);
        list.AddInt(2);

        Assert.Null(list.GetInt(-1));
        Assert.Null(list.GetInt(2));
        list.RemoveElementAt(2);
        Assert.Equal(2, list.Count);
        list.RemoveElementAt(0);
        Assert.Equal(2, list.GetInt(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.RemoveElementAt(-1));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.Get(1));
    }

    [Fact]
    public void Nested_trees_and_arrays_are_shared()
    {
        var parent = new Data();
        var child = new Data();
        var numbers = new[] { 1, 2 };
        parent.PutData("child", child);
        parent.PutIntArray("numbers", numbers);
        child.PutInt("x", 1);

        var first = parent.GetData("child")!;
        Assert.NotEqual(first, parent.GetData("child"));
        first.PutInt("y", 2);
        Assert.Equal(2, child.GetInt("y"));
        Assert.Same(numbers, parent.GetIntArray("numbers"));

        var other = new DataArray();
        other.Add(parent.Get("child"));
        child.PutInt("x", 3);
        Assert.Equal(3, other.GetData(0)!.GetInt("x"));
    }

    [Fact]
    public void Text_form()
    {
        var data = new Data();
        Assert.Equal("{Data content: {}}", data.ToString());
        data.PutDouble("half", 0.5);
        data.PutIntArray("list", [1, 2]);
        data.PutDataArray("nested", new DataArray());
        data.PutData("none", null);
        Assert.Equal("{Data content: {half: Double 0.5, list: IntArray [1, 2], nested: Array [], none: Null}}", data.ToString());

        data.PutData("itself", data);
        Assert.Contains("...", data.ToString());
    }
}
