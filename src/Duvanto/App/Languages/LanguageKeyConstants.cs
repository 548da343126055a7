using System.Reflection;

namespace Duvanto;

/// <summary>The names under which screens refer to texts.</summary>
public sealed partial class LanguageKeyConstants : Component
{
    private static readonly SingleInstance<LanguageKeyConstants> registered = new();
    private static readonly Dictionary<string, string> keys = typeof(LanguageKeyConstants)
        .GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral)
        .ToDictionary(field => field.Name, field => (string)field.GetRawConstantValue()!);

    /// <summary>Made when there is none.</summary>
    public static LanguageKeyConstants Instance => registered.Demand(nameof(LanguageKeyConstants));

    protected override void OnStart()
    {
        if (registered.Value is not { } other || other == this)
            Object.SetParent(null);
        registered.Take(this);
    }

    /// <summary>The key in the string tables that belongs to a constant, "PLAY_KEY" for example.</summary>
    public string GetKeyValue(string keyName) =>
        keys.TryGetValue(keyName, out var key) ? key : throw new ArgumentException($"There is no text named {keyName}.", nameof(keyName));
}
