namespace QuilloZel;

/// <summary>The draw button: counts the local player's offers and shows whether another one can be made.</summary>
public sealed class TieButtonCounter : TieCounter
{
    private const float Faded = 0.5f;

    public Button? drawButton;
    public CanvasGroup? canGroupDrawButton;

    protected override void OnCreated()
    {
        UseNumber = 0;
        DisableTransparencyMode();
    }

    public void SetDrawBtnTransparency(float transparency, bool interactable) =>
        canGroupDrawButton.SetTransparency(transparency, interactable);

    public void DisableTransparencyMode() => SetDrawBtnTransparency(Faded, false);

    public bool GetDrawBtnCanvasGroupInteractable() => canGroupDrawButton.OrNone()?.Interactable ?? false;

    public void SetDrawBtnCanvasGroupInteractable(bool isEnabled)
    {
        if (canGroupDrawButton.OrNone() is { } group)
            group.Interactable = isEnabled;
    }

    public bool GetDrawBtnInteractable() => drawButton.OrNone()?.Interactable ?? false;

    public void SetDrawBtnInteractable(bool isEnabled)
    {
        if (drawButton.OrNone() is { } button)
            button.Interactable = isEnabled;
    }

    public bool IsDrawBtnActive() => drawButton.OrNone() is { Object.Active: true };
}
