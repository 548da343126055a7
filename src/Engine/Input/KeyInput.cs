namespace Engine;

public enum Key
{
    Escape, Enter, Backspace, Delete, Left, Right, Home, End, Space, F1, F2, F3, F4, F5, F12, J, K, L, P, U, Y, Comma, Period,
}

/// <summary>The keys pressed in this frame, and the text typed. Escape is the phones' back key.</summary>
public sealed class KeyInput
{
    private readonly List<Key> fed = [];
    private readonly List<Key> pressed = [];
    private string fedText = "";

    /// <summary>What was typed in this frame.</summary>
    public string Text { get; private set; } = "";

    public IReadOnlyList<Key> Pressed => pressed;

    /// <summary>Asked about each key before any frame hook. When it takes one, nobody else sees that press.</summary>
    public Func<Key, bool>? Taker { get; set; }

    public bool WentDown(Key key) => pressed.Contains(key);

    public void Press(Key key) => fed.Add(key);

    public void Type(string text) => fedText += text;

    /// <summary>Hides from everybody else what a text input has taken.</summary>
    internal void Clear()
    {
        pressed.Clear();
        Text = "";
    }

    internal void Offer()
    {
        if (pressed.Count > 0)
            pressed.RemoveAll(IsTaken);
    }

    internal void HandTo(KeyInput other)
    {
        other.fed.AddRange(fed);
        other.fedText += fedText;
        fed.Clear();
        fedText = "";
    }

    internal void Advance()
    {
        pressed.Clear();
        pressed.AddRange(fed);
        fed.Clear();
        Text = fedText;
        fedText = "";
    }

    private bool IsTaken(Key key)
    {
        try
        {
            return Taker?.Invoke(key) ?? false;
        }
        catch (Exception failure)
        {
            Log.Failure(failure, $"Taker of the key {key}");
            return true;
        }
    }
}
