using System.Collections.Concurrent;
using System.Diagnostics;

namespace Bench;

/// <summary>
/// Lets the computer choose its move on many boards, once with its fast search and once with the plain full-width one,
/// and tells where they differ and how long each took.
/// </summary>
internal static class SearchComparison
{
    public static bool Run(int matches)
    {
        var positions = SearchPositions.Played(matches);
        Console.WriteLine($"{positions.Count} positions");
        var allEqual = true;
        foreach (var difficulty in Enum.GetValues<ZelRulesSet.DifficultyMode>())
        {
            // The fast search is timed alone; the plain one only has to give its move.
            (int Move, double Milliseconds)[] fast = [.. positions.Select(field => Quickest(field, difficulty))];
            var plain = new ConcurrentDictionary<int, (int Move, double Milliseconds)>();
            Parallel.For(0, positions.Count, new ParallelOptions { MaxDegreeOfParallelism = 2 }, i =>
                plain[i] = Choose(positions[i], difficulty, (_, rules, limit) => new PlainSearch(rules, limit)));

            var different = Enumerable.Range(0, positions.Count).Count(i => fast[i].Move != plain[i].Move);
            allEqual &= different == 0;
            Console.WriteLine($"{difficulty,-16} {different} different; " +
                $"fast: median {Median(fast):N2} ms, slowest {fast.Max(run => run.Milliseconds):N2} ms; " +
                $"plain: median {Median(plain.Values):N0} ms, slowest {plain.Values.Max(run => run.Milliseconds):N0} ms");
        }

        return allEqual;
    }

    /// <summary>The quickest of three runs, so that what else the machine does counts little.</summary>
    private static (int Move, double Milliseconds) Quickest(ZelField field, ZelRulesSet.DifficultyMode difficulty) =>
        Enumerable.Range(0, 3).Select(_ => Choose(field, difficulty, PositionSearch.For)).MinBy(run => run.Milliseconds);

    private static (int Move, double Milliseconds) Choose(
        ZelField field, ZelRulesSet.DifficultyMode difficulty, Func<ZelField, ZelRulesSet, SearchLimit, PositionSearch> newSearch)
    {
        var rules = SearchPositions.Rules(difficulty);
        var computer = new ZelAILogic(new SearchStoppedClock(field.turn)) { NewSearch = newSearch };
        computer.SetLimits(rules);
        var start = Stopwatch.GetTimestamp();
        var move = computer._BestMove(field, rules);
        return (move, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    private static double Median(IEnumerable<(int Move, double Milliseconds)> runs)
    {
        double[] sorted = [.. runs.Select(run => run.Milliseconds).Order()];
        return sorted[sorted.Length / 2];
    }
}
