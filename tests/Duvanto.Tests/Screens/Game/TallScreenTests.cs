namespace Duvanto.Tests.Screens.Game;

public class TallScreenTests() : MatchOnScreen(new WorldOptions { ScreenWidth = 1080, ScreenHeight = 2340 })
{
    [Theory]
    [InlineData(GameMode.HOT_SEAT)]
    [InlineData(GameMode.SINGLE_PLAYER)]
    public void Board_and_trays_fit_a_tall_screen(GameMode mode)
    {
        Start(mode);
        StepToMove();
        var cells = Screen.board.touchSpotsTab;
        Assert.Equal(-4.151f * 1080 / 2340 * 16 / 9 * 1.04f, cells[0, 0].Object.Position.X, 0.001f);
        var widest = Camera.Main!.HalfExtent(1).X - 0.45f;
        var pawns = Screen.pawnManager;
        Assert.All(cells.Cast<ZelTouchSpot>(), spot => Assert.InRange(spot.Object.Position.X, -widest, widest));
        foreach (var pawn in pawns.whitePawnList.Concat(pawns.blackPawnList).Where(pawn => pawn.currentIndexBoardX < 0))
        {
            // In its player's bar.
            var bars = Screen.playerBarManager;
            var bar = pawn.Object.Position.Y < 0 ? bars.bottomPlayerBar : bars.upperPlayerBar;
            Assert.True(bar.Object.Rect!.Contains(pawn.Object.Position), $"{pawn.Object.Name} lies at {pawn.Object.Position}");
        }

        PlaceDisc();
        Wait(1);
        Assert.Equal(1, State.currentBoardField.turn);
    }
}
