namespace Duvanto.Tests.Screens.Game;

public class PassNoticeTests : MatchOnScreen
{
    [Fact]
    public void The_board_is_closed_from_the_opponents_pass_until_its_notice_is_read()
    {
        Start(GameMode.SINGLE_PLAYER);
        StepToMove();
        Press(Screen.menuButtons!.newGameButton);
        Wait(0.3f);

        // The question closes while the notice is on its way.
        Press(Screen.sureDialog.sureDialogGameManager.noGameButton);
        Screen.mustPassDialog.ShowOpponentMustDialogWithDelay();
        while (!HasText("can't make any"))
            PlaceDisc();
        Wait(0.3f);
        PlaceDisc();
        Assert.Equal(0, State.currentBoardField.turn);
        Press(Screen.mustPassDialog.mustPassDialogGameManager.yesButton);
        StepToMove();
        PlaceDisc();
        Assert.Equal(1, State.currentBoardField.turn);
    }

    private static bool HasText(string text) => NoticeIsOpen && Screen.mustPassDialog.mustPassDialogGameManager.descText!.Text.Contains(text);

    [Fact]
    public void A_notice_stays_when_the_question_before_it_was_just_answered()
    {
        Start(GameMode.SINGLE_PLAYER);
        StepToMove();
        Press(Screen.menuButtons!.newGameButton);
        Wait(0.3f);
        Press(Screen.sureDialog.sureDialogGameManager.noGameButton);
        Wait(0.1f);
        Screen.mustPassDialog.ShowMustPassDialog();
        Wait(1);
        Assert.True(NoticeIsOpen);
        Assert.False(Screen.menuButtons.menuButton.Interactable);
        Press(Screen.mustPassDialog.mustPassDialogGameManager.yesButton);
        StepUntil(() => !NoticeIsOpen);
        Assert.True(Screen.menuButtons.menuButton.Interactable);
    }
}
