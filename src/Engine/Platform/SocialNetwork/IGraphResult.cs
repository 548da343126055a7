namespace Engine;

/// <summary>The answer to a question to the graph.</summary>
public interface IGraphResult : IResult
{
    /// <summary>What a query for a picture gives.</summary>
    Picture? Texture { get; }
}
