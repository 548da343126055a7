namespace FacebookNotifications;

/// <summary>Turns lines like "name=value" into a map, and back.</summary>
public sealed class StringConverter
{
    private static readonly Lazy<StringConverter> single = new(static () => new StringConverter());
    private static readonly string className = typeof(StringConverter).FullName!;

    public static StringConverter GetInstance() => single.Value;

    /// <summary>What follows a second "=" is dropped. A name that comes twice is an error.</summary>
    public Dictionary<string, string> ConvertStringIntoDictionary(string val)
    {
        Dictionary<string, string> map = [];
        foreach (var line in val.Split('\n'))
        {
            Log.Write($"{className}: convertStringIntoHashMap: rawValues: {line}");
            if (line.Split('=') is not [var name, var value, ..])
                continue;
            map.Add(name, value);
            Log.Write($"{className}: convertStringIntoHashMap: paramKey: {name}, paramValueStr: {value}");
        }
        return map;
    }

    public string ConvertDictionaryIntoString(Dictionary<string, string> eventValues) => Write(eventValues);

    public string ConvertDictionaryIntoString(Dictionary<string, object?> eventValues) => Write(eventValues);

    private static string Write<T>(Dictionary<string, T> values) => string.Concat(values.Select(it => $"{it.Key}={it.Value}\n"));
}
