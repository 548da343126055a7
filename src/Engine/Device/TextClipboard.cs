namespace Engine;

/// <summary>Takes texts along to other programs.</summary>
public sealed class TextClipboard
{
    /// <summary>Hands a text to the desktop; the window's host sets it.</summary>
    public Action<string>? Taker { get; set; }

    /// <summary>What the game has put there last.</summary>
    public string Text { get; private set; } = "";

    public void Write(string text)
    {
        Text = text;
        Taker?.Invoke(text);
    }
}
