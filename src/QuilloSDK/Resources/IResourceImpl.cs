namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="Resource"/>.</summary>
public interface IResourceImpl
{
    ResourceSize Size { get; }

    string? Url { get; }

    Picture? Texture { get; }

    /// <summary>The picture is at hand and needs no download.</summary>
    bool Local { get; }
}
