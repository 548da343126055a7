using System.Reflection;

namespace Duvanto;

/// <summary>A property of the settings on its way to the preferences and back.</summary>
internal sealed class StoredSetting(PropertyInfo property, StoredAttribute stored)
{
    public static readonly StoredSetting[] All =
    [
        .. from property in typeof(PrefsManager).GetProperties()
           let stored = property.GetCustomAttribute<StoredAttribute>()
           where stored is not null
           select new StoredSetting(property, stored),
    ];

    public static readonly StoredSetting[] Rules = [.. All.Where(setting => setting.CopyKey is not null)];

    private string? CopyKey => stored.CopyKey;

    public void Load(PrefsManager store) => property.SetValue(store, Read(stored.Key));

    public void Save(PrefsManager store) => Write(stored.Key, property.GetValue(store)!);

    public void LoadCopy(PrefsManager store) => property.SetValue(store, Read(CopyKey!));

    public void SaveCopy(PrefsManager store) => Write(CopyKey!, property.GetValue(store)!);

    public bool IsStandard(PrefsManager store) => Equals(property.GetValue(store), stored.Standard);

    /// <summary>The property keeps its value until the next loading.</summary>
    public void Reset()
    {
        if (stored.Standard is { } standard)
            Write(stored.Key, standard);
    }

    /// <summary>A number that stands for no value, from another edition perhaps, counts as absent.</summary>
    private object Read(string key)
    {
        var type = property.PropertyType;
        if (type == typeof(string))
            return Prefs.GetText(key, (string?)stored.Standard ?? "");
        var number = Prefs.GetInt(key, Convert.ToInt32(stored.Standard));
        if (type == typeof(bool))
            return number != 0;
        return Enum.IsDefined(type, number) ? Enum.ToObject(type, number) : stored.Standard ?? Enum.ToObject(type, 0);
    }

    private static void Write(string key, object value)
    {
        if (value is string text)
            Prefs.SetText(key, text);
        else
            Prefs.SetInt(key, Convert.ToInt32(value));
    }
}
