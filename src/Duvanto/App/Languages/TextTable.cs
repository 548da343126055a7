namespace Duvanto;

/// <summary>Texts of one language by key.</summary>
/// <param name="complain">Gets a line for each text that was asked for and isn't there.</param>
public sealed class TextTable(Action<string> complain)
{
    public Dictionary<string, string> Texts { get; } = [];

    /// <summary>A key may come only once.</summary>
    /// <param name="isCompact">How they were read, for the log.</param>
    /// <param name="note">Gets a line for each; none for silence.</param>
    public void Add(IEnumerable<KeyValuePair<string, string>> entries, bool isCompact = true, Action<string>? note = null)
    {
        foreach (var (key, text) in entries)
        {
            Texts.Add(key, text);
            note?.Invoke(isCompact ? $"Language node: key: {key} value: {text}" : $"LanguageElement: key{key} value: {text}");
        }
    }

    /// <summary>"" when it is missing.</summary>
    public string Get(string key)
    {
        if (Texts.TryGetValue(key, out var text))
            return text;
        complain($"GetLangString method failed for key: {key}. Empty string is used");
        return "";
    }

    public string Get(string key, string defaultValue)
    {
        if (Texts.TryGetValue(key, out var text))
            return text;
        complain($"GetLangStringWithDefault method failed for key: {key}. Default value: {defaultValue} is used");
        return defaultValue;
    }

    /// <summary>Leaves the label as it is when there is no text, or an empty one. Answers whether it was written.</summary>
    public bool Write(Label? label, string key)
    {
        if (Get(key) is { Length: > 0 } text && label.OrNone() is { } shown)
        {
            shown.Text = text;
            return true;
        }
        complain($"TranslateText method failed for key: {key}");
        return false;
    }

    /// <summary>Answers whether there is a label.</summary>
    /// <param name="name">Of the label, for the log.</param>
    public bool Write(Label? label, string key, string defaultValue, string name = "")
    {
        if (label.OrNone() is not { } shown)
        {
            complain($"TranslateTextWithDefault method failed for key: {key}. {name} label is null");
            return false;
        }
        shown.Text = Get(key, defaultValue);
        return true;
    }
}
