using System.Collections;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>
/// A dialog panel: title, text and one or two buttons. A button runs its action and closes the panel.
/// While it is open the board and the buttons around it are locked.
/// </summary>
public class ZelGameDialogManager : Component
{
    private const float CloseSeconds = 0.25f;

    public Label? titleText;
    public Label? descText;
    public Button yesButton = null!;
    public Label? yesButtonLabel;
    public Button noGameButton = null!;
    public Label? noButtonLabel;

    /// <summary>Shown while the dialog is on the screen.</summary>
    public SceneObject containerGameOverPanelObject = null!;

    private readonly Dictionary<Button, Action> buttonListeners = [];
    private Routine? closing;
    private bool isAnswered;

    public virtual void ShowDialog(string text, Action? firstEvent, Action? secondEvent, GameDialogType dialogType) =>
        InitDialog(firstEvent, secondEvent, "", text);

    public virtual void ShowDialog(string titleText, string text, Action? firstEvent, Action? secondEvent, GameDialogType dialogType) =>
        InitDialog(firstEvent, secondEvent, titleText, text);

    public virtual void ShowDialog(string text, Action? firstEvent, GameDialogType dialogType) =>
        InitDialog(firstEvent, null, "", text);

    public virtual void ShowDialog(string titleText, string text, Action? firstEvent, GameDialogType dialogType) =>
        InitDialog(firstEvent, null, titleText, text);

    public bool IsDialogOnTheScreen() => containerGameOverPanelObject.Active;

    public void CloseDialog()
    {
        isAnswered = true;
        if (!IsLive)
        {
            Hide();
            return;
        }
        closing?.Stop();
        closing = StartRoutine(WaitAndDoAction(Hide, CloseSeconds));
        PopUp.Close(containerGameOverPanelObject);
    }

    /// <summary>Turns the open dialog to the person who sits opposite.</summary>
    public void FaceFarSide() => containerGameOverPanelObject.LocalRotation = Rotation.AboutZ(180);

    protected void InitDialog(Action? firstEvent, Action? secondEvent, string title, string mainDesc)
    {
        if (closing is { IsDone: false })
        {
            // The panel is still fading out from the dialog before: it begins anew.
            closing.Stop();
            containerGameOverPanelObject.SetActive(false);
        }
        isAnswered = false;
        containerGameOverPanelObject.LocalRotation = Rotation.AboutZ(0);
        SetContainerPanel(true);
        SetLabelText(titleText, title, title.Length > 0);
        SetLabelText(descText, mainDesc, mainDesc.Length > 0);
        SetButtonListener(yesButton, () => Answer(firstEvent));
        SetButtonListener(noGameButton, () => Answer(secondEvent));
        SetButtons(areBothActive: secondEvent is not null);
        SetButtonsTranslations();
        SetTouchMode(isDialogTouchMode: true);
    }

    protected static void SetLabelText(Label? label, string? text, bool isActive)
    {
        if (label.OrNone() is not { } shown)
            return;
        shown.Text = text;
        shown.Object.SetActive(isActive);
    }

    /// <summary>Replaces what the button does. Its sound stays.</summary>
    protected void SetButtonListener(Button button, Action btnEvent)
    {
        if (buttonListeners.Remove(button, out var before))
            button.Clicked.Remove(before);
        buttonListeners[button] = btnEvent;
        button.Clicked.Add(btnEvent);
    }

    protected void SetButtons(bool areBothActive)
    {
        yesButton.Object.SetActive(true);
        noGameButton.Object.SetActive(areBothActive);
    }

    protected IEnumerator WaitAndDoAction(Action? action, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        action?.Invoke();
    }

    /// <summary>Takes one answer to each dialog: while it closes, a second press would answer what comes next.</summary>
    private void Answer(Action? action)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        action?.Invoke();
        // The action may have opened the panel anew.
        if (isAnswered)
            CloseDialog();
    }

    private void Hide()
    {
        SetContainerPanel(false);
        SetTouchMode(isDialogTouchMode: false);
    }

    private void SetContainerPanel(bool isEnabled)
    {
        containerGameOverPanelObject.SetActive(isEnabled);
        if (isEnabled)
            containerGameOverPanelObject.SetLastSibling();
        else
            containerGameOverPanelObject.SetFirstSibling();
    }

    private void SetButtonsTranslations()
    {
        LanguageManager.Instance?.TranslateTextWithDefault(yesButtonLabel, "ok", "OK");
        LanguageManager.Instance?.TranslateTextWithDefault(noButtonLabel, "cancel", "Cancel");
    }

    private static void SetTouchMode(bool isDialogTouchMode)
    {
        ZelEventManager.TriggerEvent(isDialogTouchMode ? UNCLICKABLE_GAME_BUTTONS : CLICKABLE_GAME_BUTTONS);
        ZelEventManager.TriggerEvent(isDialogTouchMode ? ENABLE_DIALOG_TOUCH_MODE : DISABLE_DIALOG_TOUCH_MODE);
    }
}
