using QuilloSDK;

namespace QuilloGame;

/// <summary>Reads entries that must be there: a tree without them comes from no peer of this game, or was damaged on its way.</summary>
public static class RequiredEntries
{
    public static int Int(this Data data, string key) => data.GetInt(key) ?? throw Missing(key);

    public static bool Bool(this Data data, string key) => data.GetBool(key) ?? throw Missing(key);

    public static int[] IntArray(this Data data, string key) => data.GetIntArray(key) ?? throw Missing(key);

    public static Data Tree(this Data data, string key) => data.GetData(key) ?? throw Missing(key);

    public static T Enum<T>(this Data data, string key) where T : struct, Enum => (T)System.Enum.ToObject(typeof(T), data.Int(key));

    public static List<T> Trees<T>(this Data data, string key, Func<Data, T> read)
    {
        var array = data.GetDataArray(key) ?? throw Missing(key);
        return [.. Enumerable.Range(0, array.Count).Select(i => read(array.GetData(i) ?? throw Missing($"{key}[{i}]")))];
    }

    public static void PutTrees<T>(this Data data, string key, IEnumerable<T> items, Func<T, Data> write)
    {
        var array = new DataArray();
        foreach (var item in items)
            array.AddData(write(item));
        data.PutDataArray(key, array);
    }

    private static InvalidDataException Missing(string key) => new($"The match state has no '{key}'.");
}
