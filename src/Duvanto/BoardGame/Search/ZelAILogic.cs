using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Logic;

/// <summary>Chooses the computer's move. One instance serves one match.</summary>
public class ZelAILogic : ComputerSearch
{
    /// <summary>Takes a finished search on the main thread.</summary>
    public delegate void JobResultHandler(int result, ZelField field);

    /// <summary>The largest gap drawn between two dummy moves.</summary>
    public const int DUMMY_MOVE_TURN_LIMIT = 5;

    public int maxDepth = 6;

    /// <summary>Seconds a search may take.</summary>
    public int maxTime;

    /// <summary>Each scored move gets a random bonus of up to this many hundredths. It hardly matters: a search mostly gives all the same.</summary>
    public int randomize;

    /// <summary>The last search's move as row + column × side, or side × side for a pass; -1 when no result waits.</summary>
    public int best = -1;

    public int counterDummyMove;
    public int dummyLastMove;
    public int cpuMoveCounter;
    public int dummyTurnNumber;

    /// <summary>The search, counted by <see cref="cpuMoveCounter"/>, that looks for the worst move instead of the best.</summary>
    public int dummyAITurn;

    public JobResultHandler jHandlerTest;

    public ZelAILogic(ZelGameSceneController? gameSceneController)
        : this(TimeProvider.System) => adapter = CreateVelmarAdapter(gameSceneController);

    internal ZelAILogic(TimeProvider clock)
        : base(clock)
    {
        jHandlerTest = NotifyMoveIsDone;
        dummyTurnNumber = DrawUpTo(DUMMY_MOVE_TURN_LIMIT);
        dummyAITurn = dummyTurnNumber + dummyLastMove;
    }

    /// <summary>Makes the search that scores the moves.</summary>
    internal Func<ZelField, ZelRulesSet, SearchLimit, PositionSearch> NewSearch { get; init; } = PositionSearch.For;

    internal void SetLimits(ZelRulesSet rulesSet) => (maxDepth, randomize, maxTime) = rulesSet.difficultyMode switch
    {
        DifficultyMode.DIFF_EVEN_EASIER => (1, 10, 1),
        DifficultyMode.DIFF_VERY_EASY => (0, 500, 1),
        DifficultyMode.DIFF_NORMAL => (2, 1, 2),
        DifficultyMode.DIFF_HARD => (4, 0, 3),
        DifficultyMode.DIFF_VERY_HARD => (5, 0, HasFiveSecondMoves(rulesSet) ? 2 : 5),
        _ => (1, 5, 1),
    };

    private static bool HasFiveSecondMoves(ZelRulesSet rulesSet) =>
        rulesSet is { timerMode: TimerMode.TIMER_MODE_MOVE, timerValue: TimerValue.TIMER_FIVE_SEC_MOVE };

    /// <summary>
    /// Starts a search and returns at once. The result comes with
    /// <see cref="Utils.ZelEventManager.GameEvents.CPU_FOUND_BEST_MOVE"/>.
    /// </summary>
    public void BestMove(ZelField field, ZelRulesSet rulesSet)
    {
        SetLimits(rulesSet);
        DoJobAsync(field, rulesSet, jHandlerTest);
    }

    public void DoJobAsync(ZelField field, ZelRulesSet rulesSet, JobResultHandler jobResultHandler) =>
        StartWorker(ExecuteJob, field, rulesSet, jobResultHandler.Invoke);

    /// <summary>The worker's part.</summary>
    public void ExecuteJob(object? state)
    {
        var job = (Job)state!;
        var move = _BestMove(job.Field, job.RulesSet, job.Cancelled);
        if (job.Cancelled.IsCancellationRequested)
            return;
        best = move;
        job.Deliver();
    }

    public void PosixThreadMainRoutine(ZelField field, ZelRulesSet rulesSet) => best = _BestMove(field, rulesSet);

    public int BestMoveIsDone()
    {
        var result = best;
        best = -1;
        return result;
    }

    public int _BestMove(ZelField field, ZelRulesSet rulesSet) => _BestMove(field, rulesSet, CancellationToken.None);

    private int _BestMove(ZelField field, ZelRulesSet rulesSet, CancellationToken cancelled)
    {
        var limit = NewLimit(maxTime, cancelled);
        var isDummy = rulesSet.difficultyMode == DifficultyMode.DIFF_EVEN_EASIER && cpuMoveCounter == dummyAITurn;
        if (rulesSet.difficultyMode != DifficultyMode.DIFF_EVEN_EASIER)
            dummyAITurn = -1;
        if (enabledDebugger)
        {
            Log.Write($"--- turn={field.turn}, depth={maxDepth}, rand={randomize}, cpuMoveCounter: {cpuMoveCounter} " +
                $"dummyAITurn: {dummyAITurn}, dummyLastMove: {dummyLastMove}, dummyCounter: {counterDummyMove} \n");
        }

        cpuMoveCounter++;
        var result = ChooseMove(field, rulesSet, limit, isDummy);
        if (isDummy)
            CountNextDummyMove(field);
        return result;
    }

    /// <summary>The first of the moves with the highest score, or with the lowest for a dummy move.</summary>
    private int ChooseMove(ZelField field, ZelRulesSet rulesSet, SearchLimit limit, bool isDummy)
    {
        var search = NewSearch(field, rulesSet, limit);
        var generator = ZelDuvantoMovesGenerator.GetInstance();
        var side = field.boardSizeOneDimensionValue;
        int pass = side * side, result = pass;
        var bestScore = isDummy ? PositionSearch.Unreached : -PositionSearch.Unreached;
        var copy = field.Copy();
        for (var row = side - 1; row >= 0; row--)
        {
            for (var column = 0; column < side; column++)
            {
                // However late it is, a side that can move doesn't pass.
                if (result != pass && limit.Look())
                {
                    if (enabledDebugger)
                        Log.Write($"_BestMove: {limit}");
                    return result;
                }

                if (generator.Move(copy, rulesSet, row, column, useHelper: false) == 0)
                    continue;

                // Only values that can still beat the best score, whatever the noise will be, have to be exact.
                var value = isDummy
                    ? search.Value(copy, passed: false, maxDepth, above: -bestScore)
                    : search.Value(copy, passed: false, maxDepth, below: 10 * randomize - bestScore);
                if (result != pass && limit.IsOver)
                    return result;

                var score = 10 * DrawUpTo(randomize) - value;
                if (isDummy ? score < bestScore : score > bestScore)
                {
                    bestScore = score;
                    result = row + column * side;
                }

                copy.CopyCellsFrom(field);
            }
        }

        if (enabledDebugger)
        {
            if (limit.Look())
                Log.Write($"_BestMoveFinish: {limit}");
            Log.Write($"BestScore: {bestScore / 1000.0}, Best: {result} in {limit.Seconds} seconds, round: {limit.Seconds:N2} seconds");
        }

        return result;
    }

    /// <summary>Schedules the next dummy move: the next search at the earliest, five later at the latest.</summary>
    public void CountNextDummyMove(ZelField field)
    {
        counterDummyMove++;
        dummyLastMove = cpuMoveCounter;
        dummyTurnNumber = DrawUpTo(DUMMY_MOVE_TURN_LIMIT);
        dummyAITurn = dummyLastMove + dummyTurnNumber;
        if (enabledDebugger)
        {
            Log.Write($"AI will make a dummy move at current turn: {field.turn} and cpuMove: {cpuMoveCounter}, " +
                $"next dummy move at cpuMove: {dummyAITurn}");
        }
    }
}
