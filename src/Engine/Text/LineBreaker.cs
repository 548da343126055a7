namespace Engine;

/// <summary>A line of clusters, without the spaces at its end.</summary>
/// <param name="Width">As a share of the font size.</param>
internal readonly record struct LineSpan(int Start, int End, float Width);

/// <summary>Whether a word had to be divided, or sticks out because it cannot be.</summary>
internal readonly record struct BrokenText(int LineCount, float Width, bool IsWordDivided);

/// <summary>Fills lines with as much text as they hold.</summary>
internal static class LineBreaker
{
    /// <summary>Sums of advances are never quite exact; a text that fits exactly must fit.</summary>
    public const float Tolerance = 0.001f;

    /// <param name="room">The width of a line as a share of the font size; none for lines that end only where the text says so.</param>
    /// <param name="lines">Takes the lines when they are wanted.</param>
    public static BrokenText Break(ReadOnlySpan<Cluster> clusters, float? room, List<LineSpan>? lines = null)
    {
        var limit = room + Tolerance ?? float.PositiveInfinity;
        var count = 0;
        float widest = 0;
        var isWordDivided = false;
        var next = 0;
        bool isMore;
        do
        {
            if (room is not null)
            {
                while (next < clusters.Length && clusters[next].Kind == ClusterKind.Space)
                    next++;
            }
            var line = Fill(clusters, next, limit, ref isWordDivided);
            count++;
            widest = Math.Max(widest, line.Width);
            lines?.Add(line);
            next = line.End;
            while (next < clusters.Length && clusters[next].Kind == ClusterKind.Space)
                next++;
            isMore = next < clusters.Length;
            if (isMore && clusters[next].Kind == ClusterKind.LineFeed)
                next++;
        }
        while (isMore);
        return new BrokenText(count, widest, isWordDivided);
    }

    private static LineSpan Fill(ReadOnlySpan<Cluster> clusters, int start, float limit, ref bool isWordDivided)
    {
        float pen = 0;
        var line = new LineSpan(start, start, 0);
        var atBreak = line;
        for (var i = start; i < clusters.Length && clusters[i].Kind != ClusterKind.LineFeed; i++)
        {
            var cluster = clusters[i];
            if (cluster.MayBreakBefore)
                atBreak = line;
            pen += cluster.Width;
            if (cluster.Kind == ClusterKind.Space)
                continue;
            if (pen > limit)
            {
                if (atBreak.End > start)
                    return atBreak;
                isWordDivided = true;
                if (line.End > start)
                    return line;
            }
            line = new LineSpan(start, i + 1, pen);
        }
        return line;
    }
}
