using System.Numerics;
using static Duvanto.PrefsValues;

namespace Duvanto.Tests.Screens.Game;

public class DiscTests : MatchOnScreen
{
    private static ZelPawnManager Pawns => Screen.pawnManager;

    private static IEnumerable<ZelPawn> All => Pawns.whitePawnList.Concat(Pawns.blackPawnList);

    [Theory]
    [InlineData(Animation.NORMAL_MODE, StoneSet.PLASTIC, 0.5f, 18)]
    [InlineData(Animation.NORMAL_MODE, StoneSet.IVORY, 0.5f, 18)]
    [InlineData(Animation.FAST_MODE, StoneSet.PEBBLE, 0.5f, 30)]
    [InlineData(Animation.OFF_MODE, StoneSet.LEGACY, 0, 10000)]
    public void A_disc_leaves_its_tray_flies_and_the_bracketed_ones_turn(Animation animation, StoneSet stones, float rise, float speed)
    {
        StartWith(animation, stones);
        ZelPawn[] turners = [Pawns.boardPawnTab2Col[3, 3]!, Pawns.boardPawnTab2Col[3, 4]!, Pawns.boardPawnTab2Col[4, 4]!];
        var faces = Array.ConvertAll(turners, pawn => pawn.LogicSymbol);
        var move = new ZelGameState.AnimMove
        {
            turnPawnColor = PawnColor.WHITE_PAWN,
            listTurnerMoves = [.. turners.Select(pawn => new ZelMove(pawn.currentIndexBoardX, pawn.currentIndexBoardY))],
        };

        Assert.True(Pawns.MovePawnToBoard(new ZelMove(0, 0), PawnMove.MOVE_NORMAL, move));
        var disc = Pawns.pawnToMove!;
        var way = Vector3.Distance(disc.Object.Position, Cell(0, 0));
        // Nobody touches the board and no clock runs from here on.
        Assert.True(ZelPawnManager.PawnIsMoving);
        Assert.Equal(rise, SecondsUntil(() => disc.isMoving), 0.02f);
        Assert.True(All.All(pawn => pawn == disc || pawn.pawnRenderer.SortingLayer < disc.pawnRenderer.SortingLayer));
        Assert.Equal(way / speed, SecondsUntil(() => ZelPawnManager.PawnIsAnimating), 0.034f);
        Assert.Equal((Cell(0, 0), true), (disc.Object.Position, disc.IsSortLayerEqualsPawnLayer()));
        for (var i = 0; i < turners.Length; i++)
            Assert.Equal(i == 0 ? 0.017f : 0.1f, SecondsUntil(() => turners[i].LogicSymbol != faces[i]), 0.018f);
        Assert.Equal(0.1f, SecondsUntil(() => BoardIsOpen), 0.018f);

        Wait(0.5f);
        AssertSeen();
    }

    [Theory]
    [InlineData(Animation.NORMAL_MODE)]
    [InlineData(Animation.OFF_MODE)]
    public void An_undo_puts_every_disc_back(Animation animation)
    {
        StartWith(animation, StoneSet.PLASTIC);
        for (var i = 0; i < 4; i++)
        {
            PlaceDisc();
            StepToMove();
        }
        var before = Positions();
        PlaceDisc();
        StepToMove();
        Assert.NotEqual(before, Positions());

        Press(Screen.undoButton!);
        Assert.Equal(before, Positions());
        Wait(0.5f);
        AssertSeen();

        // Records of another board.
        Assert.False(Pawns.UpdatePawnLists([], []));
        Assert.Equal(before, Positions());
    }

    [Fact]
    public void Discs_never_jump_however_fast_one_undoes_and_places_again()
    {
        StartWith(Animation.NORMAL_MODE, StoneSet.PLASTIC);
        for (var i = 0; i < 3; i++)
        {
            PlaceDisc();
            StepToMove();
        }
        foreach (var act in (Action[])[Undo, Undo, PlaceDisc])
        {
            var seen = Seen();
            act();
            for (var frame = 0; frame < 3 || !BoardIsOpen; frame++)
            {
                Assert.True(seen.Zip(Seen()).Max(it => Vector3.Distance(it.First, it.Second)) < 2);
                seen = Seen();
                Test.Step();
            }
        }
        Wait(0.5f);
        AssertSeen();

        void Undo() => Press(Screen.undoButton!);
        static Vector3[] Seen() => [.. All.Select(pawn => pawn.pawnRenderer.Object.Position)];
    }

    [Fact]
    public void A_resumed_match_borrows_the_discs_that_a_colour_lacks()
    {
        StartWith(Animation.NORMAL_MODE, StoneSet.PLASTIC);
        var field = new ZelField(ZelRulesSet.GameBoardSize.SIZE_8x8_DEFAULT);
        for (var i = 0; i < 45; i++)
            field.boardPos[i / 8, i % 8] = i < 40 ? ZelField.BoardValue.BLACK : ZelField.BoardValue.WHITE;
        Pawns.ResetPawnLists();
        Pawns.SetPawnsActivity(true);
        Pawns.LoadStartingPawnPositions(field);

        Assert.Equal((40, 5), (Pawns.CountPlayerPawns(PawnColor.BLACK_PAWN), Pawns.CountPlayerPawns(PawnColor.WHITE_PAWN)));
        Assert.Equal((32, 32), (Pawns.whitePawnList.Count, Pawns.blackPawnList.Count));
        var free = All.Where(pawn => pawn.CurrentPawnState == PawnState.STATE_OUT_BOARD).ToArray();
        Assert.Equal(19, free.Select(pawn => pawn.Object.Position).Distinct().Count());
        Assert.All(free, pawn => Assert.Equal(pawn.LogicSymbol == ZelField.BoardValue.WHITE, pawn.Object.Position.Y < 0));

        var move = new ZelGameState.AnimMove { turnPawnColor = PawnColor.BLACK_PAWN, listTurnerMoves = [new ZelMove(5, 4)] };
        Assert.True(Pawns.MovePawnToBoard(new ZelMove(5, 5), PawnMove.MOVE_NORMAL, move));
        Assert.Equal(ZelField.BoardValue.BLACK, Pawns.boardPawnTab2Col[5, 5]!.LogicSymbol);
        StepToMove();
        Wait(0.5f);
        AssertSeen();
    }

    [Fact]
    public void An_undo_in_a_resumed_match_moves_only_the_newest_discs()
    {
        Start(GameMode.SINGLE_PLAYER);
        for (var i = 0; i < 4; i++)
        {
            StepToMove();
            PlaceDisc();
        }
        StepToMove();
        Press(Screen.menuButtons!.menuButton);
        StepUntil(() => Scenes.Active.Name == SceneNames.Start);
        Start(GameMode.SINGLE_PLAYER, resume: true);
        StepToMove();

        var before = All.Select(pawn => pawn.Object.Position).ToArray();
        Press(Screen.undoButton!);
        Assert.Equal(2, All.Zip(before).Count(it => it.First.Object.Position != it.Second));
    }

    [Fact]
    public void A_disc_is_seen_to_set_off_at_once_and_the_score_follows_every_disc_that_turns()
    {
        StartWith(Animation.NORMAL_MODE, StoneSet.PLASTIC);
        for (var i = 0; i < 6; i++)
        {
            PlaceDisc();
            Wait(0.2f);
            var disc = Pawns.pawnToMove!;
            Assert.True(disc.Object.Position == disc.SrcStackPosition && disc.pawnRenderer.Object.Position != disc.SrcStackPosition);

            List<string> scores = [Screen.bottomCounterBlackText!.Text!];
            StepUntil(() =>
            {
                if (Screen.bottomCounterBlackText.Text != scores[^1])
                    scores.Add(Screen.bottomCounterBlackText.Text!);
                return BoardIsOpen;
            });
            Assert.Equal(1 + Screen.aniMove!.listTurnerMoves!.Count, scores.Count);
        }
    }

    [Fact]
    public void The_highlight_is_with_the_disc_that_is_seen()
    {
        Start(GameMode.SINGLE_PLAYER);
        StepToMove();
        // The disc hardly moves until the computer has answered, however long that takes.
        SetSpeed(0.01f);
        PlaceDisc();
        StepUntil(() => State.currentBoardField.turn == 2);
        Assert.True(ZelPawnManager.PawnIsMoving && Screen.playerBarManager.IsBottomPlayerActive);
        SetSpeed(ZelPawnManager.PAWN_MOVE_SPEED_NORMAL);
        StepUntil(() => Screen.aniMove!.turnPawnColor != Pawns.GetMyPawnColor());
        Assert.False(Screen.playerBarManager.IsBottomPlayerActive);
        StepToMove();
        Assert.True(Screen.playerBarManager.IsBottomPlayerActive);

        static void SetSpeed(float speed)
        {
            foreach (var pawn in All)
                pawn.moveSpeed = speed;
        }
    }

    private void StartWith(Animation animation, StoneSet stones)
    {
        (PrefsManager.Instance.AnimationSpeed, PrefsManager.Instance.StoneSet) = (animation, stones);
        Start(GameMode.HOT_SEAT);
        StepToMove();
    }

    private static Vector3 Cell(int row, int column) => Screen.board.touchSpotsTab[row, column].Object.Position;

    private static (Vector3, ZelField.BoardValue, int, int)[] Positions() =>
        [.. All.Select(pawn => (pawn.Object.Position, pawn.LogicSymbol, pawn.currentIndexBoardX, pawn.currentIndexBoardY))];

    private float SecondsUntil(Func<bool> isSo)
    {
        var start = Time.SinceStart;
        Test.StepUntil(isSo);
        return Time.SinceStart - start;
    }

    /// <summary>What one sees agrees with what the discs know of themselves.</summary>
    private static void AssertSeen()
    {
        foreach (var pawn in All)
        {
            if (pawn.CurrentPawnState == PawnState.STATE_ON_BOARD)
            {
                Assert.Equal(Cell(pawn.currentIndexBoardX, pawn.currentIndexBoardY), pawn.pawnRenderer.Object.Position);
                Assert.Same(pawn.LogicSymbol == ZelField.BoardValue.BLACK ? pawn.blackPawnSprite : pawn.whitePawnSprite, pawn.pawnRenderer.Sprite);
                Assert.Equal((true, false), (pawn.pawnRenderer.IsVisible, pawn.sideWaysRenderer.IsVisible));
            }
            else
            {
                Assert.True(pawn.isIdleTrayMode() || pawn.sideWaysRenderer.IsVisible);
                Assert.Equal(pawn.Object.Position, pawn.pawnRenderer.Object.Position);
            }
        }
    }
}
