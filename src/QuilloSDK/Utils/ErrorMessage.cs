namespace QuilloSDK.Internal.Utils;

/// <summary>The text of a broken contract: what was being done, what went wrong and what to do about it.</summary>
public sealed class ErrorMessage
{
    private readonly string context;
    private string cause = "";
    private string solution = "";

    private ErrorMessage(string? context) => this.context = context ?? "";

    public static ErrorMessage withContext(string? context) => new(context);

    public ErrorMessage withCause(string? cause)
    {
        this.cause = cause ?? "";
        return this;
    }

    public ErrorMessage withSolution(string? solution)
    {
        this.solution = solution ?? "";
        return this;
    }

    public ErrorMessage withSolutionReportBug() => withSolution("This shouldn't happen. Please report a bug.");

    public string toString() => $"{context}\n{cause}\n{solution}";

    public override string ToString() => toString();
}
