namespace Look;

/// <summary>Marks a text that stands in a button.</summary>
public sealed class TextInButtonScript : Component
{
    /// <summary>The parent's unless set.</summary>
    public Button? parentButton;

    protected override void OnStart() => parentButton = parentButton.OrNone() ?? Object.Parent?.Get<Button>();
}
