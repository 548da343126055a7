using static QuilloZel.Logic.ZelField;

namespace QuilloZel.Logic;

/// <summary>Scores a board for its side to move, by its discs alone or by looking ahead. Used by the computer's worker.</summary>
public class ZelEvalPosHelper
{
    private static readonly ZelEvalPosHelper instance = new();

    public readonly double[,] value8x8 = PositionWeights.InUnits(PositionWeights.Side8);
    public readonly double[,] value6x6 = PositionWeights.InUnits(PositionWeights.Side6);
    public readonly double[,] value10x10 = PositionWeights.InUnits(PositionWeights.Side10);

    /// <summary>The weights of the current evaluation.</summary>
    public double[,] valueTab;

    public bool enabledDebugger;

    public ZelEvalPosHelper() => valueTab = value8x8;

    public static ZelEvalPosHelper GetInstance() => instance;

    public double[,] GetValuePosTab(ZelRulesSet.GameBoardSize boardSize) => boardSize switch
    {
        ZelRulesSet.GameBoardSize.SIZE_10x10 => value10x10,
        ZelRulesSet.GameBoardSize.SIZE_6x6 => value6x6,
        _ => value8x8,
    };

    /// <summary>
    /// The value of <paramref name="field"/> after <paramref name="maxDepth"/> − <paramref name="depth"/> more half-moves of best play.
    /// Whatever the time limit keeps from being searched counts by its discs alone.
    /// </summary>
    /// <param name="noop">Passes directly before this position.</param>
    /// <param name="startTick">When the search began, in ticks of 100 ns of the wall clock (UTC).</param>
    /// <param name="maxTime">Seconds from then on.</param>
    public double Eval(ZelField field, ZelRulesSet rulesSet, int noop, int depth, long startTick, int maxTime, int maxDepth) =>
        Eval(field, rulesSet, noop, depth, new SearchLimit(TimeProvider.System, startTick, maxTime), maxDepth);

    internal double Eval(ZelField field, ZelRulesSet rulesSet, int noop, int depth, SearchLimit limit, int maxDepth)
    {
        valueTab = GetValuePosTab(field.boardSize);
        limit.Look();
        var value = PositionSearch.For(field, rulesSet, limit).Value(field, noop > 0, maxDepth - depth) / 1000.0;
        if (limit.IsOver && enabledDebugger)
        {
            Log.Warning($"Eval: {limit}");
            Log.Warning($"Eval: bestscore: {-PositionSearch.Unreached / 1000.0}, EvalPos: {value}");
        }

        return value;
    }

    public double Eval_Pos(ZelField field, BoardValue my, BoardValue his) => PlainSearch.Positional(field, my, his) / 1000.0;

    public int Eval_EndPos(ZelField field, BoardValue my, BoardValue his) => PlainSearch.DiscDifference(field, my, his);
}
