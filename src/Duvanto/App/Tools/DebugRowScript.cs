/*
 * Uses two labels as the only storage of a row: names and values are read from and written to
 * their text. A missing label reads as an empty string and ignores writes, so a row without a name
 * label is not found by name.
 */
namespace Duvanto;

/// <summary>A name and a value of the <see cref="DebugDisplayerScript"/>.</summary>
public sealed class DebugRowScript : Component
{
    public Label? myNameText;
    public Label? myValueText;

    public string GetName() => myNameText.OrNone()?.Text ?? "";

    public string GetValue() => myValueText.OrNone()?.Text ?? "";

    public void SetName(string newName) => Write(myNameText, newName);

    public void SetValue(string newValue) => Write(myValueText, newValue);

    public void SetNameValue(string newName, string newValue)
    {
        SetName(newName);
        SetValue(newValue);
    }

    private static void Write(Label? label, string text)
    {
        if (label.OrNone() is { } there)
            there.Text = text;
    }
}
