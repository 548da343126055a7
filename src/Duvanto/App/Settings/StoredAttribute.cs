namespace Duvanto;

/// <summary>Makes a property of <see cref="PrefsManager"/> a setting: it is loaded, saved and reset with all others. A text, a switch or an enumeration.</summary>
/// <param name="key">Its name in the preferences; never change it, or players lose their choice.</param>
/// <param name="standard">What it is until the player chooses.</param>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class StoredAttribute(string key, object? standard = null) : Attribute
{
    public string Key => key;

    public object? Standard => standard;

    /// <summary>Where the player's own choice is put aside while the standard rules are in force. Only rules have such a place.</summary>
    public string? CopyKey { get; init; }
}
