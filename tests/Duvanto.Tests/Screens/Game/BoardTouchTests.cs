using System.Numerics;

namespace Duvanto.Tests.Screens.Game;

public class BoardTouchTests : MatchOnScreen
{
    private static IEnumerable<ZelHintMove> Hints => Screen.hintManager!.hintTab.Cast<ZelHintMove>().Where(hint => hint.IsShown);

    [Fact]
    public void Every_cell_is_found_where_it_is_seen()
    {
        Start(GameMode.HOT_SEAT);
        StepToMove();
        foreach (var spot in Screen.board.touchSpotsTab)
        {
            var place = spot.Object.Position;
            Assert.Same(spot, Screen.gameTouchDetector.GetTouchedSpotByOverlapPoint(place.X + 0.4f, place.Y - 0.4f));
        }
        Assert.Null(Screen.gameTouchDetector.GetTouchedSpotByOverlapPoint(-5, 0));
        Assert.Null(Screen.gameTouchDetector.GetTouchedSpotByOverlapPoint(0, -6));
    }

    [Fact]
    public void A_disc_goes_where_the_finger_is_lifted()
    {
        Start(GameMode.HOT_SEAT);
        StepToMove();
        var cell = LegalMoves()[0];
        var glow = Screen.gameTouchDetector.Get<TouchLight>()!.light;

        Pointer.Press(PlaceOf(0, 0));
        Test.Step(10);
        // Red: no disc can go there.
        Assert.Equal((1, true), (glow.Color.A, glow.Color.G < 0.5f));
        Pointer.Move(PlaceOf(cell.touchedX, cell.touchedY));
        Test.Step(10);
        Assert.Equal((Color.White, 0), (glow.Color, State.currentBoardField.turn));
        Pointer.Release(PlaceOf(cell.touchedX, cell.touchedY));
        Test.Step(10);
        // The light waits there for the disc.
        Assert.Equal((1, 1), (glow.Color.A, State.currentBoardField.turn));
        Assert.NotNull(Screen.pawnManager.boardPawnTab2Col[cell.touchedX, cell.touchedY]);

        // Lost, because a disc is on its way.
        PlaceDisc();
        StepToMove();
        Wait(0.2f);
        Assert.Equal((0, 1), (glow.Color.A, State.currentBoardField.turn));
    }

    [Fact]
    public void Only_a_touch_of_the_boards_own_places_a_disc()
    {
        Start(GameMode.HOT_SEAT);
        StepToMove();
        // Above the question's buttons.
        var cell = LegalMoves().First(move => move.touchedX < 4);
        var place = PlaceOf(cell.touchedX, cell.touchedY);
        var question = Screen.sureDialog.sureDialogGameManager;
        var newButton = Screen.menuButtons!.newGameButton;

        // From a button to the board.
        Pointer.Press(PlaceOf(newButton.Object));
        Pointer.Release(place);
        Test.Step(2);
        AssertNothingPlaced();

        // The question opens while the board is touched, and closes before the finger is lifted.
        Pointer.Press(place);
        Test.Step();
        Screen.OnNewGameButtonClick();
        Keys.Press(Key.Escape);
        Wait(0.5f);
        Assert.False(question.IsDialogOnTheScreen());
        Pointer.Release(place);
        Test.Step();
        AssertNothingPlaced();

        // Below the question, whatever the event bus says, and while the question fades out.
        Press(newButton);
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.DISABLE_DIALOG_TOUCH_MODE);
        Test.Click(place);
        Press(question.noGameButton);
        Test.Click(place);
        AssertNothingPlaced();
        Assert.False(Screen.gameTouchDetector.IsPressed);

        Wait(0.5f);
        Test.Click(place);
        Assert.Equal(1, State.currentBoardField.turn);

        static void AssertNothingPlaced() => Assert.Equal(0, State.currentBoardField.turn);
    }

    [Fact]
    public void Hints_follow_the_side_to_move_and_hide_while_discs_turn()
    {
        PrefsManager.Instance.ShowPossibleMovesMode = PrefsValues.YesNoValue.YES;
        Start(GameMode.HOT_SEAT);
        for (var i = 0; i < 5; i++)
        {
            StepToMove();
            Assert.Equal(LegalMoves().Select(move => (move.touchedX, move.touchedY)).Order(), Hints.Select(hint => (hint.posX, hint.posY)).Order());
            PlaceDisc();
            Assert.Empty(Hints);
        }
    }

    [Fact]
    public void The_computer_gets_no_hints()
    {
        PrefsManager.Instance.ShowPossibleMovesMode = PrefsValues.YesNoValue.YES;
        Start(GameMode.SINGLE_PLAYER);
        StepToMove();
        Assert.Equal(4, Hints.Count());
        PlaceDisc();
        StepUntil(() => !Screen.playerBarManager.IsBottomPlayerActive);
        Assert.Empty(Hints);
    }

    private static Vector2 PlaceOf(int row, int column) => PlaceOf(Screen.board.touchSpotsTab[row, column].Object);

    private static Vector2 PlaceOf(SceneObject it) => Camera.ToScreen(Camera.Main, it.Position);
}
