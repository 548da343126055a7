using System.Collections;
using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>
/// A dialog panel: title, text and one or two buttons. A button closes the panel and runs its action.
/// </summary>
public class ZelGameDialogManager : Component
{
    private const float CloseSeconds = 0.25f;

    public Label? titleText;
    public Label? descText;

    /// <summary>Says what the dialog is about, where the scene has a place for it: a clip for each sign.</summary>
    public SpriteClips? sign;

    public Button yesButton = null!;
    public Label? yesButtonLabel;
    public Button noGameButton = null!;
    public Label? noButtonLabel;

    /// <summary>Shown while the dialog is on the screen. It is a <see cref="PopUp"/>.</summary>
    public SceneObject containerGameOverPanelObject = null!;

    private readonly Dictionary<Button, Action> buttonListeners = [];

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
        SetContainerPanel(false);
        if (IsLive)
            StartRoutine(WaitAndDoAction(EndTouchMode, CloseSeconds));
        else
            EndTouchMode();
    }

    /// <summary>For the dialog that is shown next.</summary>
    public void SetSign(string name) => sign.OrNone()?.Play(name);

    /// <summary>Turns the open dialog to the person who sits opposite.</summary>
    public void FaceFarSide() => containerGameOverPanelObject.LocalRotation = Rotation.AboutZ(180);

    protected void InitDialog(Action? firstEvent, Action? secondEvent, string title, string mainDesc)
    {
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

    /// <summary>The back key says no, or takes note when there is nothing to refuse.</summary>
    protected void SetButtons(bool areBothActive)
    {
        yesButton.Object.SetActive(true);
        noGameButton.Object.SetActive(areBothActive);
        containerGameOverPanelObject.Get<PopUp>()!.GoBack = (areBothActive ? noGameButton : yesButton).Clicked.Raise;
    }

    protected IEnumerator WaitAndDoAction(Action? action, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        action?.Invoke();
    }

    private void SetContainerPanel(bool isEnabled)
    {
        if (isEnabled)
            PopUp.Open(containerGameOverPanelObject);
        else
            PopUp.Close(containerGameOverPanelObject);
    }

    /// <summary>Unless the panel was opened anew meanwhile.</summary>
    private void EndTouchMode()
    {
        if (!Appear.IsShown(containerGameOverPanelObject))
            SetTouchMode(isDialogTouchMode: false);
    }

    /// <summary>Closes first: the action may open the panel anew.</summary>
    private void Answer(Action? action)
    {
        CloseDialog();
        action?.Invoke();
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
