namespace QuilloZel;

public sealed partial class ZelGameOverDialogWindow
{
    /// <summary>How the match ended, for the panel and the summary.</summary>
    /// <param name="gameOverReasonDesc">Why it ended early; none when it was played to its end.</param>
    /// <param name="counterPawns">The discs on the screen's board; empty cells are not counted.</param>
    public sealed record ZelGameOverDetails(
        string gameOverTitle,
        string gameOverSentence,
        ZelGameOverReason gameOverReason,
        string? gameOverReasonDesc,
        ZelField.CounterPawns counterPawns);
}
