using static QuilloZel.ZelRulesSet;

namespace QuilloZel.Logic.Zobrist;

/// <summary>
/// Another search for the computer's move: it deepens step by step and remembers positions. The computer player doesn't use it.
/// </summary>
public class ZelAILogicZobrist : ComputerSearch
{
    /// <summary>Takes a finished search on the main thread.</summary>
    public delegate void JobResultHandler(int result, ZelField field);

    private const double Unreached = 99.9;

    /// <summary>From here on a game is decided.</summary>
    private const double Decisive = 90;

    private static readonly Logger logger = new(typeof(ZelAILogicZobrist));

    public readonly ZelZobristHashHelper zobristHashHelper = new();

    /// <summary>How deep the current iteration looks.</summary>
    public int maxdepth;

    /// <summary>Seconds a search may take.</summary>
    public int maxtime;

    /// <summary>Positions looked at in the current iteration.</summary>
    public int posses;

    /// <summary>A result waits.</summary>
    public bool cpuDone;

    /// <summary>Each scored move gets a random bonus of 0 to this many hundredths.</summary>
    public int randomize;

    /// <summary>The chosen cell; (-1, -1) until an iteration is complete, and when there is no legal one.</summary>
    public ZelMove cpuMove = new();

    public float cpuScore;

    /// <summary>How deep the last iteration looks.</summary>
    public int _maxdepth;

    public JobResultHandler jHandlerTest;

    public ZelAILogicZobrist(ZelGameSceneController? gameSceneController)
        : this(TimeProvider.System) => adapter = CreateVelmarAdapter(gameSceneController);

    internal ZelAILogicZobrist(TimeProvider clock)
        : base(clock) => jHandlerTest = NotifyMoveIsDone;

    public void BestMoveZobrist(ZelField field, ZelRulesSet rulesSet)
    {
        if (enabledDebugger)
            Log.Write($"BestMoveZobrist in: diff:{rulesSet.difficultyMode}\n");
        SetLimits(rulesSet);
        DoJobAsyncZobrist(field, rulesSet, jHandlerTest);
    }

    internal void SetLimits(ZelRulesSet rulesSet) => (_maxdepth, randomize, maxtime) = rulesSet.difficultyMode switch
    {
        DifficultyMode.DIFF_VERY_EASY => (0, 100, 1),
        DifficultyMode.DIFF_NORMAL => (2, 10, 1),
        DifficultyMode.DIFF_HARD => (4, 10, 1),
        DifficultyMode.DIFF_VERY_HARD => (5, 10, 5),
        _ => (1, 40, 1),
    };

    public void DoJobAsyncZobrist(ZelField field, ZelRulesSet rulesSet, JobResultHandler jobResultHandler) =>
        StartWorker(ExecuteJobZobrist, field, rulesSet, jobResultHandler.Invoke);

    /// <summary>The worker's part.</summary>
    public void ExecuteJobZobrist(object? state)
    {
        var job = (Job)state!;
        Search(job.Field, job.RulesSet, job.Cancelled);
        if (!job.Cancelled.IsCancellationRequested)
            job.Deliver();
    }

    public bool BestMoveIsDone(out ZelMove? move)
    {
        move = cpuDone ? cpuMove.Copy() : null;
        if (!cpuDone)
            return false;
        logger.Debug("BestMoveIsDone: CPU_Move: {0}", cpuMove);
        cpuDone = false;
        return true;
    }

    public int GetTicks() => unchecked((int)DateTime.UtcNow.Ticks);

    public void PosixThreadMainRoutine(ZelField field, ZelRulesSet rulesSet) => Search(field, rulesSet, CancellationToken.None);

    private void Search(ZelField field, ZelRulesSet rulesSet, CancellationToken cancelled)
    {
        var limit = NewLimit(maxtime, cancelled);
        cpuMove = new ZelMove();
        var side = field.boardSizeOneDimensionValue;
        var moves = ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(field, rulesSet);
        for (maxdepth = 0; maxdepth <= _maxdepth && moves.Count > 0; maxdepth++)
        {
            zobristHashHelper.InitHash(side, side);
            posses = 0;
            // An iteration that time cuts short doesn't count.
            if (!TryIterate(field, rulesSet, moves, limit) || cpuScore > Decisive)
                break;
        }

        cpuDone = !cancelled.IsCancellationRequested;
    }

    private bool TryIterate(ZelField field, ZelRulesSet rulesSet, List<ZelMove> moves, SearchLimit limit)
    {
        var best = -Unreached;
        var bestMove = moves[0];
        foreach (var move in moves)
        {
            if (limit.Look())
                return false;
            var value = AlphaBeta(After(field, rulesSet, move), 0, -Unreached, Unreached, rulesSet, limit);
            var score = DrawUpTo(randomize) / 100f - value;
            if (score <= best)
                continue;
            best = score;
            bestMove = move;
            if (best > Decisive)
                break;
        }

        cpuMove = bestMove.Copy();
        cpuScore = (float)best;
        return true;
    }

    private double AlphaBeta(ZelField f, int depth, double alpha, double beta, ZelRulesSet rulesSet, SearchLimit limit)
    {
        posses++;
        if (zobristHashHelper.FindHash(f) is { } known)
        {
            zobristHashHelper.hashFound++;
            switch (known.type)
            {
                case ZelZobristHashHelper.HF_EXACT: return known.score;
                case ZelZobristHashHelper.HF_BETA when known.score >= beta: return beta;
                case ZelZobristHashHelper.HF_BETA: alpha = Math.Max(alpha, known.score); break;
                case ZelZobristHashHelper.HF_ALPHA when known.score <= alpha: return alpha;
                case ZelZobristHashHelper.HF_ALPHA: beta = Math.Min(beta, known.score); break;
            }
        }

        var value = ZelEvalPosHelper.GetInstance().Eval(f, rulesSet, 0, 0, limit, maxdepth);
        if (depth >= maxdepth)
            return value;
        // The game ends on this line with a wide margin.
        if (Math.Abs(value) > 50)
            return value >= beta ? beta : Math.Max(alpha, value);

        foreach (var move in ZelDuvantoMovesGenerator.GetInstance().GeneratePossibleMoves(f, rulesSet))
        {
            var reply = -AlphaBeta(After(f, rulesSet, move), depth + 1, -beta, -alpha, rulesSet, limit);
            if (reply >= beta)
            {
                zobristHashHelper.RecordHash(f, beta, ZelZobristHashHelper.HF_BETA);
                return beta;
            }

            alpha = Math.Max(alpha, reply);
        }

        zobristHashHelper.RecordHash(f, alpha, ZelZobristHashHelper.HF_ALPHA);
        return alpha;
    }

    private static ZelField After(ZelField field, ZelRulesSet rulesSet, ZelMove move)
    {
        var copy = field.Copy();
        ZelDuvantoMovesGenerator.GetInstance().Move(copy, rulesSet, move.touchedX, move.touchedY, useHelper: false);
        return copy;
    }
}
