namespace Engine;

/// <summary>What a social network answers.</summary>
public interface IResult
{
    /// <summary>Empty when all went well.</summary>
    string Error { get; }

    bool Cancelled { get; }

    string RawResult { get; }

    /// <summary>The raw result read as JSON; none if it is no object.</summary>
    JsonTree? ResultDictionary { get; }
}
