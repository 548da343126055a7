using QuilloSDK.Internal;
using static QuilloZel.ZelRulesSet;

namespace Duvanto.Tests.BoardGame;

public class LocalMatchTests : GameScene
{
    private static readonly Quillo offline = new(QuilloImplVelmar.Create());

    [Theory]
    [InlineData(DifficultyMode.DIFF_EVEN_EASIER)]
    [InlineData(DifficultyMode.DIFF_VERY_EASY)]
    [InlineData(DifficultyMode.DIFF_EASY)]
    [InlineData(DifficultyMode.DIFF_NORMAL)]
    [InlineData(DifficultyMode.DIFF_HARD)]
    [InlineData(DifficultyMode.DIFF_VERY_HARD)]
    public void A_person_plays_the_computer_to_the_end(DifficultyMode difficulty)
    {
        PrefsManager.Instance.Difficulty = difficulty;
        PrefsManager.Instance.FirstMove = difficulty > DifficultyMode.DIFF_EASY ? FirstMoveMode.OPPONENT : FirstMoveMode.PLAYER;
        StartAgainstComputer();

        PlayToTheEnd(new Random((int)difficulty));

        var end = Screen.Shown!;
        Assert.True(ZelDuvantoMovesGenerator.GetInstance().GameOver(end));
        var count = end.currentBoardField.CountPawns(null);
        var leader = count.blackPawnsCounter > count.whitePawnsCounter ? PawnColor.BLACK_PAWN
            : count.blackPawnsCounter < count.whitePawnsCounter ? PawnColor.WHITE_PAWN : PawnColor.UNDEFINED_PAWN;
        Assert.Equal(leader, end.winnerColor);
        var result = end.result == ZelResult.TIE ? "Tie" : end.winnerId == 0 ? "Won" : "Lost";
        Assert.Equal((1, 1), (Stats("gameStatsSingleAllGames"), Stats($"gameStatsSingleAll{result}")));
    }

    [Fact]
    public void Two_people_share_the_screen_pass_and_finish()
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        new ZelGameCreatorHelper().CreateHotSeatGame(offline, GameMode.HOT_SEAT, Screen, isLocalGameToLoad: false).StartGame();
        Assert.Equal([true, false], Screen.Infos.Select(info => info.mySelf));
        Assert.NotEqual(Screen.Infos[0].color, Screen.Infos[1].color);

        var random = new Random(7);
        var listeners = new List<int>();
        var passes = 0;
        StepToNextMove();
        while (Screen.TimesReported == 0)
        {
            listeners.Add(((IGamePlayer)Screen.Listener!).Id);
            passes += Screen.Shown!.mustPassMove.mustPassTurn ? 1 : 0;
            PlayOneMove(random);
            StepToNextMove();
        }

        Assert.Equal(Enumerable.Range(0, listeners.Count).Select(turn => turn % 2), listeners);
        Assert.True(passes > 0);
        Assert.Equal(1, Stats("gameStatsHotSeatAllGames"));
    }

    [Fact]
    public void An_undo_takes_back_the_computers_move_as_well()
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        StartAgainstComputer();
        Screen.Act(person => person.onUndo(Screen));
        Assert.False(Screen.UndoWasUsed);

        StepToNextMove();
        Screen.Act(person => person.onMove(Screen, 2, 3));
        StepToNextMove();
        Assert.Equal((2, 1), (Screen.Shown!.currentBoardField.turn, Screen.Shown.historyFieldsManager!.GetHistoryTurnNumber()));
        var step = Screen.Shown.historyFieldsManager.GetLastHistoryTurn()!;
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.STOP_AI_THREAD_ADAPTER);
        Screen.Act(person => person.onUndo(Screen));

        Assert.True(Screen.UndoWasUsed);
        Assert.Equal(Boards.Cross.Text(), Screen.Shown.currentBoardField.Text());
        Assert.Equal(0, Screen.Shown.historyFieldsManager.GetHistoryTurnNumber());
        Assert.Equal(32, Screen.Shown.aniMove.hTurn!.historyWhitePawnStateList!.Count);

        // The computer still answers, and whoever held the step before still does.
        Screen.Act(person => person.onMove(Screen, 2, 3));
        StepToNextMove();
        Assert.Equal(2, Screen.Shown.currentBoardField.turn);
        Assert.Equal(Boards.Cross.Text(), step.historyLogicField!.Text());
    }

    [Fact]
    public void An_illegal_touch_changes_nothing_but_is_reported()
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        StartAgainstComputer();
        Screen.Act(person => person.onMove(Screen, 0, 0));
        Assert.True(Screen.AwaitsMove);
        Assert.Equal((0, -1), (Screen.Shown!.currentBoardField.turn, Screen.Shown.logicMove.touchedX));
        Assert.False(Screen.Shown.aniMove.legalMoveFound);
        Assert.Equal(0, Screen.Shown.historyFieldsManager!.GetHistoryTurnNumber());
    }

    [Fact]
    public void The_computers_late_clock_counts_only_while_it_is_to_move()
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        StartAgainstComputer();
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.TIME_IS_UP_AI);
        Screen.Act(person => person.onMove(Screen, 2, 3));
        StepToNextMove();
        Assert.Equal(2, Screen.Shown!.currentBoardField.turn);

        PlayOneMove(new Random(1));
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.TIME_IS_UP_AI);
        StepToNextMove();
        Test.Step(200);
        Assert.Equal((ZelResult.WIN, 0, 3), (Screen.Shown.result, Screen.Shown.winnerId, Screen.Shown.currentBoardField.turn));
        Assert.Equal(1, Stats("gameStatsWinInRow"));
    }

    [Fact]
    public void A_person_who_is_out_of_time_loses()
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        StartAgainstComputer();
        Screen.Act(person => person.onTimeIsFinished(Screen));
        StepToNextMove();
        Assert.Equal((ZelResult.WIN, 1, PawnColor.WHITE_PAWN), (Screen.Shown!.result, Screen.Shown.winnerId, Screen.Shown.winnerColor));
        Assert.Equal(1, Stats("gameStatsSingleAllLost"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(45)]
    public void Leaving_while_the_computer_thinks_loses_and_starts_no_search(int framesOfThought)
    {
        PrefsManager.Instance.FirstMove = FirstMoveMode.PLAYER;
        PrefsManager.Instance.Difficulty = DifficultyMode.DIFF_VERY_HARD;
        StartAgainstComputer();
        var person = Screen.Listener!;
        Screen.Act(it => it.onMove(Screen, 2, 3));
        Test.Step(framesOfThought);

        person.onQuit(Screen, isMenuExit: false);
        ZelEventManager.TriggerEvent(ZelEventManager.GameEvents.DESTROY_AI_THREAD_ADAPTER);
        Test.Step(200);

        Assert.Equal(("new", 1, 1), (Screen.Exit, Screen.Shown!.winnerId, Screen.Shown.currentBoardField.turn));
        Assert.Empty(World.FindAll<ThreadAdapter>(inactiveToo: true));
        Assert.Equal(1, Stats("gameStatsSingleAllLost"));
    }

    private void StartAgainstComputer()
    {
        new ZelGameCreatorHelper().CreateSinglePlayerGame(offline, GameMode.SINGLE_PLAYER, Screen, isLocalGameToLoad: false).StartGame();
        StepToNextMove();
    }

    private static int Stats(string key) => StatsManager.instance!.GetGameStats(key);
}
