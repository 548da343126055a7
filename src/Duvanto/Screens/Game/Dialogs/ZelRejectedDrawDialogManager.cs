using static QuilloZel.Utils.ZelEventManager.GameEvents;

namespace QuilloZel;

/// <summary>Tells that a draw offer was refused, and counts down the offers that are left.</summary>
public sealed class ZelRejectedDrawDialogManager : ZelGameDialogManager
{
    public const string TIE_COUNT_POPUP_ANIM = "tiecount_popup";
    public const string TIE_COUNTER = "@Counter";

    private static readonly Logger logger = new(typeof(ZelRejectedDrawDialogManager));

    /// <summary>Counts the refusals only, so that it agrees with the draw button's.</summary>
    public TieCounter tieCounter = null!;

    public override void ShowDialog(string titleText, string text, Action? firstEvent, GameDialogType dialogType)
    {
        tieCounter.UseNumber++;
        var left = tieCounter.GetPossibleTieNumber();
        tieCounter.tieAnimator.OrNone()?.Object.SetActive(true);
        logger.Warning("{0}: {1}", tieCounter.UseNumber, left);
        base.ShowDialog(titleText, text.Replace(TIE_COUNTER, $"{left}"), firstEvent, dialogType);
        tieCounter.RunTieAnimation($"{TIE_COUNT_POPUP_ANIM}_{left + 1}_{left}");
        ZelEventManager.TriggerEvent(UNCLICKABLE_GAME_BUTTONS);
        ZelEventManager.TriggerEvent(ENABLE_DIALOG_TOUCH_MODE);
    }
}
