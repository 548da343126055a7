using System.Collections;

namespace QuilloZel;

/// <summary>
/// The panel at the end of a match: a win or lose panel, or a notice why the match ended early.
/// It goes on by its button, or by itself when nobody presses it.
/// </summary>
public sealed class ZelTimerDialogManager : ZelGameDialogManager
{
    private const float SecondsToGoOn = 9;

    private static readonly Logger logger = new(typeof(ZelTimerDialogManager));

    /// <summary>The second line of text.</summary>
    public Label? descDetailsText;

    public SceneObject? blackPanel;
    public SceneObject? winRankedDialog;
    public SceneObject? winDialog;
    public SceneObject? loseDialog;
    public SceneObject? winTextsPanel;
    public SceneObject? loseTextsPanel;
    public SceneObject? winParticles;
    public Button winLoseDialogButton = null!;
    public BoundEvent? onTimerEvent = new();

    public void ShowTimerDialog(
        string titleText, string desc, string? descDetails, Action firstEvent, GameDialogType dialogType, ZelGameOverReason gameOverReason, bool iWon)
    {
        Show(loseDialog, false);
        Show(winDialog, false);
        Show(winParticles, false);
        if (gameOverReason == ZelGameOverReason.GAME_FINISHED)
            ShowResult(desc, firstEvent, iWon);
        else
            ShowNotice(titleText, desc, descDetails, firstEvent, dialogType);
        onTimerEvent?.RemoveAdded();
        onTimerEvent?.Add(firstEvent);
        StartRoutine(WaitAndLaunchFirstEvent(SecondsToGoOn));
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.ENABLE_DIALOG_TOUCH_MODE);
    }

    public IEnumerator WaitAndLaunchFirstEvent(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        LaunchFirstEvent();
    }

    public void LaunchFirstEvent()
    {
        if (onTimerEvent is null)
            logger.Warning("onTimerEvent is null");
        else
            onTimerEvent.Raise();
    }

    public void WriteResult(string result, bool iWon) =>
        SetLabelText((iWon ? winTextsPanel : loseTextsPanel).OrNone()?.GetBelow<Label>(inactiveToo: true), result, true);

    private static void Show(SceneObject? it, bool shown) => it.OrNone()?.SetActive(shown);

    private void ShowNotice(string titleText, string desc, string? descDetails, Action firstEvent, GameDialogType dialogType)
    {
        ShowDialog(titleText, desc, firstEvent, dialogType);
        // The screen is left with the panel open.
        SetButtonListener(yesButton, firstEvent);
        SetLabelText(descDetailsText, descDetails, !string.IsNullOrEmpty(descDetails));
    }

    private void ShowResult(string result, Action firstEvent, bool iWon)
    {
        WriteResult(result, iWon);
        var isRanked = PrefsManager.Instance.GameMode == GameMode.MULTI_PLAYER;
        Show(blackPanel, true);
        Show(winRankedDialog, iWon && isRanked);
        Show(winDialog, iWon && !isRanked);
        Show(loseDialog, !iWon);
        Show(winTextsPanel, iWon);
        Show(winParticles, iWon);
        Show(loseTextsPanel, !iWon);
        winLoseDialogButton.Object.SetActive(true);
        SetButtonListener(winLoseDialogButton, firstEvent);
    }
}
